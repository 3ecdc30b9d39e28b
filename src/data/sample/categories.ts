/*
 * Provides the fixed list of sample categories for receipts and bank rules, each an id with its
 * name in German, English and Turkish.
 */
import type { Category } from '../records/receipts'
import { text3 } from '../values/text3'

/**
 * Records refer to a category by id, not by name, so names can be reworded freely while an id
 * cannot. The sample bank rules use cat-phone, cat-rent, cat-insurance and cat-bank; renaming one
 * of these would leave its rule pointing at nothing.
 */
export const sampleCategories: readonly Category[] = [
  {
    id: 'cat-tools',
    name: text3('Werkzeug und Kleingeräte', 'Tools and small equipment', 'El aletleri ve küçük cihazlar'),
  },
  { id: 'cat-material', name: text3('Material', 'Material', 'Malzeme') },
  { id: 'cat-vehicle', name: text3('Fahrzeug', 'Vehicle', 'Araç') },
  { id: 'cat-office', name: text3('Büro', 'Office', 'Ofis') },
  { id: 'cat-phone', name: text3('Telefon und Internet', 'Phone and internet', 'Telefon ve internet') },
  { id: 'cat-rent', name: text3('Räume', 'Premises', 'İş yeri') },
  { id: 'cat-insurance', name: text3('Versicherung', 'Insurance', 'Sigorta') },
  { id: 'cat-bank', name: text3('Bank', 'Bank', 'Banka') },
  { id: 'cat-trips', name: text3('Fahrt und Auslagen', 'Travel and expenses', 'Yol ve masraflar') },
  { id: 'cat-training', name: text3('Weiterbildung', 'Training', 'Eğitim') },
  { id: 'cat-clothing', name: text3('Arbeitskleidung', 'Work clothing', 'İş kıyafeti') },
  { id: 'cat-fees', name: text3('Beiträge und Gebühren', 'Dues and fees', 'Aidatlar ve harçlar') },
  { id: 'cat-postage', name: text3('Porto und Versand', 'Postage and shipping', 'Posta ve kargo') },
  { id: 'cat-other', name: text3('Sonstiges', 'Other', 'Diğer') },
]
