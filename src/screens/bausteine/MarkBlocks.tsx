/*
 * Lays out the word marks and symbol marks of three products side by side in one panel, so that
 * their shapes and sizes can be compared.
 */
import { Panel, ProductMark, useWords, Wordmark } from '@kavold/ui'
import { galleryWords } from './gallery.i18n'

export function MarkBlocks() {
  const t = useWords(galleryWords)
  return (
    <Panel title={t('marks')}>
      <div className="actions">
        <Wordmark product="parvi" large />
        <Wordmark product="kolv" />
        <Wordmark product="zarp" />
        <ProductMark product="parvi" symbol="parvi" />
        <ProductMark product="kolv" symbol="kolv" />
        <ProductMark product="zarp" symbol="zarp" />
      </div>
    </Panel>
  )
}
