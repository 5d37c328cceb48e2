/*
 * Decodes one part of a recording into raw mono float samples in the target file, and prints the
 * duration, or nothing if unknown.
 */
import { openRecordings } from './openRecordings.ts'
import type { SamplesRequest } from './readSamples.ts'

const { file, target, start, length, rate }: SamplesRequest = JSON.parse(process.argv[2]!)

/**
 * `start` comes in milliseconds and mpv takes seconds: 1500 becomes "1.5".
 */
const mpv = openRecordings({
  ao: 'pcm',
  'ao-pcm-file': target,
  'ao-pcm-waveheader': 'no',
  'audio-samplerate': String(rate),
  'audio-channels': 'mono',
  'audio-format': 'float',
  start: String(start / 1000),
  length: String(length),
  idle: 'yes',
})
mpv.command('loadfile', file)
mpv.listen((event) => {
  if (event.type === 'playbackRestart') process.stdout.write(String(mpv.number('duration') ?? ''))
  if (event.type !== 'endFile') return
  mpv.close()
  return 'done'
})
