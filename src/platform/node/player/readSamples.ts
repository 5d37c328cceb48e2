import { spawn } from 'node:child_process'
import { once } from 'node:events'
import { mkdtemp, readFile, rm } from 'node:fs/promises'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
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
    const options = { stdio: 'ignore', timeout: longest, killSignal: 'SIGKILL' } as const
    await once(spawn(process.execPath, [script, JSON.stringify(request)], options), 'exit')
    const bytes = new Uint8Array(await readFile(request.target))
    return new Float32Array(bytes.buffer, 0, Math.floor(bytes.length / 4))
  } finally {
    await rm(folder, { recursive: true, force: true })
  }
}
