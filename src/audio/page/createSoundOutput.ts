import type { PageNeeds } from '../../shell/page/pageFeature.ts'

type Needs = Pick<PageNeeds, 'browser' | 'onClose'>

/** In milliseconds. A sound card that is held open for nothing drains the battery. */
const restAfter = 10_000

/** Opens the sound card for what sounds now and then, and lets it rest in between. */
export function createSoundOutput({ browser, onClose }: Needs) {
  let context: AudioContext | undefined
  let isNeeded = false
  let timer: ReturnType<typeof setTimeout> | undefined

  const restSoon = (after = 0): void => {
    isNeeded = false
    clearTimeout(timer)
    timer = setTimeout(() => void context?.suspend(), after + restAfter)
  }
  const open = (): AudioContext => {
    const opened = browser.openSound()
    // The first touch of the page wakes it, whether or not anything sounds.
    opened.addEventListener('statechange', () => {
      if (opened.state === 'running' && !isNeeded) restSoon()
    })
    return opened
  }
  onClose(() => {
    clearTimeout(timer)
    void context?.close()
  })

  return {
    /** Awake until `restSoon`. */
    wake: (): AudioContext => {
      isNeeded = true
      clearTimeout(timer)
      context ??= open()
      if (context.state === 'suspended') void context.resume()
      return context
    },

    /** Nothing more sounds after so many milliseconds. */
    restSoon,
  }
}
