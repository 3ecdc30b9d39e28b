import { type ComponentPropsWithRef, type ComponentType, createContext, type ReactNode, useContext } from 'react'
import type { Address } from '../app'

/** `to` is an address inside the app: a path, with its query if it has one. */
export type LinkProps = Omit<ComponentPropsWithRef<'a'>, 'href'> & { to: Address }

const PlainLink = ({ to, ...rest }: LinkProps) => <a {...rest} href={to} />

const LinkContext = createContext<ComponentType<LinkProps>>(PlainLink)

/** Binds the kit's links to the router of the app. */
export function LinkProvider({ component, children }: { component: ComponentType<LinkProps>; children?: ReactNode }) {
  return <LinkContext value={component}>{children}</LinkContext>
}

export function Link(props: LinkProps) {
  const Bound = useContext(LinkContext)
  return <Bound {...props} />
}
