import type { ReadonlySignal } from '@preact/signals-core'
import { createPart } from '../../bridge/page/createPart.ts'
import type { BuildFacts } from '../../log/model/buildFacts.ts'

export const [AboutContext, useAbout] = createPart<{
  /** Absent until somebody has looked, and where the core did not say. */
  readonly build: ReadonlySignal<BuildFacts | undefined>
}>('about')
