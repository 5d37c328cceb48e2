/*
 * Opens one song in a running app, walks from it to each main screen and collects the obstacles
 * found there in light and in dark colours. The library and the preferences are written to the
 * disk before the app is opened, so that every screen on the list has something to show.
 */
import { writeFile } from 'node:fs/promises'
import { join } from 'node:path'
import { expect, test } from 'vitest'
import { App } from '../app.ts'
import { fillLibrary } from '../fixtures/fillLibrary.ts'
import { obstacles } from '../obstacles.ts'

/** Each main screen: the buttons and tabs that lead there from an open song, and last what shows once it is there. */
const screens: Readonly<Record<string, readonly string[]>> = {
  'an open song': ['Home'],
  'the editor': ['Edit ChordPro', 'Insert ChordPro'],
  'the look of a song': ['Format', 'Section colors'],
  'a song on stage': ['Theater mode', 'Exit theater mode'],
  'the recording of a song': ['Song audio', 'Loop regions'],
  'what is printed': ['Print…', 'Fit whole page'],
  'the preferences': ['Preferences', 'Import & export'],
  'the way into an account': ['Preferences', 'Account', 'No account? Sign up'],
  'the chords': ['Chords', 'x 3 2 0 1 0'],
  'the way to other musicians': ['Bands', 'People', 'No connections yet.'],
  'a lamp': ['Devices', 'Add: Fixtures', 'Channel map'],
  'a scene of the lights': ['Devices', 'Add: Scenes', 'Channel values'],
  'a setlist': ['Setlists', 'New Setlist', 'Start Setlist'],
}

/**
 * Has a key, a capo, a chorus and comments, so that the screens of the song show more than plain
 * lines.
 */
const text = `{title: Amber Road}
{artist: Nobody}
{key: G}
{capo: 2}
# Slowly
{start_of_chorus}
[Gmaj7]Amber [C]road
{end_of_chorus}
{comment: Softly}
[D]Home`

test('everybody can read and use each main screen, in light and in dark colours', async () => {
  const app = await App.start()
  // The region gives the recording screen its "Loop regions", although no recording is put in
  // place here.
  const regions = [{ id: 'chorus', startMs: 0, endMs: 5000 }]
  const playbackSettings = JSON.stringify({ mediaLink: { identifier: 'gone.mp3', regions } })
  fillLibrary(app.home, [{ title: 'Amber Road', chordproText: text, playbackSettings }])
  // Switches on the lights, whose screens are on the list, and lets their output go no further
  // than this machine.
  const output = JSON.stringify({ destinationIp: '127.0.0.1' })
  const preferences = { 'features.dmx_enabled': true, 'dmx.settings_json': output }
  await writeFile(join(app.home, 'support/preferences.json'), JSON.stringify(preferences))
  const first = await app.open()
  await first.getByText('Amber Road').waitFor()
  for (const [screen, way] of Object.entries(screens)) {
    // A page that is loaded again comes back as it was; another tab begins anew.
    const page = await first.context().newPage()
    await page.goto(first.url())
    await page.getByRole('tab', { name: 'Songs' }).click()
    await page.getByText('Amber Road').first().click()
    // The last entry is the sign and is not clicked: "the editor" clicks "Edit ChordPro" and then
    // waits for "Insert ChordPro". "An open song" has one entry, so nothing is clicked. Names
    // match in part, hence the first hit.
    for (const name of way.slice(0, -1))
      await page.getByRole('button', { name }).or(page.getByRole('tab', { name })).first().click()
    const sign = way.at(-1)!
    await page.getByText(sign).or(page.getByLabel(sign)).first().waitFor()
    for (const colorScheme of ['light', 'dark'] as const) {
      await page.emulateMedia({ colorScheme })
      // A soft check lets the walk go on, so one run reports every screen with obstacles, by name
      // and colour.
      expect.soft(await obstacles(page), `${screen}, ${colorScheme}`).toEqual([])
    }
    await page.close()
  }
})
