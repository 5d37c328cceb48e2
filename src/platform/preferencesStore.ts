import type { AppFolder } from './files.ts'

export type PreferenceValue = boolean | number | string | readonly string[]

/**
 * Small typed values that belong to this device and outlive the library. They are read once, before anything is
 * shown; a change holds at once, and its promise tells when it is safe on the disk or why it is not.
 */
export interface PreferencesStore {
  keys(): readonly string[]
  get(key: string): PreferenceValue | undefined
  /** `undefined` removes the key. */
  set(key: string, value: PreferenceValue | undefined): Promise<void>
  /** Resolves when everything that was set before is on the disk. What a failed write left out is written again. */
  flush(): Promise<void>
}

const fileName = 'preferences.json'

export function openPreferencesStore(
  folder: AppFolder,
  reportDamage: (message: string, error: unknown) => void,
): PreferencesStore {
  const values = readValues(folder, reportDamage)
  let writing: Promise<void> | undefined
  let waiting: Promise<void> | undefined
  let isUnsaved = false

  const write = async () => {
    isUnsaved = false
    try {
      await folder.write(fileName, `${JSON.stringify(Object.fromEntries(values), null, 1)}\n`)
    } catch (error) {
      isUnsaved = true
      throw error
    }
  }

  // One write runs and at most one waits behind it: it will take along whatever was set meanwhile.
  const save = (): Promise<void> => {
    if (waiting) return waiting
    const start = () => {
      waiting = undefined
      const current = write().finally(() => {
        if (writing === current) writing = undefined
      })
      writing = current
      return current
    }
    if (!writing) return start()
    waiting = writing.then(start, start)
    return waiting
  }

  return {
    keys: () => [...values.keys()],
    get: (key) => values.get(key),
    set: (key, value) => {
      if (value === undefined) values.delete(key)
      else values.set(key, value)
      return save()
    },
    flush: async () => {
      // Whoever set what is being written hears of a failure; what counts here is whether it can be mended.
      await (waiting ?? writing)?.catch(() => {})
      if (isUnsaved) await save()
    },
  }
}

function readValues(folder: AppFolder, reportDamage: (message: string, error: unknown) => void) {
  const values = new Map<string, PreferenceValue>()
  try {
    const bytes = folder.blocking.read(fileName)
    if (!bytes) return values
    const stored = JSON.parse(new TextDecoder().decode(bytes)) as Record<string, unknown>
    for (const [key, value] of Object.entries(stored)) if (isPreferenceValue(value)) values.set(key, value)
  } catch (error) {
    reportDamage('preferences file unreadable, kept aside', error)
    try {
      folder.blocking.rename(fileName, `${fileName}.unreadable`)
    } catch (refusal) {
      reportDamage('preferences file stays where it is', refusal)
    }
  }
  return values
}

const isPreferenceValue = (value: unknown): value is PreferenceValue =>
  ['boolean', 'number', 'string'].includes(typeof value) ||
  (Array.isArray(value) && value.every((item) => typeof item === 'string'))
