/*
 * Runs jobs in a worker thread: each message names a module and its input, and is answered with an
 * output or an error.
 */
import { parentPort } from 'node:worker_threads'
import { nodeJobMachine } from './jobMachine.ts'
import type { JobAnswer } from './workers.ts'

const answer = (message: JobAnswer) => parentPort!.postMessage(message)

parentPort!.on('message', async ({ module, input }: { module: string; input: unknown }) => {
  try {
    const { run } = await import(new URL(`../../${module}`, import.meta.url).href)
    // An output that cannot be cloned throws here and is answered as an error.
    answer({ output: await run(input, nodeJobMachine) })
  } catch (thrown) {
    const error = thrown instanceof Error ? thrown : new Error(String(thrown))
    const { name, code } = error as Error & { code?: unknown }
    answer({ error, facts: { name, ...(typeof code === 'string' && { code }) } })
  }
})
