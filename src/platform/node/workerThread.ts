import { parentPort } from 'node:worker_threads'

parentPort!.on('message', async ({ module, input }: { module: string; input: unknown }) => {
  try {
    const { run } = await import(new URL(`../../${module}`, import.meta.url).href)
    parentPort!.postMessage({ output: await run(input) })
  } catch (error) {
    parentPort!.postMessage({ error: error instanceof Error ? error : new Error(String(error)) })
  }
})
