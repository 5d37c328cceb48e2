import type { ReadonlySignal } from '@preact/signals-core'
import { createPart } from '../../bridge/page/createPart.ts'

export const [AboutContext, useAbout] = createPart<{
  /** Empty until somebody has looked, and where the core did not say. */
  readonly version: ReadonlySignal<string>
}>('about')
