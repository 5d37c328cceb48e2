import { parentPort } from 'node:worker_threads'
import type { JobMachine } from '../workers.ts'
import { nodeSqlite } from './sqlite.ts'
import type { JobAnswer } from './workers.ts'

const machine: JobMachine = { sqlite: nodeSqlite }

const answer = (message: JobAnswer) => parentPort!.postMessage(message)

parentPort!.on('message', async ({ module, input }: { module: string; input: unknown }) => {
  try {
    const { run } = await import(new URL(`../../${module}`, import.meta.url).href)
    answer({ output: await run(input, machine) })
  } catch (thrown) {
    const error = thrown instanceof Error ? thrown : new Error(String(thrown))
    const { name, code } = error as Error & { code?: unknown }
    answer({ error, facts: { name, ...(typeof code === 'string' && { code }) } })
  }
})
