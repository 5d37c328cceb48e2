/*
 * Describes what the printing functions share.
 */
import type { Log } from '../../log/core/log.ts'
import type { Clock } from '../../platform/clock.ts'
import type { Workers } from '../../platform/workers.ts'
import type { SentPrintSettings } from '../model/songToPrint.ts'
import type { PrintedFiles } from './printedFiles.ts'
import type { PrintFonts } from './printFonts.ts'

/** What all printing needs. */
export interface PrintShop extends PrintedFiles {
  readonly clock: Clock
  readonly workers: Workers
  readonly log: Pick<Log, 'logBasic'>
  /**
   * Fonts and settings are functions, so that they can be asked for anew at each print.
   */
  readonly fonts: () => PrintFonts
  readonly settings: () => SentPrintSettings
}
