import type { Language } from '@kavold/ui/core'
import type { CivilDate, MonthId, Stamp } from '../values/dates'
import type { Text3 } from '../values/text3'
import type { TextBlock } from './lines'

export type VatScheme = 'regular' | 'small'

export interface VatPeriod {
  readonly from: CivilDate
  readonly scheme: VatScheme
}

export interface LetterheadEntry {
  readonly from: CivilDate
  readonly layout: 'left' | 'center'
  readonly color: 'black' | 'graphite'
  readonly tagline: Text3
}

/** The letterhead and the VAT scheme that a document prints with. */
export interface DocumentLook {
  readonly head: LetterheadEntry
  readonly scheme: VatScheme
}

export interface Numbering {
  readonly prefix: 'AN' | 'R'
  readonly year: number
  readonly next: number
}

/** Days after the due date at which each letter is due, and the least days between two letters. */
export interface DunningSettings {
  readonly reminderAfter: number
  readonly firstAfter: number
  readonly secondAfter: number
  readonly minGap: number
}

export const assistLevels = ['rules', 'checks', 'tuvi'] as const
export type AssistLevel = (typeof assistLevels)[number]
export const assistAreas = ['offers', 'followUps', 'receipts', 'stamps'] as const
export type AssistArea = (typeof assistAreas)[number]
export const assistSteps = ['read', 'prepare', 'execute'] as const
export type AssistStep = (typeof assistSteps)[number]

export interface AssistSettings {
  readonly level: AssistLevel
  readonly consent: { readonly by: string; readonly at: Stamp; readonly code: string } | null
  readonly may: Readonly<Record<AssistArea, Readonly<Record<AssistStep, boolean>>>>
}

/** What the assistant may never be allowed: decisions stay with people. */
export const isFixedAssistCell = (area: AssistArea, step: AssistStep): boolean =>
  area === 'stamps' ? step !== 'read' : step === 'execute' && area !== 'offers'

/** The notice that was given for the account. */
export interface AccountClosing {
  readonly by: string
  readonly at: Stamp
  readonly lastDay: CivilDate
  readonly readUntil: CivilDate
  readonly code: string
}

const workspaceTemplateIds = ['craft', 'service', 'consulting', 'creative', 'care', 'club', 'own'] as const
export type WorkspaceTemplateId = (typeof workspaceTemplateIds)[number]

export interface Firm {
  readonly legalName: string
  readonly tagline: Text3
  readonly place: string
  readonly street: string
  /** Postcode and town. */
  readonly city: string
  readonly phone: string
  readonly email: string
  readonly bank: string
  readonly iban: string
  readonly bic: string
  readonly taxNumber: string
  readonly chamber: string
}

export interface Workspace {
  readonly id: string
  readonly name: string
  readonly size: 'alone' | 'team'
  readonly template: WorkspaceTemplateId
  readonly country: string
  readonly ownerId: string
  readonly firm: Firm
  readonly vat: { readonly history: readonly VatPeriod[] }
  readonly letterhead: readonly LetterheadEntry[]
  readonly paymentDays: number
  readonly offerValidDays: number
  /** The largest shortfall that matching a payment may write off. */
  readonly smallAmountCents: number
  readonly hourCostCents: number
  readonly dunning: DunningSettings
  /** The language of every document, mail and letter to clients. */
  readonly documentLanguage: Language
  readonly numbering: { readonly offer: Numbering; readonly invoice: Numbering }
  readonly assist: AssistSettings
  /** The monthly limit for the assistant's language model; null is no limit, 0 a limit of nothing. */
  readonly tuviLimitCents: number | null
  readonly exportedAt?: Stamp
  readonly closing?: AccountClosing
}

/** Counts of older documents that the world doesn't hold as records. */
export interface Archive {
  readonly olderOffers: number
  readonly declined: { readonly byPrice: number }
  readonly olderByState: { readonly confirmed: number; readonly declined: number; readonly expired: number }
  readonly paidInMonth: { readonly month: MonthId; readonly count: number; readonly grossCents: number }
}

export interface Settings {
  readonly textBlocks: readonly TextBlock[]
}

/** The form of the document templates. */
export interface DocumentSettings extends Omit<LetterheadEntry, 'from'> {
  readonly paymentDays: number
  readonly vat: VatScheme
  readonly vatFrom: CivilDate
  /** Which text blocks a new offer starts with, by their ids. */
  readonly blocksOn: Readonly<Record<string, boolean>>
}
