/*
 * Holds the things a simulated musician can do to the library of one device, each under a name
 * from which findBreakingPlay draws its habits. An action gets a scene, looks for a row on the
 * device's disk, changes it through the features of the running core, and returns a sentence for
 * the story, or undefined when there was nothing to do. Where the row it needs is missing, it
 * hands the same scene to an action that makes one. Long writes are started and not awaited, so
 * their sentence tells what was begun. All choices come from the scene.
 */
import { ensureChordRecord } from '../../src/chords/core/chordStore.ts'
import { createChordRecord } from '../../src/chords/model/chordRecord.ts'
import { upsertUserSettingRow } from '../../src/db/core/userSettingRow.ts'
import { saveSongText } from '../../src/editor/core/saveSongText.ts'
import { freeNotePlace } from '../../src/notes/model/freeNotePlace.ts'
import type { StickyNote } from '../../src/notes/model/stickyNote.ts'
import type { SqlValue } from '../../src/platform/sqlite.ts'
import {
  copySongDisplayStyle,
  defaultSongDisplayStyle,
  encodeSongStyleJson,
} from '../../src/song/model/songDisplayStyle.ts'
import type { Device } from './device.ts'

/** What an action has to work with. */
export interface Scene {
  readonly device: Device
  /** Chooses one; none from an empty list. */
  readonly pick: <Item>(items: readonly Item[]) => Item | undefined
  /**
   * Each action cuts it to the range it needs, by remainder or by bits. One number may settle
   * several choices in the same action, so these are not independent of each other.
   */
  readonly number: number
  /** A word that nobody has written yet. */
  readonly word: string
}

/** Does something, if there is something to do it with, and says what. Long writes go on after it. */
type Action = (scene: Scene) => string | undefined

type Found = Readonly<Record<string, SqlValue>> & { readonly id: string }

/**
 * The fragment starts with the table name, since it goes straight after FROM. Rows are read from
 * the disk itself, not through a feature, so deleted ones can be found too. The cast to Found is
 * unchecked.
 */
const find = ({ device }: Scene, sql: string, ...values: SqlValue[]): Found[] =>
  device.disk.all(`SELECT * FROM ${sql}`, values) as Found[]

/** Rows that an action can be about, and the action that makes one where there is none. */
interface Things {
  readonly find: (scene: Scene) => readonly Found[]
  /**
   * Must be a key of actions. It is a plain string that withOne looks up with an exclamation mark,
   * so the compiler does not notice a wrong name.
   */
  readonly maker: string
}
/**
 * The fixed order matters: a play is run again to shrink it and to tell its story, and the same
 * pick must then meet the same row. SQLite promises no order without ORDER BY.
 */
const things = (table: string, state: 'live' | 'deleted', maker: string, order = 'id'): Things => ({
  find: (scene) =>
    find(scene, `${table} WHERE deleted_at IS ${state === 'live' ? '' : 'NOT '}NULL ORDER BY ${order}`),
  maker,
})
const song = things('songs', 'live', 'writesSong')
const trashedSong = things('songs', 'deleted', 'trashesSong')
const setlist = things('setlists', 'live', 'makesSetlist')
const trashedSetlist = things('setlists', 'deleted', 'trashesSetlist')
/**
 * Entries come in the order of their setlist, and the id settles it where two share a position.
 */
const entry = things('setlist_songs', 'live', 'addsToSetlist', 'setlist_id, position, id')
const removedEntry = things('setlist_songs', 'deleted', 'removesFromSetlist')
const songTag = things('song_tags', 'live', 'tagsSongs')
const tag = things('tags', 'live', 'tagsSongs')
/**
 * Deleted notes are included on purpose of use: changesNote restores one when it is picked.
 */
