import { effect, type ReadonlySignal, signal } from '@preact/signals-core'

/** From below to above: what opens later lies above what has the same height. */
const heights = ['screen', 'panel', 'stage', 'popup'] as const

/** Something that lies over what was there before, and can be closed. */
export interface Layer {
  readonly height: (typeof heights)[number]
  /** The key belongs to what is written in it. */
  readonly ignoresEscape?: boolean
  close(): void
}

export type Layers = ReturnType<typeof createLayers>

/** What is open over each other in a window. The way back, Escape and a press beside it close what lies on top. */
export function createLayers() {
  const open = signal<readonly Layer[]>([])
  /** Whether the gesture that goes on has closed something: a press is a pointer that comes down and a click. */
  let isSpent = false
  const top = () => open.peek().at(-1)

  const show = (layer: Layer): (() => void) => {
    const isBelow = ({ height }: Layer) => heights.indexOf(height) <= heights.indexOf(layer.height)
    const place = open.peek().findLastIndex(isBelow) + 1
    open.value = open.peek().toSpliced(place, 0, layer)
    return () => {
      open.value = open.peek().filter((other) => other !== layer)
    }
  }
  const closeTop = (): void => {
    isSpent = true
    top()?.close()
  }

  return {
    open: open as ReadonlySignal<readonly Layer[]>,

    /** The returned function tells that it is closed. */
    show,
    /** For what window state opens. */
    follow: (isOpen: ReadonlySignal<boolean>, layer: Layer): (() => void) =>
      effect(() => (isOpen.value ? show(layer) : undefined)),

    closeTop,
    hearsEscape: (): boolean => {
      const layer = top()
      return layer !== undefined && !layer.ignoresEscape
    },

    /** A finger comes down, or a key. */
    beginGesture: (): void => {
      isSpent = false
    },
    /** Whether what happens outside of a layer is meant for it. Each gesture closes one. */
    takesGesture: (layer: Layer): boolean => {
      if (isSpent || top() !== layer) return false
      isSpent = true
      return true
    },
    isOnTop: (layer: Layer): boolean => top() === layer,
  }
}
