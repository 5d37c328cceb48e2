import type { ComponentType } from 'react'
import { createPart } from '../../bridge/page/createPart.ts'

/** How a song that is played from a setlist leads to the others. */
interface SetlistSteps {
  /** Shows where the setlist is; draws nothing when none is played. */
  readonly SetlistBar: ComponentType
  stepSetlistEntry(delta: 1 | -1): unknown
}

export const [SetlistStepsContext, useSetlistSteps] = createPart<SetlistSteps>('setlist steps')
