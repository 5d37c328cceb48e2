import type { FileKind } from './fileKind.ts'

/** What may be done with the files of each kind; the first is what is done unless the user says otherwise. */
export const importChoices = {
  chordPro: ['import', 'skip'],
  plainText: ['autodetect', 'chordsOverLyrics', 'skip'],
  wordOdt: ['chordsOverLyrics', 'skip'],
  pdf: ['askEachTime', 'extractText', 'sheet', 'skip'],
  image: ['sheet', 'skip'],
} as const satisfies Readonly<Record<Exclude<FileKind, 'unsupported'>, readonly string[]>>

type ChoosableKind = keyof typeof importChoices

export type ImportPreferences = { readonly [Kind in ChoosableKind]: (typeof importChoices)[Kind][number] }

export const defaultImportPreferences = decodeImportPreferences(undefined)

/** Whatever cannot be read falls back to its default, each choice by itself. */
export function decodeImportPreferences(text: string | undefined): ImportPreferences {
  const stored = parseObject(text)
  return Object.fromEntries(
    Object.entries(importChoices).map(([kind, choices]) => [
      kind,
      (choices as readonly unknown[]).includes(stored[kind]) ? stored[kind] : choices[0],
    ]),
  ) as ImportPreferences
}

function parseObject(text: string | undefined): Readonly<Record<string, unknown>> {
  try {
    return Object(JSON.parse(text ?? '{}'))
  } catch {
    return {}
  }
}
