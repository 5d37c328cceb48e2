import type { ReadonlySignal } from '@preact/signals-core'
import type { LucideIcon } from 'lucide-react'
import type { ComponentType, Context } from 'react'
import type { ConnectionState } from '../../bridge/page/connection.ts'
import type { RemoteCore } from '../../bridge/page/core.ts'
import type { Messages } from '../../l10n/model/messages.ts'
import type { TabType } from '../../state/model/tabType.ts'
import type { PagePreferences } from '../../state/page/pagePreferences.ts'
import type { Shortcut } from '../../ui/model/shortcutLabel.ts'
import type { Layers } from '../../ui/page/layers.ts'
import type { Notices, SilentNames } from '../../ui/page/notices.ts'
import type { Command } from '../model/keyMap.ts'
import type { TourAnchorId } from '../model/tourAnchor.ts'
import type { Browser } from './browser.ts'
import type { SongChange } from './createLiveGuard.ts'
import type { SendingAction } from './createReceiveOnlyGuard.tsx'
import type { Shell } from './createShell.ts'

/**
 * What can be asked for by name: by keys, pedals, MIDI, OSC and the leader of a live session. What controls are mapped to
 * is stored by these names, so each keeps its meaning.
 */
export type AppActions = Readonly<Record<string, () => void>>

/** What every feature of a window can be made with. Each takes only what it needs. */
export interface PageNeeds extends Notices, PagePreferences {
  readonly core: RemoteCore
  readonly connectionState: ReadonlySignal<ConnectionState>
  readonly browser: Browser
  readonly shell: Shell
  /**
   * False on a device that only receives, which would keep it to itself, and in a live session that somebody else leads:
   * then she has heard why.
   */
  readonly maySend: (action: SendingAction | SongChange) => boolean
  readonly layers: Layers
  /** The texts in the musician's language; a screen has them from `useMessages()`. */
  readonly messages: ReadonlySignal<Messages>
  /** Those of all features; complete when the window is made. */
  readonly actions: AppActions
  /** Has this called when the window closes: `onClose(effect(() => …))`. */
  readonly onClose: (release: () => void) => void
}

/** A list and what belongs to it. Both load when they are opened first: see `lazyScreen`. */
export interface AreaPage {
  readonly icon: LucideIcon
  readonly label: (t: Messages) => string
  /** Marks the tab while something new waits there. */
  readonly news?: { readonly waits: ReadonlySignal<boolean>; readonly label: (t: Messages) => string }
  /** What the sidebar shows. On a phone it fills the window, and `onChosen` brings the centre to the front. */
  readonly SidebarPanel?: ComponentType<{ onChosen: () => void }>
  /** What stands beside it. Its header keeps `var(--sidebar-toggle-room)` free at its start. */
  readonly Centre?: ComponentType
}

/** One of the main areas, with its tab. */
export interface Area extends AreaPage {
  readonly tab: TabType
}

/** A section of the preferences, where `settings/model/settingsTabs.ts` names it, or else a tab of its own. */
export interface SettingsPage {
  readonly name: string
  readonly icon: LucideIcon
  readonly label: (t: Messages) => string
  readonly Page: ComponentType
}

/** What can be done with the open song: a button above it, or an entry of the menu there where buttons lack room. */
export interface SongTool {
  readonly icon: LucideIcon
  readonly label: (t: Messages) => string
  readonly shortcut?: Shortcut
  /** Hides it while it makes no sense, as for a song without a text. */
  readonly isOffered?: ReadonlySignal<boolean>
  /** Where it comes and goes, its place would be taken by another one under the finger. */
  readonly isEnabled?: ReadonlySignal<boolean>
  /** For one that opens a panel, and closes it again. */
  readonly isOn?: ReadonlySignal<boolean>
  /** For one that has a button in the bar below the song, where that is wide enough. */
  readonly onlyInMenu?: boolean
  /** What a tour points at when it speaks of this. */
  readonly anchor?: TourAnchorId
  readonly run: () => void
}

/** A group in the panel that says how the open song looks; it stands above the settings of the look. */
export interface SongSection {
  /** Stored: which sections are open is remembered by it. */
  readonly id: string
  readonly label: (t: Messages) => string
  readonly isOffered: ReadonlySignal<boolean>
  readonly Content: ComponentType
}

/** Stands below the open setlist. */
export interface SetlistTool {
  readonly icon: LucideIcon
  readonly label: (t: Messages) => string
  readonly run: (setlist: { readonly id: string; readonly title: string }) => void
}

/** Stands among the details of a setlist's song. */
export type EntryDetail = ComponentType<{
  entry: { readonly id: string; readonly dmxCueRef: string | null }
  mayEdit: boolean
}>

/** What a feature adds to a window. Its file `<feature>/page/<feature>Feature.ts` is all that the app knows of it. */
export interface PageFeature {
  /** Read anew when the preferences change: `undefined` hides the area. */
  readonly area?: () => Area | undefined
  readonly actions?: AppActions
  /** Hears every key before all others, and returns whether it is used up. */
  readonly takeKey?: (event: KeyboardEvent, isTyping: boolean) => boolean
  /** What keys do; for most of them that is an action. */
  readonly commands?: readonly Command[]
  readonly settingsPages?: readonly SettingsPage[]
  readonly songTools?: readonly SongTool[]
  readonly songSections?: readonly SongSection[]
  readonly setlistTools?: readonly SetlistTool[]
  readonly EntryDetail?: EntryDetail
  /** Buttons in the bar that plays the open song. In a narrow one, what the song's menu offers too gives way. */
  readonly SongBarButtons?: ComponentType<{ isNarrow: boolean }>
  /** What else there is to set about how the open song plays. */
  readonly PlaybackSection?: ComponentType
  /** Strips over all areas, while there is something to say; none on stage. */
  readonly TopBanners?: ComponentType
  /** A row at the end of the sidebar, for as long as there is something behind it. */
  readonly SidebarEntry?: ComponentType
  /** Stands above the list of every area. */
  readonly SidebarNotice?: ComponentType
  /** Drawn over every area, such as the progress of an import. */
  readonly Overlay?: ComponentType
  /** What the screens find by a hook: `[part(SetlistsContext, setlists)]`. */
  readonly parts?: readonly Part[]
}

export interface Part {
  readonly Context: Context<unknown>
  readonly value: unknown
}

/** Refuses a part whose functions would fail in silence: what a screen can call goes through `asActions`. */
export const part = <Value>(
  PartContext: Context<Value | undefined>,
  value: NoInfer<
    [SilentNames<Value>] extends [never] ? Value : { readonly needsAsActions: SilentNames<Value> }
  >,
): Part => ({
  Context: PartContext as Context<unknown>,
  value,
})
