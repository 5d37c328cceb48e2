/*
 * Plays the life of an account through the windows of the app: a password reset on one device and
 * asked for on another, a deletion that is taken back, and a link that opens a window. Two devices
 * meet because their cores are given the same server folder. A direct client adds a song to that
 * server, so there is something that a new password cannot open.
 */
import { randomBytes, randomUUID } from 'node:crypto'
import { join } from 'node:path'
import { createClient } from '@supabase/supabase-js'
import type { Page } from 'playwright-core'
import { expect, onTestFinished, test } from 'vitest'
import { joinServer } from '../../backend/local/joinServer.ts'
import { App, type PageOptions } from '../app.ts'
import { obstacles } from '../obstacles.ts'

const email = 'ada@example.org'
const [first, second] = ['First-1', 'Second-2'] as const

/** A device whose accounts live where those of another one do. */
async function startDevice(serverHome?: string) {
  const app = await App.start()
  const server = serverHome ?? join(app.home, 'server')
  const start = async (options?: PageOptions): Promise<Page> => {
    // The core has to be started with the folder of the server before the window opens.
    await app.startCore({ VERSALOOM_SERVER_HOME: server })
    return app.open(options)
  }
  return {
    start,
    serverHome: server,
    // Stops the core and starts it again on the same folders, so the next window shows what the
    // device has kept.
    restart: async (options?: PageOptions) => {
      await app.stop('SIGTERM')
      return start(options)
    },
  }
}

const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true })

async function showAccount(page: Page): Promise<void> {
  await button(page, 'Preferences').click()
  await page.getByRole('tab', { name: 'Account' }).click()
}

/**
 * Returns only once "Sign out" shows, so what follows can rely on being signed in. The button
 * "Sign In" has to wait for nothing else, while a new account first needs the form turned over.
 */
async function signIn(page: Page, password: string, submit = 'Sign In'): Promise<void> {
  await showAccount(page)
  if (submit === 'Create Account') await button(page, 'No account? Sign up').click()
  await page.getByLabel('Email').fill(email)
  await page.getByLabel('Password', { exact: true }).fill(password)
  await button(page, submit).click()
  await button(page, 'Sign out').waitFor()
}

/** What another device has sent. Only the key of the account opens it. */
async function sendSong(serverHome: string, password: string): Promise<void> {
  const server = await joinServer({ ...process.env, VERSALOOM_SERVER_HOME: serverHome }, () => {})
  // Leaves the server when the test ends, also when it fails halfway.
  onTestFinished(server.leave)
  // Without the refresh, the client keeps no timer running after its one insert.
  const client = createClient(server.url, server.publicKey, { auth: { autoRefreshToken: false } })
  await client.auth.signInWithPassword({ email, password })
  const title = randomBytes(40).toString('base64')
  // The client returns errors instead of throwing them. Without throwOnError, a refused insert
  // would go unnoticed and the test would fail much later.
  await client.from('songs').insert({ id: randomUUID(), title }).throwOnError()
}

test('a password that was changed elsewhere is asked for once; a reset one opens the songs with the help of a device that has them', async () => {
  const phone = await startDevice()
  const tablet = await startDevice(phone.serverHome)
  const onTablet = await tablet.start()
  await signIn(onTablet, first, 'Create Account')
  // The account must exist by now, because the client signs in to it with the first password.
  await sendSong(phone.serverHome, first)

  const onPhone = await phone.start({ size: 'phone' })
  await showAccount(onPhone)
  await onPhone.getByLabel('Email').fill(email)
  await button(onPhone, 'Forgot password?').click()
  await button(onPhone, 'Send reset email').click()
  await onPhone.getByRole('button', { name: 'Choose a new password' }).click()
  await onPhone.getByLabel('New password', { exact: true }).fill(second)
  await onPhone.getByLabel('Confirm new password').fill(second)
  await button(onPhone, 'Save password').click()
  // The reset gives the phone a valid password, but not the means to open songs sent under the old
  // one. That takes the tablet, which still has them.
  const closedSongs = onPhone.getByText('Your new password cannot open the songs on the server yet.')
  await closedSongs.waitFor()
  expect.soft(await obstacles(onPhone)).toEqual([])

  const question = { name: "You've been signed out" }
  // The session of the tablet ended with the reset, so it asks on its next start. Its sign-in with
  // the new password is what lets the phone succeed when it looks again.
  const later = await tablet.restart()
  const dialog = later.getByRole('dialog', question)
  await dialog.getByLabel(`Password of ${email}`).fill(second)
  await dialog.getByRole('button', { name: 'Sign In' }).click()
  await dialog.waitFor({ state: 'hidden' })
  await button(onPhone, 'Look again').click()
  await closedSongs.waitFor({ state: 'hidden' })
  await onPhone.getByText('Last sync: ').waitFor()

  const again = await tablet.restart()
  await showAccount(again)
  // Counting does not wait. Once "Sign out" is there, a count of zero means that no dialog came,
  // and not that the page was still loading.
  await button(again, 'Sign out').waitFor()
  expect(await again.getByRole('dialog', question).count()).toBe(0)
})

test('an account that is deleted can be taken back', async () => {
  const device = await startDevice()
  const page = await device.start({ dark: true })
  await signIn(page, first, 'Create Account')
  expect.soft(await obstacles(page)).toEqual([])
  await button(page, 'Delete my account…').click()
  await page.getByLabel(`Type your email (${email}) to confirm deletion.`).fill(email)
  await button(page, 'Delete account').click()
  await button(page, 'No account? Sign up').waitFor()

  await page.getByLabel('Email').fill(email)
  await page.getByLabel('Password', { exact: true }).fill(first)
  await button(page, 'Sign In').click()
  await button(page, 'Restore my account').click()
  await page.getByText('Account restored.').waitFor()
  // The restart shows that the account was restored for good and not just in the open window.
  const later = await device.restart()
  await showAccount(later)
  await button(later, 'Sign out').waitFor()
  expect(await button(later, 'Restore my account').count()).toBe(0)
})

test('a window that was opened for a link says what came of it', async () => {
  const app = await App.start()
  const page = await (await app.newContext()).newPage()
  const link = 'versaloom-direct://auth/signup?type=signup'
  // The address from startCore already has a query, so the link is added with "&". It is encoded
  // because it has a query of its own.
  await page.goto(`${await app.startCore()}&link=${encodeURIComponent(link)}`)
  await page.getByText('Address confirmed. Please sign in.').waitFor()
  await page.reload()
  await page.getByRole('button', { name: 'Preferences' }).waitFor()
})
