import { syncedTable } from '../../src/db/model/allTables.ts'
import { fromServerRow } from '../../src/db/model/serverRow.ts'
import type { RemoteRow } from '../../src/sync/core/syncServer.ts'
import type { Device } from './device.ts'
import type { GivenUpText } from './deviceCare.ts'
import { open } from './plainKeyring.ts'
import {
  type Copy,
  type Edit,
  type Library,
  type LocalRow,
  readLibrary,
  type Witness,
  watchedTables,
} from './witness.ts'

/** They say how a row stands with the server, or when it was touched, and nothing that a musician wrote. */
const bookkeeping = new Set([
  'sync_status',
  'version',
  'updated_at',
  'created_at',
  'owner_id',
  'content_modified_at',
])
const ownMatters = new Set(['sync_status', 'version', 'owner_id'])
/** A new order writes all positions, also those that stay. */
const orders = new Set(['position', 'z_index'])

/** Each device works it out from the stars, which have a table of their own. */
const workedOut = (table: string, column: string) =>
  table === 'chord_fingerings' && (column === 'is_favorite' || column === 'updated_at')

/** They go with the text: where that became a song of its own, so did they. */
const saidByText = new Set(['chordpro_text', 'song_key', 'capo', 'tempo'])

/** What stays on its device. */
const isKept = (table: string, row: LocalRow) =>
  !(table === 'display_layouts' && row.id === '__default__') &&
  !(table === 'chord_fingerings' && !row.is_user_created) &&
  table !== 'chords'

/** Says what is wrong once all have synced. It goes by who saw what, never by clocks. */
export function judge(
  devices: readonly Device[],
  rowsOnServer: ReadonlyMap<string, readonly RemoteRow[]>,
  { edits, copies }: Pick<Witness, 'edits' | 'copies'>,
  /** Whole libraries were replaced: what they held stands in safety copies, and earlier values may be back. */
  isCareful = false,
): string[] {
  const faults = new Set<string>()
  const server: Library = new Map(
    watchedTables.map((table) => [
      table,
      new Map(rowsOnServer.get(table)!.map((row) => [row.id, asLocal(table, row)])),
    ]),
  )
  for (const { letter, disk } of devices) {
    for (const { table_name, record_id, operation, last_error } of disk.all('SELECT * FROM sync_change_logs'))
      faults.add(`${letter} never gets rid of: ${operation} ${table_name} ${record_id} ${last_error ?? ''}`)
    for (const { table_name, record_id, reason } of disk.all('SELECT * FROM sync_dead_letter'))
      faults.add(`${letter} gives up ${table_name} ${record_id}: ${reason}`)
    const library = readLibrary(disk)
    for (const table of watchedTables) compare(letter, table, library.get(table)!, server.get(table)!, faults)
  }
  const givenUp = devices.flatMap((device) => device.givenUp())
  judgeWords(server, edits, givenUp, faults)
  if (isCareful) return [...faults]
  judgeRows(server, edits, copies, faults)
  judgeCopies(edits, copies, faults)
  return [...faults]
}

function compare(
  letter: string,
  table: string,
  mine: ReadonlyMap<string, LocalRow>,
  theirs: ReadonlyMap<string, LocalRow>,
  faults: Set<string>,
): void {
  for (const [id, row] of mine) {
    if (!isKept(table, row)) continue
    const other = theirs.get(id)
    if (!other) faults.add(`only ${letter} has ${table} ${id}`)
    else
      for (const name in other)
        if (row[name] !== other[name] && !ownMatters.has(name) && !workedOut(table, name))
          faults.add(
            `${letter} has ${name} "${row[name]}" in ${table} ${id}, and the server "${other[name]}"`,
          )
  }
  for (const [id, row] of theirs)
    if (isKept(table, row) && !mine.has(id)) faults.add(`${letter} lacks ${table} ${id}`)
}

const wordsOf = (row: LocalRow | undefined) =>
  new Set(String(row?.chordpro_text ?? '').match(/\bw[a-e]\d+\b/g))

/** Each word that was typed stands in some song or safety copy, unless somebody who saw it removed it. */
function judgeWords(
  server: Library,
  edits: readonly Edit[],
  givenUp: readonly GivenUpText[],
  faults: Set<string>,
): void {
  const owed = new Set<string>()
  const removed = new Set<string>()
  for (const { before, after } of edits.filter(({ table }) => table === 'songs')) {
    for (const word of wordsOf(after).difference(wordsOf(before))) owed.add(word)
    for (const word of wordsOf(before).difference(wordsOf(after))) removed.add(word)
  }
  const songs = server.get('songs')!
  const purged = new Set(edits.filter(({ after }) => !after).map(({ id }) => id))
  const excused = givenUp.filter(
    ({ overwrittenIn: id }) => id === undefined || songs.has(id) || purged.has(id),
  )
  const texts = [...songs.values(), ...excused.map(({ text }) => ({ chordpro_text: text }))]
  const kept = new Set(texts.flatMap((row) => [...wordsOf(row)]))
  for (const word of owed.difference(removed).difference(kept)) faults.add(`the word ${word} is lost`)
}

