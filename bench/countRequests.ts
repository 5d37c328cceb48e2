/** Counts what goes to a server until it is released; with a pattern, only the requests that fit. */
export function countRequests(pattern = /(?:)/) {
  const original = globalThis.fetch
  let count = 0
  globalThis.fetch = (...request) => {
    const [input, init] = request
    if (pattern.test(`${String(input)} ${typeof init?.body === 'string' ? init.body.slice(0, 200) : ''}`))
      count++
    return original(...request)
  }
  return {
    count: () => count,
    release: () => {
      globalThis.fetch = original
    },
  }
}
