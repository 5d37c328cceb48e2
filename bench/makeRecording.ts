import { mkdtempSync, readFileSync, rmSync, writeFileSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { openLibmpv } from '../src/platform/node/player/libmpv.ts'

const rate = 44_100

/** A recording as WAV; `sampleAt` gives what is heard at a time in seconds, from -1 to 1. */
export function makeRecording(seconds: number, sampleAt: (time: number) => number): Uint8Array {
  const samples = Int16Array.from({ length: rate * seconds }, (_, index) => 32_000 * sampleAt(index / rate))
  const header = Buffer.alloc(44)
  header.write('RIFF')
  header.writeUInt32LE(36 + samples.byteLength, 4)
  header.write('WAVEfmt ', 8)
  for (const [offset, value] of [
    [16, 16],
    [24, rate],
    [28, 2 * rate],
    [40, samples.byteLength],
  ] as const)
    header.writeUInt32LE(value, offset)
  for (const [offset, value] of [
    [20, 1],
    [22, 1],
    [32, 2],
    [34, 16],
  ] as const)
    header.writeUInt16LE(value, offset)
  header.write('data', 36)
  return new Uint8Array(Buffer.concat([header, Buffer.from(samples.buffer)]))
}

/** A click each half second over a soft tone, which shows every gap. */
export const makeBeats = (seconds: number): Uint8Array =>
  makeRecording(seconds, (time) => {
    const beat = time % 0.5
    const click = 0.6 * Math.sin(2 * Math.PI * 900 * beat) * Math.exp(-beat / 0.01)
    return click + 0.03 * Math.sin(2 * Math.PI * 220 * time)
  })

const encoders = {
  mp3: { oac: 'libmp3lame', oacopts: 'flags=+qscale,global_quality=472' },
  m4a: { oac: 'aac' },
  aac: { oac: 'aac' },
  flac: { oac: 'flac' },
  ogg: { oac: 'libvorbis' },
  opus: { oac: 'libopus' },
}

/** The same in each format that can be attached to songs. Files of MP3 have a variable bit rate. */
export async function encodeRecording(wav: Uint8Array): Promise<ReadonlyMap<string, Uint8Array>> {
  const folder = mkdtempSync(join(tmpdir(), 'versaloom-encode-'))
  const source = join(folder, 'source.wav')
  writeFileSync(source, wav)
  const encoded = new Map([['wav', wav]])
  for (const [name, options] of Object.entries(encoders)) {
    const target = join(folder, `recording.${name}`)
    const mpv = openLibmpv(
      { config: 'no', terminal: 'no', video: 'no', o: target, idle: 'once', ...options },
      'no',
    )
    await new Promise<void>((resolve) => {
      mpv.listen((event) => {
        if (event.type !== 'endFile') return
        mpv.close()
        resolve()
        return 'done'
      })
      mpv.command('loadfile', source)
    })
    encoded.set(name, readFileSync(target))
  }
  rmSync(folder, { recursive: true })
  return encoded
}
