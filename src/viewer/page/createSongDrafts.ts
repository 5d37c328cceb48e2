import { computed, type ReadonlySignal, signal } from '@preact/signals-core'
import { isInterrupted } from '../../bridge/page/connection.ts'
import { mirrorOf } from '../../bridge/page/remote.ts'
import type { PageNeeds } from '../../shell/page/pageFeature.ts'
import { encodeSongStyleJson, type SongDisplayStyle } from '../../song/model/songDisplayStyle.ts'
import {
  markSongEditDraftSaved,
  type SongEditDrafts,
  type UnsavedChanges,
  withDraftEdit,
} from '../model/songEditDrafts.ts'

type Needs = Pick<
  PageNeeds,
  | 'core'
  | 'connectionState'
  | 'browser'
  | 'uiPreferences'
  | 'messages'
  | 'snackBars'
  | 'asActions'
  | 'onClose'
>

export type SongDrafts = ReturnType<typeof createSongDrafts>

/** What became of a text; undefined when none waited. */
type TextSaveResult = Awaited<ReturnType<PageNeeds['core']['editor']['saveDraft']>>

/** By itself, because the musician wished it, or because she goes on to another song. */
export type SaveReason = 'automatic' | 'wished' | 'leaving'

/** Hears what waited for a song, and what came of its text. */
type SaveListener = (
  songId: string,
  saved: UnsavedChanges,
  result: NonNullable<TextSaveResult>,
  reason: SaveReason,
) => void

/** In milliseconds. A letter need not travel alone, and a crash takes no more than half a second of writing along. */
const tellingPause = 100

/**
 * What was changed in songs and is not stored yet. A window has one, whatever number of songs it shows. The core keeps
 * the same, for the case that the window or the machine breaks.
 */
