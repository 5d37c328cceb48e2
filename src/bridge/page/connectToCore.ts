const patience = 5000

/** Opens the socket to the core that served this page, also after it has started anew. */
export async function connectToCore(): Promise<WebSocket | 'refused'> {
  // The answer renews the cookie that a core started since then no longer knows as its own.
  const greeting = await fetch('/greet', { method: 'POST', signal: AbortSignal.timeout(patience) })
  if (greeting.status === 403) return 'refused'
  if (!greeting.ok) throw new Error(`The core answered ${greeting.status}`)

  const socket = new WebSocket(`${location.origin.replace(/^http/, 'ws')}/core`)
  await new Promise((resolve, reject) => {
    socket.addEventListener('open', resolve)
    socket.addEventListener('close', reject)
  })
  return socket
}
