import type { ReadonlySignal } from '@preact/signals-core'
import { useEffect, useState } from 'react'
import { afterPaint } from './afterPaint.ts'

/** For what stands around the song: it follows a change once the browser has painted the song itself. */
export function useSettledValue<Value>(source: ReadonlySignal<Value>): Value {
  const [value, setValue] = useState(() => source.peek())
  useEffect(() => {
    let callOff: (() => void) | undefined
    const follow = () => {
      callOff = undefined
      setValue(() => source.peek())
    }
    // One that is under way takes the latest value along: under a moving finger none would ever arrive otherwise.
    const stop = source.subscribe(() => {
      callOff ??= afterPaint(follow)
    })
    return () => {
      stop()
      callOff?.()
    }
  }, [source])
  return value
}
