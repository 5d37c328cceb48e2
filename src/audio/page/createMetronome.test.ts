/*
 * Plays the metronome in a test window whose sound is only recorded: `played` lists bar loops with
 * their begin, length and end in seconds, and the tests move `time.now` by hand. Tempo and
 * signature go in through songs, taps or settings. The last two tests look only at whether the
 * metronome is on.
 */
import { expect, test } from 'vitest'
import { openTestWindow } from '../../../tests/openTestWindow.ts'
import { once } from '../../bridge/page/once.ts'

test('a song brings its tempo and signature, which the metronome takes up at the next bar', async () => {
  const { browser, core, metronome, songScreen, openNewSong } = openTestWindow()
  const { played, time } = browser.sound
  const open = async (id: string) => {
    songScreen.selectSong(id)
    await once(songScreen.openSong, (song) => song?.id === id)
  }
  const slow = await openNewSong('[G]Slow')
  await core.songs.setSongTempo(slow.id, 60)
  const waltz = await openNewSong('[G]Waltz')
  await core.songs.setSongTempo(waltz.id, 180)
  await core.songs.savePlaybackSettings(waltz.id, '{"metronomeTimeSignatureNumerator":3}')
  const plain = await openNewSong()

  await open(waltz.id)
  time.now = 1
  metronome.setMetronomeOn(true)
  // Three beats at 180 a minute take 3 × 60 / 180 = 1 second.
  expect(played).toEqual([{ begins: 1, loopSeconds: 1, ends: Infinity }])
  time.now = 3.5
  await open(slow.id)
  // Bars of one second that began at 1 end at 2, 3 and 4, so a change at 3.5 waits for 4. Four
  // beats at 60 then take 4 seconds.
  expect(played[0]!.ends).toBe(4)
  expect(played.at(-1)).toEqual({ begins: 4, loopSeconds: 4, ends: Infinity })

  await open(plain.id)
  expect(metronome.metronomeTempo.value).toBe(60)
})

test('taps set the tempo, which begins with the tap and can go into the song', async () => {
  const { browser, metronome, songScreen, openNewSong } = openTestWindow()
  const { played, time } = browser.sound
  await openNewSong('{tempo: 120}\n[G]La')
  metronome.setMetronomeOn(true)
  metronome.tapMetronomeTempo(0)
  time.now = 0.75
  metronome.tapMetronomeTempo(750)
  // Taps 750 ms apart give 60,000 / 750 = 80, and four beats of 0.75 seconds make 3. A tap does
  // not wait for the old bar to end.
  expect(played.at(-1)).toEqual({ begins: 0.75, loopSeconds: 3, ends: Infinity })
  await metronome.saveMetronomeTempo()
  const song = await once(songScreen.openSong, (song) => song?.tempo === 80)
  expect(song!.chordproText).toBe('{tempo: 80}\n[G]La')
  await metronome.setMetronomeTimeSignature(7, 8)
  // 7 × 0.75 = 5.25: the note value leaves the length of a beat alone.
  expect(played.at(-1)!.loopSeconds).toBeCloseTo(5.25)
})

test('without its feature the metronome is silent', async () => {
  const { metronome, changePreferences } = openTestWindow()
  metronome.setMetronomeOn(true)
  await changePreferences({ metronomeFeatureEnabled: false })
  expect(metronome.metronomeOn.value).toBe(false)
})

test('the metronome of another window takes the sound from this one', async () => {
  const { metronome, core } = openTestWindow()
  metronome.setMetronomeOn(true)
  await expect.poll(() => metronome.metronomeOn.value).toBe(true)
  await core.audio.takeSoundTurn('another window')
  await expect.poll(() => metronome.metronomeOn.value).toBe(false)
})
