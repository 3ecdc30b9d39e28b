import type { ComponentProps } from 'react'

interface TypedText {
  readonly label: string
  readonly value: string
  readonly onChange: (text: string) => void
}

type FieldProps<Element extends 'input' | 'textarea'> = TypedText & Omit<ComponentProps<Element>, keyof TypedText>

/** A line that a person types, under its name. */
export const TextField = ({ label, onChange, ...input }: FieldProps<'input'>) => (
  <label>
    {label}
    <input {...input} onChange={({ target }) => onChange(target.value)} />
  </label>
)

/** A text of several lines, under its name. */
export const LongTextField = ({ label, onChange, ...textarea }: FieldProps<'textarea'>) => (
  <label>
    {label}
    <textarea {...textarea} onChange={({ target }) => onChange(target.value)} />
  </label>
)
