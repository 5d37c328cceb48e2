/*
 * Wires one window together in a fixed order: notices, preferences and language first, then the
 * shell and layers, then the guards, and last the features, which receive all of these as needs.
 * What the features offer is then gathered for the screens as commands, overlays, context parts
 * and song tools. Two containers, actions and settingsPages, are handed out empty and filled once
 * the features exist. Parts made along the way can register a release through onClose, and close
 * runs them.
 */
import { computed, signal } from '@preact/signals-core'
import { createAccountFeature } from '../../account/page/accountFeature.ts'
import { createAudioFeature } from '../../audio/page/audioFeature.ts'
import { createBackupFeature } from '../../backup/page/backupFeature.ts'
import { createBandsFeature } from '../../bands/page/bandsFeature.ts'
import { CoreContext, type RemoteCore } from '../../bridge/page/core.ts'
import { mirrorOf } from '../../bridge/page/remote.ts'
import { createChordbookFeature } from '../../chordbook/page/chordbookFeature.ts'
import { createEditorFeature } from '../../editor/page/editorFeature.ts'
import { createFontsFeature } from '../../fonts/page/fontsFeature.ts'
import { createHelpFeature } from '../../help/page/helpFeature.ts'
import { english, type Messages } from '../../l10n/model/messages.ts'
import { followLocale } from '../../l10n/page/followLocale.ts'
import { createLanFeature } from '../../lan/page/lanFeature.ts'
import { createLibraryFeature } from '../../library/page/libraryFeature.ts'
import { createLiveFeature } from '../../live/page/liveFeature.ts'
import { createLookFeature } from '../../look/page/lookFeature.ts'
import { createNewsFeature } from '../../news/page/newsFeature.ts'
import { createNotesFeature } from '../../notes/page/notesFeature.ts'
import { createPeopleFeature } from '../../people/page/peopleFeature.ts'
import { createPrintFeature } from '../../print/page/printFeature.ts'
import { createSetlistsFeature } from '../../setlists/page/setlistsFeature.tsx'
import { SetlistToolsContext } from '../../setlists/page/useSetlistTools.ts'
import { createSettingsFeature } from '../../settings/page/settingsFeature.tsx'
import type { Browser } from '../../shell/page/browser.ts'
import { actionsOf, composeFeatures } from '../../shell/page/composeFeatures.ts'
import { createLiveGuard } from '../../shell/page/createLiveGuard.ts'
import { createReceiveOnlyGuard } from '../../shell/page/createReceiveOnlyGuard.tsx'
import { createShell } from '../../shell/page/createShell.ts'
import { type AppActions, type PageNeeds, part, type SettingsPage } from '../../shell/page/pageFeature.ts'
import { ShellContext } from '../../shell/page/useShell.ts'
import { createStageFeature } from '../../stage/page/stageFeature.tsx'
import type { TabType } from '../../state/model/tabType.ts'
import { createPagePreferences } from '../../state/page/pagePreferences.ts'
import { PreferencesContext } from '../../state/page/usePreference.ts'
import { createSupportFeature } from '../../support/page/supportFeature.ts'
import { createSyncFeature } from '../../sync/page/syncFeature.tsx'
import { createTourFeature } from '../../tour/page/tourFeature.ts'
import { createTransferFeature } from '../../transfer/page/transferFeature.ts'
import { createTunerFeature } from '../../tuner/page/tunerFeature.ts'
import { createLayers } from '../../ui/page/layers.ts'
import { createNotices } from '../../ui/page/notices.ts'
import { LayersContext } from '../../ui/page/useLayer.ts'
import { SongToolsContext } from '../../viewer/page/useSongTools.ts'
import { createViewerFeature } from '../../viewer/page/viewerFeature.ts'
import { shellCommands, undoCommand } from './shellCommands.ts'

interface Needs {
  readonly core: RemoteCore
  readonly connectionState: PageNeeds['connectionState']
  readonly browser: Browser
}

export type AppWindow = ReturnType<typeof createWindow>

/**
 * The position here is the sort key of homeAreas. A tab missing from the list would get -1 from
 * indexOf and land before 'songs'.
 */
const areaOrder: readonly TabType[] = ['songs', 'chords', 'setlists', 'bands', 'devices']

/**
 * Builds the features of one window in their order and gives each what it needs, as `createCore` does for the core.
 * Nothing of it touches the page's elements: the screens find its parts by their hooks.
 */
