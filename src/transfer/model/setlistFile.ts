/*
 * Packs a setlist into a zip archive and reads one back. The archive holds a manifest that names
 * the format, the payload as JSON, and the sheets, numbered by their place in the list. Reading
 * checks the zip signature, the list of entries and their sizes before it unpacks anything, then
 * takes the manifest, the payload and the sheets in that order. The payload is only known to be an
 * object; its fields are left to the caller.
 */
import { type SharedPayload, setlistFileExtension } from '../../setlists/model/setlistBundle.ts'
import { sanitizeExportFileName } from './sanitizeExportFileName.ts'
import { listZipEntries, mostUnpackedBytes, readZipEntry, type ZipEntry } from './zipEntries.ts'

/** What came from another musician: a payload that nobody has checked yet, and the sheets that it names by number. */
export interface SharedContent {
  readonly payload: Readonly<Record<string, unknown>>
  readonly files: ReadonlyMap<number, Uint8Array>
}

/** Told apart by its name: `log/model/userFacingErrorText.ts` has the words. */
export class NotASetlistFileError extends Error {
  override name = 'NotASetlistFileError'
}

const manifestName = 'manifest.json'
const contentName = 'setlist.json'
/**
 * Takes "attachments/3" as well as the "attachments/3.bin" that the export writes. Without a `g`
 * flag, `test` and `exec` can share it, as no position is kept between calls.
 */
const filePattern = /^attachments\/(\d+)(?:\.bin)?$/

/**
 * A title of nothing but spaces is trimmed away, and the file is then called "setlist".
 */
export const setlistExportFileName = (title: string): string =>
  sanitizeExportFileName(title, 'setlist') + setlistFileExtension

/** The files of the archive in which a setlist travels. */
export const setlistFileEntries = (
  payload: SharedPayload,
  files: readonly { readonly content: Uint8Array }[],
  { appVersion, now }: { readonly appVersion: string; readonly now: number },
) => [
  {
    name: manifestName,
    content: JSON.stringify({
      format: 'vlsl',
      version: 1,
      created_at: new Date(now).toISOString(),
      app_version: appVersion,
    }),
  },
  { name: contentName, content: JSON.stringify(payload) },
  ...files.map(({ content }, index) => ({ name: `attachments/${index}.bin`, content })),
]

export function importSetlistBundle(archive: Uint8Array, mostBytes = mostUnpackedBytes): SharedContent {
  // Returning `never` lets `?? refuse(...)` take undefined out of the type before it.
  const refuse = (reason: string): never => {
    throw new NotASetlistFileError(reason)
  }
  if (![0x50, 0x4b, 3, 4].every((byte, at) => archive[at] === byte))
    return refuse('Not a .vlsl file (missing zip header).')
  const entries = listZipEntries(archive) ?? refuse('Corrupt .vlsl (damaged archive).')
  const wanted = entries.filter(
    ({ name }) => [manifestName, contentName].includes(name) || filePattern.test(name),
  )
  // Sums the sizes that the archive lists, for wanted entries alone; others are neither counted
  // nor unpacked. Exactly `mostBytes` still passes.
  if (wanted.reduce((sum, { size }) => sum + size, 0) > mostBytes) return refuse('Corrupt .vlsl (too large).')

  const readObject = (name: string, missing: string, wrong: string): Readonly<Record<string, unknown>> => {
    // Stands outside the `try`, or the message for a missing entry would be swallowed and replaced
    // by `wrong`, as happens to a damaged entry below.
    const entry = entries.find((entry) => entry.name === name) ?? refuse(missing)
    try {
      const value = JSON.parse(new TextDecoder('utf-8', { fatal: true }).decode(contentOf(entry)))
      // `typeof` says "object" for null and arrays too, so both are ruled out by hand.
      if (value && typeof value === 'object' && !Array.isArray(value)) return value
    } catch {
      // Damaged or no JSON: the same to whoever chose the file.
    }
    return refuse(wrong)
  }
  const contentOf = (entry: ZipEntry) =>
    readZipEntry(archive, entry) ?? refuse('Corrupt .vlsl (damaged archive).')

  const wrongFormat = 'Not a .vlsl bundle (wrong format tag).'
  const manifest = readObject(manifestName, 'Not a .vlsl file (missing manifest.json).', wrongFormat)
  if (manifest.format !== 'vlsl') return refuse(wrongFormat)
  const payload = readObject(
    contentName,
    'Corrupt .vlsl (missing setlist.json).',
    'Corrupt .vlsl (bad setlist.json).',
  )
  const files = wanted.flatMap((entry) => {
    const [, index] = filePattern.exec(entry.name) ?? []
    return index === undefined ? [] : [[Number(index), contentOf(entry)] as const]
  })
  // Keyed by the number in the name, not by the order in the archive. Of "attachments/7" and
  // "attachments/07.bin", both number 7, the later one stays.
  return { payload, files: new Map(files) }
}
