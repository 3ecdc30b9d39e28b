/*
 * Holds the Turkish words for the same page and the same rows, typed by `leerEn`, with the polite
 * address of the other Turkish set.
 */
import { wordsLike } from '@kavold/ui/core'
import type { leerEn } from './leer.i18n.en'

/**
 * `sampleNote` is not the one of `emptyTr`: here the sample goes with the first offer, there with
 * the first records. `firstText` and the rows tell the same road from offer to invoice side by
 * side, so words such as `teklif` and `fatura` should stay the same in both.
 */
export const leerTr = wordsLike<typeof leerEn>()({
  sub: 'Henüz teklif yok. İlkini iki dakikada yazarsınız; yanında bir teklifin neye dönüştüğünü görmeniz için bir örnek durur.',
  example: 'Bir ofisin ilk teklifinden önce sayfa böyle görünür. Bu ofisin zaten teklifleri var.',
  firstTitle: 'İlk teklifiniz',
  firstSub: 'Müşteri, kalemler, gönderim',
  firstText:
    'Teklif, fiyat listenizden kalemler içeren bir sayfadır. Müşteriniz onu hesapsız bir sayfada onaylar, tekliften iş, işten fatura olur.',
  step1: 'Fiyat listesini oluşturun',
  step1Meta: 'Saat ücreti, gün ücreti, götürü ücret ya da ürün. Şablon bir başlangıç getirir.',
  step2: 'Müşteri ekleyin',
  step2Meta: 'Ad, adres, bir ilgili kişi. Bir teklif fazlasını gerektirmez.',
  step3: 'Teklif yazın',
  step3Meta: 'Kalemleri seçin, seçmeli kalemleri işaretleyin, önizleyin, gönderin.',
  done: 'tamam',
  todo: 'açık',
  write: 'Teklif yazın',
  sampleTitle: 'Örnek: örnek işletme',
  sampleSub: 'Üç ay sonra pano böyle görünür',
  row1: 'Teklif, gönderildi',
  row1Meta: 'onayı bekliyor',
  row2: 'Onaylandı',
  row2Meta: 'müşterinin damgasıyla',
  row2Val: 'Sürüm 1',
  row3: 'Fatura kesildi',
  row3Meta: 'numarası ve damgasıyla',
  row4: 'Ödeme uyuyor',
  row4Meta: 'Tuvi’nin önerisi, siz eşleştirirsiniz',
  row4Val: 'Öneri',
  sampleNote: 'Bir örnek her zaman örnek olarak işaretlenir ve ilk teklifinizle kaybolur.',
})
