/*
 * Tests `openSecrets` on a real temporary folder, first with a keyring in memory that can be
 * locked, then with one that always refuses. Opening the same folder again stands for a later
 * start of the app.
 */
import { mkdtempSync, rmSync, statSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { expect, onTestFinished, test } from 'vitest'
import { openFolder } from './files.ts'
import { type KeyringEntry, openSecrets } from './secrets.ts'

function openHome() {
  const home = mkdtempSync(join(tmpdir(), 'versaloom-secrets-'))
  onTestFinished(() => rmSync(home, { recursive: true }))
  return { folder: openFolder(home), file: join(home, 'secrets.json') }
}

function createKeyring() {
  const kept = new Map<string, string>()
  const keyring = {
    kept,
    isLocked: false,
    open: async (library: string, name: string): Promise<KeyringEntry> => {
      if (keyring.isLocked) throw new Error('locked')
      const key = `${library} ${name}`
      return {
        getPassword: async () => kept.get(key) ?? null,
        setPassword: async (secret) => void kept.set(key, secret),
        deletePassword: async () => kept.delete(key),
      }
    },
  }
  return keyring
}

test('secrets lie in the keyring, and a locked one is not an empty one', async () => {
  const { folder } = openHome()
  const keyring = createKeyring()
  await openSecrets(folder, keyring.open).write('key', 'A')
  expect([...keyring.kept.values()]).toEqual(['A'])
  expect(await folder.readText('secrets.json')).not.toContain('A"')

  keyring.isLocked = true
  const later = openSecrets(folder, keyring.open)
  // The file holds `null` for this name, which sends the reader to the keyring, so the lock shows
  // as an error and not as a missing secret.
  await expect(later.read('key')).rejects.toThrow('locked')
  await expect(later.remove('key')).rejects.toThrow('locked')
  // A name that the file does not list is answered without asking the keyring.
  expect(await later.read('other')).toBeUndefined()

  keyring.isLocked = false
  expect(await later.read('key')).toBe('A')
  keyring.isLocked = true
  // The keyring refuses B, so B goes into the file and hides the A that the keyring still has.
  await later.write('key', 'B')
  expect(await later.read('key')).toBe('B')
  keyring.isLocked = false
  // Both must go: B from the file and the old A from the keyring.
  await later.remove('key')
  expect(await later.read('key')).toBeUndefined()
  expect(keyring.kept.size).toBe(0)
})

test('without a keyring they lie in a file for this user alone', async () => {
  const { folder, file } = openHome()
  const refuse = () => Promise.reject(new Error('no keyring'))
  const secrets = openSecrets(folder, refuse)
  // Each write reads the whole file and puts it back, so two at once would lose one secret if they
  // did not take turns.
  await Promise.all([secrets.write('key', 'A'), secrets.write('session', 'B')])

  expect(statSync(file).mode & 0o777).toBe(0o600)
  const later = openSecrets(folder, refuse)
  expect([await later.read('key'), await later.read('session')]).toEqual(['A', 'B'])
})