const note: Things = { find: (scene) => find(scene, 'song_sticky_notes ORDER BY id'), maker: 'addsNote' }
const layout = things('display_layouts', 'live', 'savesLayout')
const shape = things('chord_fingerings', 'live', 'drawsShape')
/**
 * Takes the rows whose bit in the number is 0. With 5, binary 101, the rows at index 0 and 2 are
 * left out, and those at 1, 3 and 4 are taken; 0 takes all. The result may be empty, which callers
 * have to expect.
 */
const some = ({ number }: Scene, rows: readonly Found[]) =>
  rows.filter((_, index) => (number >> index) % 2 === 0).map(({ id }) => id)

/**
 * Builds an action about one row. Makers may themselves need a row, so the fallback can run down a
 * chain: restoresSong without a trashed song becomes trashesSong, and without a live one
 * writesSong. It ends there, because writesSong needs no row. A new maker must not lead back to
 * itself.
 */
const withOne =
  (
    { find, maker }: Things,
    act: (row: Found, scene: Scene, features: Features) => string | undefined,
  ): Action =>
  (scene) => {
    // This find is the one from Things, which hides the function of the same name above.
    const row = scene.pick(find(scene))
    // The maker is looked up only when the action runs, as actions is still being built while
    // withOne is called.
    return row ? act(row, scene, scene.device.core().features) : actions[maker]!(scene)
  }

type Features = ReturnType<Device['core']>['features']

/**
 * The list is fetched at once, so a late failure is noted with the core on which the work began.
 * The catch also keeps a rejection from going unhandled. An error thrown before there is a promise
 * is not caught here.
 */
const inBackground = (scene: Scene, work: Promise<unknown>, words: string): string => {
  const { logged } = scene.device.core()
  work.catch((error) => logged.push(`musician: ${error.stack ?? error}`))
  return words
}

/** Each word has a line of its own, below what the text says of key or tempo. */
function readText({ chordpro_text }: Found) {
  // Lines that are neither facts nor words, such as empty ones, are dropped at the next save. A
  // missing text gives two empty lists.
  const lines = String(chordpro_text ?? '').split('\n')
  return {
    facts: lines.filter((line) => line.startsWith('{')),
    words: lines.filter((line) => /^\w/.test(line)),
  }
}

/**
 * The base is the text of the row as it was found, so pass the row from before the edit and not a
 * changed copy.
 */
const saveText = (device: Device, { id, chordpro_text }: Found, lines: readonly string[]) =>
  saveSongText(device.core().needs, id, { text: lines.join('\n'), baseText: String(chordpro_text ?? '') })

const style = (scale: number) => encodeSongStyleJson(copySongDisplayStyle(defaultSongDisplayStyle, { scale }))

const positions = [
  [0, 3, 2, 0, 1, 0],
  [-1, 3, 2, 0, 1, 0],
]

/**
 * The order of the keys counts: findBreakingPlay also draws five neighbouring names as habits, so
 * actions about the same things should stand together.
 */
