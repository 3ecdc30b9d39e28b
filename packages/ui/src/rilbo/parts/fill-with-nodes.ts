import { createElement, Fragment, type ReactNode } from 'react'

/**
 * Splits a text at its placeholders and puts nodes in their places, so that a sentence may hold links and figures in
 * the word order of its language. A placeholder without a node stays as it is written.
 */
export function fillWithNodes(template: string, nodes: Readonly<Record<string, ReactNode>>): ReactNode[] {
  return template
    .split(/(\{\w+\})/)
    .filter((piece) => piece !== '')
    .map((piece, place) => {
      const name = /^\{(\w+)\}$/.exec(piece)?.[1]
      if (name === undefined || !Object.hasOwn(nodes, name)) return piece
      return createElement(Fragment, { key: place }, nodes[name])
    })
}
