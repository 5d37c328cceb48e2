/*
 * Runs one long-lived piece of work inside a worker thread and passes messages both ways. On
 * `close` the work ends itself first; `process.exit` in a worker stops only its thread.
 */
import { parentPort, workerData } from 'node:worker_threads'
import type { ThreadWork } from '../threads.ts'
import { nodeClock } from './clock.ts'
import { nodeNetwork } from './network.ts'

type Message = { readonly type: 'message'; readonly message: unknown } | { readonly type: 'close' }

const { run } = (await import(`../../${workerData}`)) as { run: ThreadWork<unknown, unknown> }
const work = run({ clock: nodeClock, network: nodeNetwork }, (message) => parentPort!.postMessage(message))
parentPort!.on('message', async (message: Message) => {
  if (message.type === 'message') return work.hear(message.message)
  await work.close()
  process.exit()
})
