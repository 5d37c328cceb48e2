/*
 * Assembles the chords area for the shell: its state, the contexts that components read, the tab
 * with sidebar and centre, and a settings page. The chord book is created first because the
 * dialogs act on it. Both are merged into one context, while the shape tools context gets the
 * chord book itself, which includes those tools.
 */
import { effect, untracked } from '@preact/signals-core'
import Piano from 'lucide-react/icons/piano'
import { ShapeToolsContext } from '../../chords/page/useShapeTools.ts'
import type { SongEditor } from '../../editor/page/createSongEditor.ts'
import { lazyScreen } from '../../shell/page/lazyScreen.tsx'
import { type PageFeature, type PageNeeds, part } from '../../shell/page/pageFeature.ts'
import type { SongScreen } from '../../viewer/page/createSongScreen.ts'
import { createChordBook } from './createChordBook.tsx'
import { createChordDialogs } from './createChordDialogs.tsx'
import { ChordBookContext } from './useChordBook.ts'

type Needs = PageNeeds & {
  readonly songScreen: Pick<SongScreen, 'openSong' | 'selectSong'>
  readonly editor: SongEditor
}

/**
 * The screens are imported on demand, so their code stays out of the first load.
 */
const ChordPanel = lazyScreen(async () => (await import('./ChordPanel.tsx')).ChordPanel)
const ChordScreen = lazyScreen(async () => (await import('./ChordScreen.tsx')).ChordScreen)

const ChordSettingsPage = lazyScreen(async () => (await import('./ChordSettingsPage.tsx')).ChordSettingsPage)

/** The chords area: how a chord is played, what goes with it, and practising. */
export function createChordbookFeature(needs: Needs) {
  const { shell, onClose } = needs
  const chordBook = createChordBook(needs)
  // Its sidebar only says what the chords are played on: on a phone the chords themselves come first.
  onClose(
    effect(() => {
      // Reading the tab subscribes the effect to it. The call is untracked so that signals read
      // inside it cannot run the effect again; the disposer goes to onClose.
      if (shell.activeMainTab.value === 'chords') untracked(shell.bringCentreToFront)
    }),
  )
  return {
    chordBook,

    parts: [
      part(ChordBookContext, { ...chordBook, ...createChordDialogs({ ...needs, chordBook }) }),
      part(ShapeToolsContext, chordBook),
    ],

    area: () => ({
      tab: 'chords',
      icon: Piano,
      label: (t) => t('Chords'),
      SidebarPanel: ChordPanel,
      Centre: ChordScreen,
    }),

    settingsPages: [{ name: 'chords', icon: Piano, label: (t) => t('Chords'), Page: ChordSettingsPage }],
  } satisfies PageFeature & Record<string, unknown>
}
