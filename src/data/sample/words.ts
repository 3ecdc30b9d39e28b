import { standardTexts } from '../records/vocabulary'
import { formatMoney } from '../values/format'
import { type Text3, text3, text3From } from '../values/text3'

/** Texts that several lines and blocks of the sample share. */
export const sampleWords = {
  ...standardTexts,
  supplyInstall: text3('liefern und einbauen', 'supply and install', 'temin ve montaj'),
  supplyMount: text3('liefern und montieren', 'supply and install', 'temin ve montaj'),
  masterHour: text3('Meisterstunde', 'master hour', 'usta saati'),
  journeymanHour: text3('Gesellenstunde', 'journeyman hour', 'kalfa saati'),
  install: text3('Montage', 'Installation', 'Montaj'),
  trip: text3('Anfahrt innerhalb der Stadt', 'Travel within the city', 'Şehir içi yol'),
  inspection: text3('Prüfung mit Protokoll', 'Inspection with report', 'Raporlu kontrol'),
  inspectionNote: text3('Messung und Dokumentation', 'measurement and documentation', 'ölçüm ve belgeleme'),
  smallMaterials: text3('Kleinmaterial', 'Small materials', 'Küçük malzeme'),
  stairwellCare: text3(
    'Wartung der Treppenhausbeleuchtung',
    'Stairwell lighting maintenance',
    'Merdiven aydınlatması bakımı',
  ),
  emergencyCare: text3('Wartung der Notbeleuchtung', 'Emergency lighting maintenance', 'Acil aydınlatma bakımı'),
  callOut: text3('Störungsbereitschaft', 'Fault call-out service', 'Arıza nöbeti'),
  wallbox: text3('Wallbox 11 kW', 'Wallbox 11 kW', 'Wallbox 11 kW'),
  tagline: text3(
    'Elektromeisterbetrieb in Ottensen',
    'Master electrician’s firm in Ottensen',
    'Ottensen’de ustalık belgeli elektrik işletmesi',
  ),
} as const satisfies Record<string, Text3>

/** An amount as it stands inside a sentence of each language. */
export const moneyText = (cents: number): Text3 => text3From((language) => formatMoney(cents, language))
