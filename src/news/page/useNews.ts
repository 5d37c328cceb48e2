/*
 * Pairs the context that carries the news actions with its hook.
 */
import { createPart } from '../../bridge/page/createPart.ts'
import type { News } from './createNewsActions.tsx'

export const [NewsContext, useNews] = createPart<News>('news')
