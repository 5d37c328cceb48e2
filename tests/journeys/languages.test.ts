/*
 * Takes one song from a dropped file to theater mode, once for each locale in the table. Controls
 * are looked up by the message that the locale's own catalogue gives, so a label that the page
 * words differently is never found and the step times out. The steps lean on each other: import
 * fills the library, the new setlist takes the song, and theater mode shows it.
 */
import { mkdtemp, rm, writeFile } from 'node:fs/promises'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { expect, onTestFinished, test } from 'vitest'
import type { AppLocale } from '../../src/l10n/model/locales.ts'
import { loadLocaleMessages } from '../../src/l10n/model/messages.ts'
import { App } from '../app.ts'
import { dropOnWindow } from '../fixtures/dropOnWindow.ts'

/**
 * The entries become the rows of the test, so a locale without a title here gets no run.
 */
const songs: Partial<Record<AppLocale, string>> = {
  de: 'Über den Fluss',
  fi: 'Yö järvellä',
  hi: 'नदी के पार',
  ja: 'さくらの道',
  ru: 'Дорога домой',
}

test.each(Object.entries(songs) as [AppLocale, string][])(
  'whose phone speaks %s brings a song to the stage by the words on the screen alone',
  async (locale, title) => {
    const t = await loadLocaleMessages(locale)
    const folder = await mkdtemp(join(tmpdir(), 'one-song-'))
    // Registered before the first write, so the folder goes even when a later step fails.
    onTestFinished(() => rm(folder, { recursive: true }))
    await writeFile(join(folder, 'song.cho'), `{title: ${title}}\n[C]La [G]la`)

    const app = await App.start()
    await app.startCore({ LANG: `${locale}.UTF-8` })
    const page = await app.open({ size: 'phone', language: locale })
    const button = (name: string) => page.getByRole('button', { name, exact: true })
    await page.getByText(t('Your library is empty')).waitFor()
    expect(await page.evaluate(() => document.documentElement.lang)).toBe(locale)

    await dropOnWindow(page, join(folder, 'song.cho'))
    await page.getByRole('dialog', { name: t('Import {count} files', { count: 1 }) }).waitFor()
    await button(t('Import')).tap()
    await page.getByText(t('Imported {count} songs.', { count: 1 })).waitFor()
    await page.getByRole('heading', { name: title }).first().waitFor()

    await button(t('Show sidebar')).tap()
    await page.getByRole('tab', { name: t('Setlists', 'general') }).tap()
    // The pane behind the list offers it too, and goes away while the list comes.
    const list = page.getByRole('navigation')
    await list
      .getByRole('button', { name: t('New Setlist'), exact: true })
      .first()
      .tap()
    await button(t('Add songs')).tap()
    // The title may stand in the page more than once, and a tap needs the one in sight.
    await page
      .getByRole('list', { name: t('Song list') })
      .getByText(title)
      .filter({ visible: true })
      .tap()
    await button(t('Done', 'setlist')).tap()
    await button(t('Start Setlist')).tap()
    await button(t('Theater mode', 'general')).tap()
    await page.locator('article').getByText('La').first().waitFor()
    await button(t('Exit theater mode')).waitFor()
  },
)
