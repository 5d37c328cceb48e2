import {
  encodeJson,
  isJsonList,
  isJsonObject,
  type JsonList,
  type JsonObject,
  type JsonValue,
} from '../../state/model/json.ts'
import { parseJson } from '../../state/model/parseJson.ts'
import { type ChordTuning, chordInstruments } from './chordTunings.ts'
import { sharpNoteNames, toPitchClass } from './noteSpelling.ts'

/** The user's own tunings, and what a newer build stored with them: it is written back as it came. */
export type ParsedCustomTunings = {
  readonly tunings: readonly ChordTuning[]
  /** By tuning id, the fields that this build does not know. */
  readonly extraFields: ReadonlyMap<string, JsonObject>
  readonly unreadableEntries: JsonList
}

export const noCustomTunings: ParsedCustomTunings = {
  tunings: [],
  extraFields: new Map(),
  unreadableEntries: [],
}

const knownFields = ['id', 'name', 'instrument', 'openNotes']

/** Undefined when the text as a whole means nothing to this build. */
export function parseCustomTuningsBlob(text: string): ParsedCustomTunings | undefined {
  if (text === '') return noCustomTunings
  const entries = parseJson(text)
  if (!isJsonList(entries)) return undefined

  const tunings: ChordTuning[] = []
  const extraFields = new Map<string, JsonObject>()
  const unreadableEntries: JsonValue[] = []
  for (const entry of entries) {
    const tuning = isJsonObject(entry) ? parseCustomTuning(entry) : undefined
    if (!tuning) {
      unreadableEntries.push(entry)
      continue
    }
    tunings.push(tuning)
    const extra = [...(entry as JsonObject)].filter(([key]) => !knownFields.includes(key))
    if (extra.length > 0) extraFields.set(tuning.id, new Map(extra))
  }
  return { tunings, extraFields, unreadableEntries }
}

function parseCustomTuning(entry: JsonObject): ChordTuning | undefined {
  const [id, name, instrumentName, openNotes] = knownFields.map((key) => entry.get(key))
  const instrument = chordInstruments.find((known) => known === (instrumentName ?? 'guitar'))
  if (typeof id !== 'string' || typeof name !== 'string' || !instrument) return undefined
  if (!isJsonList(openNotes) || openNotes.length === 0 || !openNotes.every(isWholeNumber)) return undefined
  return { id, name, instrument, openNotes, octaveOffset: 0 }
}

function isWholeNumber(value: JsonValue): value is number {
  return Number.isInteger(value)
}

/** Every device must write the same list as the same text: they compare it to notice a change. */
export function encodeCustomTunings({
  tunings,
  extraFields,
  unreadableEntries,
}: ParsedCustomTunings): string {
  const entries = tunings.map(
    ({ id, name, instrument, openNotes }): JsonObject =>
      new Map<string, JsonValue>([
        ...Object.entries({ id, name, instrument, openNotes }),
        ...(extraFields.get(id) ?? []),
      ]),
  )
  return encodeJson([...entries, ...unreadableEntries])
}

/** What a backup brings counts more than what stands here under its id: its songs were written for it. */
export function mergeCustomTunings(
  here: ParsedCustomTunings,
  brought: ParsedCustomTunings,
): ParsedCustomTunings {
  const ids = new Set(brought.tunings.map(({ id }) => id))
  const unreadable = new Map(
    [...here.unreadableEntries, ...brought.unreadableEntries].map((entry) => [encodeJson(entry), entry]),
  )
  return {
    tunings: [...here.tunings.filter(({ id }) => !ids.has(id)), ...brought.tunings],
    extraFields: new Map([...here.extraFields, ...brought.extraFields]),
    unreadableEntries: [...unreadable.values()],
  }
}

/** 'DADGAD' for a tuning that got no name. */
export function defaultCustomTuningName(openNotes: readonly number[]): string {
  return openNotes.map((note) => sharpNoteNames[toPitchClass(note)]).join('')
}
