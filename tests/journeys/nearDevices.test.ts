/*
 * Carries a recording from a laptop to a phone over the local network, plays it there, deletes it
 * and fetches it again. Two apps run side by side with one account between them; the laptop has
 * the song and its sound file from the start, the phone begins with neither. Playing is recognised
 * by the label of a button, as no sound is put out.
 */
import { mkdir, writeFile } from 'node:fs/promises'
import { dirname, join } from 'node:path'
import type { Page } from 'playwright-core'
import { expect, test } from 'vitest'
import { App } from '../app.ts'
import { enterAccount } from '../fixtures/enterAccount.ts'
import { fillLibrary } from '../fixtures/fillLibrary.ts'
import { makeBeats } from '../fixtures/makeRecording.ts'
import { obstacles } from '../obstacles.ts'
import { showSettings } from '../showSettings.ts'

const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true })

test('a recording of one device is offered to the next one on the same Wi-Fi, plays there, can go and come again', async () => {
  const [laptop, phone] = [await App.start(), await App.start()]
  // Both apps get the same values, so they meet at one server home, which lies in the laptop's
  // folder.
  const environment = {
    VERSALOOM_SERVER_HOME: join(laptop.home, 'server'),
    VERSALOOM_NETWORK: '127.0.0.1',
    VERSALOOM_SOUND: 'null',
  }
  const recording = join(laptop.home, 'support/audio_imports/amber/live.wav')
  await mkdir(dirname(recording), { recursive: true })
  await writeFile(recording, makeBeats(20))
  // The song finds its recording by this path, and the settings that hold it are stored as JSON
  // text.
  const mediaLink = { identifier: recording, label: 'Live.wav' }
  const playbackSettings = JSON.stringify({ mediaLink })
  fillLibrary(laptop.home, [{ title: 'Amber Road', chordproText: '[G]Over the hill', playbackSettings }])
  await laptop.startCore(environment)
  // The account is made here and must exist before the phone enters it.
  await enterAccount(await laptop.open(), { isNew: true })
  await phone.startCore(environment)
  const page = await phone.open({ size: 'phone', dark: true })
  await enterAccount(page)
  await button(page, 'Close').tap()

  // What has no loudspeaker here says so once it plays.
  const isPlaying = page.getByRole('button', { name: 'the recording goes on in silence' })
  const offer = page.getByRole('status').filter({ hasText: 'is on this Wi-Fi' })
  await offer.getByText('with 1 file for this device').waitFor()
  expect.soft(await obstacles(page)).toEqual([])
  await offer.getByRole('button', { name: 'Sync now' }).tap()
  await offer.waitFor({ state: 'detached' })
  const settings = await showSettings(page, 'WLAN sync', 'Maintenance')
  await settings.getByText('Synced audio: 1 file').waitFor()
  expect.soft(await obstacles(page)).toEqual([])
  await button(page, 'Close').tap()
  await page.getByText('Amber Road').first().tap()
  await button(page, 'Play / Pause').tap()
  await isPlaying.waitFor()
  // Playing is stopped before the file is deleted.
  await button(page, 'Play / Pause').tap()

  await showSettings(page, 'WLAN sync', 'Maintenance')
  await button(page, 'Delete').tap()
  await page
    .getByRole('dialog', { name: 'Delete synced audio?' })
    .getByRole('button', { name: 'Delete' })
    .tap()
  await settings.getByText('Synced audio: no files').waitFor()
  await button(page, 'Close').tap()
  // The song keeps its link when the file goes, so the player can name what is missing and offer
  // to fetch it.
  await page.getByRole('button', { name: "This audio isn't on this device yet." }).tap()
  await button(page, 'Sync over Wi-Fi now').tap()
  // The button leaves once the file is back, and playing has to wait for that.
  await button(page, 'Sync over Wi-Fi now').waitFor({ state: 'detached' })
  await button(page, 'Cancel').tap()
  await button(page, 'Play / Pause').tap()
  await isPlaying.waitFor()
})
