/*
 * Decides which tip, if any, is shown now. The answer to a question goes before the tips that come
 * by themselves, and both need the right place on screen and nothing else that speaks. What was
 * read or found by use is kept in tipsSeen, while the answer lives in memory and is gone with the
 * window. The shown tip is computed, so it changes with any of these and nobody has to open or
 * close it.
 */
import { computed, type ReadonlySignal, signal } from '@preact/signals-core'
import type { SongEditor } from '../../editor/page/createSongEditor.ts'
import type { Setlists } from '../../setlists/page/createSetlists.ts'
import { oneAtATime } from '../../shell/page/createShell.ts'
import type { PageNeeds } from '../../shell/page/pageFeature.ts'
import type { Theater } from '../../viewer/page/createTheater.ts'
import type { Transport } from '../../viewer/page/createTransport.ts'
import { type Tip, tips } from '../model/tips.ts'

type Needs = PageNeeds & {
  readonly theater: Pick<Theater, 'theaterMode' | 'canToggleTheater'>
  readonly transport: Pick<Transport, 'transportIsRunning'>
  readonly editor: Pick<SongEditor, 'editorShown'>
  readonly setlists: Pick<Setlists, 'currentSetlist'>
  readonly isTouring: ReadonlySignal<boolean>
}

export type Tips = ReturnType<typeof createTips>

/** Says what a control is for when it shows first. Nothing else speaks at the same time. */
export function createTips(needs: Needs) {
  const { browser, shell, layers, dialogs, snackBars, theater, transport, editor, preference } = needs
  const tipsSeen = preference('tipsSeen')

  const isSongCovered = () =>
    shell.sidebarVisible.value && browser.matches(oneAtATime(preference('sidebarWidth').value))
  // Undefined or empty where no tip fits: in setlists without a current one, and in songs while
  // the song is covered, is playing or cannot go into theater mode.
  const place = computed(() => {
    const tab = shell.activeMainTab.value
    if (tab === 'setlists') return needs.setlists.currentSetlist.value && tab
    if (tab !== 'songs') return tab
    const isRead = theater.canToggleTheater.value && !transport.transportIsRunning.value
    return isRead && !isSongCovered() ? 'song' : undefined
  })
  // A layer that fills the screen is a place of its own and does not count; a lower one, such as a
  // popup, does.
  const isBusy = computed(
    () =>
      needs.isTouring.value ||
      theater.theaterMode.value ||
      dialogs.shown.value.length > 0 ||
      snackBars.isSnackBarShown.value ||
      layers.open.value.some(({ height }) => height !== 'screen'),
  )

  // Looks before it writes, so an id is stored once, however often the control is used.
  const remember = async (id: string): Promise<void> => {
    if (!tipsSeen.peek().includes(id)) await needs.changePreferences({ tipsSeen: [...tipsSeen.peek(), id] })
  }
  // Who has found a control by herself need not be told of it.
  const found = { editorToggle: editor.editorShown, theater: theater.theaterMode }
  for (const [id, isUsed] of Object.entries(found))
    needs.onClose(isUsed.subscribe((isUsed) => isUsed && void remember(id)))

  const answer = signal<string | undefined>(undefined)
  // The place counts even for an answer. Having been seen does not: a tip that is asked for shows
  // again, and one marked isAnswer shows in no other way.
  const isDue = (tip: Tip): boolean =>
    tip.place === place.value &&
    (tip.id === answer.value || (!tip.isAnswer && !tipsSeen.value.includes(tip.id)))

  return {
    /** Shows where something is done, until she has done it. */
    showAnswer: (id: string | undefined): void => {
      answer.value = id
    },

    shownTip: computed((): Tip | undefined => {
      if (!needs.preferencesArrived.value || isBusy.value) return undefined
      // Two passes, so that the answer wins over an unread tip that stands earlier in the list. If
      // it does not fit the place, the first due tip is taken.
      return tips.find((tip) => tip.id === answer.value && isDue(tip)) ?? tips.find(isDue)
    }),

    ...needs.asActions({
      markTipSeen: async ({ id, isAnswer }: Tip): Promise<void> => {
        // Cleared before the wait, so that an answer goes at once. It is not remembered, and can
        // be asked for again.
        answer.value = undefined
        if (!isAnswer) await remember(id)
      },
    }),
  }
}
