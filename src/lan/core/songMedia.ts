import type { ReadonlySignal } from '@preact/signals-core'
import { recordingPlace } from '../../audio/model/recordingPlace.ts'
import type { Db } from '../../db/core/db.ts'
import { findShownSong } from '../../song/core/shownSongs.ts'
import { parsePlaybackSettings } from '../../song/model/playbackSettings.ts'
import type { Lifetime } from '../../state/core/lifetime.ts'
import { describedSheet } from '../../sync/core/sheets/sheetSession.ts'
import type { BlobPlace } from './blobPlace.ts'

interface Needs extends Pick<Lifetime, 'onClose'> {
  readonly db: Db
  readonly signedInUserId: ReadonlySignal<string | undefined>
}

/** The files that a song names. Songs come from other people too: what lies elsewhere than the app's own files is none. */
export interface SongMedia {
  readonly recording?: {
    /** The file's name on the device that attached it. */
    readonly linkedName: string
    /** Where it would lie on this device, had it been attached here. */
    readonly place: BlobPlace | undefined
    readonly mimeType: string | null
    readonly duration: number | null
  }
  readonly sheet?: {
    readonly place: BlobPlace
    readonly hash: string
    readonly mime: string
  }
}

// An index of the list of songs answers it, without their texts.
const songsWithFiles = `
  SELECT id FROM songs
  WHERE deleted_at IS NULL AND (song_content_kind = 'sheet' OR instr(playback_settings, '"mediaLink"') > 0)
  UNION
  SELECT song_id AS id FROM band_song_prefs WHERE instr(playback_settings, '"mediaLink"') > 0`

const songOfSettings = 'SELECT song_id AS songId FROM band_song_prefs WHERE id = ?'

/** Knows the files of all songs, and reads again only those that have changed. */
export function createSongMedia(needs: Needs) {
  const { db, signedInUserId, onClose } = needs
  const media = new Map<string, SongMedia>()
  let changed: Set<string> | 'any' = 'any'
  const forget = () => {
    changed = 'any'
  }
  const follow = (table: string, songOf: (id: string) => string | undefined = (id) => id) =>
    onClose(
      db.onChange(table, (ids) => {
        if (ids === 'any') forget()
        else if (changed !== 'any') for (const id of ids) changed.add(songOf(id) ?? id)
      }),
    )
  follow('songs')
  follow('shared_songs')
  follow('band_song_prefs', (id) => db.get<{ songId: string }>(songOfSettings, id)?.songId)
  onClose(signedInUserId.subscribe(forget))

  return {
    /** By the ids of the songs. */
    read: (): ReadonlyMap<string, SongMedia> => {
      if (changed === 'any') media.clear()
      const ids = changed === 'any' ? db.all<{ id: string }>(songsWithFiles).map(({ id }) => id) : changed
      for (const id of ids) {
        const found = readSongMedia({ db, signedInUserId }, id)
        if (found.recording || found.sheet) media.set(id, found)
        else media.delete(id)
      }
      changed = new Set()
      return media
    },
  }
}

function readSongMedia(needs: Omit<Needs, 'onClose'>, id: string): SongMedia {
  const song = findShownSong(needs, id)
  if (!song) return {}
  const link = parsePlaybackSettings(song.playbackSettings).mediaLink
  const described = describedSheet(needs, id)
  return {
    ...(link?.identifier && {
      recording: {
        linkedName: link.identifier.replace(/^.*[/\\]/s, ''),
        place: recordingPlace(link.identifier),
        mimeType: link.mimeType,
        duration: link.sourceDuration,
      },
    }),
    ...(described && {
      sheet: {
        place: { root: 'support', path: described.path },
        hash: described.sheet.sha256,
        mime: described.sheet.mime,
      },
    }),
  }
}

export type SongMediaReader = ReturnType<typeof createSongMedia>
