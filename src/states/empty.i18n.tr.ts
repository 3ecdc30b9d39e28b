/*
 * Holds the Turkish words of the empty screens under the keys of `emptyEn`, which is imported for
 * its type and leaves nothing behind at run time. On the screen `belege`, for example, the area is
 * `receipts`, so the panel takes `receiptsTitle` and `receiptsText`, and its button to
 * `/beleg-mobil` takes `receiptsAct`.
 */
import { wordsLike } from '@kavold/ui/core'
import type { emptyEn } from './empty.i18n.en'

/**
 * The reader is addressed politely, as in `yazın` and `damganızla`, where the German set says
 * `du`; a new text should keep to that. The apostrophe in `Tuvi’nin` is the typographic one: a
 * straight one would end the string. Several screens share an area, so a text can't rely on one of
 * them: the words of `offers` are picked for `start`, `vorgaenge` and `angebot` alike, those of
 * `tuvi` for `tuvi` and `tuvi-mobil`.
 */
export const emptyTr = wordsLike<typeof emptyEn>()({
  lead: 'Yeni bir çalışma alanı: sonraki tek adım ve bir örnek.',
  offersTitle: 'İlk teklif',
  offersText:
    'Teklif, fiyat listenizdeki kalemlerden oluşan bir sayfadır. Müşteriniz onu hesap açmadan bir sayfada onaylar; ondan iş ve fatura doğar.',
  offersAct: 'Teklif yazın',
  invoicesTitle: 'İlk fatura',
  invoicesText: 'Fatura, onaylanmış bir tekliften ya da serbestçe, sıra numarası ve damganızla oluşur. Henüz yok.',
  invoicesAct: 'Fatura yazın',
  paymentsTitle: 'İşletme hesabını bağlayın',
  paymentsText:
    'Ödemeler hesaptan, yalnızca okunarak gelir. Tuvi bir ödemenin hangi faturayı kapattığını önerir; eşleştirme damganızla yapılır.',
  paymentsAct: 'Hesabı bağlayın',
  receiptsTitle: 'İlk gider belgesini kaydedin',
  receiptsText:
    'Gider belgesini harcama günü fotoğraflayın ya da e-postayla iletin. Kavold Parvi okur, siz onaylarsınız.',
  receiptsAct: 'Gider belgesi fotoğraflayın',
  monthTitle: 'İlk ay',
  monthText:
    'Ay; faturalar, ödemeler ve gider belgeleri geldiğinde kapanır. O zamana kadar burada ne açık ne de tamamlanmış bir şey var.',
  monthAct: 'Teklif yazın',
  customersTitle: 'İlk müşteri',
  customersText:
    'Ad, adres, bir ilgili kişi: bir teklif için bu kadarı yeter. Mevcut bir listeyi elinize geçer geçmez getirin.',
  customersAct: 'Müşteri ekleyin',
  servicesTitle: 'Fiyat listesi',
  servicesText:
    'Saat ücreti, gün ücreti, götürü ya da ürün. Mesleğinizin şablonu, değiştireceğiniz bir başlangıç getirir.',
  servicesAct: 'Şablon seçin',
  papersTitle: 'Firmanın ilk belgesi',
  papersText: 'Ticaret kaydı, sigorta, belgeler: müşterilerin istedikleri burada son kullanma tarihleriyle durur.',
  papersAct: 'Klasöre gidin',
  talkTitle: 'İlk görüşme',
  talkText: 'Görüşme bir kayda aittir: bir teklife, bir faturaya, bir müşteriye. Kaydın olduğu yerde başlar.',
  talkAct: 'Tekliflere gidin',
  tuviTitle: 'Tuvi’nin henüz bildireceği bir şey yok',
  tuviText:
    'Tuvi, bir kural ya da verdiğiniz bir görev gerektirdiğinde haber verir. Yeni bir çalışma alanında henüz bekleyen bir şey yok.',
  tuviAct: 'Kontrol yardımı ve Tuvi',
  todayTitle: 'Bugün bekleyen bir şey yok',
  todayText: 'Sizi bekleyenler, teklifler, faturalar ve ödemeler olur olmaz paranın sırasına göre burada durur.',
  todayAct: 'Teklif yazın',
  roundTitle: 'Turun size sunacağı bir şey yok',
  roundText: 'Tur, bekleyenleri size tek tek sunar. Yeni bir çalışma alanında henüz bekleyen bir şey yok.',
  roundAct: 'Başlangıca gidin',
  sampleTitle: 'Örnek: örnek bir işletme',
  sampleSub: 'Pano üç ay sonra böyle görünür',
  sampleNote: 'Bir örnek her zaman örnek olarak işaretlidir ve ilk verilerinizle kaybolur.',
})
