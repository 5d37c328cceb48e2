/*
 * Gives components the tips that createTourFeature puts in the context.
 */
import { createPart } from '../../bridge/page/createPart.ts'
import type { Tips } from './createTips.ts'

export const [TipsContext, useTips] = createPart<Tips>('tips')
