/*
 * Turns what the musician asks for into calls to the core, and tells her in snack bars how they
 * ended. Some actions pass straight through to the core; others add a retry, a question or a
 * message. Two computed signals stand beside the actions and tell the page what it may offer at
 * the moment. Messages are looked up when they are needed, not when the actions are made.
 */
import { computed, type ReadonlySignal } from '@preact/signals-core'
import { mirrorOf } from '../../bridge/page/remote.ts'
import type { PageNeeds } from '../../shell/page/pageFeature.ts'
import { showConfirmDialog } from '../../ui/page/ConfirmDialog.tsx'
import type { BlobKind } from '../model/blobKind.ts'
import { describeLanFailure } from '../model/describeLanFailure.ts'
import { describeLanResult } from '../model/describeLanResult.ts'

type Needs = Pick<
  PageNeeds,
  'core' | 'messages' | 'dialogs' | 'snackBars' | 'shell' | 'changePreferences' | 'asActions'
> & { readonly isOnStage: ReadonlySignal<boolean> }

export type LanActions = ReturnType<typeof createLanActions>

/** Long enough to go to the other device and back. */
const time = 12_000

/** What a musician can ask of her devices on one Wi-Fi. */
export function createLanActions(needs: Needs) {
  const { core, messages, dialogs, snackBars, shell, isOnStage, changePreferences, asActions } = needs
  const account = mirrorOf(core.account.state)

  // The dialog is loaded when it is first asked for. The row with the differences and the snack
  // bar after a fetch both come through here.
  const reviewDifferences = async (): Promise<void> => {
    const { DifferencesDialog } = await import('./DifferencesDialog.tsx')
    await dialogs.show<void>(() => <DifferencesDialog />)
  }
  // All messages of these actions share one area and ask to replace what is there. The action is
  // spread in only when given, so that no undefined field is passed on.
  const say = (message: string, action?: { label: string; run: () => void }) =>
    snackBars.showAppSnackBar({
      area: 'lan_sync',
      message,
      milliseconds: time,
      replace: true,
      ...(action && { action }),
    })

  // The signals stay outside asActions, which gets functions only. An account that has not arrived
  // counts as signed out.
  return {
    mayFetchFiles: computed(() => account.value?.user != null),

    /** Whoever has nothing but a song before her may be playing it. */
    mayOffer: computed(() => !isOnStage.value && shell.sidebarVisible.value),

    ...asActions({
      reviewDifferences,
      syncOverWifi: core.lan.findPeersAndSyncNow,

      fetchSongFile: async (songId: string, kind: BlobKind): Promise<void> => {
        let end = await core.lan.fetchSongFile(songId, kind)
        // One more try and no further. A sync that fails is swallowed, so the second fetch still
        // runs and its answer is the one that is told.
        if (end === 'notOffered') {
          // The song may name another file on the device that has it.
          await core.sync.syncNow().catch(() => {})
          end = await core.lan.fetchSongFile(songId, kind)
        }
        // Read after the waiting, so that the words are in the language of now.
        const t = messages.peek()
        // Of the seven ends, 'fetched' and 'present' say nothing: the file is there, and that is
        // enough.
        if (end === 'differs')
          say(t('{count} files differ between your devices', { count: 1 }), {
            label: t('Review', 'differing files'),
            run: () => void reviewDifferences(),
          })
        else if (end === 'noPeer')
          say(
            kind === 'sheet'
              ? t(
                  'No other device found on this Wi-Fi. Open Versaloom on the device that has the sheet, make sure both are on the same network with WLAN sync on, then try again.',
                )
              : describeLanFailure(t, 'noPeer'),
          )
        else if (end === 'notOffered')
          say(
            t(
              'None of your devices on this Wi-Fi has this file. Open Versaloom on the one that has it, then try again.',
            ),
          )
        else if (end === 'failed') say(describeLanFailure(t, 'network'))
      },

      // 'notNow' ends with the dismissal. 'syncNow' copies once, 'always' also stores the mode
      // before it copies, and 'never' stores the mode and tells where to change it back. The
      // dismissal is awaited first: if it fails, no preference is changed and nothing is copied.
      answerOffer: async (answer: 'never' | 'notNow' | 'always' | 'syncNow'): Promise<void> => {
        await core.lan.dismissLanSyncOffer()
        if (answer === 'always' || answer === 'never') await changePreferences({ lanSyncAutoMode: answer })
        if (answer === 'always' || answer === 'syncNow') {
          const result = await core.lan.runLanSyncNow()
          // Looked at after the run, not before: she may have gone on stage while the files were
          // copied, and then the result is not shown.
          if (!isOnStage.peek()) say(describeLanResult(messages.peek(), result))
        }
        if (answer === 'never')
          say(
            messages.peek()(
              'Wi-Fi sync stays manual. You can switch the offers back on under Preferences → Maintenance → WLAN sync.',
            ),
          )
      },

      openDivergentFiles: core.lan.openDivergentFiles,
      keepLocalCopy: core.lan.keepLocalCopy,
      takePeerCopy: async (key: string): Promise<void> => {
        // The one answer that needs words, because the musician has to do something before she can
        // decide again. Other answers pass in silence.
        if ((await core.lan.takePeerCopy(key)) === 'songUnreadable')
          say(
            messages.peek()(
              'This song does not say where its sheet belongs, so the copy stays aside. Import the sheet into the song again, then decide.',
            ),
          )
      },

      clearSyncedAudio: async (): Promise<void> => {
        const t = messages.peek()
        // Waits for the answer; the core is not called unless she confirms.
        const isSure = await showConfirmDialog(dialogs, {
          title: t('Delete synced audio?'),
          message: t(
            'Every audio file copied from your desktop will be removed from this device. You can run "Sync now" again to bring them back.',
          ),
          confirmLabel: t('Delete', 'general'),
          destructive: true,
        })
        if (isSure) await core.lan.clearSyncedAudio()
      },
    }),
  }
}