export const actions: Readonly<Record<string, Action>> = {
  writesSong: ({ device, word }) => {
    const id = device.core().features.library.createSongFromText({ title: `Title ${word}`, text: word })
    return `writes the song ${id} with the word ${word}`
  },

  addsWord: withOne(song, (song, { device, word, number }) => {
    const { facts, words } = readText(song)
    // One more than the length lets the word also go to the end: with two words, 3 puts it first
    // and 5 puts it last.
    words.splice(number % (words.length + 1), 0, word)
    saveText(device, song, [...facts, ...words])
    return `writes the word ${word} into ${song.id}`
  }),

  removesWord: withOne(song, (song, { device, number }) => {
    const { facts, words } = readText(song)
    // The last word stays, so a song with a single word is left alone and the step tells nothing.
    if (words.length < 2) return undefined
    const [removed] = words.splice(number % words.length, 1)
    saveText(device, song, [...facts, ...words])
    return `removes the word ${removed} from ${song.id}`
  }),

  setsTempoInText: withOne(song, (song, { device, number }) => {
    // The tempo line takes the place of all facts, not only of an earlier tempo. The words stay as
    // they are.
    saveText(device, song, [`{tempo: ${60 + number}}`, ...readText(song).words])
    return `writes the tempo ${60 + number} into the text of ${song.id}`
  }),

  renamesSong: withOne(song, ({ id, artist }, { word }, { library }) => {
    library.renameSong(id, { title: `Title ${word}`, artist: String(artist) })
    return `calls ${id} "Title ${word}"`
  }),

  trashesSong: withOne(song, ({ id }, _, { library }) => {
    library.moveSong(id, 'delete')
    return `puts ${id} into the trash`
  }),

  restoresSong: withOne(trashedSong, ({ id }, _, { library }) => {
    library.moveSong(id, 'restore')
    return `takes ${id} out of the trash`
  }),

  purgesSong: withOne(trashedSong, ({ id }, scene, { library }) =>
    inBackground(scene, library.purgeSong(id), `deletes ${id} for good`),
  ),

  ratesSong: withOne(song, ({ id }, { number }, { songs }) => {
    songs.setSongRating(id, 1 + number)
    return `gives ${id} ${1 + number} stars`
  }),

  setsStatus: withOne(song, ({ id }, { number }, { library }) => {
    library.writeSongWorkflowStatus(id, number % 4)
    return `marks ${id} with ${number % 4}`
  }),

  transposesSong: withOne(song, ({ id }, { number }, { songs }) => {
    // With 9 the capo is 4 and the transposition -1, as 9 % 7 is 2. The transposition runs from -3
    // to 3.
    songs.applySongProperties(id, { songKey: 'G', capo: number % 5, transposeSteps: (number % 7) - 3 })
    return `sets capo ${number % 5} and transposition ${(number % 7) - 3} of ${id}`
  }),

  dressesSong: withOne(song, ({ id }, { number }, { songs }) => {
    songs.writeSongDisplaySettingsRow(id, style(1 + number / 100))
    return `shows ${id} in size ${1 + number / 100}`
  }),

  ratesManySongs: (scene) => {
    const ids = some(scene, song.find(scene))
    const { library } = scene.device.core().features
    const words = `gives ${scene.number + 1} stars to ${ids.join(', ')}`
    // The bulk call is made only if some song was taken. Unlike withOne, this makes no song when
    // there is none.
    return ids.length ? inBackground(scene, library.setRatingBulk(ids, scene.number + 1), words) : undefined
  },

  movesManySongs: (scene) => {
    const { library } = scene.device.core().features
    // The remainder is also the two lowest bits by which some chooses. Archive (0) takes the first
    // two songs, delete (1) skips the first, restore (2) skips the second, and unarchive (3) skips
    // both, so it needs at least three songs to do anything.
    const move = (['archive', 'delete', 'restore', 'unarchive'] as const)[scene.number % 4]!
    // Songs in any state, since restore is about those that song would leave out.
    const ids = some(scene, find(scene, 'songs ORDER BY id'))
    return ids.length
      ? inBackground(scene, library.moveSongs(ids, move), `${move}s ${ids.join(', ')}`)
      : undefined
  },

  makesSetlist: ({ device, word }) => {
    const id = device.core().features.setlists.createSetlist(`Evening ${word}`)
    return `makes the setlist ${id}`
  },

  addsToSetlist: withOne(setlist, ({ id }, scene, { setlists }) => {
    const added = scene.pick(song.find(scene))
    // Without a live song this step writes one, and the setlist stays as it was.
    if (!added) return actions.writesSong!(scene)
    const entryId = setlists.addSongsToSetlist(id, [added.id], scene.number % 3 ? undefined : 0)
    return `adds ${added.id} to the setlist ${id} as ${entryId}${scene.number % 3 ? '' : ', at the top'}`
  }),

  removesFromSetlist: withOne(entry, ({ id, setlist_id }, _, { setlists }) => {
    setlists.removeSetlistSongs(String(setlist_id), [id])
    return `takes ${id} out of the setlist ${setlist_id}`
  }),

  restoresEntry: withOne(removedEntry, ({ id, setlist_id }, { number }, { setlists }) => {
    setlists.undoRemoveSetlistSongs(String(setlist_id), [{ id, index: number % 3 }])
    return `puts ${id} back into the setlist ${setlist_id}`
  }),

  movesEntry: withOne(entry, ({ id }, { number }, { setlists }) => {
    setlists.moveSetlistSong(id, number % 4)
    return `moves ${id} to place ${number % 4}`
  }),

  writesEntryNotes: withOne(entry, ({ id }, { word }, { setlists }) => {
    setlists.setSetlistEntryNotes(id, word)
    return `notes ${word} at ${id}`
  }),

  renamesSetlist: withOne(setlist, ({ id }, { word }, { setlists }) => {
    setlists.editSetlistDetails(id, { title: `Evening ${word}` })
    return `calls the setlist ${id} "Evening ${word}"`
  }),

  trashesSetlist: withOne(setlist, ({ id }, _, { setlists }) => {
    setlists.deleteSetlist(id)
    return `puts the setlist ${id} into the trash`
  }),

  restoresSetlist: withOne(trashedSetlist, ({ id }, _, { setlists }) => {
    setlists.restoreSetlistFromTrash(id)
    return `takes the setlist ${id} out of the trash`
  }),

  copiesSetlist: withOne(
    setlist,
    ({ id }, _, { setlists }) => `copies the setlist ${id} as ${setlists.duplicateSetlist(id)}`,
  ),

  tagsSongs: (scene) => {
    const { library } = scene.device.core().features
    // Only three names exist, so devices often make a tag of the same name. The tag is made even
    // when no song is taken, which is why this can serve as the maker for tags.
    const [given] = library.createTags(`Tag ${scene.number % 3}`)
    const ids = some(scene, song.find(scene))
    const words = `gives ${ids.join(', ')} the tag ${given!.name} (${given!.id})`
    return inBackground(scene, library.tagSongs(ids, [given!.id], true), words)
  },

  untagsSong: withOne(songTag, ({ song_id, tag_id }, scene, { library }) =>
    inBackground(
      scene,
      library.tagSongs([String(song_id)], [String(tag_id)], false),
      `takes the tag ${tag_id} from ${song_id}`,
    ),
  ),

  deletesTag: withOne(tag, ({ id }, scene, { library }) =>
    inBackground(scene, library.deleteTag(id), `deletes the tag ${id}`),
  ),

  addsNote: withOne(song, ({ id }, { word }, { notes }) => {
    const note = notes.addNote({ kind: 'song', songId: id })
    notes.changeNote({ kind: 'song', id: note }, { content: word })
    return `sticks the note ${note} on ${id}: ${word}`
  }),

  changesNote: withOne(note, ({ id, deleted_at }, { word, number }, { notes }) => {
    // A deleted note is only restored, and the new word goes unused. Otherwise 0, 3, 6 and so on
    // delete it, and other numbers write the word.
    if (deleted_at !== null) notes.restoreNote({ kind: 'song', id })
    else if (number % 3 === 0) notes.deleteNote({ kind: 'song', id })
    else notes.changeNote({ kind: 'song', id }, { content: word }, { onTop: true })
    return `changes the note ${id}`
  }),

  addsNoteToSetlist: withOne(setlist, ({ id }, { word }, { notes }) => {
    const note = notes.addNote(
      { kind: 'setlist', setlistId: id, entryId: null },
      freeNotePlace([] as StickyNote[]),
    )
    notes.changeNote({ kind: 'setlist', id: note }, { content: word })
    return `sticks the note ${note} on the setlist ${id}: ${word}`
  }),

  savesLayout: ({ device, number }) => {
    device
      .core()
      .features.displayLayouts.saveDisplayLayout(`Look ${number % 3}`, style(1 + number / 100), false)
    return `saves the layout "Look ${number % 3}" with size ${1 + number / 100}`
  },

  changesLayouts: withOne(layout, ({ id }, scene, { displayLayouts }) => {
    // Reordering takes all live layouts, as read by id, and turns them round; the picked one
    // matters only for deleting and renaming.
    const ids = layout.find(scene).map((layout) => layout.id)
    if (scene.number % 3 === 0) displayLayouts.deleteDisplayLayout(id)
    else if (scene.number % 3 === 1) displayLayouts.reorderDisplayLayouts(ids.reverse())
    else displayLayouts.renameDisplayLayout(id, `Look ${scene.word}`)
    return `changes the layout ${id}`
  }),

  savesPrintLayout: ({ device, number }) => {
    // Name and columns both follow from the parity, so "Print 0" has one column and "Print 1" two.
    // Saves under one name differ only in the margin.
    const options = JSON.stringify({ columns: 1 + (number % 2), marginTop: number })
    device.core().features.printLayouts.savePrintLayout('song', `Print ${number % 2}`, options)
    return `saves the print layout "Print ${number % 2}"`
  },

  laysBookOut: withOne(setlist, ({ id }, scene, { bookLayouts }) => {
    const layout = JSON.stringify({ marginTop: scene.number })
    return inBackground(
      scene,
      bookLayouts.setBookLayout(id, layout),
      `lays the book of the setlist ${id} out`,
    )
  }),

  drawsShape: ({ device, word, number }) => {
    const { needs, features } = device.core()
    // The lowest bit chooses the chord and the next one the positions: 2 gives A with the second
    // row, 3 gives C with the same. So few combinations make equal shapes under different ids
    // likely, which the judge treats as twins.
    const chord = ensureChordRecord(needs, number % 2 ? 'C' : 'A', 'major')
    const result = features.fingerings.saveDrawnShape(
      {
        ...createChordRecord('C', 'major'),
        id: needs.random.uuid(),
        chordId: chord.id,
        instrument: 'guitar',
        tuningId: 'guitar_standard',
        positions: positions[(number >> 1) % positions.length]!,
        fingers: [0, 0, 0, 0, 0, 0],
        baseFret: 1,
        isFavorite: false,
        isUserCreated: true,
        sortOrder: 0,
      },
      false,
    )
    return `draws a shape for ${chord.id}: ${JSON.stringify(result)}${word && ''}`
  },

  deletesShape: withOne(shape, ({ id }, _, { fingerings }) => {
    fingerings.softDeleteFingering(id)
    return `deletes the shape ${id}`
  }),

  starsShape: (scene) => {
    const { fingerings } = scene.device.core().features
    const own = scene.pick(shape.find(scene))
    // An even number, or a library without shapes, leads to the fixed id, which devices then
    // share. So 1 stars an own shape, 3 unstars one, and 4 stars the fixed id.
    const id = own && scene.number % 2 ? own.id : 'built-in shape'
    const isFavorite = scene.number % 3 > 0
    fingerings.setFingeringFavorite(id, isFavorite)
    return `${isFavorite ? 'stars' : 'unstars'} the shape ${id}`
  },

  choosesShape: withOne(song, ({ id }, scene, { songs }) => {
    const chosen = scene.pick(shape.find(scene))
    if (!chosen) return actions.drawsShape!(scene)
    const chordFingeringAssignments = new Map([['C', chosen.id]])
    // Starts from the default style, so a size from dressesSong is not carried over into what is
    // written here.
    const look = copySongDisplayStyle(defaultSongDisplayStyle, { chordFingeringAssignments })
    songs.writeSongDisplaySettingsRow(id, encodeSongStyleJson(look))
    return `chooses the shape ${chosen.id} for ${id}`
  }),

  changesSetting: ({ device, word }) => {
    // The key is the same each time while the word is new, so a value that comes back can be
    // traced to the one write it came from.
    upsertUserSettingRow(device.core().needs, device.userId, 'chord_notation', word)
    return `sets the chord notation to ${word}`
  },
}
