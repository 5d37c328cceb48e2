/** What sounds, in seconds of the sound's clock. */
interface PlayedSource {
  readonly begins: number
  readonly loopSeconds: number
  /** Where in the loop it begins, unless at its start. */
  readonly from?: number
  ends: number
}

/** A sound card for tests, whose clock is moved by hand. It keeps what was played. */
export function createTestSound() {
  const played: PlayedSource[] = []
  const time = { now: 0 }

  const createBufferSource = () => {
    const source = { loop: false, loopEnd: 0, connect: () => {}, start, stop }
    let sound: PlayedSource | undefined
    function start(at = time.now, from = 0) {
      sound = {
        begins: at,
        loopSeconds: source.loopEnd,
        ...(from > 0 && { from }),
        ends: Number.POSITIVE_INFINITY,
      }
      played.push(sound)
    }
    function stop(at = time.now) {
      if (sound && sound.ends > time.now) sound.ends = at
    }
    return source
  }

  const createGain = () => ({
    context,
    gain: { value: 1, setTargetAtTime: () => {} },
    connect: () => {},
    disconnect: () => {},
  })

  const context: AudioContext = {
    state: 'running',
    sampleRate: 8000,
    baseLatency: 0,
    destination: {},
    get currentTime() {
      return time.now
    },
    getOutputTimestamp: () => ({ contextTime: time.now, performanceTime: performance.now() }),
    createGain,
    createBuffer: () => ({ copyToChannel: () => {} }),
    createBufferSource,
    addEventListener: () => {},
    resume: async () => {},
    suspend: async () => {},
    close: async () => {},
  } as unknown as AudioContext

  return { context, played, time }
}
