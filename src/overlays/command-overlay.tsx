/*
 * Shows the palette and carries out what is chosen in it. The entries are built from the world,
 * extended with the screens and given to the command bar. A choice leads to another overlay or to
 * a screen, and a typed question is handed on.
 */
import { CommandBar, Overlay, useOverlay, useWords } from '@kavold/ui'
import { useMemo } from 'react'
import { useTexts } from '../blocks/format'
import { useHandQuestion } from '../browser/handed-question'
import { useGo } from '../browser/links'
import { titleWords } from '../browser/titles.i18n'
import { useIsPainted } from '../browser/use-painted'
import { useWorld } from '../data/react'
import { shellWords } from '../shell/shell.i18n'
import type { CommandOption } from './command-option'
import { buildCommandOptions } from './command-options'
import { withScreens } from './screen-options'
import { systemOverlayWords } from './system.i18n'

declare module '@kavold/ui/core' {
  interface AppOverlays {
    'ov-cmd': undefined
  }
}

/** The one search field: places, actions, records, and a question for the assistant. */
export function CommandOverlay() {
  const { t, format } = useTexts(systemOverlayWords)
  const world = useWorld()
  // Opens with what shows before one types. An old firm's thousands of records follow once that stands.
  const which = useIsPainted() ? 'all' : 'at hand'
  const titles = useWords(titleWords)
  const rail = useWords(shellWords)
  // Building the list walks through the records, so it is kept until an input changes. The change
  // of `which` after the first paint is one such input and brings in the full list.
  const options = useMemo(
    () => withScreens(buildCommandOptions(world, t, format, which), t, titles, rail),
    [world, t, format, which, titles, rail],
  )
  const { open, close } = useOverlay()
  const go = useGo()
  const handQuestion = useHandQuestion()

  // The palette closes first, so that this close can't hit the overlay opened next. Entries have
  // either `overlay` or `to`, so testing for the one leaves a valid target for `go`.
  const choose = (option: CommandOption) => {
    close()
    if ('overlay' in option) open(option.overlay)
    else go(option)
  }
  const ask = (question: string) => {
    close()
    handQuestion(question)
  }
  return (
    <Overlay id="ov-cmd" kind="top" label={t('cmdLabel')}>
      <CommandBar options={options} onChoose={choose} onAsk={ask} />
    </Overlay>
  )
}
