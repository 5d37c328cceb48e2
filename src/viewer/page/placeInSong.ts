import { batch } from '@preact/signals-core'
import { commandTransport, transport } from './transport.ts'

/** Tells the transport where the musician has moved the song; what follows the transport need not jump there. */
export function notePlaceInSong(position: number): void {
  if (Math.abs(position - transport.peek().position) <= 0.001) return
  batch(() => {
    commandTransport({ type: 'seek', position })
    commandTransport({ type: 'seekDone' })
  })
}
