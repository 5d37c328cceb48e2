/*
 * Makes the pair through which page parts share the live actions together with the session's
 * status signal.
 */
import type { ReadonlySignal } from '@preact/signals-core'
import { createPart } from '../../bridge/page/createPart.ts'
import type { LiveStatus } from '../model/liveSession.ts'
import type { LiveActions } from './createLiveActions.tsx'

export const [LiveContext, useLive] = createPart<
  LiveActions & { readonly status: ReadonlySignal<LiveStatus> }
>('live session')
