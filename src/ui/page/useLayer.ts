import { createContext, use, useLayoutEffect, useRef } from 'react'
import type { Layer, Layers } from './layers.ts'

/** Without it, as in a gallery of controls, each of them closes by its own rules. */
export const LayersContext = createContext<Layers | undefined>(undefined)

/** As the controls below tell why they want to close. */
interface Closing {
  readonly reason: string
  cancel(): void
  allowPropagation(): void
}

const fromOutside = new Set(['escape-key', 'outside-press', 'focus-out'])

/**
 * Something is open over the rest. Returns whether it may close: what happens outside of it can be meant for something
 * that lies above.
 */
export function useLayer(isOpen: boolean, close: () => void, height: Layer['height'] = 'popup') {
  const layers = use(LayersContext)
  const latest = useRef(close)
  const layer = useRef<Layer>(undefined)
  layer.current ??= { height, close: () => latest.current() }
  useLayoutEffect(() => {
    latest.current = close
  })
  useLayoutEffect(() => (isOpen ? layers?.show(layer.current!) : undefined), [isOpen, layers])

  return (closing: Closing): boolean => {
    if (!layers || !fromOutside.has(closing.reason)) return true
    const isMeant =
      closing.reason === 'focus-out' ? layers.isOnTop(layer.current!) : layers.takesGesture(layer.current!)
    if (!isMeant) {
      closing.cancel()
      closing.allowPropagation()
    }
    return isMeant
  }
}
