import { compactTimestamp } from '../../db/model/compactTimestamp.ts'

export const manifestName = 'manifest.json'
export const preferencesName = 'preferences.json'
export const databaseName = 'vellario.db'
const backupExtension = '.vlbk'

/** Where a restore or a backup is. */
export type BackupStage = 'database' | 'attachments' | 'audio'

/** Folders beside the database that a backup carries under the same names, each in one of the app's two folders. */
export const storageAreas = [
  { name: 'song_attachments', root: 'support', stage: 'attachments' },
  { name: 'audio_imports', root: 'support', stage: 'audio' },
  { name: 'synced_audio', root: 'documents', stage: 'audio' },
] as const

export type StorageArea = (typeof storageAreas)[number]

export const backupFileName = (now: number): string =>
  `vellario_backup_${compactTimestamp(now).replace(/^(.+)(..)(..)T.*/, '$1-$2-$3')}${backupExtension}`

export const manifestText = (now: number, appVersion: string, hasAudio: boolean): string =>
  JSON.stringify({
    format: 'vlbk',
    version: 1,
    created_at: new Date(now).toISOString(),
    app_version: appVersion,
    has_preferences: true,
    has_audio: hasAudio,
  })

/** `undefined` when it is not that of a backup. */
export function readManifest(text: string): { readonly hasAudio: boolean } | undefined {
  try {
    const { format, has_audio } = JSON.parse(text) ?? {}
    return format === 'vlbk' ? { hasAudio: has_audio === true } : undefined
  } catch {
    return undefined
  }
}
