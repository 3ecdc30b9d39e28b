/*
 * Checks that a screen's title or its word in the rail leads to exactly one palette entry. It
 * builds the options from a small world with the English words, runs them through withScreens and
 * searches titles and aliases.
 */
import { makeTranslator } from '@kavold/ui/core'
import { expect, it } from 'vitest'
import { makeFormat } from '../blocks/format'
import { titleDe } from '../browser/titles.i18n.de'
import { titleEn } from '../browser/titles.i18n.en'
import { titleTr } from '../browser/titles.i18n.tr'
import { smallWorld } from '../data/store/testing'
import { shellDe } from '../shell/shell.i18n.de'
import { shellEn } from '../shell/shell.i18n.en'
import { shellTr } from '../shell/shell.i18n.tr'
import { buildCommandOptions } from './command-options'
import { withScreens } from './screen-options'
import { systemOverlayDe } from './system.i18n.de'
import { systemOverlayEn } from './system.i18n.en'
import { systemOverlayTr } from './system.i18n.tr'

it.each([
  ['Team and roles', '/team'],
  ['Account', '/abo'],
  ['Notifications', '/hinweise-einstellungen'],
  ['Connections', '/verbindungen'],
  ['Template', '/einrichten'],
])('has one entry that "%s" finds', (title, to) => {
  const t = makeTranslator({ en: systemOverlayEn, de: systemOverlayDe, tr: systemOverlayTr }, 'en')
  const titles = makeTranslator({ en: titleEn, de: titleDe, tr: titleTr }, 'en')
  const rail = makeTranslator({ en: shellEn, de: shellDe, tr: shellTr }, 'en')
  const options = withScreens(buildCommandOptions(smallWorld({}), t, makeFormat('en')), t, titles, rail)
  // The alias is split at the same ', ' that withScreens joins with, so only a whole name counts,
  // not a part of one.
  const found = options.filter((option) => option.title === title || option.alias?.split(', ').includes(title))
  // An array must match in length as well, so a second entry with the same name fails the test.
  expect(found).toMatchObject([{ to }])
})
