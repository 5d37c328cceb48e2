const channels = 512

/** In milliseconds. Lamps that hear nothing for longer go dark by themselves. */
const longestSilence = 1000

/** The levels of 512 channels, on their way from one scene to the next. Times are those of a steady clock. */
export function createUniverse() {
  const levels = new Uint8Array(channels)
  const target = new Uint8Array(channels)
  const before = new Uint8Array(channels)
  let fade: { readonly begins: number; readonly length: number } | undefined
  let isChanged = false
  let sentAt = Number.NEGATIVE_INFINITY

  return {
    /** `change` gets the levels wanted so far. The way there begins at the levels reached. */
    goTo: (change: (target: Uint8Array) => void, length: number, now: number): void => {
      change(target)
      fade = undefined
      if (levels.every((level, index) => level === target[index])) return
      before.set(levels)
      if (length > 0) fade = { begins: now, length }
      else levels.set(target)
      isChanged = true
    },

    /** What was sent may not have arrived, or was held back. */
    sendAgain: (): void => {
      isChanged = true
    },

    /** Returns what has to be sent now. */
    advance: (now: number): Uint8Array | undefined => {
      if (fade) {
        const share = (now - fade.begins) / fade.length
        if (share < 1)
          for (let index = 0; index < channels; index++)
            levels[index] = Math.round(before[index]! + (target[index]! - before[index]!) * share)
        else {
          levels.set(target)
          fade = undefined
        }
        isChanged = true
      }
      if (!isChanged && now - sentAt < longestSilence) return undefined
      isChanged = false
      sentAt = now
      return levels.slice()
    },
  }
}
