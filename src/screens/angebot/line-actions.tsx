/*
 * Draws the buttons that change a line: its quantity, whether it is optional, and its removal. The
 * props go on whole to LineQuantity, so next reaches it though it isn't read here. The other two
 * buttons run a command and name the line in the message.
 */
import { Button } from '@kavold/ui'
import { useTexts } from '../../blocks/format'
import { useRun } from '../../data/react'
import { offerEditorWords } from '../../offers/offer-editor.i18n'
import { LineQuantity, type LineQuantityProps } from './line-quantity'

/** What can be changed on a line that is part of the offer. */
export function LineActions(props: LineQuantityProps) {
  const { offerId, line } = props
  const { t, format } = useTexts(offerEditorWords)
  const text = format.text(line.text)
  const run = useRun()
  // A missing flag counts as not optional, so the first press sends true. The message goes by the
  // state before the press.
  const optional = line.optional === true
  return (
    <div className="actions">
      <LineQuantity {...props} />
      <Button
        sm
        aria-pressed={optional}
        onClick={() =>
          run(({ commands }) => commands.offers.setLineOptional(offerId, line.id, !optional), {
            say: t(optional ? 'optionalOff' : 'optionalOn', { text }),
          })
        }
      >
        {t('makeOptional')}
      </Button>
      <Button
        sm
        kind="quiet"
        onClick={() =>
          run(({ commands }) => commands.offers.removeLine(offerId, line.id), { say: t('lineRemoved', { text }) })
        }
      >
        {t('removeLine')}
      </Button>
    </div>
  )
}
