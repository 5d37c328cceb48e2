import { spawn } from 'node:child_process'
import { mkdtemp, readFile, rm } from 'node:fs/promises'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { text } from 'node:stream/consumers'
import { fileURLToPath } from 'node:url'
import type { Player } from '../../player.ts'

export type SamplesRequest = { readonly file: string; readonly target: string } & Parameters<
  Player['readSamples']
>[1]

/** In milliseconds. A file from outside may be made so that it never ends. */
const longest = 20_000

/** In a process of its own, so that what plays meanwhile goes on. */
export const readSamples: Player['readSamples'] = async (file, part) => {
  const folder = await mkdtemp(join(tmpdir(), 'versaloom-sound-'))
  try {
    const request: SamplesRequest = { file, target: join(folder, 'samples'), ...part }
    const script = fileURLToPath(new URL('./writeSamples.ts', import.meta.url))
    const child = spawn(process.execPath, [script, JSON.stringify(request)], {
      stdio: ['ignore', 'pipe', 'ignore'],
      timeout: longest,
      killSignal: 'SIGKILL',
    })
    const duration = Number(await text(child.stdout))
    const bytes = new Uint8Array(await readFile(request.target))
    return {
      duration: duration > 0 ? duration : null,
      samples: new Float32Array(bytes.buffer, 0, Math.floor(bytes.length / 4)),
    }
  } finally {
    await rm(folder, { recursive: true, force: true })
  }
}
