import { useState } from 'react'

/** What a form gets back from what it starts. It says beside its fields what went wrong, and keeps what was typed. */
export type FormAnswer<Result> =
  | { readonly result: Result; readonly failure?: undefined }
  | { readonly failure: string; readonly code?: string }

/** For forms, which tell by themselves what went wrong: `describe` has the words. */
export const createAnswering =
  (describe: (error: unknown) => string) =>
  <Arguments extends unknown[], Result>(work: (...input: Arguments) => Promise<Result>) =>
  async (...input: Arguments): Promise<FormAnswer<Result>> => {
    try {
      return { result: await work(...input) }
    } catch (error) {
      return { failure: describe(error), code: (error as { code?: string }).code }
    }
  }

export function useAttempt() {
  const [isBusy, setBusy] = useState(false)
  const [refusal, setRefusal] = useState<{ readonly failure: string; readonly code?: string }>()

  /** Returns the answer when it worked. */
  const attempt = async <Result>(work: () => Promise<FormAnswer<Result> | undefined>) => {
    if (isBusy) return undefined
    setBusy(true)
    setRefusal(undefined)
    const answer = await work()
    setBusy(false)
    if (answer?.failure === undefined) return answer
    setRefusal(answer)
    return undefined
  }
  return {
    isBusy,
    failure: refusal?.failure,
    failureCode: refusal?.code,
    attempt,
    refuse: (failure: string) => setRefusal({ failure }),
  }
}
