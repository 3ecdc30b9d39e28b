/**
 * A text as a search compares it: "YILDIZ" finds "Yıldız", and "inşaat" finds "İnşaat". Only for searching:
 * ids, slugs and names that rules compare stay exact.
 */
export const fold = (text: string): string => text.toLowerCase().replaceAll('\u0307', '').replaceAll('ı', 'i')
