/*
 * Makes the context and the hook that share one SheetScreen.
 */
import { createPart } from '../../bridge/page/createPart.ts'
import type { SheetScreen } from './createSheetScreen.ts'

export const [SheetScreenContext, useSheetScreen] = createPart<SheetScreen>('sheet screen')
