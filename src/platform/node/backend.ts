import type { Backend, BackendAddress } from '../backend.ts'

/** The server that `VERSALOOM_BACKEND` names, else one on this computer, which is left at the end. */
export function createNodeBackend(environment: NodeJS.ProcessEnv): Backend & { close(): void } {
  const { VERSALOOM_BACKEND: url, VERSALOOM_BACKEND_KEY: publicKey } = environment
  if (url)
    return {
      isLocal: false,
      find: async () => {
        if (!publicKey)
          throw new Error('VERSALOOM_BACKEND_KEY must hold the public key of VERSALOOM_BACKEND.')
        return { url, publicKey, isLocal: false, fetch: fetchInTime }
      },
      readMails: async () => [],
      close: () => {},
    }

  // Few need it, so it is loaded for them only.
  const load = () => import('../../../backend/local/joinServer.ts')
  let joined: ReturnType<Awaited<ReturnType<typeof load>>['joinServer']> | undefined
  const join = async () => {
    const forget = () => {
      joined = undefined
    }
    try {
      const { joinServer } = await load()
      return await joinServer(environment, forget)
    } catch (error) {
      forget()
      throw error
    }
  }
  const find = async (): Promise<BackendAddress> => {
    joined ??= join()
    const { url, publicKey } = await joined
    const fetchThere: typeof fetch = async (...request) => {
      if ((await find()).url !== url) throw new TypeError('The server has another address now')
      return await fetchInTime(...request)
    }
    return { url, publicKey, isLocal: true, fetch: fetchThere }
  }
  return {
    isLocal: true,
    find,
    readMails: async () => (await load()).readServerMails(environment),
    close: () => void joined?.then(({ leave }) => leave()).catch(() => {}),
  }
}

const answerPatience = 120_000
const silencePatience = 60_000

/** What follows the head of an answer may take as long as it likes, while something comes. */
const fetchInTime: typeof fetch = async (input, init) => {
  const late = new AbortController()
  const timer = setTimeout(() => late.abort(new Error('The server timed out')), answerPatience)
  const signals = [late.signal, init?.signal].filter((signal) => signal != null)
  try {
    return endingInSilence(await fetch(input, { ...init, signal: AbortSignal.any(signals) }), late)
  } catch (error) {
    // The client would print each of its attempts, which go on while there is no network.
    if (String(input).includes('/auth/v1/')) return new Response(null, { status: 503 })
    throw error
  } finally {
    clearTimeout(timer)
  }
}

function endingInSilence(response: Response, late: AbortController): Response {
  if (!response.body) return response
  let timer: ReturnType<typeof setTimeout> | undefined
  const wait = () => {
    clearTimeout(timer)
    timer = setTimeout(() => late.abort(new Error('The server timed out')), silencePatience)
    // An answer that nobody reads to its end must not keep the app from closing.
    timer.unref()
  }
  wait()
  const watch = new TransformStream<Uint8Array, Uint8Array>({
    transform: (chunk, controller) => {
      wait()
      controller.enqueue(chunk)
    },
    flush: () => clearTimeout(timer),
  })
  return new Response(response.body.pipeThrough(watch), response)
}
