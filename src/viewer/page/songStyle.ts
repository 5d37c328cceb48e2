import { computed, effect, signal } from '@preact/signals-core'
import { core, mirrorOf } from '../../bridge/page/core.ts'
import {
  copySongDisplayStyle,
  defaultSongDisplayStyle,
  encodeSongStyleJson,
} from '../../song/model/songDisplayStyle.ts'
import { uiPreferences } from '../../state/page/preferences.ts'
import { clamp } from '../../ui/model/clamp.ts'
import {
  ownSongStyle,
  type StyleChanges,
  type StyleSources,
  shownSongStyle,
} from '../model/shownSongStyle.ts'
import { openSong } from './openSong.ts'
import { saveSongDisplayStyle } from './songEditDrafts.ts'
import { theaterMode } from './theaterMode.ts'

const layouts = mirrorOf(core.displayLayouts.displayLayouts)
const defaultDisplayStyle = mirrorOf(core.displayLayouts.defaultDisplayStyle)

/** On stage a layout may cover the song's own look: what changes there must show all the same. */
const stageChanges = signal<{ readonly songId: string; readonly values: StyleChanges } | undefined>(undefined)

effect(() => {
  if (!theaterMode.value) stageChanges.value = undefined
})

const sources = computed(
  (): StyleSources => ({
    song: openSong.value,
    defaultDisplayStyle: defaultDisplayStyle.value ?? null,
    layouts: layouts.value ?? [],
    preferences: uiPreferences.value,
    isTheater: theaterMode.value,
    changes: stageChanges.value?.songId === openSong.value?.id ? stageChanges.value?.values : undefined,
  }),
)

let shown = { style: defaultSongDisplayStyle, json: '' }

/** The look in which the open song is drawn. It is the same object until something looks different. */
export const effectiveSongDisplayStyle = computed(() => {
  const style = shownSongStyle(sources.value)
  const json = encodeSongStyleJson(style)
  if (json !== shown.json) shown = { style, json }
  return shown.style
})

/** Changes the open song's own look, and nothing else of it, also while a layout for the stage covers it. */
export async function changeSongStyle(change: StyleChanges): Promise<void> {
  const song = openSong.peek()
  if (!song) return
  const own = ownSongStyle(sources.peek())
  if (theaterMode.peek()) {
    stageChanges.value = { songId: song.id, values: { ...sources.peek().changes, ...change } }
  }
  await saveSongDisplayStyle(song.id, copySongDisplayStyle(own, change))
}

/** 1 is the size that the look's own font sizes give. */
export function setSongDisplayScale(requested: number): void {
  const scale = Math.round(clamp(requested, 0.5, 4) * 10) / 10
  if (Math.abs(scale - effectiveSongDisplayStyle.peek().scale) >= 1e-9) void changeSongStyle({ scale })
}

/** In pixels; the song stands this far from the edge on stage. */
export function setTheaterLeftMargin(requested: number): void {
  const theaterLeftMargin = clamp(requested, 0, 600)
  if (Math.abs(theaterLeftMargin - effectiveSongDisplayStyle.peek().theaterLeftMargin) >= 0.5)
    void changeSongStyle({ theaterLeftMargin })
}
