/** Calls back once the browser has painted what has just changed. The answer calls it off. */
export function afterPaint(callback: () => void): () => void {
  let isOff = false
  requestAnimationFrame(() =>
    setTimeout(() => {
      if (!isOff) callback()
    }),
  )
  return () => {
    isOff = true
  }
}