/** Only two who write at once make a copy, or one who deletes a song for good while another writes. */
function judgeCopies(edits: readonly Edit[], copies: readonly Copy[], faults: Set<string>): void {
  for (const { device, song } of copies) {
    const ofSong = edits.filter(({ table, id }) => table === 'songs' && id === song)
    const texts = ofSong.filter((edit) => textOf(edit.before) !== textOf(edit.after))
    const mine = texts.filter((edit) => edit.device === device)
    const theirs = texts.filter((edit) => edit.device !== device)
    const areAtOnce = mine.some((my) =>
      theirs.some((their) => !hasSeen(texts, my, their) && !hasSeen(texts, their, my)),
    )
    const isPurged = ofSong.some(({ after }) => !after)
    if (!areAtOnce && !isPurged) faults.add(`${device} needs no copy of ${song}`)
  }
}

const textOf = (row: LocalRow | undefined) => row?.chordpro_text ?? ''

/** Goes back from the text that an edit began with. Where several edits led to it, all must have seen the other one. */
function hasSeen(texts: readonly Edit[], edit: Edit, other: Edit): boolean {
  const earlier = texts
    .slice(0, texts.indexOf(edit))
    .filter((each) => textOf(each.after) === textOf(edit.before))
  return earlier.length > 0 && earlier.every((each) => each === other || hasSeen(texts, each, other))
}

/** Each row that was made is there, unless it was deleted for good, and holds nothing that was replaced. */
function judgeRows(
  server: Library,
  edits: readonly Edit[],
  copies: readonly Copy[],
  faults: Set<string>,
): void {
  const purged = new Set(edits.filter(({ after }) => !after).map(({ table, id }) => `${table} ${id}`))
  const editsOf = Map.groupBy(edits, ({ table, id }) => `${table} ${id}`)
  for (const [name, ofRow] of editsOf) {
    const { table, id } = ofRow[0]!
    const row = server.get(table)!.get(id)
    if (!row) {
      const made = ofRow.find(({ before }) => !before)?.after
      if (
        made &&
        isKept(table, made) &&
        !purged.has(name) &&
        !isGoneWith(made, purged) &&
        !hasTwin(table, made, edits)
      )
        faults.add(`${name} is gone`)
    } else if (!purged.has(name)) {
      const isCopied = copies.some(({ song }) => song === id)
      const isTwin = hasTwin(table, row, edits)
      for (const column in row)
        if (!(isCopied && saidByText.has(column)) && !(isTwin && column === 'deleted_at'))
          judgeColumn(name, column, row[column], ofRow, faults)
    }
  }
}

function judgeColumn(
  name: string,
  column: string,
  value: unknown,
  edits: readonly Edit[],
  faults: Set<string>,
): void {
  if (bookkeeping.has(column) || workedOut(edits[0]!.table, column)) return
  if (orders.has(column)) {
    judgePlace(name, column, value, edits, faults)
    return
  }
  const writes = edits.filter(
    ({ before, after, written }) =>
      after?.[column] === value && (before?.[column] !== value || written.has(column)),
  )
  const replacements = edits.filter(
    ({ before, after }) => before && after && before[column] === value && after[column] !== value,
  )
  // Whoever replaces a value has seen it. Where it was written more than once, only her own is sure to be that one. What
  // the app has made began with values that nobody wrote.
  const isWrittenOnce = writes.length === 1 && edits.some(({ before }) => !before)
  const isReplaced = (write: Edit) =>
    replacements.some(
      (edit) => isWrittenOnce || (edit.device === write.device && edits.indexOf(edit) > edits.indexOf(write)),
    )
  if (writes.length && writes.every(isReplaced)) faults.add(`${column} of ${name} is "${value}" again`)
  if (column === 'deleted_at' && value !== null && !writes.length) faults.add(`nobody deleted ${name}`)
}

/** Where only one device has put a row, it stands there. */
function judgePlace(
  name: string,
  column: string,
  value: unknown,
  edits: readonly Edit[],
  faults: Set<string>,
): void {
  const moves = edits.filter(
    ({ before, after, written }) => after && (written.has(column) || before?.[column] !== after[column]),
  )
  const last = moves.at(-1)?.after?.[column]
  if (new Set(moves.map(({ device }) => device)).size === 1 && last !== value)
    faults.add(`${name} was put at ${last}, and stands at ${value}`)
}

const isGoneWith = (row: LocalRow, purged: ReadonlySet<string>) =>
  purged.has(`songs ${row.song_id}`) || purged.has(`setlists ${row.setlist_id ?? row.id}`)

/** Of equal shapes and their stars only one stays, and is there again when somebody else has made the same. */
const hasTwin = (table: string, row: LocalRow, edits: readonly Edit[]): boolean => {
  const shape = shapeOf(table, row, edits)
  return (
    shape !== undefined &&
    edits.some(
      ({ table: of, id, after }) =>
        of === table && id !== row.id && after !== undefined && shapeOf(table, after, edits) === shape,
    )
  )
}

function shapeOf(table: string, row: LocalRow, edits: readonly Edit[]): string | undefined {
  if (table === 'chord_fingerings') return `${row.chord_id} ${row.positions}`
  if (table !== 'fingering_favorites') return undefined
  const drawn = edits.find((edit) => edit.table === 'chord_fingerings' && edit.id === row.fingering_id)?.after
  return drawn ? shapeOf('chord_fingerings', drawn, edits) : String(row.fingering_id)
}

function asLocal(table: string, row: RemoteRow): LocalRow {
  const descriptor = syncedTable(table)!
  const values = fromServerRow(descriptor, row) as Readonly<Record<string, unknown>>
  return Object.fromEntries(
    descriptor.columns.map(({ field, name, kind, encrypted }) => {
      const value = values[field]
      if (kind === 'boolean') return [name, Number(value)]
      return [name, encrypted && typeof value === 'string' ? (open(value) ?? value) : value]
    }),
  ) as LocalRow
}
