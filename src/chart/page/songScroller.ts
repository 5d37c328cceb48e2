import { clamp } from '../../ui/model/clamp.ts'
import { createReadingLine, type PlaceMark, type PlaceToGoOn, type ReadingPlace } from './readingLine.ts'

const easeOut = (part: number) => 1 - (1 - part) ** 2

export interface SongScroller {
  /**
   * Another song has taken the place of the one before: it stands at its start, or where its reader goes on, and its
   * layout is told of.
   */
  startAnew(place?: PlaceToGoOn): void
  /** Where it is being read, for another page. */
  mark(): PlaceMark | undefined
  /** The offset at which the song stands. */
  place(): number
  /** In pixels and their fractions. */
  jump(offset: number): void
  /** As `jump`, while the song changes its size: what stands there stays there. */
  stand(offset: number): void
  /** Shows the line that is being read from there, after a new layout. */
  settle(offset: number): void
  /** The way of a page turn; whatever moves the song meanwhile ends it. */
  glide(offset: number, milliseconds: number, arrived?: () => void): void
  isGliding(): boolean
  /** From now on each frame may move the song by a fraction of a pixel. The returned function ends it. */
  float(): () => void
  /** While a finger lies on the song, and while the song still runs on from a push. */
  isInHand(): boolean
  /** Hears only of moves by the musician's hand. The returned function ends it. */
  onHandScroll(listener: () => void): () => void
  /** Hears at once, and after each new layout. The song stands then where its reading line was before. */
  onLayout(listener: (place: ReadingPlace) => void): () => void
  close(): void
}

/** Longer than the pause between two steps of a wheel. */
const restAfterPush = 200

/** Moves a song on the screen. A browser tells of every move a frame later, so the own ones must be known again. */
export function createSongScroller(
  view: HTMLElement,
  song: HTMLElement,
  readingLine = createReadingLine(song),
): SongScroller {
  /** Where the song stands. Asking the element would make the browser lay out a song that has just changed. */
  let place = 0
  /** Browsers scroll by whole pixels of the screen only: what is missing moves the song in its layer. */
  let scrolled = 0
  let isFloating = false
  let glideCount = 0
  let latestGlide = -1
  let fingers = 0
  let lastPush = -Infinity
  const handListeners = new Set<() => void>()
  const layoutListeners = new Set<(place: ReadingPlace) => void>()
  let readsOn = false

  const isGliding = () => latestGlide === glideCount

  const move = (offset: number) => {
    view.scrollTop = isFloating ? Math.floor(offset) : Math.round(offset)
    scrolled = view.scrollTop
    const rest = offset - scrolled
    // More than that is beyond the end of the song.
    const floats = isFloating && Math.abs(rest) <= 1
    song.style.translate = floats && rest !== 0 ? `0 ${-rest}px` : ''
    place = floats ? offset : scrolled
  }
  const settle = (offset: number) => {
    glideCount++
    if (offset > 0 || place > 0) move(offset)
  }
  const readOn = (offset: number) => {
    const before = scrolled
    move(offset)
    if (scrolled !== before) readsOn = true
  }
  const jump = (offset: number) => {
    glideCount++
    if (offset > 0 || place > 0) readOn(offset)
  }

  const listening = new AbortController()
  const options = { signal: listening.signal, passive: true }
  const countFingers = (event: TouchEvent) => {
    fingers = event.touches.length
  }
  for (const touch of ['touchstart', 'touchend', 'touchcancel'] as const)
    view.addEventListener(touch, countFingers, options)

  const sizeNow = () => `${song.offsetWidth} ${song.offsetHeight} ${view.clientHeight}`
  let knownSize = ''
  const followScroll = () => {
    // A song that became shorter was moved by the browser, not by the musician.
    const reachable = Math.min(scrolled, view.scrollHeight - view.clientHeight)
    if (scrolled > reachable && Math.abs(view.scrollTop - reachable) < 1) place = scrolled = view.scrollTop
    if (Math.abs(view.scrollTop - scrolled) >= 1) {
      place = scrolled = view.scrollTop
      song.style.translate = ''
      glideCount++
      readsOn = true
      lastPush = performance.now()
      for (const listener of handListeners) listener()
    }
    // This event can come late, when larger text has already put another line there.
    if (readsOn && sizeNow() === knownSize) readingLine.find(place)
    readsOn = false
  }
  view.addEventListener('scroll', followScroll, options)

  const layouts = new ResizeObserver(() => {
    knownSize = sizeNow()
    const reading = readingLine.placeInNewLayout() ?? { lineTop: place, offset: place }
    if (!isGliding() && reading.offset !== place) settle(reading.offset)
    for (const listener of layoutListeners) listener(reading)
  })
  /** To observe anew makes the browser tell once more. */
  const hearLayout = () => {
    for (const element of [view, song]) {
      layouts.unobserve(element)
      layouts.observe(element)
    }
  }

  return {
    startAnew: (goOn) => {
      settle(0)
      if (goOn) readingLine.goOnFrom(goOn)
      hearLayout()
    },

    mark: readingLine.mark,

    place: () => place,
    jump,
    settle,

    stand: (offset) => {
      jump(offset)
      // The browser tells of a scroll only after it has told of the new size.
      readingLine.find(place)
    },

    glide: (offset, milliseconds, arrived = () => {}) => {
      const isCalm = getComputedStyle(view).getPropertyValue('--motion-calm').startsWith('0')
      if (isCalm || Math.abs(offset - place) <= 0.5) {
        jump(offset)
        arrived()
        return
      }
      const start = place
      const glide = ++glideCount
      latestGlide = glide
      const startTime = performance.now()
      const step = (now: number) => {
        if (glide !== glideCount) return
        const part = clamp((now - startTime) / milliseconds, 0, 1)
        readOn(start + (offset - start) * easeOut(part))
        if (part < 1) {
          requestAnimationFrame(step)
          return
        }
        glideCount++
        arrived()
      }
      requestAnimationFrame(step)
    },
    isGliding,

    float: () => {
      isFloating = true
      song.style.willChange = 'translate'
      return () => {
        isFloating = false
        song.style.willChange = ''
        // Letters are sharp only on whole pixels.
        if (place > 0) move(place)
      }
    },

    isInHand: () => fingers > 0 || performance.now() - lastPush < restAfterPush,

    onHandScroll: (listener) => {
      handListeners.add(listener)
      return () => void handListeners.delete(listener)
    },

    onLayout: (listener) => {
      layoutListeners.add(listener)
      hearLayout()
      return () => void layoutListeners.delete(listener)
    },

    close: () => {
      glideCount++
      listening.abort()
      layouts.disconnect()
    },
  }
}
