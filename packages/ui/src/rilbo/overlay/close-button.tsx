import { useKitWords } from '../i18n/use-words'
import { Icon } from '../icons/icon'

/** The cross of everything that floats. With `autoFocus` it takes the first focus of its overlay. */
export function CloseButton({ onClick, autoFocus }: { onClick: () => void; autoFocus?: boolean | undefined }) {
  const t = useKitWords()
  return (
    <button
      type="button"
      className="iconbtn"
      aria-label={t('close')}
      data-autofocus={autoFocus ? '' : undefined}
      onClick={onClick}
    >
      <Icon name="x" />
    </button>
  )
}
