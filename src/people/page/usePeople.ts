/*
 * Creates the PeopleContext and usePeople pair, typed to the people actions.
 */
import { createPart } from '../../bridge/page/createPart.ts'
import type { PeopleActions } from './createPeopleActions.tsx'

export const [PeopleContext, usePeople] = createPart<PeopleActions>('people')
