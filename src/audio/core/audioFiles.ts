import { type ReadonlySignal, signal } from '@preact/signals-core'
import type { Transfers } from '../../bridge/core/transfers.ts'
import type { Log } from '../../log/core/log.ts'
import type { Clock } from '../../platform/clock.ts'
import type { Files } from '../../platform/files.ts'
import type { Player } from '../../platform/player.ts'
import type { Web } from '../../platform/web.ts'
import type { AudioDownloadError } from '../model/audioDownload.ts'
import { audioFilePath } from '../model/audioFileName.ts'
import { estimateTempo, tempoSampleRate, tempoWindow } from '../model/estimateTempo.ts'
import { AudioDownloadException, downloadAudio } from './downloadAudio.ts'

export interface AudioFilesNeeds {
  readonly clock: Pick<Clock, 'now'>
  readonly files: Pick<Files, 'support'>
  readonly web: Pick<Web, 'open'>
  readonly player: Pick<Player, 'readSamples'>
  readonly transfers: Pick<Transfers, 'takeFile'>
  readonly log: Pick<Log, 'logEvent' | 'logBasic'>
}

type Needs = AudioFilesNeeds & {
  /** The absolute path of a recording that a song may play. */
  readonly findRecording: (songId: string, identifier: string) => Promise<string | undefined>
}

/** A file of our own, as songs name it. */
export interface AttachedAudio {
  readonly identifier: string
  readonly label: string
}

export interface AudioFacts {
  /** In milliseconds. */
  readonly duration: number | null
  readonly tempo: number | null
}

/** Brings recordings onto this device and tells what is in them. */
export function createAudioFiles(needs: Needs) {
  const { clock, files, web, player, transfers, log, findRecording } = needs
  const { support } = files
  const downloadProgress = signal<number | null>(null)

  const freePath = async (songId: string, name: string, extension: string): Promise<string> => {
    const path = audioFilePath(songId, name, extension, new Date(clock.now()))
    const start = path.slice(0, path.length - extension.length)
    for (let count = 0; ; count++) {
      const candidate = count === 0 ? path : `${start}-${count}${extension}`
      if (!(await support.entry(candidate))) return candidate
    }
  }

  return {
    /** How much of the recording that is on its way has come, from 0 to 1; null while none is. */
    downloadProgress: downloadProgress as ReadonlySignal<number | null>,

    /** Keeps a copy of a file that the musician has chosen; `body` is what the window sent. */
    attachAudioFile: async (songId: string, body: string, name: string): Promise<AttachedAudio> => {
      const path = await freePath(songId, name, /\.[a-z0-9]+$/i.exec(name)?.[0].toLowerCase() ?? '')
      await support.rename(transfers.takeFile(body), path)
      return { identifier: support.locate(path), label: name }
    },

    /** Fetches what a link leads to. */
    downloadAudioLink: async (
      songId: string,
      link: string,
    ): Promise<AttachedAudio | { readonly error: AudioDownloadError }> => {
      downloadProgress.value = 0
      try {
        const { name, extension, content } = await downloadAudio(web, link, (share) => {
          downloadProgress.value = share
        })
        const path = await freePath(songId, name, extension)
        await support.write(path, content)
        return { identifier: support.locate(path), label: path.replace(/^.*\//, '') }
      } catch (error) {
        log.logEvent('media', 'audio download failed', error)
        return { error: error instanceof AudioDownloadException ? error.reason : 'network' }
      } finally {
        downloadProgress.value = null
      }
    },

    /** How long a recording is, and its tempo if it has one. What cannot be read tells neither. */
    analyzeAudio: async (songId: string, identifier: string): Promise<AudioFacts> => {
      let duration: number | null = null
      try {
        const file = await findRecording(songId, identifier)
        if (!file) return { duration, tempo: null }
        const { duration: seconds } = await player.readSamples(file, {
          start: 0,
          length: 0.1,
          rate: tempoSampleRate,
        })
        duration = seconds && Math.round(seconds * 1000)
        const window = tempoWindow(seconds)
        if (!window) return { duration, tempo: null }
        const { samples } = await player.readSamples(file, { ...window, rate: tempoSampleRate })
        const estimate = estimateTempo(samples)
        log.logBasic('media', 'tempo analysis', { durationMs: duration ?? 0, bpm: estimate?.bpm ?? 0 })
        return { duration, tempo: estimate?.bpm ?? null }
      } catch (error) {
        log.logEvent('media', 'tempo analysis failed', error)
        return { duration, tempo: null }
      }
    },
  }
}
