import { useCore } from '../../bridge/page/core.ts'
import { useValue } from '../../bridge/page/useValue.ts'

/** The families that a musician can choose; undefined until they have arrived. */
export const useFontChoices = () => useValue(useCore().fonts.fontChoices)
