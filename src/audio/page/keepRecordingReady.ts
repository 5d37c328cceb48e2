import { computed, effect, type ReadonlySignal, untracked } from '@preact/signals-core'
import { mirrorOf } from '../../bridge/page/remote.ts'
import type { PageNeeds } from '../../shell/page/pageFeature.ts'
import type { MediaLink } from '../../song/model/mediaLink.ts'
import type { SongScreen } from '../../viewer/page/createSongScreen.ts'
import type { RecordingPlayer } from './createRecordingPlayer.ts'
import type { SoundTurn } from './createSoundTurn.ts'

type Needs = Pick<PageNeeds, 'core' | 'onClose'> & {
  readonly songScreen: Pick<SongScreen, 'openSong'>
  readonly recordingPlayer: RecordingPlayer
  readonly soundTurn: SoundTurn
  /** Of the open song. */
  readonly link: ReadonlySignal<MediaLink | null>
  readonly run: (work: () => Promise<unknown>) => void
  /** How long the recording is, is known once it is open. */
  readonly takePlaytime: () => void
}

/** A song is ready to play once it shows. Windows that are only read beside the one that sounds leave it alone. */
export function keepRecordingReady(needs: Needs): void {
  const { core, songScreen, recordingPlayer, soundTurn, link, run, takePlaytime, onClose } = needs
  const openSongId = computed(() => songScreen.openSong.value?.id)
  const identifier = computed(() => link.value?.identifier)

  const makeReady = async (): Promise<void> => {
    const wanted = link.peek()
    if (!wanted) return recordingPlayer.close()
    if (!soundTurn.isFree() && !soundTurn.isOurs()) return
    if (await recordingPlayer.open(wanted)) takePlaytime()
  }
  onClose(
    effect(() => {
      void [openSongId.value, identifier.value]
      untracked(() => run(makeReady))
    }),
  )

  // Another device can send it while its song is open, or a newer one in its place.
  onClose(
    effect(() => {
      const songId = openSongId.value
      if (!songId || identifier.value === undefined) return
      const received = mirrorOf(core.audio.receivedRecording, songId)
      let before: string | null | undefined
      return effect(() => {
        const path = received.value
        if (path === undefined || recordingPlayer.isSounding.value) return
        const { link: opened, problem } = recordingPlayer.recording.peek()
        const isOther = before === undefined ? path !== null && problem === 'missing' : path !== before
        before = path
        // Somebody may be trying another file for the song.
        if (!isOther || opened?.identifier !== identifier.peek()) return
        untracked(() =>
          run(async () => {
            await recordingPlayer.close()
            await makeReady()
          }),
        )
      })
    }),
  )

  onClose(
    link.subscribe((next) => {
      if (next?.identifier === recordingPlayer.recording.peek().link?.identifier && next)
        run(() => recordingPlayer.adjust(next))
    }),
  )
}
