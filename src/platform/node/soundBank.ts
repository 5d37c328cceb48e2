/*
 * Finds the installed sound bank, or gives undefined without one.
 */
import { existsSync } from 'node:fs'

/** Where Debian puts it. */
const installed = '/usr/share/sounds/sf3/FluidR3Mono_GM.sf3'

export const locateSoundBank = (): string | undefined => (existsSync(installed) ? installed : undefined)
