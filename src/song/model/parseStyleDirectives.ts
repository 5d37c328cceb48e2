import { plainDirectives } from './directives.ts'
import { parseDurationText, parseWholeNumber } from './numberText.ts'
import { limitTransposition } from './shownTransposition.ts'
import { copySongDisplayStyle, defaultSongDisplayStyle, type SongDisplayStyle } from './songDisplayStyle.ts'
import { readFontDirective, readStyleDirective, type StyleChanges } from './styleDirectives.ts'
import { tidyChordProLines } from './tidyChordProLines.ts'

/** The facts that a text may state in a directive and that the app keeps in fields of the song. */
export type HeaderDirectiveKind = 'key' | 'capo' | 'transpose' | 'playtime'

interface StatedFields {
  /** The last one stated, within the steps that a song can be shown in. */
  transposeSteps: number | null
  /** The last one stated. */
  durationSeconds: number | null
  /** The first one stated. */
  key: string | null
  /** The first one stated. */
  capo: number | null
}

export interface ParsedSongText extends Readonly<StatedFields> {
  /** The lines that are left. */
  readonly text: string
  /** Null when no directive changes the style. */
  readonly displayStyle: SongDisplayStyle | null
  readonly removedDirectives: ReadonlySet<HeaderDirectiveKind>
}

/** The value has no braces: searching on from each of many unclosed ones would take quadratic time. */
const directivePattern = /\{(\w+)\s*:([^{}]*)\}/g

/**
 * Takes out of a text the directives with which other programs say how it is printed, and turns them into a
 * display style. Capo, duration and transposition are read too, and taken out with `stripRecognized`.
 */
export function parseStyleDirectives(
  text: string,
  stripRecognized = true,
  baseStyle = defaultSongDisplayStyle,
): ParsedSongText {
  const fields: StatedFields = { transposeSteps: null, durationSeconds: null, key: null, capo: null }
  const removedDirectives = new Set<HeaderDirectiveKind>()
  let displayStyle: SongDisplayStyle | null = null

  function changeStyle(changes: StyleChanges): void {
    if (Object.keys(changes).length > 0)
      displayStyle = copySongDisplayStyle(displayStyle ?? baseStyle, changes)
  }

  function replaceDirective(directive: string, typedName: string, typedValue: string): string {
    const name = typedName.toLowerCase()
    const value = typedValue.trim()
    const changes = readStyleDirective(name, value)
    if (changes) {
      changeStyle(changes)
      return ''
    }
    const field = readField(fields, name, value)
    if (field === null || field === 'key' || !stripRecognized) return directive
    removedDirectives.add(field)
    return ''
  }

  const lines = plainDirectives(text).split('\n')
  if (lines.at(-1) === '') lines.pop()
  const kept: string[] = []
  for (const line of lines) {
    const rest = line.replace(directivePattern, replaceDirective)
    const font = readFontDirective(rest, displayStyle ?? baseStyle)
    if (font) changeStyle(font)
    else if (rest.trim() !== '') kept.push(rest)
    else if (line.trim() === '') kept.push('')
  }
  return { text: kept.join('\n'), displayStyle, ...fields, removedDirectives }
}

/** Null when the directive states none of the fields. */
function readField(fields: StatedFields, name: string, value: string): HeaderDirectiveKind | null {
  if (name === 'key' || name === 'k') {
    fields.key ??= value || null
    return 'key'
  }
  if (name === 'capo') {
    const fret = parseWholeNumber(value)
    fields.capo ??= fret
    return fret === null ? null : 'capo'
  }
  if (name === 'transpose' || name === 'transpositionlevel') {
    const steps = parseWholeNumber(value)
    if (steps === null) return null
    fields.transposeSteps = limitTransposition(steps)
    return 'transpose'
  }
  if (name === 'playtime' || name === 'duration') {
    const seconds = /^\d+(?::\d{1,2}){0,2}$/.test(value) ? parseDurationText(value) : null
    if (seconds === null) return null
    fields.durationSeconds = seconds
    return 'playtime'
  }
  return null
}

export function stripStyleDirectivesText(text: string, stripRecognized: boolean): string {
  return tidyChordProLines(parseStyleDirectives(text, stripRecognized).text).trim()
}
