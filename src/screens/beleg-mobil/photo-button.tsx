/*
 * Turns a camera picture into a queued photo: the input hands over a file, its bytes are read and
 * the repository stores them. The toast then offers to undo this, or names the reason why it
 * failed.
 */
import { buttonClass, Icon, useToast, useWords } from '@kavold/ui'
import type { ChangeEvent } from 'react'
import { useRepository } from '../../data/react'
import { DeviceStoreError } from '../../data/store/errors'
import { receiptPhoneWords } from './receipt-phone.i18n'

interface PhotoButtonProps {
  /** The screen's main action. */
  readonly primary?: true
  readonly children: string
}

/** Opens the camera and keeps the photo on the phone until it can be sent. */
export function PhotoButton({ primary, children }: PhotoButtonProps) {
  const queue = useQueuePhoto()
  const take = ({ target }: ChangeEvent<HTMLInputElement>) => {
    const file = target.files?.[0]
    // Else the same picture couldn't be chosen again.
    target.value = ''
    // The file was taken out before the input was cleared, so it is still usable. A cancelled
    // dialog gives no file and queues nothing.
    if (file) void queue(file)
  }
  // The label makes the visually hidden input work like a button.
  return (
    <label className={buttonClass(primary && 'primary', false, true)}>
      <Icon name="camera" size="s" />
      {children}
      <input className="vh" type="file" accept="image/*" capture="environment" onChange={take} />
    </label>
  )
}

const refusals = { empty: 'savedEmpty', full: 'savedFull', unavailable: 'savedNone', failed: 'savedFailed' } as const

function useQueuePhoto() {
  const t = useWords(receiptPhoneWords)
  const repository = useRepository()
  const toast = useToast()
  return async (file: File) => {
    try {
      const data = new Uint8Array(await file.arrayBuffer())
      const { name, size: bytes, type } = file
      const { id } = await repository.queuePhoto({ name, bytes, type, data })
      toast(t('savedSaid'), { undo: () => void repository.discardQueued(id).catch(() => false) })
    } catch (error) {
      // A store error with the reason `full` gives `savedFull`; any other error, such as a failed
      // read, gives `savedFailed`.
      toast(t(refusals[error instanceof DeviceStoreError ? error.reason : 'failed']))
    }
  }
}
