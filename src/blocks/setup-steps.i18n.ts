/*
 * Words for the set-up's stepper and its button onward. `SetupSteps` builds the keys `step1` to
 * `step3` from the step's number, so they must keep that form.
 */
import { defineWords } from '@kavold/ui/core'

export const setupStepsWords = defineWords({
  en: {
    stepsLabel: 'Steps',
    step1: 'Template',
    step2: 'Letterhead and account',
    step3: 'First offer',
    toOffer: 'Go on to the first offer',
  },
  de: {
    stepsLabel: 'Schritte',
    step1: 'Vorlage',
    step2: 'Briefpapier und Konto',
    step3: 'Erstes Angebot',
    toOffer: 'Weiter zum ersten Angebot',
  },
  tr: {
    stepsLabel: 'Adımlar',
    step1: 'Şablon',
    step2: 'Antet ve hesap',
    step3: 'İlk teklif',
    toOffer: 'İlk teklife geçin',
  },
})
