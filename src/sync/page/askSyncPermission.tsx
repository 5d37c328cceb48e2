import { computed, effect, type ReadonlySignal } from '@preact/signals-core'
import { mirrorOf } from '../../bridge/page/remote.ts'
import type { PageNeeds } from '../../shell/page/pageFeature.ts'
import type { SyncPermissionChoice, SyncRequestKind } from '../model/syncPermission.ts'
import { untilQuiet } from './untilQuiet.ts'

type Needs = Pick<PageNeeds, 'core' | 'browser' | 'dialogs' | 'snackBars' | 'perform' | 'onClose'> & {
  readonly isReading: ReadonlySignal<boolean>
  /** She hears how it ends. */
  readonly syncNow: () => Promise<unknown>
}

/** Whoever builds a setlist changes something with every touch. */
const rest = 5000

/** Asks at a quiet moment whether a sync that something wants may run. */
export function askSyncPermission(needs: Needs): void {
  const { core, browser, dialogs, perform, isReading, syncNow, onClose } = needs
  const asked = mirrorOf(core.sync.permissionAsked)

  const ask = async (kind: SyncRequestKind, owner: AbortSignal): Promise<void> => {
    await untilQuiet(needs, owner, rest)
    const { SyncPermissionDialog } = await import('./SyncPermissionDialog.tsx')
    const choice = await dialogs.showQueuedDialog<SyncPermissionChoice>(
      (answer) => <SyncPermissionDialog kind={kind} onAnswer={answer} />,
      owner,
    )
    // Another window, or a sync by hand, has settled it.
    if (owner.aborted) return
    if (choice === 'syncNow') await syncNow()
    else await core.sync.answerPermission(choice ?? 'notNow')
  }

  // Nobody is asked over a song, or for what cannot be done.
  const isPossible = computed(() => browser.isOnline.value && !isReading.value)
  const question = computed(() => (isPossible.value ? asked.value : undefined))
  onClose(
    effect(() => {
      const kind = question.value
      if (!kind) return
      const owner = new AbortController()
      void perform('sync permission', () => ask(kind, owner.signal))
      return () => owner.abort()
    }),
  )
}
