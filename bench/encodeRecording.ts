/*
 * Encodes one WAV recording into several audio formats with libmpv and returns the bytes by format
 * name. The sound goes through a temporary folder: written once as the source, encoded to one file
 * per format in turn, and read back before the folder is removed.
 */
import { mkdtempSync, readFileSync, rmSync, writeFileSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { openLibmpv } from '../src/platform/node/player/libmpv.ts'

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
    // The listener is set before the file is loaded, so its end cannot be missed; the target is
    // read only after the player is closed.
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
