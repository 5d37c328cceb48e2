import type { ReadonlySignal } from '@preact/signals-core'
import type { Log } from '../../log/core/log.ts'
import { sizeClass } from '../../log/model/debugFields.ts'
import { correctSetlistKeys } from '../../song/core/correctSetlistKeys.ts'
import { type SongEditNeeds, saveSongEdits } from '../../song/core/saveSongEdits.ts'
import { findShownSong } from '../../song/core/shownSongs.ts'
import { mergeSongTexts } from '../../song/model/mergeSongTexts.ts'
import type { HeaderDirectiveKind } from '../../song/model/parseStyleDirectives.ts'
import { planSongFieldsFromChordPro } from '../../song/model/planSongFieldsFromChordPro.ts'
import type { UiPreferences } from '../../state/model/uiPreferences.ts'

export interface SaveNeeds extends SongEditNeeds {
  readonly log: Pick<Log, 'logBasic'>
  readonly uiPreferences: ReadonlySignal<UiPreferences>
}

interface TextEdit {
  readonly text: string
  /** What the song held when the edit began. */
  readonly baseText: string
  /** Writes the text over whatever the song holds by now. */
  readonly force?: boolean
}

export type SongSaveResult =
  /** `text` is what the song holds now, `merged` what came into the edit from elsewhere, if anything did. */
  | {
      readonly outcome: 'saved'
      readonly text: string
      readonly merged?: string
      readonly movedFields: readonly HeaderDirectiveKind[]
    }
  /** The song itself was changed elsewhere too. Nothing was written. */
  | { readonly outcome: 'conflict'; readonly storedText: string }
  /** The song is in the trash, nowhere, or a band's that she may not change any more. */
  | { readonly outcome: 'gone' }

/** Stores an edited text with all that follows from it, unless somebody else has rewritten the song meanwhile. */
export function saveSongText(
  needs: SaveNeeds,
  songId: string,
  { text, baseText, force = false }: TextEdit,
): SongSaveResult {
  const { db, log, uiPreferences } = needs
  const { autoRemoveFieldDirectives } = uiPreferences.peek()
  return db.transaction(() => {
    const song = findShownSong(needs, songId)
    if (!song || song.isLocked) {
      log.logBasic('song', 'chordpro_save_skipped_deleted', { text_lb: sizeClass(text.length) })
      return { outcome: 'gone' }
    }
    const storedText = song.chordproText ?? ''
    const { conflict, text: merged } = mergeSongTexts(autoRemoveFieldDirectives, baseText, text, storedText)
    if (conflict && !force) {
      log.logBasic('song', 'chordpro_save_conflict', { band_copy: song.isCopy })
      return { outcome: 'conflict', storedText }
    }
    const plan = planSongFieldsFromChordPro(song, merged, autoRemoveFieldDirectives)
    const { songKey } = plan.changes
    if (songKey !== undefined && chordsOf(storedText) === chordsOf(merged))
      correctSetlistKeys(needs, song, songKey)
    if (plan.needsWrite) saveSongEdits(needs, song, plan.changes)
    log.logBasic('song', 'chordpro_saved', {
      wrote: plan.needsWrite,
      text_lb: sizeClass(plan.cleanedText.length),
    })
    return {
      outcome: 'saved',
      text: plan.cleanedText,
      ...(merged !== text && { merged }),
      movedFields: [...plan.removedDirectives],
    }
  })
}

const chordsOf = (text: string): string => text.match(/\[[^\]]*\]/g)?.join('') ?? ''
