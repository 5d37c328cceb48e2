/*
 * Makes the context and the hook that share one Transport.
 */
import { createPart } from '../../bridge/page/createPart.ts'
import type { Transport } from './createTransport.ts'

export const [TransportContext, useTransport] = createPart<Transport>('transport')
