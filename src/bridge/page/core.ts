import type { Core } from '../../app/core/core.ts'
import type { Connection } from './connection.ts'
import { createPart } from './createPart.ts'
import { createRemote, type Remote, type Visible } from './remote.ts'

/** Everything that the features of the core offer to a page. */
export type RemoteCore = Remote<Core['offered']>

export const createRemoteCore = (connection: Connection): RemoteCore =>
  createRemote<Core['offered']>(connection)

/**
 * The live values of the core, for screens: `useValue(useCore().chords.customChordTunings)`. Its operations are not
 * among them: a control calls an action, and nothing that a musician asks for fails in silence.
 */
export const [CoreContext, useCore] = createPart<Visible<RemoteCore>>('core')
