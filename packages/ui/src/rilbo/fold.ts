/**
 * A text as a search compares it: "YILDIZ" finds "Yıldız", "cafe" and "strasse" find "Café" and "Straße", and a soft
 * hyphen is in nobody's way. Only for searching: ids, slugs and names that rules compare stay exact.
 */
export const fold = (text: string): string =>
  text
    .toLowerCase()
    .normalize('NFD')
    .replace(/[\u0300-\u036f\u00ad]/g, '')
    .replaceAll('ı', 'i')
    .replaceAll('ß', 'ss')
    .replaceAll('ø', 'o')
    .replaceAll('æ', 'ae')
