/** What the user switches on and off. */
export type LogCategory = string

/** In the order in which they are offered; what later features add comes behind. The names are stored. */
export const logCategories: LogCategory[] = [
  'general',
  'editor',
  'chordproParser',
  'chordproRenderer',
  'pdfExport',
  'fileImport',
  'fileExport',
  'backupRestore',
  'songlist',
  'setlist',
  'band',
  'midi',
  'osc',
  'dmx',
  'networking',
  'controls',
  'media',
  'wlanSync',
]

export type LogTier = 'essential' | 'basic' | 'advanced'

export const syncDebugLogLevels = ['none', 'basic', 'advanced'] as const

export type SyncDebugLogLevel = (typeof syncDebugLogLevels)[number]

const categoryByArea = new Map<string, LogCategory>()

/** The areas of the log that a feature writes to, under the name by which the musician switches them on and off. */
export function defineLogCategory(category: LogCategory, ...areas: string[]): void {
  if (!logCategories.includes(category)) logCategories.push(category)
  for (const area of areas) categoryByArea.set(area, category)
}

export function logCategoryForArea(area: string): LogCategory {
  return categoryByArea.get(area) ?? 'general'
}
