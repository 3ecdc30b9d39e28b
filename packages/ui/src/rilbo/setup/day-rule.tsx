/*
 * Draws a row of day buttons and, for a day in the past, a note that it is read-only. The chosen
 * index belongs to the caller: a press only reports its place through onChange.
 */
import { useKitWords } from '../i18n/use-words'
import { Icon } from '../icons/icon'
import type { Props } from '../props'

interface DayRuleProps {
  stops: readonly Props<{ label: string; name?: string }>[]
  index: number
  onChange: (index: number) => void
}

/** Chooses the day whose state is shown. Only the last stop is the present; in the past nothing is decided. */
export function DayRule({ stops, index, onChange }: DayRuleProps) {
  const t = useKitWords()
  // An index outside the stops gives undefined here, which the note below allows for. With three
  // stops, 0 and 1 show the note and 2 hides it.
  const stop = stops[index]
  return (
    <div className="dayrule">
      <span className="lab">
        <Icon name="day" />
        {t('standOn')}
      </span>
      <div className="seg" role="group" aria-label={t('standOnDay')}>
        {stops.map(({ label }, place) => (
          <button key={label} type="button" aria-pressed={place === index} onClick={() => onChange(place)}>
            {label}
          </button>
        ))}
      </div>
      <span className="past" hidden={index >= stops.length - 1}>
        <Icon name="lock" />
        {t('standOn')} <b>{stop?.name ?? stop?.label}</b>
        {t('readOnly')}
      </span>
    </div>
  )
}
