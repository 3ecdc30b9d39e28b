/**
 * A text as a search compares it: "YILDIZ" finds "Yıldız", "inşaat" finds "İnşaat", and a soft hyphen is in nobody's way.
 * Only for searching: ids, slugs and names that rules compare stay exact.
 */
export const fold = (text: string): string =>
  text
    .toLowerCase()
    .replace(/[\u0307\u00ad]/g, '')
    .replaceAll('ı', 'i')
