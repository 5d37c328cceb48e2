import { spawn } from 'node:child_process'

const rate = 48_000

/**
 * Records what a sound card of PulseAudio puts out, with the time of each sample. All programs of one machine count the
 * same steady time.
 */
export async function recordSound(server: string) {
  const recorder = spawn(
    'parec',
    [
      '--device=stage.monitor',
      '--format=float32le',
      `--rate=${rate}`,
      '--channels=1',
      '--latency-msec=5',
      '--raw',
    ],
    { env: { ...process.env, PULSE_SERVER: server }, stdio: ['ignore', 'pipe', 'inherit'] },
  )
  const pieces: Buffer[] = []
  let count = 0
  /** The steady time of the first sample; a piece can only arrive late. */
  let begins = Infinity
  await new Promise<void>((resolve) => {
    recorder.stdout.on('data', (piece: Buffer) => {
      pieces.push(piece)
      count += piece.length / 4
      begins = Math.min(begins, steadyTime() - (1000 * count) / rate)
      resolve()
    })
  })
  return {
    stop: () => {
      recorder.kill()
      const bytes = new Uint8Array(Buffer.concat(pieces))
      const samples = new Float32Array(bytes.buffer, 0, Math.floor(bytes.length / 4))
      return { samples, rate, begins }
    },
  }
}

export const steadyTime = (): number => Number(process.hrtime.bigint()) / 1e6

/** Where something begins to sound after a silence of 20 ms, in milliseconds of steady time. */
export function findOnsets(
  { samples, begins }: { samples: Float32Array; begins: number },
  loud = 0.05,
): number[] {
  const onsets: number[] = []
  let quietSince = 0
  for (let index = 0; index < samples.length; index++) {
    if (Math.abs(samples[index]!) < loud) continue
    if (index - quietSince > 0.02 * rate) onsets.push(begins + (1000 * index) / rate)
    quietSince = index
  }
  return onsets
}
