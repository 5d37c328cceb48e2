/*
 * Gathers the notices that Wi-Fi sync sends and shows each as a snack bar once isOnStage is false.
 * The listener just adds to the signal heard; the effect watches both signals, shows what has
 * gathered and empties the list.
 */
import { effect, type ReadonlySignal, signal } from '@preact/signals-core'
import { listenTo } from '../../bridge/page/remote.ts'
import type { PageNeeds } from '../../shell/page/pageFeature.ts'
import type { Settings } from '../../shell/page/useSettings.ts'
import type { LanSyncNotice } from '../model/lanSyncRun.ts'

type Needs = Pick<PageNeeds, 'core' | 'messages' | 'snackBars' | 'onClose'> &
  Settings & { readonly isOnStage: ReadonlySignal<boolean> }

/** Says why files that should have come by themselves did not, once nobody is on stage. */
export function createLanNotices(needs: Needs): void {
  const { core, messages, snackBars, openSettingsPanel, isOnStage, onClose } = needs
  const heard = signal<readonly LanSyncNotice[]>([])

  const tell = ({ kind, count }: LanSyncNotice): void => {
    // peek keeps the effect below from running again when the language changes.
    const t = messages.peek()
    snackBars.showAppSnackBar({
      area: 'lan_sync',
      message:
        kind === 'storage'
          ? t(
              'Wi-Fi sync could not save {count} files on this device. Check that there is enough free space and that Versaloom is allowed to write to its documents folder.',
              { count },
            )
          : t(
              'Wi-Fi sync lost the connection to the other device while copying {count} files. Keep both devices on the same Wi-Fi with Versaloom open on the other one, then try again.',
              { count },
            ),
      milliseconds: 10_000,
      action: { label: t('Wi-Fi sync settings'), run: () => openSettingsPanel('wlanSync') },
    })
  }

  onClose(
    listenTo(core.lan.lanSyncNotice, (notice) => {
      // A new array, not a push: a signal tells its effects only when its value is another one.
      heard.value = [...heard.peek(), notice]
    }),
  )
  onClose(
    effect(() => {
      // On stage the check stops at isOnStage, and its change to false runs the effect again.
      // Notices that came meanwhile are then told in the order they came.
      if (isOnStage.value || heard.value.length === 0) return
      for (const notice of heard.value) tell(notice)
      // Runs the effect once more, which ends at the empty list. Without this, the next notice
      // would bring the old ones back.
      heard.value = []
    }),
  )
}
