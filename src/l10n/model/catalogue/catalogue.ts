import { accountTexts } from './accountTexts.ts'
import { audioTexts } from './audioTexts.ts'
import { backupTexts } from './backupTexts.ts'
import { bandTexts } from './bandTexts.ts'
import { chordsTexts } from './chordsTexts.ts'
import { editorTexts } from './editorTexts.ts'
import { generalTexts } from './generalTexts.ts'
import { helpTexts } from './helpTexts.ts'
import { instrumentTexts } from './instrumentTexts.ts'
import { libraryTexts } from './libraryTexts.ts'
import { lightingTexts } from './lightingTexts.ts'
import { printTexts } from './printTexts.ts'
import { setlistTexts } from './setlistTexts.ts'
import { settingsTexts } from './settingsTexts.ts'
import { songViewTexts } from './songViewTexts.ts'
import { stageTexts } from './stageTexts.ts'
import { syncTexts } from './syncTexts.ts'
import { transferTexts } from './transferTexts.ts'

/**
 * Every text of the app. To add one, write it as a new line into the file of its topic, or into countedTexts
 * when its wording depends on a number.
 *
 * A text that reads differently elsewhere in other languages carries its role: 'Reset|tuner' is called as
 * t('Reset', 'tuner'). Page and core import only the type of this list: English needs no data but the counted texts.
 */
export const catalogue = [
  ...accountTexts,
  ...audioTexts,
  ...backupTexts,
  ...bandTexts,
  ...chordsTexts,
  ...editorTexts,
  ...generalTexts,
  ...helpTexts,
  ...instrumentTexts,
  ...libraryTexts,
  ...lightingTexts,
  ...printTexts,
  ...setlistTexts,
  ...settingsTexts,
  ...songViewTexts,
  ...stageTexts,
  ...syncTexts,
  ...transferTexts,
] as const
