import { expect, test } from 'vitest'
import { type CommandOption, findCommands } from './command-search'

const option = (id: string, group: CommandOption['group'], title: string, more: Partial<CommandOption> = {}) =>
  ({ id, group, title, icon: 'file', tag: 'Kayıt', preview: '', ...more }) satisfies CommandOption
const options = [
  option('find', 'find', 'İnşaat Yıldız', { typing: true }),
  option('do', 'do', 'Teklif yazın'),
  option('go', 'go', 'Faturalar', { sub: 'Açık kalemler' }),
]
const ids = (query: string) => findCommands(options, query).map(({ id }) => id)

test.each([
  ['', ['go', 'do']],
  ['INSAAT', []],
  ['inşaat', ['find']],
  ['İNŞAAT', ['find']],
  ['YILDIZ', ['find']],
  ['açık', ['go']],
  ['kayıt', ['go', 'do', 'find']],
])('the query "%s" finds %j, in the order of the groups', (query, found) => {
  expect(ids(query)).toEqual(found)
})
