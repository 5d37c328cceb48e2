import { useState } from 'react'

/** For a button that starts something: whether it is still under way, and what starts it. */
export function useRunning(
  work: () => Promise<unknown>,
): readonly [isRunning: boolean, run: () => Promise<void>] {
  const [isRunning, setRunning] = useState(false)
  const run = async () => {
    setRunning(true)
    await work()
    setRunning(false)
  }
  return [isRunning, run]
}
