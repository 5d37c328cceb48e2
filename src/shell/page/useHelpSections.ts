import type { ComponentType } from 'react'
import { createPart } from '../../bridge/page/createPart.ts'

/** What features add to the help in the preferences. */
export const [HelpSectionsContext, useHelpSections] = createPart<{
  readonly helpSections: readonly ComponentType[]
}>('help sections')
