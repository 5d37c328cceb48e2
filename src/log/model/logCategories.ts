/** What the user switches on and off; the names are stored. */
export const logCategories = [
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
] as const

export type LogCategory = (typeof logCategories)[number]

export type LogTier = 'essential' | 'basic' | 'advanced'

export const syncDebugLogLevels = ['none', 'basic', 'advanced'] as const

export type SyncDebugLogLevel = (typeof syncDebugLogLevels)[number]

const areasByCategory: Partial<Record<LogCategory, readonly string[]>> = {
  editor: ['editor'],
  chordproParser: ['chordpro_parser'],
  chordproRenderer: ['chordpro_renderer', 'chordpro_plan'],
  pdfExport: ['pdf_export', 'help_pdf'],
  fileImport: ['import_song', 'import_chord'],
  fileExport: ['chordpro_export'],
  backupRestore: ['backup', 'restore', 'auto_restore', 'auto_backup'],
  songlist: ['song', 'chord_seed'],
  setlist: ['setlist'],
  band: ['band', 'band_member'],
  midi: ['midi'],
  osc: ['osc'],
  dmx: ['dmx'],
  networking: ['sync', 'decryptRow', 'pull', 'e2ee_probe', 'library_repair', 'device_registry'],
  controls: ['footswitch', 'keyboard'],
  media: ['media'],
  wlanSync: ['lan_sync'],
}

const categoryByArea = new Map(
  Object.entries(areasByCategory).flatMap(([category, areas]) =>
    areas.map((area) => [area, category as LogCategory] as const),
  ),
)

export function logCategoryForArea(area: string): LogCategory {
  return categoryByArea.get(area) ?? 'general'
}
