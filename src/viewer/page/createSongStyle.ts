import { computed, effect, signal } from '@preact/signals-core'
import { mirrorOf } from '../../bridge/page/remote.ts'
import type { PageNeeds } from '../../shell/page/pageFeature.ts'
import type { ChordProDocument } from '../../song/model/chordProDocument.ts'
import { parseSongDisplayStyle } from '../../song/model/parseSongDisplayStyle.ts'
import {
  copySongDisplayStyle,
  defaultSongDisplayStyle,
  encodeSongStyleJson,
  type SongDisplayStyle,
} from '../../song/model/songDisplayStyle.ts'
import { clamp } from '../../ui/model/clamp.ts'
import { applyDisplayStyleKeepingSongKeys } from '../model/applyDisplayStyleKeepingSongKeys.ts'
import {
  ownSongStyle,
  type StyleChanges,
  type StyleSources,
  shownSongStyle,
} from '../model/shownSongStyle.ts'
import type { SongDrafts } from './createSongDrafts.ts'
import type { SongScreen } from './createSongScreen.ts'
import type { Theater } from './createTheater.ts'
import { logChart } from './logChart.ts'

type Needs = Pick<PageNeeds, 'core' | 'messages' | 'uiPreferences' | 'asActions' | 'offerUndo' | 'onClose'> &
  Pick<SongScreen, 'openSong'> &
  Pick<Theater, 'theaterMode'> &
  Pick<SongDrafts, 'saveSongDisplayStyle'>

interface ChangesOfSong {
  readonly songId: string
  readonly values: StyleChanges
}

export type SongStyle = ReturnType<typeof createSongStyle>

/** How the open song looks, and the ways to change that. */
export function createSongStyle(needs: Needs) {
  const { core, uiPreferences, openSong, theaterMode, saveSongDisplayStyle } = needs
  const layouts = mirrorOf(core.displayLayouts.displayLayouts)
  const defaultDisplayStyle = mirrorOf(core.displayLayouts.defaultDisplayStyle)

  /** In theater mode a layout may cover the song's own look: what changes there must show all the same. */
  const theaterChanges = signal<ChangesOfSong | undefined>(undefined)
  /** What a finger changes now. It is stored when the finger lifts. */
  const underFinger = signal<ChangesOfSong | undefined>(undefined)
  const ofOpenSong = (changes: ChangesOfSong | undefined) =>
    changes && changes.songId === openSong.value?.id ? changes.values : undefined
  needs.onClose(
    effect(() => {
      if (!theaterMode.value) theaterChanges.value = undefined
    }),
  )

  // The only ones that matter here: with every letter that is typed, the song is another object.
  const displaySettings = computed(() => openSong.value?.displaySettings ?? null)
  const capo = computed(() => openSong.value?.capo ?? null)
  const sources = computed(
    (): StyleSources => ({
      song: { displaySettings: displaySettings.value, capo: capo.value },
      defaultDisplayStyle: defaultDisplayStyle.value ?? null,
      layouts: layouts.value ?? [],
      preferences: uiPreferences.value,
      isTheater: theaterMode.value,
      changes: ofOpenSong(theaterChanges.value),
    }),
  )

  let shown = { style: defaultSongDisplayStyle, json: '' }
  const settledSongStyle = computed(() => {
    const style = shownSongStyle(sources.value)
    const json = encodeSongStyleJson(style)
    if (json !== shown.json) shown = { style, json }
    return shown.style
  })
  const effectiveSongDisplayStyle = computed(() => {
    const preview = ofOpenSong(underFinger.value)
    return preview ? copySongDisplayStyle(settledSongStyle.value, preview) : settledSongStyle.value
  })

  const changeStyle = async (change: StyleChanges): Promise<void> => {
    const song = openSong.peek()
    if (!song) return
    const own = ownSongStyle(sources.peek())
    const before = theaterChanges.peek()
    if (theaterMode.peek()) {
      theaterChanges.value = { songId: song.id, values: { ...ofOpenSong(theaterChanges.peek()), ...change } }
    }
    try {
      const saving = saveSongDisplayStyle(song.id, copySongDisplayStyle(own, change))
      underFinger.value = undefined
      await saving
    } catch (error) {
      theaterChanges.value = before
      throw error
    }
  }

  return {
    /** The look in which the open song is drawn. It is the same object until something looks different. */
    effectiveSongDisplayStyle,

    /** The same without what a finger changes now: controls need not be drawn again while it moves. */
    settledSongStyle,

    /** Shows a change without storing it, as long as a finger pulls; `undefined` takes it back. */
    previewSongStyle: (values: StyleChanges | undefined): void => {
      const songId = openSong.peek()?.id
      underFinger.value = songId !== undefined && values ? { songId, values } : undefined
    },
    /** The size of songs that have none of their own. */
    usualTextSize: computed(() => parseSongDisplayStyle(defaultDisplayStyle.value ?? null).scale),
    isPreviewingStyle: computed(() => ofOpenSong(underFinger.value) !== undefined),

    logChart: (document: ChordProDocument, style: SongDisplayStyle) => logChart(core.app, document, style),

    ...needs.asActions({
      /** Changes the open song's own look, and nothing else of it, also while a layout for the stage covers it. */
      changeSongStyle: changeStyle,

      /** Gives the open song the look of a layout, and leaves it what is its own; null is the look that comes with the app. */
      applyLayoutToSong: async (layout: string | null): Promise<void> => {
        const song = openSong.peek()
        if (!song) return
        const own = ownSongStyle(sources.peek())
        await saveSongDisplayStyle(
          song.id,
          applyDisplayStyleKeepingSongKeys(parseSongDisplayStyle(layout), own),
        )
      },

      /** 1 is the size that the look's own font sizes give. */
      setSongDisplayScale: async (requested: number): Promise<void> => {
        const scale = Math.round(clamp(requested, 0.5, 4) * 10) / 10
        if (Math.abs(scale - settledSongStyle.peek().scale) >= 1e-9) await changeStyle({ scale })
        else underFinger.value = undefined
      },

      /** Songs of the usual size have that of the open one from now on. */
      useTextSizeForAllSongs: async (): Promise<void> => {
        const { undo } = await core.library.setUsualTextSize(settledSongStyle.peek().scale)
        needs.offerUndo({
          area: 'song',
          message: needs.messages.peek()('Songs have this text size from now on'),
          undo: () => core.library.takeBack(undo),
        })
      },

      /** In pixels; the song stands this far from the edge in theater mode. */
      setTheaterLeftMargin: async (requested: number): Promise<void> => {
        const theaterLeftMargin = clamp(requested, 0, 600)
        if (Math.abs(theaterLeftMargin - settledSongStyle.peek().theaterLeftMargin) >= 0.5)
          await changeStyle({ theaterLeftMargin })
        else underFinger.value = undefined
      },
    }),
  }
}
