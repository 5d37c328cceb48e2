import type { ReadonlySignal } from '@preact/signals-core'
import { useEffect, useState } from 'react'
import { afterPaint } from './afterPaint.ts'

/** For what stands around the song: it follows a change once the browser has painted the song itself. */
export function useSettledValue<Value>(source: ReadonlySignal<Value>): Value {
  const [value, setValue] = useState(() => source.peek())
  useEffect(() => {
    let callOff = () => {}
    const stop = source.subscribe((now) => {
      callOff()
      callOff = afterPaint(() => setValue(() => now))
    })
    return () => {
      stop()
      callOff()
    }
  }, [source])
  return value
}
