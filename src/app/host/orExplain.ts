/** Takes a step without which nothing can start. When it fails, one line says why: a stack helps no musician. */
export async function orExplain<Result>(
  step: () => Result,
  explain = (error: Error) => error.message,
): Promise<Awaited<Result>> {
  try {
    return await step()
  } catch (error) {
    console.error(explain(error as Error))
    process.exit(1)
  }
}
