import type { FormEvent, ReactNode } from 'react'
import { useKitWords } from '../i18n/use-words'
import type { IconName } from '../icons/drawings'
import { Button, IconButton } from '../light/button'
import { type Props, shows } from '../props'

/** Submits to the caller; the form itself is sent nowhere. While its field is blank, the press leads there. */
export const submitTo = (onSubmit: () => void) => (event: FormEvent<HTMLFormElement>) => {
  event.preventDefault()
  const field = event.currentTarget.querySelector<HTMLInputElement | HTMLTextAreaElement>('input, textarea')
  if (field?.value.trim() === '') field.focus()
  onSubmit()
}

type ComposerProps = Props<{
  id: string
  placeholder?: string
  label?: string
  /** To whom the message goes. */
  to?: ReactNode
  value: string
  onChange: (text: string) => void
  onSubmit: () => void
  submitLabel?: string
  /** What is written stays in the office: nothing is sent. The filled button is then the one in `extra`, if there is one. */
  quiet?: boolean
  tools: readonly { icon: IconName; label: string; onClick: () => void }[]
  extra?: ReactNode
}>

export function Composer(props: ComposerProps) {
  const { id, placeholder, label, to, value, onChange, onSubmit, submitLabel, quiet, tools, extra } = props
  const t = useKitWords()
  const yields = quiet && shows(extra)
  const submit = (
    <Button type="submit" kind={yields ? undefined : 'primary'} sm icon={quiet ? undefined : 'send'}>
      {submitLabel ?? t('send')}
    </Button>
  )
  return (
    <form className="composer" onSubmit={submitTo(onSubmit)}>
      <label className="vh" htmlFor={id}>
        {label ?? t('message')}
      </label>
      <textarea id={id} placeholder={placeholder} value={value} onChange={(event) => onChange(event.target.value)} />
      <div className="composer-bar">
        {tools.map((tool) => (
          <IconButton key={tool.icon} icon={tool.icon} label={tool.label} onClick={tool.onClick} />
        ))}
        {shows(to) && <span className="to">{to}</span>}
        {yields && submit}
        <span className="spacer" />
        {extra}
        {!yields && submit}
      </div>
    </form>
  )
}
