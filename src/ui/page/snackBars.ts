import type { Toast } from '@base-ui/react/toast'
import { computed, signal } from '@preact/signals-core'

export type SnackBar = {
  /** The part of the app that speaks, for the log. */
  readonly area: string
  readonly message: string
  /** 4 seconds unless given. Ten are usual where something can be undone. */
  readonly milliseconds?: number
  readonly action?: { readonly label: string; readonly run: () => void }
  /** The action takes back what the message tells: Control+Z does it too. */
  readonly isUndo?: boolean
  readonly tone?: 'plain' | 'danger'
  /** Takes the place of the message on screen and of those still waiting. */
  readonly replace?: boolean
}

export type SnackBars = ReturnType<typeof createSnackBars>

/** The place on the page where messages show. */
export type SnackBarPlace = Pick<ReturnType<typeof Toast.useToastManager<SnackBar>>, 'add' | 'close'>

/** Short messages at the lower edge: one at a time, the others wait their turn. */
export function createSnackBars({ log }: { readonly log: (area: string, message: string) => void }) {
  let place: SnackBarPlace | null = null
  let waiting: readonly SnackBar[] = []
  const shown = signal<{ readonly id: string; readonly bar: SnackBar } | null>(null)

  function showNext() {
    const [bar, ...rest] = waiting
    shown.value = null
    if (!bar || !place) return
    waiting = rest
    const { message, milliseconds = 4000 } = bar
    // While one is being removed, the place loses what is added.
    const onRemove = () => queueMicrotask(showNext)
    const id = place.add({ description: message, timeout: milliseconds, data: bar, onRemove })
    shown.value = { id, bar }
  }

  function clearAppSnackBars() {
    waiting = []
    const last = shown.peek()
    if (last) place?.close(last.id)
  }

  return {
    showAppSnackBar(bar: SnackBar) {
      log(bar.area, bar.message)
      if (bar.replace) clearAppSnackBars()
      waiting = [...waiting, bar]
      if (!shown.peek()) showNext()
    },
    clearAppSnackBars,
    isSnackBarShown: computed(() => shown.value !== null),
    isUndoShown: () => shown.peek()?.bar.isUndo === true,
    /** As its button does. */
    pressUndo() {
      const last = shown.peek()
      if (!last?.bar.isUndo) return
      place?.close(last.id)
      last.bar.action?.run()
    },
    /** A dialog that appears by itself must not cover an "Undo". */
    anyActionSnackBarShown: () => [shown.peek()?.bar, ...waiting].some((bar) => bar?.action !== undefined),
    /** Until there is a place to show them, messages wait. */
    showAt(next: SnackBarPlace) {
      place = next
      showNext()
      return () => {
        place = null
        shown.value = null
      }
    },
  }
}
