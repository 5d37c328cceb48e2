import { ignoreNextClick } from './ignoreNextClick.ts'

// Long enough that a pointer on its way elsewhere leaves no trail of texts.
const hoverTime = 600
const restTime = 500

const explain = 'explain'

/** Shows the tooltip of a control without being asked, until the next key or touch. */
export function explainNow(control: Element): void {
  control.dispatchEvent(new Event(explain, { bubbles: true }))
}

/**
 * Tells whose tooltip shows: a control that a mouse or a finger rests on, or that the keyboard has reached.
 * What a finger called up stays until the next touch, because the finger itself covers the control.
 */
export function watchTooltips(show: (control: HTMLElement | null) => void): () => void {
  const listening = new AbortController()
  let timer: ReturnType<typeof setTimeout>
  let meant: HTMLElement | null = null
  let shown = false
  let touchedAt = { x: 0, y: 0 }

  function mean(control: HTMLElement | null, wait: number, then = () => {}) {
    clearTimeout(timer)
    meant = control
    if (control === null) {
      shown = false
      return show(null)
    }
    timer = setTimeout(() => {
      // The same long press may have picked up the row around the control.
      if (control.closest('[data-dragged]')) return
      shown = true
      show(control)
      then()
    }, wait)
  }

  const on = <Name extends keyof DocumentEventMap>(
    name: Name,
    listener: (event: DocumentEventMap[Name]) => void,
  ) => document.addEventListener(name, listener, { signal: listening.signal, capture: true, passive: true })

  on('pointerover', (event) => {
    const control = controlAround(event.target)
    // From one button to the next the text follows at once.
    if (event.pointerType === 'mouse' && control !== meant) mean(control, shown ? 0 : hoverTime)
  })
  on('pointerdown', (event) => {
    mean(null, 0)
    touchedAt = { x: event.clientX, y: event.clientY }
    const control = controlAround(event.target)
    if (event.pointerType === 'touch' && !control?.hasAttribute('data-long-press'))
      mean(control, restTime, ignoreNextClick)
  })
  on('pointermove', (event) => {
    const moved = Math.hypot(event.clientX - touchedAt.x, event.clientY - touchedAt.y)
    if (event.pointerType === 'touch' && moved > 10) clearTimeout(timer)
  })
  on('pointerup', () => clearTimeout(timer))
  on('pointercancel', () => clearTimeout(timer))
  on('focusin', ({ target }) => {
    const control = controlAround(target)
    if (control?.matches(':focus-visible, :has(:focus-visible)')) mean(control, 0)
  })
  on('focusout', () => mean(null, 0))
  on('keydown', () => mean(null, 0))
  on('scroll', () => meant && mean(null, 0))
  document.addEventListener(explain, ({ target }) => mean(controlAround(target), 0), {
    signal: listening.signal,
  })

  return () => {
    clearTimeout(timer)
    listening.abort()
  }
}

function controlAround(target: EventTarget | null): HTMLElement | null {
  return target instanceof Element ? target.closest<HTMLElement>('[data-tooltip]') : null
}
