/** The small overlays that explain or switch something of the shell. They are loaded together. */
export { FamilyOverlay } from './family-overlay'
export { KeysOverlay } from './keys-overlay'
export { PersonOverlay } from './person-overlay'
export { WhyOverlay } from './why-overlay'
export { WorkspaceOverlay } from './workspace-overlay'
