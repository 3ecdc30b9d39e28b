/*
 * Words for the button that drops unsaved edits and for the toast that confirms it, in three
 * languages.
 */
import { defineWords } from '@kavold/ui/core'

export const discardWords = defineWords({
  en: { discard: 'Discard changes', discarded: 'Discarded. What was saved stands here again.' },
  de: { discard: 'Änderungen verwerfen', discarded: 'Verworfen. Hier steht wieder, was gespeichert ist.' },
  tr: { discard: 'Değişikliklerden vazgeçin', discarded: 'Vazgeçildi. Burada yine son kaydettiğiniz hâli görünüyor.' },
})
