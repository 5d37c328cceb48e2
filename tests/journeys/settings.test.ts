/*
 * Drives the preferences dialog in real pages and compares what its controls show with what the
 * app has stored. The first journey goes through both tabs by way of visitSections, changes each
 * control it finds there once, and then reads the same names and values from a second window and
 * from a restarted app. It ends by holding the stored file against the preference table, less the
 * names in withoutControl. The other two journeys cover the colours kept for the first paint, and
 * the reset and the wipe with their questions.
 */
import '../../src/app/model/features.ts'

import { readFileSync } from 'node:fs'
import { join } from 'node:path'
import type { Locator, Page } from 'playwright-core'
import { expect, test } from 'vitest'
import { insertRow } from '../../src/db/core/writeRows.ts'
import { displayLayouts } from '../../src/db/model/tables/displayLayouts.ts'
import { type PreferenceName, preferenceNames, preferenceTable } from '../../src/state/model/uiPreferences.ts'
import { App } from '../app.ts'
import { fillLibrary } from '../fixtures/fillLibrary.ts'
import { openLibraryIn } from '../fixtures/openLibraryIn.ts'
import { showSettings } from '../showSettings.ts'

/** The preferences that the dialog does not set. A new one needs its control there, or a place in one of these lists. */
const withoutControl: Readonly<Record<string, readonly PreferenceName[]>> = {
  /** Widths, what was open, what was answered once. */
  remembered: [
    ...(['sidebarWidth', 'sidebarDividerFraction', 'setlistPickerVisible', 'setlistSplitFraction'] as const),
    ...(['lastSongId', 'activeMainTab', 'activeFormatTabIndex', 'formatOpenSection'] as const),
    ...(['formatLockedSections', 'fontColorPalette', 'printVisibilityCollapsed'] as const),
    ...(['chordProInsertSidebarPinned', 'autoRemoveNoticeSuppressed', 'chordInstrument'] as const),
    ...(['chordTuningGuitar', 'chordTuningUkulele', 'chordTuningMandolin', 'chordTuningBanjo'] as const),
    ...(['chordSlashBass', 'bandRemovalReminderOff'] as const),
    ...(['supportReporterEmail', 'usageStatsConsentAsked', 'dismissedUpdate'] as const),
    ...([
      'tourBeginnerStep',
      'tourBeginnerStatus',
      'tourProStep',
      'tourProStatus',
      'onboardingDone',
    ] as const),
    ...(['tipsSeen', 'gettingStartedDone', 'gettingStartedDismissed', 'dismissedUpdate'] as const),
    ...(['tunerWindowLeft', 'tunerWindowTop', 'tunerWindowWidth', 'tunerWindowHeight'] as const),
  ],
  /** Set in the area of the devices. */
  ofDevices: [
    ...(['footswitchRows', 'midiRows', 'oscRows', 'oscSettings', 'dmxOutput'] as const),
    ...(['footswitchControlEnabled', 'midiControlEnabled', 'oscControlEnabled'] as const),
    ...(['midiInputs', 'midiOutputs', 'oscInputs', 'oscOutputs'] as const),
  ],
  /** Set where it is seen: beside the chords, in the tuner, and by two fingers in the editor. */
  elsewhere: [
    ...(['chordCapo', 'chordCapoFollowsSong', 'chordCount', 'chordGridScalesByInstrument'] as const),
    ...(['chordDiagramShowFrame', 'chordTabShowRootBassDiagramColors', 'editorFontScale'] as const),
    ...(['tunerInstrument', 'tunerTuningId', 'tunerMode', 'tunerReferenceA4', 'tunerInputDevice'] as const),
  ],
  /** Only where a server of the makers receives it. */
  withServer: ['supportAutoSend', 'usageStatsConsent'],
  /** Whoever builds the feature builds the control. */
  featureToCome: [
    ...(['showMainMenu', 'setlistOrderFilter'] as const),
    ...(['metronomeVolume', 'metronomeLastBpm', 'metronomeEnabled', 'recordingAudioFormat'] as const),
    ...(['lastAudioPickDirectory', 'recentAudioImportUrls'] as const),
    ...(['metronomeFeatureEnabled', 'bandsFeatureEnabled'] as const),
    'dmxFeatureEnabled',
  ],
}

/**
 * A locator is resolved anew at each use, so the same expression serves both tabs and whichever
 * section is open.
 */
const panelOf = (page: Page) => page.getByRole('dialog', { name: 'Preferences' }).getByRole('tabpanel')

