import type { Language } from '@kavold/ui'

/** Words that open a sentence in a document's trail and are small inside one. Nouns and names stay as they are. */
const smallInside = {
  en: /^(?:As|By|Cancellation|Checksum|Computer|Delivered|It|Matched|On|Part|Payment|Phone|Preview)\b/,
  de: /^(?:Als|Auf|Gültig|Von|Zugeordnet|Zugestellt)\b/,
  tr: /^(?:Bilgisayar|Eşleştiren|İptal|Müşterinin|Oluşturan|Ödeme|Önizlemeyi|Sağlama|Taslak|Telefon|Teslim|Vadeden)(?!\p{L})/u,
} satisfies Record<Language, RegExp>

/** A sentence as it goes on after a comma. */
export const goesOn = (sentence: string, language: Language): string =>
  smallInside[language].test(sentence) ? sentence.slice(0, 1).toLocaleLowerCase(language) + sentence.slice(1) : sentence
