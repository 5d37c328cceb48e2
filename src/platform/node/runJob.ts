import { nodeJobMachine } from './jobMachine.ts'

/** Of an error only its class would be copied: its name and code travel beside it. */
export type JobResult = { readonly output: unknown } | { readonly error: Error; readonly facts: object }

export default async function runJob({
  module,
  input,
}: {
  module: string
  input: unknown
}): Promise<JobResult> {
  try {
    const { run } = await import(new URL(`../../${module}`, import.meta.url).href)
    return { output: await run(input, nodeJobMachine) }
  } catch (thrown) {
    const error = thrown instanceof Error ? thrown : new Error(String(thrown))
    const { name, code } = error as Error & { code?: unknown }
    return { error, facts: { name, ...(typeof code === 'string' && { code }) } }
  }
}
