import { type ReadonlySignal, signal } from '@preact/signals-core'
import type { RemoteCore } from '../../bridge/page/core.ts'
import type { TabType } from '../../state/model/tabType.ts'
import type { PagePreferences } from '../../state/page/pagePreferences.ts'
import type { Browser } from './browser.ts'

interface Needs extends Pick<PagePreferences, 'uiPreferences' | 'changePreferences'> {
  readonly core: RemoteCore
  readonly browser: Pick<Browser, 'matches'>
}

export type Shell = ReturnType<typeof createShell>

/** About the width of a phone. Where a song has less beside the sidebar, each has the window to itself. */
export const roomForSong = 340

export const oneAtATime = (sidebarWidth: number) => `(width < ${sidebarWidth + roomForSong}px)`

/** Which area of the window shows, and whether its sidebar does. */
export function createShell({ core, browser, uiPreferences, changePreferences }: Needs) {
  const activeMainTab = signal<TabType>('songs')
  const sidebarVisible = signal(true)

  return {
    activeMainTab: activeMainTab as ReadonlySignal<TabType>,

    /** Where a command leads. It is not what the next start opens: see `selectHomeTab`. */
    showTab: (tab: TabType): void => {
      activeMainTab.value = tab
    },

    /** The musician chose this area. */
    selectHomeTab: (tab: TabType): void => {
      activeMainTab.value = tab
      void changePreferences({ activeMainTab: tab })
      core.app.logAdvanced('ui', 'tab', { tab }).catch(() => {})
    },

    /** The musician wants to see the sidebar. In theater mode it is away all the same. */
    sidebarVisible: sidebarVisible as ReadonlySignal<boolean>,

    showSidebar: (): void => {
      sidebarVisible.value = true
    },

    toggleSidebar: (): void => {
      sidebarVisible.value = !sidebarVisible.peek()
    },

    /** Something was chosen in the sidebar: on a phone it makes room. */
    bringCentreToFront: (): void => {
      if (browser.matches(oneAtATime(uiPreferences.peek().sidebarWidth))) sidebarVisible.value = false
    },
  }
}
