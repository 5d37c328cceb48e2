/*
 * Forwards the operations of the player to a child process and brings back results, errors and
 * events. Each call gets a number, under which its promise waits until a message with that number
 * arrives. The process starts with the first call that needs one and is killed on closing or some
 * time after unloading. If it exits by itself, waiting calls are rejected, listeners are told, and
 * the next `load` or `play` starts another.
 */
import { type ChildProcess, fork } from 'node:child_process'
import { fileURLToPath } from 'node:url'
import type { Player, PlayerEvent } from '../player.ts'
import type { MpvPlayer } from './player/mpvPlayer.ts'
import { readSamples } from './player/readSamples.ts'
import type { PlayerMessage, PlayerRequest } from './player/runPlayer.ts'

/** In milliseconds. Between two songs with recordings the process stays; an evening without any needs none. */
const restAfter = 60_000

/**
 * The player in a process of its own, which starts with the first recording. What a broken file or the driver of a sound
 * card does to it, the app does not feel.
 */
export function createNodePlayer(): Player & { close(): void } {
  const listeners = new Set<(event: PlayerEvent) => void>()
  // Calls belong to their process: when an old one exits late, it rejects its own and leaves those
  // of its successor alone.
  let running: { process: ChildProcess; calls: Map<number, PromiseWithResolvers<never>> } | undefined
  let restTimer: ReturnType<typeof setTimeout> | undefined
  let count = 0

  const tell = (event: PlayerEvent) => {
    for (const listener of listeners) listener(event)
  }

  const start = () => {
    const child = fork(fileURLToPath(new URL('./player/runPlayer.ts', import.meta.url)), {
      stdio: ['ignore', 'ignore', 'ignore', 'ipc'],
      serialization: 'advanced',
    })
    const calls = new Map<number, PromiseWithResolvers<never>>()
    const started = { process: child, calls }
    child.on('message', (message: PlayerMessage) => {
      if (message.type === 'event') return tell(message.event)
      const call = calls.get(message.id)
      calls.delete(message.id)
      if (message.type === 'result') call?.resolve(message.result as never)
      else call?.reject(Object.assign(new Error(message.message), { name: message.name }))
    })
    child.on('error', () => child.kill('SIGKILL'))
    child.on('exit', () => {
      // `stop` clears `running` before it kills, so a wanted end is not told as a loss. Calls
      // still waiting are rejected either way.
      const wasRunning = running === started
      if (wasRunning) running = undefined
      for (const call of calls.values()) call.reject(new LostPlayerError())
      if (wasRunning) tell({ type: 'lost' })
    })
    return started
  }

  const stop = (): void => {
    clearTimeout(restTimer)
    const child = running?.process
    running = undefined
    child?.kill('SIGKILL')
  }

  const call =
    <Name extends keyof MpvPlayer>(name: Name) =>
    async (...input: Parameters<MpvPlayer[Name]>): Promise<Awaited<ReturnType<MpvPlayer[Name]>>> => {
      // Otherwise a recording loaded within a minute of the last `unload` would lose its process
      // while playing.
      clearTimeout(restTimer)
      running ??= start()
      const id = ++count
      const answer = Promise.withResolvers<never>()
      // Entered before sending, so that the answer, or an exit, finds it.
      running.calls.set(id, answer)
      running.process.send({ id, name, input } satisfies PlayerRequest)
      return await answer.promise
    }
  /** For what has no meaning without a recording that is open. */
  const callRunning = <Name extends keyof MpvPlayer>(name: Name) => {
    const callIt = call(name)
    return async (...input: Parameters<MpvPlayer[Name]>): Promise<void> => {
      // Starting a process only to pause nothing would be a waste, so without one this simply
      // resolves.
      if (running) await callIt(...input)
    }
  }

  const unload = callRunning('unload')
  return {
    load: call('load'),
    play: call('play'),
    pause: callRunning('pause'),
    seek: callRunning('seek'),
    changeSound: callRunning('changeSound'),
    changePart: callRunning('changePart'),
    unload: async () => {
      await unload()
      // `unref` lets the app exit without waiting for this timer.
      if (running) restTimer = setTimeout(stop, restAfter).unref()
    },
    listen: (listener) => {
      listeners.add(listener)
      return () => listeners.delete(listener)
    },
    readSamples,
    close: stop,
  }
}

class LostPlayerError extends Error {
  override name = 'LostPlayerError'
  override message = 'The player broke down'
}
