/*
 * Turns the optional lines of an offer into switches, each setting the price with that line
 * against the plain price. The switches hold no state of their own: checked comes from the
 * figures, and a change only hands the line's id to onSwitch, so the caller has to pass new
 * figures before a switch moves.
 */
import { useTexts } from '../../blocks/format'
import { Switch } from '../../blocks/switch'
import type { ClientOffer } from '../../data/views/offers/client-offers'
import { offerPageWords } from './offer-page.i18n'

interface OfferOptionsProps {
  readonly figures: ClientOffer
  /** Missing once nothing can be chosen any more. */
  readonly onSwitch: ((lineId: string) => void) | undefined
}

/** A switch for each optional line, with what it would change. */
export function OfferOptions({ figures, onSwitch }: OfferOptionsProps) {
  const { t, format } = useTexts(offerPageWords)
  // The same amount goes into the text of every switch, so it is formatted once, outside the loop.
  const gross = format.money(figures.plainGrossCents)
  return figures.options.map(({ line, isChosen, netCents, withGrossCents }) => {
    const title = format.text(line.text)
    return (
      <Switch
        key={line.id}
        label={
          <>
            <b>{t('optionTitle', { title })}</b>
            <span className="meta">
              {t(figures.withoutVat ? 'optionMetaSmall' : 'optionMeta', {
                net: format.money(netCents),
                gross,
                withGross: format.money(withGrossCents),
              })}
            </span>
          </>
        }
        name={t('optionLabel', { title })}
        checked={isChosen}
        disabled={!onSwitch}
        onChange={() => onSwitch?.(line.id)}
      />
    )
  })
}
