/*
 * Builds the parts that live as long as the engine, and opens a session whenever an account, its
 * key and the switch are all there. The runs and the automation receive the `session` signal
 * before it holds anything, and follow it as sessions come and go. News from other devices takes
 * the opposite way, through the `onPeerChange` that the automation hands to each session.
 */
import { effect, type ReadonlySignal, signal, untracked } from '@preact/signals-core'
import type { E2eeKeyring } from '../../account/core/e2eeKeyring.ts'
import type { Lifetime } from '../../state/core/lifetime.ts'
import type { UiPreferences } from '../../state/model/uiPreferences.ts'
import { automateLan } from './automateLan.ts'
import { createLanRuns } from './createLanRuns.ts'
import { createFileDigests } from './fileDigests.ts'
import { type LanSession, openLanSession, type SessionNeeds } from './lanSession.ts'
import { createLocalBlobs } from './localBlobs.ts'
import { createSongMedia } from './songMedia.ts'

export interface EngineNeeds
  extends Omit<SessionNeeds, 'songMedia' | 'localBlobs' | 'digests' | 'onPeerChange'>,
    Pick<Lifetime, 'onClose'> {
  readonly lanSyncActive: ReadonlySignal<boolean>
  readonly autoMode: ReadonlySignal<UiPreferences['lanSyncAutoMode']>
  readonly signedInUserId: ReadonlySignal<string | undefined>
  readonly keyring: ReadonlySignal<E2eeKeyring | undefined>
}

/** In milliseconds. A folder that cannot be used may be mended meanwhile. */
const untilNextCheck = 120_000

/** All that runs while somebody is signed in and shares files over the network. */
export function createLanEngine(needs: EngineNeeds) {
  const { clock, lanSyncActive, signedInUserId, keyring, syncedAudio, onClose } = needs
  const session = signal<LanSession | undefined>()
  const songMedia = createSongMedia(needs)
  const digests = createFileDigests(needs)
  const localBlobs = createLocalBlobs({ ...needs, songMedia, digests })
  const runs = createLanRuns({ ...needs, session })
  const automatic = automateLan({ ...needs, session, songMedia, runs })
  const { onPeerChange } = automatic

  onClose(
    effect(() => {
      const [userId, key] = [signedInUserId.value, keyring.value]
      if (!userId || !key || !lanSyncActive.value) return
      // Signals read while opening must not become dependencies of this effect, or a change in one
      // of them would close the session and open another.
      const open = untracked(() =>
        openLanSession({ ...needs, songMedia, localBlobs, digests, onPeerChange }, userId, key),
      )
      session.value = open
      return () => {
        // Runs before the effect repeats and when it is disposed. The signal is emptied first, so
        // that nobody picks up a session that is closing.
        session.value = undefined
        open.close()
      }
    }),
  )

  const checkRoot = () => void syncedAudio.load().then(syncedAudio.checkRoot)
  checkRoot()
  onClose(
    clock.every(untilNextCheck, () => {
      // After the first check, the folder is looked at again only while a problem is on record.
      if (syncedAudio.offered.syncedAudioProblem.peek()) checkRoot()
    }),
  )

  return { session: session as ReadonlySignal<LanSession | undefined>, runs, automatic }
}

export type LanEngine = ReturnType<typeof createLanEngine>
