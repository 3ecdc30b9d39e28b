import { expect, test } from 'vitest'
import { type CommandOption, findableCommands, findCommands } from './command-search'

const option = (id: string, group: CommandOption['group'], title: string, more: Partial<CommandOption> = {}) =>
  ({ id, group, title, icon: 'file', tag: 'Kayıt', preview: '', ...more }) satisfies CommandOption
const options = [
  option('find', 'find', 'İnşaat Yıldız', { typing: true }),
  option('do', 'do', 'Teklif yazın'),
  option('go', 'go', 'Faturalar', { sub: 'Açık kalemler, €1.284,01' }),
]
const ids = (query: string) => findCommands(findableCommands(options), query).map(({ id }) => id)

test.each([
  ['', ['go', 'do']],
  ['INSAAT', ['find']],
  ['inşaat', ['find']],
  ['İNŞAAT', ['find']],
  ['YILDIZ', ['find']],
  ['açık', ['go']],
  ['1.284', ['go']],
  ['1284,01', ['go']],
  ['kayıt', ['go', 'do', 'find']],
])('the query "%s" finds %j, in the order of the groups', (query, found) => {
  expect(ids(query)).toEqual(found)
})

test('of many hits the first fifty are shown, those named so before those that only mention it', () => {
  const invoices = Array.from({ length: 60 }, (_, n) =>
    option(`invoice ${n}`, 'find', `R-${n}`, { sub: 'Café Marlene' }),
  )
  const client = option('client', 'find', 'Café Marlene')
  const found = findCommands(findableCommands([...invoices, client]), 'café').map(({ id }) => id)
  expect(found).toEqual(['client', ...invoices.slice(0, 49).map(({ id }) => id)])
})
