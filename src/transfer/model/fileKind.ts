/** In the order in which the plan lists them. */
export const fileKinds = ['chordPro', 'plainText', 'wordOdt', 'pdf', 'image', 'unsupported'] as const

export type FileKind = (typeof fileKinds)[number]

const extensions: Readonly<Record<Exclude<FileKind, 'unsupported'>, readonly string[]>> = {
  chordPro: ['.cho', '.chopro', '.chordpro', '.cpm', '.crd', '.gcp', '.pro'],
  plainText: ['.txt', '.text'],
  wordOdt: ['.docx', '.odt'],
  pdf: ['.pdf'],
  image: ['.png', '.jpg', '.jpeg', '.webp'],
}

export const archiveExtension = '.zip'

/** What a file dialog offers, and what is taken of files that are dropped one by one. */
export const pickerImportExtensions: readonly string[] = [
  ...Object.values(extensions).flat(),
  archiveExtension,
]

const kindOfExtension = new Map(
  Object.entries(extensions).flatMap(([kind, list]) =>
    list.map((extension) => [extension, kind as FileKind]),
  ),
)

/** A file is never ChordPro by what it holds: a .txt stays plain text. */
export const fileKindOf = (path: string): FileKind => kindOfExtension.get(extensionOf(path)) ?? 'unsupported'

/** How much a file counts when many are sent: a scanned sheet is as large as hundreds of texts. */
export const weightOf = (path: string): number =>
  ['pdf', 'image', 'wordOdt'].includes(fileKindOf(path)) ? 100 : 1

export const fileNameOf = (path: string): string => path.slice(path.lastIndexOf('/') + 1)

/** In lower case and with its dot; a name that only begins with a dot has none. */
export function extensionOf(path: string): string {
  const name = fileNameOf(path)
  const dot = name.lastIndexOf('.')
  return dot > 0 ? name.slice(dot).toLowerCase() : ''
}
