/*
 * Makes the typed context and hook that hand out the metronome.
 */
import { createPart } from '../../bridge/page/createPart.ts'
import type { Metronome } from './createMetronome.ts'

export const [MetronomeContext, useMetronome] = createPart<Metronome>('metronome')
