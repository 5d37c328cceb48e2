import { computed, type ReadonlySignal, signal } from '@preact/signals-core'
import type { PageNeeds } from '../../shell/page/pageFeature.ts'
import { encodeSongStyleJson } from '../../song/model/songDisplayStyle.ts'
import { showConfirmDialog } from '../../ui/page/ConfirmDialog.tsx'
import type { StyleChanges } from '../../viewer/model/shownSongStyle.ts'
import type { SongScreen } from '../../viewer/page/createSongScreen.ts'
import type { SongStyle } from '../../viewer/page/createSongStyle.ts'
import type { Theater } from '../../viewer/page/createTheater.ts'
import { lookPanelPages } from '../model/lookPanelPages.ts'
import type { NewLayout } from './SaveLayoutDialog.tsx'

export type Needs = Pick<
  PageNeeds,
  'core' | 'layers' | 'dialogs' | 'messages' | 'snackBars' | 'asActions' | 'changePreferences' | 'onClose'
> & {
  readonly songScreen: Pick<SongScreen, 'openSong'>
  readonly theater: Pick<Theater, 'theaterMode'>
  readonly songStyle: Pick<SongStyle, 'settledSongStyle' | 'changeSongStyle'>
}

export type LookPanelState = ReturnType<typeof createLookPanel>

/** The panel beside the open song that changes how it looks, and the layouts that are kept there. */
export function createLookPanel(needs: Needs) {
  const { core, dialogs, messages, snackBars, songStyle, asActions } = needs
  const { openSong } = needs.songScreen
  const { theaterMode } = needs.theater
  const { settledSongStyle } = songStyle
  const isWanted = signal(false)
  const hasRoomBesideEditor = signal(false)
  /** A sheet looks as it was printed: only what belongs to the song itself can be set. */
  const isSheet = computed(() => openSong.value?.songContentKind === 'sheet')
  const isOffered = computed(() => isSheet.value || Boolean(openSong.value?.chordproText?.trim()))
  const openStyle = () => encodeSongStyleJson(settledSongStyle.peek())

  const closeLookPanel = (): void => {
    isWanted.value = false
  }
  const lookPanelShown = computed(() => isWanted.value && isOffered.value && !theaterMode.value)
  needs.onClose(needs.layers.follow(lookPanelShown, { height: 'panel', close: closeLookPanel }))

  return {
    isOffered,
    isSheet,
    lookPanelShown,
    toggleLookPanel: (): void => {
      isWanted.value = !isWanted.peek()
    },
    closeLookPanel,
    showPlaybackSettings: (): void => {
      void needs.changePreferences({ activeFormatTabIndex: lookPanelPages.indexOf('playback') })
      isWanted.value = true
    },

    /** The editor stands at the same side. On a tablet there is room for one of the two. */
    hasRoomBesideEditor: hasRoomBesideEditor as ReadonlySignal<boolean>,
    /** The screen knows how wide it is. */
    setRoomBesideEditor: (hasRoom: boolean): void => {
      hasRoomBesideEditor.value = hasRoom
    },

    ...asActions({
      /** From now on, songs without a look of their own have the one of the open song. */
      saveStyleAsDefaultLayout: async (): Promise<void> => {
        if (!openSong.peek()) return
        await core.displayLayouts.saveDefaultLayout(openStyle())
        const message = messages.peek()('Saved')
        snackBars.showAppSnackBar({ area: 'display_layout', message, milliseconds: 1500, replace: true })
      },

      /** Keeps the look of the open song under a name. `suggestion` is the layout that it wears. */
      saveLookAsDisplayLayout: async (suggestion: string): Promise<void> => {
        const { SaveLayoutDialog } = await import('./SaveLayoutDialog.tsx')
        const layout = await dialogs.show<NewLayout>((answer) => (
          <SaveLayoutDialog suggestion={suggestion} onAnswer={answer} />
        ))
        if (layout)
          await core.displayLayouts.saveDisplayLayout(layout.name, openStyle(), layout.includesMusical)
      },

      manageLayouts: async (): Promise<void> => {
        const { ManageLayoutsDialog } = await import('./ManageLayoutsDialog.tsx')
        await dialogs.show<void>(() => <ManageLayoutsDialog />)
      },

      renameDisplayLayout: core.displayLayouts.renameDisplayLayout,
      reorderDisplayLayouts: core.displayLayouts.reorderDisplayLayouts,

      askToDeleteLayout: async (id: string, layoutName: string): Promise<void> => {
        const t = messages.peek()
        const isSure = await showConfirmDialog(dialogs, {
          title: t('Delete saved layout'),
          message: t('Delete the saved layout "{layoutName}"?', { layoutName }),
          confirmLabel: t('Delete', 'general'),
          destructive: true,
        })
        if (isSure) await core.displayLayouts.deleteDisplayLayout(id)
      },

      chooseDiagramStyle: async (): Promise<void> => {
        const { ChordDiagramStyleDialog } = await import('./ChordDiagramStyleDialog.tsx')
        const style = await dialogs.show<StyleChanges>((answer) => (
          <ChordDiagramStyleDialog style={settledSongStyle.peek()} onAnswer={answer} />
        ))
        if (style) await songStyle.changeSongStyle(style)
      },
    }),
  }
}
