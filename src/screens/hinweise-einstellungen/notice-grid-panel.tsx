/*
 * Draws a table with the notice categories as rows and the channels as columns, where a tick means
 * that the event is told that way. Head and rows run through the same channel list, so a cell
 * stays under its own column. Ticks are read from the shared editor and written back through its
 * change.
 */
import { GridWrap, MatrixCell, Panel, RowHeader, useWords } from '@kavold/ui'
import { type NoticeCategory, noticeCategories, noticeChannels } from '../../data/records/notices'
import { noticeSettingsWords } from './notice-settings.i18n'
import type { NoticeEditor } from './use-notice-editor'

/** The words of a channel: above its column, and at the end of a cell's name. */
const channelColumns = {
  app: { column: 'colApp', cell: 'inApp' },
  phone: { column: 'colPhone', cell: 'onPhone' },
  digest: { column: 'colDigest', cell: 'inDigest' },
} as const

/** Which event is told on which channel. */
export function NoticeGridPanel({ editor }: { readonly editor: NoticeEditor }) {
  const t = useWords(noticeSettingsWords)
  return (
    <Panel>
      <GridWrap>
        <table className="matrix notices" aria-label={t('tableAria')}>
          <thead>
            <tr>
              <th scope="col">{t('colEvent')}</th>
              {noticeChannels.map((channel) => (
                <th key={channel} scope="col">
                  {t(channelColumns[channel].column)}
                </th>
              ))}
            </tr>
          </thead>
          <tbody>
            {noticeCategories.map((category) => (
              <CategoryRow key={category} category={category} editor={editor} />
            ))}
          </tbody>
        </table>
      </GridWrap>
      <p className="small muted">{t('tableNote')}</p>
    </Panel>
  )
}

interface CategoryRowProps {
  readonly category: NoticeCategory
  readonly editor: NoticeEditor
}

function CategoryRow({ category, editor: { settings, change } }: CategoryRowProps) {
  const t = useWords(noticeSettingsWords)
  // The grid is a single field of the settings, so a cell has to pass on a whole new one. Ticking
  // phone for a category copies the other categories, then that category's other channels, then
  // sets phone. Without the two spreads those other ticks would be lost.
  const { grid } = settings
  // The security row shows as ticked on every channel whatever the grid holds, and its cells are
  // disabled and named with a text of their own.
  const isFixed = category === 'security'
  const event = t(`ev_${category}`)
  return (
    <tr>
      <RowHeader title={event} meta={t(`evMeta_${category}`)} />
      {noticeChannels.map((channel) => (
        <MatrixCell
          key={channel}
          name={t(isFixed ? 'cellAlways' : 'cell', { event, channel: t(channelColumns[channel].cell) })}
          checked={isFixed || grid[category][channel]}
          disabled={isFixed}
          onChange={(on) => change({ grid: { ...grid, [category]: { ...grid[category], [channel]: on } } })}
        />
      ))}
    </tr>
  )
}
