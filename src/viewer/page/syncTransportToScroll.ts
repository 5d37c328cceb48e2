import { batch } from '@preact/signals-core'
import { commandTransport, playbackTransport } from './playbackTransport.ts'

/** Tells the transport where the musician has moved the song; what follows the transport need not jump there. */
export function syncTransportToScroll(position: number): void {
  if (Math.abs(position - playbackTransport.peek().position) <= 0.001) return
  batch(() => {
    commandTransport({ type: 'seek', position })
    commandTransport({ type: 'seekDone' })
  })
}
