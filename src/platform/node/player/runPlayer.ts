/*
 * Runs the mpv player in a process of its own, driven by messages from the parent. A request names
 * a player method and its arguments, and the outcome goes back under the same id, so answers may
 * arrive in any order. Player events go out between them without an id.
 */
import type { PlayerEvent } from '../../player.ts'
import { createMpvPlayer, type MpvPlayer } from './mpvPlayer.ts'

export interface PlayerRequest {
  readonly id: number
  readonly name: keyof MpvPlayer
  readonly input: readonly unknown[]
}

export type PlayerMessage =
  | { readonly type: 'event'; readonly event: PlayerEvent }
  | { readonly type: 'result'; readonly id: number; readonly result: unknown }
  | { readonly type: 'failure'; readonly id: number; readonly name: string; readonly message: string }

const tell = (message: PlayerMessage): void => void process.send!(message)

let player: MpvPlayer | undefined

process.on('message', async ({ id, name, input }: PlayerRequest) => {
  try {
    // If creation throws, `player` stays undefined: this request fails and the next one tries
    // again.
    player ??= createMpvPlayer((event) => tell({ type: 'event', event }))
    const operation = player[name] as (...input: readonly unknown[]) => unknown
    tell({ type: 'result', id, result: await operation(...input) })
  } catch (error) {
    const { name, message } = error as Error
    tell({ type: 'failure', id, name, message })
  }
})
// Without the app nobody could stop the music.
process.on('disconnect', () => process.kill(process.pid, 'SIGKILL'))
