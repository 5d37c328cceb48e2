/*
 * Tests the preferences store against a folder in memory. A second store opened on the same folder
 * plays the next start of the app, since a store reads its file once, when it is opened. Swapping
 * the folder's `write` plays a full disk, as the store looks that method up anew for each write.
 */
import { expect, test } from 'vitest'
import { createMemoryFolder } from './memory/files.ts'
import { openPreferencesStore } from './preferencesStore.ts'

test('values hold at once, reach the disk in order, and are there at the next start', async () => {
  const folder = createMemoryFolder()
  const store = openPreferencesStore(folder, () => {})
  // The first call starts a write that holds `theme` alone. The other two wait behind it and share
  // a second one, which holds `scale` alone.
  const writes = [store.set('theme', 'dark'), store.set('scale', 1.5), store.set('theme', undefined)]
  expect(store.get('theme')).toBeUndefined()
  expect(store.get('scale')).toBe(1.5)
  await Promise.all(writes)
  expect(openPreferencesStore(folder, () => {}).get('scale')).toBe(1.5)
})

test('a failed write is told, and the next one or the end of the run takes everything along', async () => {
  const folder = createMemoryFolder()
  const write = folder.write
  const store = openPreferencesStore(folder, () => {})
  folder.write = async () => {
    throw new Error('The disk is full')
  }
  await expect(store.set('theme', 'dark')).rejects.toThrow('full')
  folder.write = write
  await store.set('scale', 2)
  expect(openPreferencesStore(folder, () => {}).get('theme')).toBe('dark')

  folder.write = async () => {
    throw new Error('The disk is full')
  }
  await expect(store.set('theme', 'light')).rejects.toThrow('full')
  // A flush writes the unsaved values again, so it meets the same error and leaves them marked for
  // the next flush.
  await expect(store.flush()).rejects.toThrow('full')
  folder.write = write
  await store.flush()
  expect(openPreferencesStore(folder, () => {}).get('theme')).toBe('light')
})

test('an unreadable file is kept aside, and the app starts', async () => {
  const folder = createMemoryFolder()
  // Cut off in the middle, so that `JSON.parse` throws and the store begins empty.
  folder.blocking.write('preferences.json', '{"theme": "da')
  const damage: string[] = []
  const store = openPreferencesStore(folder, (message) => damage.push(message))
  await store.set('scale', 2)
  expect(damage).toHaveLength(1)
  expect(await folder.readText('preferences.json.unreadable')).toBe('{"theme": "da')
})
