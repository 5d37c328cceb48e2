import { createPart } from '../../bridge/page/createPart.ts'

/** Songs for an empty library; where they come from belongs to the feature that provides this part. */
export const [DemoSongsContext, useDemoSongs] = createPart<{
  /** Says what came of it, and opens the first new one. */
  downloadDemoSongs(): void
}>('demo songs')