/** Opens the preferences, and in both tabs one section after the other. */
async function visitSections(page: Page, visit: (panel: Locator) => Promise<void>): Promise<void> {
  // The dialog must be closed on entry. It is closed again on return, so that calls can follow one
  // another on the same page.
  await page.getByRole('button', { name: 'Preferences' }).click()
  for (const tab of ['General', 'Maintenance']) {
    await page.getByRole('tab', { name: tab }).click()
    const panel = panelOf(page)
    // The call to all() does not wait, it takes the headings that are there at that moment. Each
    // entry finds its heading by position when it is clicked, so a visit must not add, remove or
    // reorder headings.
    for (const section of await panel.locator('h3 > button').all()) {
      await section.click()
      // What it holds may still load.
      await panel.locator('[data-open] :is([role=switch], [role=combobox], p, h2)').first().waitFor()
      await visit(panel)
    }
  }
  await page.getByRole('button', { name: 'Close' }).click()
  // Without this wait, a next call could press the button behind a dialog that is still going
  // away.
  await page.getByRole('dialog').waitFor({ state: 'detached' })
}

/**
 * Three shapes count as controls, in document order: switches, lists to choose from, and plain
 * buttons directly in a table cell, which carry no role attribute and open the colour picker.
 * statesOf and the index used in the first test both rest on this one order. Within a section the
 * names must differ, because of two equal ones statesOf keeps only the last value.
 */
const controlsIn = (panel: Locator) => panel.locator('[role=switch], [role=combobox], td > button')

/** What each control shows, by its name. */
const statesOf = async (panel: Locator): Promise<Record<string, string>> =>
  Object.fromEntries(
    await controlsIn(panel).evaluateAll((controls) =>
      controls.map((control) => [
        control.ariaLabel ?? document.getElementById(control.getAttribute('aria-labelledby')!)!.textContent,
        control.ariaChecked ??
          (control.textContent || getComputedStyle(control.firstElementChild!).backgroundColor),
      ]),
    ),
  )

/**
 * Gives a control a value other than its present one. A switch is done after the click, a combobox
 * needs an option that is not selected, and a button without a role needs a colour.
 */
async function change(page: Page, control: Locator): Promise<void> {
  const role = await control.getAttribute('role')
  await control.click()
  if (role === 'combobox') {
    const others = page.getByRole('option', { selected: false })
    // count() below answers at once, so the options must be there before it is asked.
    await others.first().waitFor()
    // In another language the journey would find nothing any more.
    const english = others.filter({ hasText: 'English' })
    await ((await english.count()) > 0 ? english : others).first().click()
  }
  if (role === null) {
    // The colour has to differ from the one shown before, or the caller would wait in vain for a
    // change.
    await page.getByRole('textbox', { name: 'Hex' }).fill('#12AB34')
    await page.getByRole('button', { name: 'OK' }).click()
  }
}

test.each(['phone', 'desktop'] as const)(
  'on a %s every preference can be set; it shows in other windows and is there at the next start',
  async (size) => {
    const app = await App.start()
    const { db, close } = openLibraryIn(app.home)
    // The row is written, and the library closed, before a page opens.
    insertRow(db, displayLayouts, { id: 'stage', name: 'Stage', settingsJson: '{}' })
    close()
    const page = await app.open({ size })
    // Opened before the first change and not reloaded afterwards, so what it shows later must have
    // reached it while it was running.
    const other = await app.open({ size: 'desktop' })

    // Holds names across all sections. A name that turns up again in a later section is not
    // changed a second time.
    const changed = new Set<string>()
    await visitSections(page, async (panel) => {
      for (;;) {
        // What stands below another control may depend on it.
        const names = Object.keys(await statesOf(panel))
        // Goes from the bottom up and reads the names afresh each round. With A, B and C, the
        // order is C, B, A; if changing A then brings up D below it, D is the last name not yet
        // changed and comes next. At -1 nothing is left, and the section is done.
        const next = names.findLastIndex((name) => !changed.has(name))
        if (next < 0) return
        const before = (await statesOf(panel))[names[next]!]
        // The position among the names serves as the position among the controls. That holds
        // because object keys keep the order of insertion, as long as no two names are equal and
        // none is a bare whole number.
        await change(page, controlsIn(panel).nth(next))
        // The next round must not start from the old state, since this change may still add or
        // remove controls.
        await expect.poll(async () => (await statesOf(panel))[names[next]!]).not.toBe(before)
        changed.add(names[next]!)
      }
    })

    // Reads after all changes are made, not along the way, because a later change may have altered
    // an earlier control.
    const read = async (page: Page) => {
      const shown: Record<string, string> = {}
      await visitSections(page, async (panel) => void Object.assign(shown, await statesOf(panel)))
      return shown
    }
    const chosen = await read(page)
    expect(await read(other)).toEqual(chosen)
    await app.stop('SIGTERM')
    // The new start has only what was saved under the same home to go by. It uses the first page's
    // size again, so the two readings are of the same layout.
    expect(await read(await app.open({ size }))).toEqual(chosen)

    // The file uses each preference's key from the table, which need not equal its name. Being in
    // the file is enough here, whatever the value.
    const stored = JSON.parse(readFileSync(join(app.home, 'support/preferences.json'), 'utf8'))
    // The headings of the lists play no part in the check, and a name that stands in two places
    // counts once.
    const declared = new Set(Object.values(withoutControl).flat())
    const unset = preferenceNames().filter((name) => !(preferenceTable[name].key in stored))
    // A failure prints the names that have neither a stored value nor a place in the lists. A
    // listed name that is stored all the same does not fail.
    expect(unset.filter((name) => !declared.has(name))).toEqual([])
  },
)

