/*
 * Holds the Turkish words for the demo states under the keys of the English object and in the same
 * groups: names, sentences, the bar, the sample data, then loading, error, offline, partial and
 * conflict. Only the type of the English words is imported, so their texts aren't loaded with
 * these. The keys in stateWordKeys, stateLineKeys and partialItems serve all languages, so each of
 * them needs its text here too. Money, dates and the month's name reach the partial texts already
 * formatted, and the sentences only have to place them.
 */
import { wordsLike } from '@kavold/ui/core'
import type { stateEn } from './states.i18n.en'

/**
 * Turkish endings change with the sound of the word they join, which isn't known for a value
 * filled in later. So no placeholder here carries an ending; a noun after it does, as in “{time}
 * saatinde” and “{until} tarihine kadar”, and a new text should keep to that. The order differs
 * from English too: partialMonth names all before done, so 15 of 17 reads “17 kalemden 15 tanesi
 * tamamlandı”. That works because values go by name. errorRetried quotes lensBack and the name in
 * stateError, so these change together. The reader is addressed formally, with siz.
 */
export const stateTr = wordsLike<typeof stateEn>()({
  stateLoading: 'Yükleniyor',
  stateEmpty: 'Boş',
  stateError: 'Hata',
  stateOffline: 'Çevrimdışı',
  statePartial: 'Kısmi',
  stateConflict: 'Çakışma',
  lineLoading: 'Ekranın kayıtları yolda: pano hazır, satırları birazdan gelir.',
  lineEmpty: 'Yeni bir çalışma alanı: henüz müşteri, teklif ve fatura yok. Her ekran ilk adımını söyler.',
  lineError: 'Sunucu ekranın kayıtları için yanıt vermiyor: ne olduğu, nelerin geldiği ve sonraki adım.',
  lineOffline: 'Cihazın ağı yok: değiştirdikleriniz cihazda bekler ve gönderilmiş sayılmaz.',
  linePartial: 'Yalnızca bir kısmı ödenen, okunan ya da tamamlanan kayıtlar kısmi görünür, asla tamamlanmış görünmez.',
  lineConflict: 'Bir kaydın iki sürümü: siz seçersiniz; arka planda hiçbir şey birleştirilmez.',

  lensBar: 'Durum {state}: {line}',
  lensBack: 'Örnek verilere dönün',
  lensSame: 'Bu ekran yeni bir çalışma alanında da aynı görünür: ayarları şablondan başlar.',
  lensPublic:
    'Hesap gerektirmeyen bir sayfa, ancak bir teklif ya da fatura gönderildiğinde oluşur; burada örnek verilerle durur.',

  sampleChipLabel: 'Örnek veriler: ne oldukları ve bu ekranın durumları',
  sampleTitle: 'Örnek veriler',
  sampleSub: 'Burada gördükleriniz ve bu ekranın her durumu',
  sampleText:
    '{workspace} bir örnektir: her işletme, her kişi ve her tutar bu tarayıcıdaki örnek verilere aittir. Verilerin tarihi: {day}, {time}. Hiçbiri bir sunucuda değil, hiçbir şey gönderilmez ve bunlar asla fark ettirmeden sizin verileriniz olmaz.',
  sampleStates: 'Bu ekranın durumları',
  sampleStatesSub:
    '{screen}: gerçek bir çalışma alanında görülebilecek her durumda. Durum, siz örnek verilere dönene kadar kalır.',
  sampleShown: 'gösteriliyor',
  sampleBlocks: 'Tüm yapı taşları',

  loadingRows: 'Yükleniyor',
  loadingText: 'Satırlar geliyor. Gelene kadar burada rakama benzeyen hiçbir şey durmaz.',
  loadingSlow:
    'Bu her zamankinden uzun sürüyor ({time} saatinden beri). Pano beklemeye devam ediyor; hiçbir şey kaybolmaz.',

  errorTitle: '{screen}: kayıtlar gelmedi',
  errorWhat: 'Sunucu, {time} saatinde bu ekranın kayıtları için yanıt vermedi.',
  errorArrived:
    'Cihazda zaten olanlar geldi: kenar çubuğu, sayılar ve verilerin durumu. Hiçbir şey kaybolmadı, hiçbir şey değişmedi.',
  errorNext:
    'Sonraki adım: yeniden deneyin. Bu işe yaramazsa, son bağlantının ne zaman olduğunu verilerin durumu gösterir.',
  errorRetry: 'Yeniden deneyin',
  errorRetried: 'Yeniden soruldu. Hata durumunda yanıt gelmez; “Örnek verilere dönün” bu durumu bitirir.',
  errorToStart: 'Başlangıca gidin',
  errorTech: 'Teknik ayrıntılar',
  errorTechRoute: 'Adres',
  errorTechAnswer: 'Yanıt',
  errorTechNone: 'yanıt yok (örnek verilerin Hata durumu)',

  offlineTitle: '{time} saatinden beri ağ yok',
  offlineText:
    '{time} saatindeki durumu görüyorsunuz. Şimdi değiştirdikleriniz bu cihazda bekler ve ancak ağ geri geldiğinde gönderilmiş sayılır.',
  offlinePhone: 'Fotoğraflar ve yanıtlar telefonda bekler ve telefon ağa bağlanır bağlanmaz gönderilir.',
  offlinePublic: 'Bu sayfa {time} saatindeki durumu gösterir. Bir damga, ağ geri gelene kadar cihazda bekler.',
  offlineReconnect: 'Ağı kontrol edin',
  offlineBack: 'Ağ geri geldi.',
  offlineStill: 'Hâlâ ağ yok. Cihazda beklemeye devam ediyor.',

  partialTitle: 'Kısmi, henüz tamamlanmadı',
  partialRule: 'Kısmi demek: bir kısmı ödendi, okundu ya da tamamlandı, kalanı değil. Asla tamamlanmış sayılmaz.',
  partialInvoice: '{number}, {customer}: {gross} tutarın {received} kadarı ödendi',
  partialBank: 'Hesap özeti: {until} tarihine kadar okundu, sonraki günler eksik',
  partialMonth: '{month}: {all} kalemden {done} tanesi tamamlandı',
  partialOpen: 'Açın',

  conflictTitle: 'İki sürüm seçiminizi bekliyor',
  conflictText:
    '{number}, {customer}: ofiste {office} saatinde, telefonda {phone} saatinde değiştirildi. Siz seçene kadar hiçbir şey birleştirilmez; iki sürüm de saklanır.',
  conflictPhone: 'Seçim bilgisayarda, damgayla yapılır.',
  conflictDecide: 'Sürümleri görün',
})