export function createWindow({ core, connectionState, browser }: Needs) {
  const releases: (() => void)[] = []
  // Collects releases in the order in which they are registered; close depends on that order,
  // since it runs them backwards.
  const onClose = (release: () => void) => void releases.push(release)

  // Starts in English, so that there are texts to read before followLocale can put others in.
  const messages = signal<Messages>(english)
  const notices = createNotices({ messages, log: core.app })
  const arrivedPreferences = mirrorOf(core.preferences.uiPreferences)
  const preferences = createPagePreferences({
    ...notices,
    arrived: arrivedPreferences,
    send: core.preferences.change,
    onClose,
  })
  // Until the preferences have arrived the locale code is passed as undefined, so that a value
  // uiPreferences holds before then is not mistaken for the musician's choice.
  const textsArrived = followLocale({
    messages,
    localeCode: computed(() =>
      preferences.preferencesArrived.value ? preferences.uiPreferences.value.localeCode : undefined,
    ),
    systemLocales: browser.languages,
    onClose,
  })
  const shell = createShell({ ...preferences, core, browser })
  const layers = createLayers()

  // The needs carry this very object while it is still empty. It must be filled in place and not
  // replaced, or its holders would keep looking at the empty one. An action can be found here only
  // after the features are made.
  const actions: AppActions = {}

  const mayChange = createLiveGuard({ ...notices, core, messages })
  const maySend = createReceiveOnlyGuard({ ...notices, core })

  /** What every feature can ask for. */
  const needs: PageNeeds = {
    ...notices,
    ...preferences,
    core,
    connectionState,
    browser,
    shell,
    // The live guard is asked first, and when it refuses, the receive-only guard is not asked at
    // all. 'editSong' needs the live guard alone; any other action needs both to agree.
    maySend: (action) => mayChange(action) && (action === 'editSong' || maySend(action)),
    layers,
    messages,
    actions,
    onClose,
  }

  // Shared in the same way as actions: passed on empty and filled by push below, so a feature that
  // reads it while being made finds no pages yet.
  const settingsPages: SettingsPage[] = []
  // The order of this chain decides how commands, banners, overlays and context parts line up
  // below. Moving a line can change which of two commands with the same key wins.
  const { made, features } = composeFeatures({ ...needs, settingsPages })
    .add(createFontsFeature)
    .add(createViewerFeature)
    .add(createLookFeature)
    .add(createEditorFeature)
    .add(createLibraryFeature)
    .add(createNotesFeature)
    .add(createSetlistsFeature)
    .add(createTransferFeature)
    .add(createChordbookFeature)
    .add(createPrintFeature)
    .add(createAudioFeature)
    .add(createTunerFeature)
    .add(createStageFeature)
    .add(createAccountFeature)
    .add(createNewsFeature)
    .add(createSupportFeature)
    .add(createSettingsFeature)
    .add(createSyncFeature)
    .add(createBackupFeature)
    .add(createPeopleFeature)
    .add(createLiveFeature)
    .add(createBandsFeature)
    .add(createLanFeature)
    .add(createHelpFeature)
    .add(createTourFeature)
  Object.assign(actions, actionsOf(features))
  settingsPages.push(...features.flatMap(({ settingsPages = [] }) => settingsPages))

  // What the features made is spread first, so a name below wins over an equal one of theirs.
  // Among the commands undo comes first, then those of the features, then the shell's. A feature
  // without a given member adds nothing, since flatMap drops the empty array. A song tool without
  // isOffered counts as offered, while a song section must have it and shows only when it is true.
  return {
    ...made,
    layers,
    textsArrived,

    /** The main areas in the order of their tabs. */
    homeAreas: computed(() =>
      features
        .flatMap(({ area }) => area?.() ?? [])
        .sort((a, b) => areaOrder.indexOf(a.tab) - areaOrder.indexOf(b.tab)),
    ),
    /** Every key of the window. Where two have one key, the first that applies runs. */
    commands: [
      undoCommand(notices.snackBars),
      ...features.flatMap(({ commands = [] }) => commands),
      ...shellCommands({ ...shell, ...layers }),
    ],
    keyTakers: features.flatMap(({ takeKey }) => takeKey ?? []),
    topBanners: features.flatMap(({ TopBanners }) => TopBanners ?? []),
    sidebarEntries: features.flatMap(({ SidebarEntry }) => SidebarEntry ?? []),
    sidebarNotices: features.flatMap(({ SidebarNotice }) => SidebarNotice ?? []),
    overlays: features.flatMap(({ Overlay }) => Overlay ?? []),
    parts: [
      part(CoreContext, core),
      part(PreferencesContext, preferences),
      part(ShellContext, shell),
      part(LayersContext, layers),
      ...features.flatMap(({ parts = [] }) => parts),
      part(SongToolsContext, {
        songTools: computed(() =>
          features
            .flatMap(({ songTools = [] }) => songTools)
            .filter(({ isOffered }) => isOffered?.value !== false),
        ),
        songBarButtons: features.flatMap(({ SongBarButtons }) => SongBarButtons ?? []),
        playbackSections: features.flatMap(({ PlaybackSection }) => PlaybackSection ?? []),
        songSections: computed(() =>
          features
            .flatMap(({ songSections = [] }) => songSections)
            .filter(({ isOffered }) => isOffered.value),
        ),
      }),
      part(SetlistToolsContext, {
        setlistTools: features.flatMap(({ setlistTools = [] }) => setlistTools),
        entryDetails: features.flatMap(({ EntryDetail }) => EntryDetail ?? []),
      }),
    ],

    close: (): void => {
      // splice empties the list before anything runs, so a second close does nothing. The last
      // registered runs first, so that a part is still whole while those built on it let go.
      for (const release of releases.splice(0).reverse()) release()
    },
  }
}
