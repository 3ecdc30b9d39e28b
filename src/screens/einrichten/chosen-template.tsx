/*
 * Previews a template next to the choice: its four words, then its price list and document texts,
 * and last what the workspace is set to now. It only reads its props and stores nothing. A
 * template without price rows gets a notice in place of the list and the texts.
 */
import { Board, BoardHead, BoardRows, Icon, KeyValueRows, Notice, Row, WordPairs } from '@kavold/ui'
import { useTexts } from '../../blocks/format'
import type { Workspace } from '../../data/records/workspace'
import { setupWords } from './setup.i18n'
import type { TemplatePriceRow, WorkspaceTemplate } from './workspace-templates'

/**
 * The size comes separately from the workspace because it is the one being chosen, while
 * workspace.size is the stored one. The two differ as soon as the person picks another size.
 */
interface ChosenTemplateProps {
  readonly template: WorkspaceTemplate
  readonly size: Workspace['size']
  /** With what is set now, until the person goes on. */
  readonly workspace: Workspace
}

/**
 * Used for the chosen and for the stored size. The const assertion keeps the values as literal
 * word keys, not plain strings.
 */
const sizeWords = { alone: 'sizeAlone', team: 'sizeTeam' } as const

/** What the template would bring. */
export function ChosenTemplate({ template, size, workspace }: ChosenTemplateProps) {
  const { t, format } = useTexts(setupWords)
  const { words, about, rows, documents, vat, brought } = template
  // The price rows are keyed by their German name, so two rows of one template must not share it.
  return (
    <div className="stack chosen">
      <h2 className="engrave">{t('wordsTitle')}</h2>
      <WordPairs
        words={[
          { label: t('wordOffice'), word: format.text(words.office) },
          { label: t('wordCounterpart'), word: format.text(words.counterpart) },
          { label: t('wordCase'), word: format.text(words.case) },
          { label: t('wordPaper'), word: format.text(words.paper) },
        ]}
      />
      {rows.length === 0 ? (
        <Notice quiet s="none" title={t('ownTitle')}>
          <p>{t('ownText')}</p>
        </Notice>
      ) : (
        <>
          <Board>
            <BoardHead
              title={t('priceTitle')}
              sub={t('priceSub', { about: format.text(about), size: t(sizeWords[size]) })}
              no={rows.length}
            />
            <BoardRows>
              {rows.map((row) => (
                <PriceRow key={row.name.de} row={row} />
              ))}
            </BoardRows>
          </Board>
          <KeyValueRows
            rows={[
              { dt: t('kvDocuments'), dd: format.text(documents) },
              { dt: t('kvVat'), dd: format.text(vat) },
              { dt: t('kvBrought'), dd: format.text(brought) },
            ]}
          />
        </>
      )}
      <div>
        <p className="small muted">{t('note')}</p>
        <p className="small muted">{t('wordsNote')}</p>
      </div>
      <p className="small">
        {t('current', { template: t(`tpl_${workspace.template}`), size: t(sizeWords[workspace.size]) })}
      </p>
    </div>
  )
}

/**
 * Only null swaps the amount for the receipt word; a price of 0 would still be formatted as money.
 * The unit completes the key of its word, so hour looks up unit_hour.
 */
function PriceRow({ row: { icon, name, meta, priceCents, unit } }: { readonly row: TemplatePriceRow }) {
  const { t, format } = useTexts(setupWords)
  return (
    <Row
      leading={<Icon name={icon} />}
      title={format.text(name)}
      meta={format.text(meta)}
      val={
        <>
          {priceCents === null ? t('receiptAmount') : format.money(priceCents)}
          <small>{t(`unit_${unit}`)}</small>
        </>
      }
    />
  )
}
