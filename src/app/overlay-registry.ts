import { type ComponentType, type LazyExoticComponent, lazy } from 'react'

/** The modules of the overlays that any screen, shell or key may open. None of them is part of the first load. */
export const overlayChunks = {
  command: () => import('../overlays/command-overlay'),
  hints: () => import('../overlays/hints-overlay'),
  stand: () => import('../overlays/stand-overlay'),
  tuvi: () => import('../overlays/tuvi-overlay'),
  match: () => import('../overlays/match-overlay'),
  answer: () => import('../overlays/answer-overlay'),
  simple: () => import('../overlays/simple-overlays'),
  sample: () => import('../overlays/sample-overlay'),
} as const

const from = <Name extends string>(load: () => Promise<Readonly<Record<Name, ComponentType>>>, name: Name) =>
  lazy(async () => ({ default: (await load())[name] }))

const { command, hints, stand, tuvi, match, answer, simple, sample } = overlayChunks

/** Each reads what it was opened with from the overlay state. Other ids belong to the screens that mount them. */
export const overlayRegistry: ReadonlyMap<string, LazyExoticComponent<ComponentType>> = new Map([
  ['ov-cmd', from(command, 'CommandOverlay')],
  ['ov-hints', from(hints, 'HintsOverlay')],
  ['ov-stand', from(stand, 'StandOverlay')],
  ['ov-tuvi', from(tuvi, 'TuviOverlay')],
  ['ov-match', from(match, 'MatchOverlay')],
  ['ov-split', from(match, 'SplitOverlay')],
  ['ov-antwort', from(answer, 'AnswerOverlay')],
  ['ov-why', from(simple, 'WhyOverlay')],
  ['ov-keys', from(simple, 'KeysOverlay')],
  ['ov-family', from(simple, 'FamilyOverlay')],
  ['ov-ws', from(simple, 'WorkspaceOverlay')],
  ['ov-person', from(simple, 'PersonOverlay')],
  ['ov-sample', from(sample, 'SampleOverlay')],
])
