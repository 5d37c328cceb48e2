import { computed, effect, type ReadonlySignal, signal, untracked } from '@preact/signals-core'
import { oneAtATime } from '../../shell/page/createShell.ts'
import type { PageNeeds } from '../../shell/page/pageFeature.ts'
import type { SongScreen } from '../../viewer/page/createSongScreen.ts'
import type { Theater } from '../../viewer/page/createTheater.ts'
import type { Transport } from '../../viewer/page/createTransport.ts'

type Needs = Pick<PageNeeds, 'shell' | 'browser' | 'uiPreferences' | 'onClose'> & {
  readonly songScreen: Pick<SongScreen, 'openSong'>
  readonly theater: Pick<Theater, 'theaterMode'>
  readonly transport: Pick<Transport, 'transportIsRunning' | 'applyTransportCommand'>
}

/** Phones, also when they are held sideways. */
const smallScreen = '(width < 600px) or (height < 600px)'

/** Whether the editor shows, and how much of the window it has. */
export function createEditorPlace(needs: Needs) {
  const { shell, browser, uiPreferences, onClose } = needs
  const { openSong } = needs.songScreen
  const { theaterMode } = needs.theater
  const { transportIsRunning, applyTransportCommand } = needs.transport
  const editorOpen = signal(false)
  const editorMaximized = signal(false)
  const front = signal<'text' | 'chart'>('text')
  const hasRoomForBoth = signal(false)

  const songId = computed(() => openSong.value?.id)
  const isWritable = computed(() => {
    const song = openSong.value
    return song?.deletedAt === null && song.songContentKind !== 'sheet' && !song.isLocked
  })
  const editorShown = computed(
    () => editorOpen.value && isWritable.value && !transportIsRunning.value && !theaterMode.value,
  )

  // There is nothing to see of an empty song but its text. The next song need not open like that.
  const isEmpty = computed(() => isWritable.value && !openSong.value?.chordproText?.trim())
  let openedForEmptySong: string | undefined
  onClose(
    effect(() => {
      const id = songId.value
      untracked(() => {
        if (openedForEmptySong !== undefined && openedForEmptySong !== id) editorOpen.value = false
        const opens = isEmpty.peek() && !editorOpen.peek()
        openedForEmptySong = opens ? id : undefined
        if (opens) editorOpen.value = true
      })
    }),
  )

  // What hides the sidebar brings it back, unless it would cover the song.
  const needsWindow = computed(
    () => editorShown.value && (editorMaximized.value || browser.matches(smallScreen)),
  )
  let hidSidebar = false
  onClose(
    effect(() => {
      const isNeeded = needsWindow.value
      untracked(() => {
        const isAlone = browser.matches(oneAtATime(uiPreferences.peek().sidebarWidth))
        if (isNeeded && shell.sidebarVisible.peek() && !isAlone) {
          hidSidebar = true
          shell.toggleSidebar()
        } else if (!isNeeded && hidSidebar) {
          hidSidebar = false
          if (!isAlone) shell.showSidebar()
        }
      })
    }),
  )

  return {
    /** The musician wants to write. While a song plays, the editor is away all the same. */
    editorOpen: editorOpen as ReadonlySignal<boolean>,
    editorShown,
    isWritable,

    /** Returns false when a leader is in charge of the song that plays. */
    openEditor: (): boolean => {
      if (transportIsRunning.peek() && !applyTransportCommand('stop')) return false
      openedForEmptySong = undefined
      front.value = 'text'
      editorOpen.value = true
      return true
    },
    closeEditor: (): void => {
      editorOpen.value = false
    },

    /** Without the chart beside it, for long texts. */
    editorMaximized: editorMaximized as ReadonlySignal<boolean>,
    toggleEditorMaximized: (): void => {
      editorMaximized.value = !editorMaximized.peek()
    },

    /** Which side shows where there is room for only one; undefined where both have some. */
    front: computed(() => (hasRoomForBoth.value ? undefined : front.value)),
    /** The screen knows how wide it is. */
    setRoomForBoth: (hasRoom: boolean): void => {
      hasRoomForBoth.value = hasRoom
    },
    bringToFront: (side: 'text' | 'chart'): void => {
      front.value = side
    },
  }
}
