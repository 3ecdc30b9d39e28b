/*
 * Lets the user choose which services and areas of the catalogue the public page shows, and
 * whether it shows the hourly rate. Both panels pass the catalogue and the draft's chosen ids to
 * the same group of chips and write the new selection back into the draft. Prices are only
 * displayed here; they are worked out from the world's data.
 */
import { Chip, Panel } from '@kavold/ui'
import type { ReactNode } from 'react'
import { useTexts } from '../../blocks/format'
import { Switch } from '../../blocks/switch'
import { highestHourlyRate, tripPrice } from '../../data/views/profile/profile-rates'
import { profileEditorWords } from './profile-editor.i18n'
import type { PanelProps } from './use-profile-editor'

export function ServicesPanel({ world, editor }: PanelProps) {
  const { t, format } = useTexts(profileEditorWords)
  const { services: all } = world.profile.catalogue
  const { draft, change, isReadOnly } = editor
  const cents = highestHourlyRate(world)
  // Undefined when there is no rate, which removes the hidden hint and selects the note without a
  // rate. A rate of 0 is still formatted, because only null counts as missing.
  const rate = cents === null ? undefined : format.money(cents)
  return (
    <Panel title={t('servicesTitle')} sub={t('servicesSub', { n: draft.services.length, all: all.length })}>
      <Picks
        label={t('servicesGroup')}
        all={all.map(({ id, title }) => ({ id, name: format.text(title) }))}
        chosen={draft.services}
        isReadOnly={isReadOnly}
        onChange={(services) => change({ services })}
      />
      <Switch
        label={t('showRate')}
        hidden={rate && t('showRateHidden', { rate })}
        checked={draft.showRate}
        disabled={isReadOnly}
        onChange={(showRate) => change({ showRate })}
      />
      <p className="small muted">{rate ? t('showRateNote', { rate }) : t('showRateNone')}</p>
    </Panel>
  )
}

export function AreasPanel({ world, editor: { draft, change, isReadOnly } }: PanelProps) {
  const { t, format } = useTexts(profileEditorWords)
  // Null means that there is no trip price to name; a price of 0 would still be shown.
  const price = tripPrice(world)
  return (
    <Panel
      title={t('areasTitle')}
      sub={price === null ? t('areasSubNone') : t('areasSub', { price: format.money(price) })}
    >
      <Picks
        label={t('areasGroup')}
        all={world.profile.catalogue.areas}
        chosen={draft.areas}
        isReadOnly={isReadOnly}
        onChange={(areas) => change({ areas })}
      />
    </Panel>
  )
}

interface PicksProps {
  readonly label: string
  readonly all: readonly { readonly id: string; readonly name: ReactNode }[]
  readonly chosen: readonly string[]
  readonly isReadOnly: boolean
  /** Gets the chosen ones in the order of the catalogue. */
  readonly onChange: (ids: readonly string[]) => void
}

/** Entries of the catalogue, of which the page shows those that are pressed. */
function Picks({ label, all, chosen, isReadOnly, onChange }: PicksProps) {
  // Builds the new selection by walking the whole catalogue and flipping only the pressed id,
  // which keeps catalogue order whatever the order of clicks. With a, b, c in the catalogue and c
  // chosen, pressing a gives a, c; pressing c then leaves a. Chosen ids that the catalogue lacks
  // drop out at the next press.
  const toggle = (toggled: string) =>
    onChange(all.map(({ id }) => id).filter((id) => chosen.includes(id) !== (id === toggled)))
  return (
    <div className="picks" role="group" aria-label={label}>
      {all.map(({ id, name }) => {
        const isChosen = chosen.includes(id)
        return (
          <Chip key={id} pressed={isChosen} disabled={isReadOnly} onClick={() => toggle(id)}>
            {name}
          </Chip>
        )
      })}
    </div>
  )
}
