/*
 * The message under a refused quantity, where `{example}` shows 2500 thousandths as the screen's
 * language writes them.
 */
import { defineWords } from '@kavold/ui/core'

export const quantityWords = defineWords({
  en: { noQuantity: 'Not a quantity. Write it like {example}.' },
  de: { noQuantity: 'Keine Menge. Schreib sie wie {example}.' },
  tr: { noQuantity: 'Bu bir miktar değil. Şöyle yazın: {example}.' },
})
