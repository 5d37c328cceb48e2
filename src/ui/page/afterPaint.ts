/** Calls back in the frame after the one that paints what has just changed. The returned function calls it off. */
export function afterPaint(callback: () => void): () => void {
  let request = requestAnimationFrame(() => {
    request = requestAnimationFrame(callback)
  })
  return () => cancelAnimationFrame(request)
}
