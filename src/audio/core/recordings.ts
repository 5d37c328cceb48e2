/*
 * Finds the file behind a song's recording and steers the one shared player with it. Calls go to
 * the player through the offered functions, while its events come back through a single listener
 * that keeps playhead and recordingEnded up to date. loadRecording gives the player its file and
 * tells a failed load as an outcome; the other player calls pass their failures on to the caller.
 * findRecording is returned beside offered, for code that needs the file without playing it.
 */
import { type ReadonlySignal, signal } from '@preact/signals-core'
import { CoreEvent } from '../../bridge/core/event.ts'
import type { Family } from '../../bridge/core/family.ts'
import type { Log } from '../../log/core/log.ts'
import { errorText } from '../../log/model/errorText.ts'
import type { Clock } from '../../platform/clock.ts'
import type { Files } from '../../platform/files.ts'
import {
  type LoadedRecording,
  missingPlayer,
  type PlayedPart,
  type Player,
  type Playhead,
  type RecordingSound,
  supersededLoad,
  unplayableFile,
} from '../../platform/player.ts'
import { playerMessageTier } from '../model/playerMessage.ts'
import { recordingPlace } from '../model/recordingPlace.ts'

export interface RecordingsNeeds {
  readonly clock: Pick<Clock, 'steady'>
  readonly files: Files
  readonly player: Player
  readonly log: Pick<Log, 'logEvent' | 'logBasic' | 'logAdvanced'>
  readonly onClose: (close: () => void) => void
  /** What came from another device for a song, as `recordingPlace` reads it. */
  readonly receivedRecording: Family<[songId: string], string | null>
}

/** Why a recording does not sound. */
export type RecordingProblem = 'missing' | 'unplayable' | 'noPlayer'

export type OpenedRecording =
  | ({ readonly outcome: 'ready' } & LoadedRecording)
  | { readonly outcome: RecordingProblem }
  /** Another one was asked for meanwhile. */
  | { readonly outcome: 'dropped' }

/**
 * Keyed by the name of the error with which the player's load fails.
 */
const outcomes: Readonly<Record<string, RecordingProblem | 'dropped'>> = {
  [missingPlayer]: 'noPlayer',
  [supersededLoad]: 'dropped',
  [unplayableFile]: 'unplayable',
}

/** Plays what musicians have attached to their songs, one recording at a time for all windows. */
export function createRecordings(needs: RecordingsNeeds) {
  const { clock, files, player, log, onClose, receivedRecording } = needs
  const playhead = signal<Playhead | null>(null)
  const recordingEnded = new CoreEvent<{ readonly position: number } | null>()

  onClose(
    player.listen((event) => {
      switch (event.type) {
        case 'moved':
          playhead.value = event.playhead
          break
        case 'ended':
          // Cleared before the event goes out, so that a listener reading the playhead no longer
          // finds the finished recording.
          playhead.value = null
          recordingEnded.emit({ position: event.position })
          break
        case 'lost':
          playhead.value = null
          log.logEvent('media', 'player lost')
          recordingEnded.emit(null)
          break
        case 'logged': {
          const { source, level, text } = event
          const tier = playerMessageTier(source, level, text)
          // It names the files that it cannot open.
          const fields = { lvl: level, pfx: source, msg: errorText(text.trim()) }
          if (tier === 'basic') log.logEvent('media', 'player', undefined, fields)
          if (tier === 'advanced') log.logAdvanced('media', 'player')
        }
      }
    }),
  )

  // Gives a path only for a file that exists. An identifier that recordingPlace cannot place, a
  // missing entry and a folder all give undefined.
  const findFile = async (identifier: string): Promise<string | undefined> => {
    const place = recordingPlace(identifier)
    const entry = place && (await files[place.root].entry(place.path))
    return entry?.kind === 'file' ? files[place!.root].locate(place!.path) : undefined
  }
  // The song's own file wins; what came from another device is tried only when that is missing.
  // peek reads the present value of the signal without subscribing to it.
  const find = async (songId: string, identifier: string): Promise<string | undefined> =>
    (await findFile(identifier)) ?? (await findFile(receivedRecording.of(songId).peek() ?? ''))

  return {
    findRecording: find,

    offered: {
      /** Where the recording is heard; null while none plays or waits. Its times are those of `steadyTime`. */
      playhead: playhead as ReadonlySignal<Playhead | null>,
      /** With its place, or null when the player broke down. */
      recordingEnded,
      steadyTime: (): number => clock.steady(),

      /** It plays in place of a file that is missing here. */
      receivedRecording,

      hasRecording: async (songId: string, identifier: string): Promise<boolean> =>
        (await find(songId, identifier)) !== undefined,

      loadRecording: async (
        songId: string,
        identifier: string,
        sound: RecordingSound,
      ): Promise<OpenedRecording> => {
        // Reset before the first await, so that the old position is not shown while the new file
        // is looked for and loaded.
        playhead.value = null
        const file = await find(songId, identifier)
        if (!file) {
          // Otherwise the recording loaded before would stay in the player although another one
          // was asked for.
          await player.unload()
          return { outcome: 'missing' }
        }
        try {
          const loaded = await player.load(file, sound)
          log.logBasic('media', 'recording loaded', { mute: loaded.isMute })
          return { outcome: 'ready', ...loaded }
        } catch (error) {
          // An error with an unlisted name counts as unplayable. A load that gave way to a later
          // one is expected, so it stays out of the log.
          const outcome = outcomes[(error as Error).name] ?? 'unplayable'
          if (outcome !== 'dropped') log.logEvent('media', 'recording not loaded', error)
          return { outcome }
        }
      },

      // This and the calls below take no song: they act on whatever the shared player has loaded,
      // even when another window loaded it.
      playRecording: (start: { readonly from?: number; readonly at?: number }): Promise<void> =>
        player.play(start),
      pauseRecording: (): Promise<void> => player.pause(),
      seekRecording: (position: number): Promise<void> => player.seek(position),
      changeRecordingSound: (sound: RecordingSound): Promise<void> => player.changeSound(sound),
      changePlayedPart: (part: PlayedPart): Promise<void> => player.changePart(part),
      unloadRecording: (): Promise<void> => player.unload(),
    },
  }
}
