import type { ComponentType } from 'react'
import { createPart } from '../../bridge/page/createPart.ts'

/** What a newcomer can try, below the ways to a first song. It belongs to the feature that provides this part. */
export const [FirstStepsContext, useFirstSteps] = createPart<{ readonly FirstSteps: ComponentType }>(
  'first steps',
)
