import { createPart } from '../../bridge/page/createPart.ts'
import type { Actions } from '../../ui/page/notices.ts'

/** What a band's setlist lacks on this device; the feature that provides this part knows where to ask. */
export const [MissingSongsContext, useMissingSongs] =
  createPart<Actions<{ fetchMissingSongs(bandId: string): void }>>('missing songs')