test('colours are there from the first moment of the next start', async () => {
  const app = await App.start()
  const page = await app.open()
  await page.getByRole('button', { name: 'Preferences' }).click()
  // Names match by part and without regard to case unless exact is set, so "Theme" alone would
  // also find "Dark theme".
  const choose = async (setting: string, option: string) => {
    await page.getByRole('combobox', { name: setting, exact: true }).click()
    await page.getByRole('option', { name: option }).click()
  }
  await choose('Theme', 'Dark')
  await page.getByRole('button', { name: 'Size & colours' }).click()
  await choose('Dark theme', 'one-dark')
  // The proof is the stored entry itself: the background of one-dark must be in localStorage,
  // where a page can read it without waiting for the app.
  await expect.poll(() => page.evaluate(() => JSON.parse(localStorage.firstPaint).background)).toBe('#282c34')
})

test('a reset brings the first settings back and keeps the songs; a wipe leaves an empty library that goes on', async () => {
  const app = await App.start()
  fillLibrary(app.home, [{ title: 'Alpha', chordproText: 'a' }])
  const page = await app.open()
  await page.getByRole('button', { name: 'Alpha' }).waitFor()
  const panel = await showSettings(page, 'Theater mode')
  // Both this switch and "Tags" start switched on, so one click turns them off and the reset has
  // something to bring back.
  await panel.getByRole('switch', { name: 'Loop setlist' }).click()
  await showSettings(page, 'Features')
  await panel.getByRole('switch', { name: 'Tags' }).click()
  await showSettings(page, 'Clean up and reset', 'Maintenance')
  const sure = async (card: string, answer: string) => {
    await panel.getByRole('button', { name: card, exact: true }).last().click()
    await page.getByRole('dialog').last().getByRole('button', { name: answer, exact: true }).click()
  }
  await sure('Reset', 'Reset')
  // isChecked below reads once and does not retry, so the reset must have finished first.
  await page.getByText('App settings were reset to defaults.').waitFor()
  await showSettings(page, 'Theater mode')
  expect(await panel.getByRole('switch', { name: 'Loop setlist' }).isChecked()).toBe(true)
  await showSettings(page, 'Features')
  expect(await panel.getByRole('switch', { name: 'Tags' }).isChecked()).toBe(true)
  // The list lies behind the open dialog and is therefore hidden from a search by role, unless
  // hidden elements are included.
  await page.getByRole('button', { name: 'Alpha', includeHidden: true }).waitFor()

  await showSettings(page, 'Clean up and reset', 'Maintenance')
  // An Enter that is held asks, and does not answer.
  await panel.getByRole('button', { name: 'Delete all' }).last().focus()
  // The key goes down and stays down: this press opens the question.
  await page.keyboard.down('Enter')
  const question = page.getByRole('dialog', { name: 'Wipe local database' })
  await question.getByRole('button', { name: 'Delete all' }).and(page.locator(':focus')).waitFor()
  // A second down without an up between them arrives as a repeat, just as from a key that is held,
  // while the focus is already on the button that would delete.
  await page.keyboard.down('Enter')
  await page.keyboard.up('Enter')
  // Cancel can only be clicked if the question is still open, which shows that the repeat did not
  // answer it.
  await question.getByRole('button', { name: 'Cancel' }).click()
  await sure('Delete all', 'Delete all')
  await page.getByText('Local database has been wiped.').waitFor()
  await panel.getByRole('button', { name: 'Close' }).click()
  await page.getByText('Your library is empty').waitFor()
  await page.getByRole('button', { name: 'New Song' }).click()
  await page.getByText('Your library is empty').waitFor({ state: 'detached' })
})