export function createSongDrafts(needs: Needs) {
  const { core, connectionState, browser, uiPreferences, messages, snackBars, asActions, onClose } = needs
  const drafts = signal<SongEditDrafts>(new Map())
  const windowName = Math.random().toString(36).slice(2)
  const savesByHand = () => uiPreferences.peek().autosaveMode === 'off'

  const untold = new Map<string, ReturnType<typeof setTimeout>>()
  const tellCore = async (songId: string): Promise<void> => {
    clearTimeout(untold.get(songId))
    untold.delete(songId)
    await core.editor.keepDraft(windowName, songId, drafts.peek().get(songId) ?? {})
  }
  // With the core away it is told when it is back.
  const tellCoreSoon = (songId: string) => {
    const tell = () => void tellCore(songId).catch(() => {})
    if (!untold.has(songId)) untold.set(songId, setTimeout(tell, tellingPause))
  }

  const saves = new Map<string, Promise<TextSaveResult>>()
  const songsBeingSaved = signal<ReadonlySet<string>>(new Set())
  let listener: SaveListener | undefined

  type SaveOptions = {
    /** Over whatever somebody else has written meanwhile. */
    readonly force?: boolean
    readonly reason?: SaveReason
  }

  const save = async (
    songId: string,
    draft: UnsavedChanges,
    { force = false, reason = 'automatic' }: SaveOptions,
  ): Promise<TextSaveResult> => {
    await tellCore(songId)
    const result = await core.editor.saveDraft(windowName, songId, { force })
    const isTextStored = result?.outcome === 'saved'
    const saved = isTextStored ? draft : { ...draft, chordproText: undefined }
    drafts.value = markSongEditDraftSaved(drafts.peek(), songId, saved)
    if (result) listener?.(songId, draft, result, reason)
    return result
  }

  /**
   * Saves what waits for a song. What cannot be stored goes on waiting. While a save runs, others wait and then look
   * again: what they wanted to save may be stored by then.
   */
  const flushSongDraft = async (songId: string, options: SaveOptions = {}): Promise<TextSaveResult> => {
    while (saves.has(songId)) await saves.get(songId)!.catch(() => {})
    const draft = drafts.peek().get(songId)
    if (!draft) return undefined
    const running = save(songId, draft, options)
    saves.set(songId, running)
    songsBeingSaved.value = new Set(saves.keys())
    try {
      return await running
    } finally {
      saves.delete(songId)
      songsBeingSaved.value = new Set(saves.keys())
    }
  }
  const saveAll = (reason?: SaveReason) =>
    Promise.all([...drafts.peek().keys()].map((songId) => flushSongDraft(songId, { reason })))

  const edit = async (songId: string, edit: UnsavedChanges): Promise<void> => {
    drafts.value = withDraftEdit(drafts.peek(), songId, edit)
    if (savesByHand()) return tellCoreSoon(songId)
    try {
      await flushSongDraft(songId)
    } catch (error) {
      if (isInterrupted(error)) return
      // What the core refuses would only seem to be kept.
      drafts.value = markSongEditDraftSaved(drafts.peek(), songId, edit)
      tellCoreSoon(songId)
      throw error
    }
  }

  // What a lost core could not store is stored when it is back.
  onClose(
    connectionState.subscribe((state) => {
      if (state !== 'open') return
      for (const songId of drafts.peek().keys()) tellCoreSoon(songId)
      if (!savesByHand()) saveAll().catch(() => {})
    }),
  )
  // Phones and tablets stop what is out of sight, and often never go on with it.
  onClose(
    browser.isVisible.subscribe((isVisible) => {
      if (!isVisible && browser.matches('(pointer: coarse)')) saveAll().catch(() => {})
    }),
  )
  // What was typed a moment ago goes out with the sync that begins.
  const syncStatus = mirrorOf(core.sync.status)
  const isSyncBeginning = computed(() => syncStatus.value?.phase === 'checking')
  onClose(
    isSyncBeginning.subscribe((isBeginning) => {
      if (isBeginning && !savesByHand()) saveAll().catch(() => {})
    }),
  )
  // Whoever saves by hand is asked before the window closes. What else waits is safe with the core.
  onClose(
    browser.askBeforeClosing(
      () => drafts.peek().size > 0 && (savesByHand() || connectionState.peek() !== 'open'),
    ),
  )
  // What a broken window left behind goes on here. What is written here already counts more.
  onClose(
    mirrorOf(core.editor.leftDrafts, windowName).subscribe((left = []) => {
      for (const { songId, ...draft } of left)
        if (!drafts.peek().has(songId)) drafts.value = withDraftEdit(drafts.peek(), songId, draft)
    }),
  )

  onClose(() => {
    for (const timer of untold.values()) clearTimeout(timer)
  })

  return {
    /** The edits that wait to be saved, by song. */
    songEditDrafts: drafts as ReadonlySignal<SongEditDrafts>,
    flushSongDraft,
    songsBeingSaved: songsBeingSaved as ReadonlySignal<ReadonlySet<string>>,

    /** Whoever writes texts hears what became of them. */
    onTextSaved: (listen: SaveListener): void => {
      listener = listen
    },

    /** Text shows at once; whoever writes it has it saved. Without a text, none waits any more. */
    updateSongEditDraft: (songId: string, text: Pick<UnsavedChanges, 'chordproText' | 'baseText'>): void => {
      drafts.value = withDraftEdit(drafts.peek(), songId, {
        chordproText: undefined,
        baseText: undefined,
        ...text,
      })
      tellCoreSoon(songId)
    },

    /** Forgets everything that was changed in a song. */
    dropSongDraft: (songId: string): void => {
      drafts.value = markSongEditDraftSaved(drafts.peek(), songId, drafts.peek().get(songId) ?? {})
      tellCoreSoon(songId)
    },

    /** Shows at once. It is stored at once too, unless the musician saves by hand. */
    saveSongDisplayStyle: (songId: string, style: SongDisplayStyle): Promise<void> =>
      edit(songId, { displaySettings: encodeSongStyleJson(style) }),

    /** Playback settings as JSON, in the same way. */
    applySongPreference: (songId: string, playbackSettings: string): Promise<void> =>
      edit(songId, { playbackSettings }),

    ...asActions({
      /** For musicians who save by hand. */
      saveSongDraft: async (songId: string): Promise<void> => {
        await flushSongDraft(songId, { reason: 'wished' })
      },
      saveSongDrafts: async (): Promise<void> => {
        if (drafts.peek().size === 0) return
        await saveAll('wished')
        if (drafts.peek().size > 0) return
        const message = messages.peek()('Saved')
        snackBars.showAppSnackBar({ area: 'song', message, milliseconds: 1000, replace: true })
      },
    }),
  }
}
