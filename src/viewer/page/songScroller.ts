import { clamp } from '../../ui/model/clamp.ts'

const glideTime = 350
const easeOut = (part: number) => 1 - (1 - part) ** 2

export interface SongScroller {
  jump(offset: number): void
  /** The way of a page turn; whatever moves the song meanwhile ends it. */
  glide(offset: number, arrived: () => void): void
  /** While a finger lies on the song, and while the song still runs on from a push. */
  isInHand(): boolean
  /** Hears only of moves by the musician's hand. The answer ends it. */
  onHandScroll(listener: () => void): () => void
  close(): void
}

/** Longer than the pause between two steps of a wheel. */
const restAfterPush = 200

/** Moves a song on the screen. A browser tells of every move a frame later, so the own ones must be known again. */
export function createSongScroller(element: HTMLElement): SongScroller {
  /** Where the song stands. Asking the element would make the browser lay out a song that has just changed. */
  let place = 0
  let glideCount = 0
  let fingers = 0
  let lastPush = -Infinity

  const countFingers = (event: TouchEvent) => {
    fingers = event.touches.length
  }
  const touches = ['touchstart', 'touchend', 'touchcancel'] as const
  for (const touch of touches) element.addEventListener(touch, countFingers, { passive: true })

  const jump = (offset: number) => {
    glideCount++
    if (offset > 0 || place > 0) move(offset)
  }
  const move = (offset: number) => {
    element.scrollTop = offset
    place = element.scrollTop
  }

  return {
    jump,

    glide: (offset, arrived) => {
      const isCalm = getComputedStyle(element).getPropertyValue('--motion-calm').startsWith('0')
      if (isCalm || Math.abs(offset - element.scrollTop) <= 0.5) {
        jump(offset)
        arrived()
        return
      }
      const start = element.scrollTop
      const glide = ++glideCount
      const startTime = performance.now()
      const step = (now: number) => {
        if (glide !== glideCount) return
        const part = clamp((now - startTime) / glideTime, 0, 1)
        move(start + (offset - start) * easeOut(part))
        if (part < 1) requestAnimationFrame(step)
        else arrived()
      }
      requestAnimationFrame(step)
    },

    isInHand: () => fingers > 0 || performance.now() - lastPush < restAfterPush,

    onHandScroll: (listener) => {
      const hear = () => {
        if (Math.abs(element.scrollTop - place) < 1) return
        place = element.scrollTop
        glideCount++
        lastPush = performance.now()
        listener()
      }
      element.addEventListener('scroll', hear, { passive: true })
      return () => element.removeEventListener('scroll', hear)
    },

    close: () => {
      glideCount++
      for (const touch of touches) element.removeEventListener(touch, countFingers)
    },
  }
}
