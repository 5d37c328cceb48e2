/*
 * Puts the sync together for the page: it creates the actions, starts the notices and the
 * questions that come by themselves, and returns the contexts, banner, command and settings pages
 * that the shell can show. The care actions come first, since the sync actions need their catch-up
 * question, and the permission question in turn needs syncNow. What is on stage and whether the
 * sidebar is visible decide together whether she is reading, which holds these questions back.
 */
import { computed, effect, type ReadonlySignal } from '@preact/signals-core'
import CircleUserRound from 'lucide-react/icons/circle-user-round'
import MonitorSmartphone from 'lucide-react/icons/monitor-smartphone'
import type { AccountActions } from '../../account/page/createAccountActions.tsx'
import { lazyScreen } from '../../shell/page/lazyScreen.tsx'
import { type PageFeature, type PageNeeds, part } from '../../shell/page/pageFeature.ts'
import type { Settings } from '../../shell/page/useSettings.ts'
import type { SongScreen } from '../../viewer/page/createSongScreen.ts'
import { syncShortcut } from '../model/syncShortcut.ts'
import { askLibraryQuestions } from './askLibraryQuestions.tsx'
import { askSyncPermission } from './askSyncPermission.tsx'
import { createLibraryCareActions } from './createLibraryCareActions.tsx'
import { createSyncActions } from './createSyncActions.tsx'
import { createSyncNotices } from './createSyncNotices.ts'
import { SyncReminder } from './SyncReminder.tsx'
import { LibraryCareContext } from './useLibraryCare.ts'
import { SyncContext } from './useSync.ts'

const AccountTab = lazyScreen(async () => (await import('./AccountTab.tsx')).AccountTab)
const LibraryCarePage = lazyScreen(async () => (await import('./LibraryCarePage.tsx')).LibraryCarePage)

type Needs = PageNeeds &
  Settings & {
    readonly unlockAccount: AccountActions['unlock']
    readonly songScreen: SongScreen
    readonly isOnStage: ReadonlySignal<boolean>
  }

/** The songs of an account on all its devices: what a musician sees of it, and can ask for. */
export function createSyncFeature(needs: Needs) {
  const { core, browser, shell, isOnStage, onClose } = needs
  const care = createLibraryCareActions(needs)
  // Spreading care supplies askToCatchUp, which needs itself does not have.
  const sync = createSyncActions({ ...needs, ...care })
  createSyncNotices(needs)
  // Whoever has nothing but a song before her may be playing it.
  const isReading = computed(() => isOnStage.value || !shell.sidebarVisible.value)
  askSyncPermission({ ...needs, ...sync, isReading })
  askLibraryQuestions({ ...needs, care, isReading })

  // Starts from the present state, so the first run of the effect does not take being online for a
  // return.
  let wasOnline = browser.isOnline.peek()
  onClose(
    effect(() => {
      const isOnline = browser.isOnline.value
      // Only the step from offline to online tells the core. A rejected call is swallowed here, as
      // nothing waits for its result and it would otherwise surface as an unhandled rejection.
      if (isOnline && !wasOnline) core.sync.connectionIsBack().catch(() => {})
      wasOnline = isOnline
    }),
  )

  return {
    parts: [part(SyncContext, sync), part(LibraryCareContext, care)],
    TopBanners: SyncReminder,
    commands: [{ name: 'sync_now', keys: [syncShortcut], run: () => void sync.syncNow() }],
    settingsPages: [
      { name: 'account', icon: CircleUserRound, label: (t) => t('Account'), Page: AccountTab },
      { name: 'devices', icon: MonitorSmartphone, label: (t) => t('Devices'), Page: LibraryCarePage },
    ],
  } satisfies PageFeature & Record<string, unknown>
}
