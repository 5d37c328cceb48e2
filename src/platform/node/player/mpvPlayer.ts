import type { LoadedRecording, PlayedPart, PlayerEvent, Playhead, RecordingSound } from '../../player.ts'
import { nodeClock } from '../clock.ts'
import { openRecordings } from './openRecordings.ts'

/** What is worth correcting, in milliseconds: less cannot be seen in a text that scrolls. */
const tolerance = 8
/** A timer can be late by as much. The rest of the time is waited out without leaving the thread. */
const timerSlack = 4

export type MpvPlayer = ReturnType<typeof createMpvPlayer>

/** Runs in a process of its own: see `Player` for what its operations mean. */
export function createMpvPlayer(tell: (event: PlayerEvent) => void) {
  const mpv = openRecordings({
    idle: 'yes',
    pause: 'yes',
    'keep-open': 'yes',
    'audio-fallback-to-null': 'yes',
    'audio-client-name': 'Versaloom',
    'volume-max': '200',
    'hr-seek': 'yes',
    // Without it, places in files of variable bit rate are missed by up to 180 ms.
    'hr-seek-demuxer-offset': '1',
    ...(process.env.VERSALOOM_SOUND && { ao: process.env.VERSALOOM_SOUND }),
  })

  let loading: { file: number; result: PromiseWithResolvers<LoadedRecording> } | undefined
  let seeking: PromiseWithResolvers<void> | undefined
  let startedFile = 0
  let speed = 1
  let isPlaying = false
  let told: Playhead | undefined
  let start: ReturnType<typeof setTimeout> | undefined
  /** How much later than asked the latest recordings were heard. A busy machine adds to what the sound card takes. */
  const delays: number[] = []
  const startDelay = (): number => (delays.length ? Math.min(...delays) : 0)

  const tellPlayhead = (playhead: Playhead): void => {
    told = playhead
    tell({ type: 'moved', playhead })
  }
  const heardNow = (): Playhead => {
    const before = nodeClock.steady()
    const seconds = mpv.number('audio-pts') ?? 0
    return { position: seconds * 1000, time: (before + nodeClock.steady()) / 2, speed }
  }
  /** What was told before tells most of it: where a recording is that goes on. */
  const followSound = (): void => {
    const now = heardNow()
    const expected = told && told.position + (now.time - told.time) * told.speed
    const isExpected = expected !== undefined && Math.abs(expected - now.position) < tolerance
    if (!isExpected || told?.speed !== now.speed) tellPlayhead(now)
  }
  /** Of a recording at rest the library tells less than is heard: what the sound card still has to play is missing. */
  const restAt = (position: number): void => tellPlayhead({ position, time: nodeClock.steady(), speed: 0 })

  mpv.observe('time-pos', 'number')
  mpv.observe('eof-reached', 'flag')
  mpv.listen((event) => {
    if (event.type === 'log')
      tell({ type: 'logged', source: event.prefix, level: event.level, text: event.text })
    else if (event.type === 'startFile') startedFile = event.file
    else if (event.type === 'endFile') {
      seeking?.resolve()
      seeking = undefined
      if (loading?.file !== event.file) return
      loading.result.reject(Object.assign(new Error(event.error), { name: 'UnplayableError' }))
      loading = undefined
    } else if (event.type === 'playbackRestart') {
      seeking?.resolve()
      seeking = undefined
      if (loading?.file !== startedFile) return
      const seconds = mpv.number('duration')
      loading.result.resolve({
        duration: seconds ? seconds * 1000 : null,
        isMute: mpv.text('current-ao') === 'null',
      })
      restAt(0)
      loading = undefined
    } else if (event.type === 'property' && event.name === 'eof-reached' && event.value === true) {
      isPlaying = false
      told = undefined
      tell({ type: 'ended', position: heardNow().position })
    } else if (event.type === 'property' && event.name === 'time-pos' && isPlaying && !seeking) followSound()
  })

  const rest = (): void => {
    clearTimeout(start)
    isPlaying = false
    mpv.set('pause', 'yes')
  }

  const seek = async (position: number): Promise<void> => {
    seeking ??= Promise.withResolvers()
    const { promise } = seeking
    mpv.command('seek', String(position / 1000), 'absolute', 'exact')
    await promise
    if (!isPlaying) restAt(position)
  }

  const changeSound = (sound: RecordingSound): void => {
    speed = sound.speed
    mpv.set('volume', 100 * sound.volume)
    setStretch(sound)
    mpv.set('speed', sound.speed)
  }

  let isStretching = false
  /** Recordings that sound as they are go past the filter. Once it is in, it stays: taken out, it makes them jump. */
  const setStretch = ({ speed, semitones }: RecordingSound): void => {
    const pitch = String(2 ** (semitones / 12))
    if (isStretching) mpv.command('af-command', 'pitch', 'set-pitch', pitch)
    else if (speed !== 1 || semitones !== 0) {
      isStretching = true
      mpv.command('af', 'add', `@pitch:rubberband=pitch-scale=${pitch}`)
    }
  }

  const begin = (): void => {
    isPlaying = true
    mpv.set('pause', 'no')
  }

  /** Sound cards take their time, some as much as a beat. What this start took is known for the next one. */
  const learnDelay = (from: number, at: number): void => {
    const { position, time } = heardNow()
    const late = time - (position - from) / speed - at
    delays.push(Math.min(Math.max(startDelay() + late, 0), 500))
    if (delays.length > 5) delays.shift()
  }

  return {
    load: async (file: string, sound: RecordingSound): Promise<LoadedRecording> => {
      loading?.result.reject(
        Object.assign(new Error('Another recording is wanted'), { name: 'SupersededError' }),
      )
      rest()
      told = undefined
      if (isStretching) mpv.command('af', 'remove', '@pitch')
      isStretching = false
      for (const [name, value] of Object.entries({ 'ab-loop-a': 'no', 'ab-loop-b': 'no', end: 'none' }))
        mpv.set(name, value)
      changeSound(sound)
      mpv.command('loadfile', file)
      loading = { file: mpv.number('playlist/0/id') ?? 0, result: Promise.withResolvers() }
      return await loading.result.promise
    },

    play: async ({ from, at }: { from?: number; at?: number } = {}): Promise<void> => {
      clearTimeout(start)
      if (from !== undefined && (isPlaying || told?.position !== from)) await seek(from)
      if (at === undefined) return begin()
      const begins = told?.position ?? 0
      const command = at - startDelay()
      start = setTimeout(
        () => {
          while (nodeClock.steady() < command);
          begin()
          start = setTimeout(() => learnDelay(begins, at), 300)
        },
        command - timerSlack - nodeClock.steady(),
      )
    },

    pause: (): void => {
      const { position } = isPlaying ? heardNow() : (told ?? { position: 0 })
      rest()
      restAt(position)
    },
    seek,
    changeSound,
    changePart: ({ start, end, isLoop }: PlayedPart): void => {
      mpv.set('ab-loop-a', isLoop ? start / 1000 : 'no')
      mpv.set('ab-loop-b', isLoop && end !== null ? end / 1000 : 'no')
      mpv.set('end', isLoop || end === null ? 'none' : end / 1000)
    },
    unload: (): void => {
      rest()
      mpv.command('stop')
    },
  }
}
