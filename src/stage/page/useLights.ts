/*
 * Gives the screens the light control through a context and its hook.
 */
import { createPart } from '../../bridge/page/createPart.ts'
import type { LightControl } from './createLightControl.tsx'

export const [LightsContext, useLights] = createPart<LightControl>('lights')
