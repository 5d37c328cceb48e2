/*
 * Registers the backup page in the settings and hands one set of backup actions to the screens
 * through a context.
 */
import HardDriveDownload from 'lucide-react/icons/hard-drive-download'
import { lazyScreen } from '../../shell/page/lazyScreen.tsx'
import { type PageFeature, part } from '../../shell/page/pageFeature.ts'
import { createBackups } from './createBackups.tsx'
import { BackupsContext } from './useBackups.ts'

/**
 * The import stands inside the callback, so the page's code loads only when lazyScreen calls it.
 */
const BackupPage = lazyScreen(async () => (await import('./BackupPage.tsx')).BackupPage)

/** The library in one file, and back. */
export function createBackupFeature(needs: Parameters<typeof createBackups>[0]) {
  return {
    parts: [part(BackupsContext, createBackups(needs))],
    settingsPages: [
      { name: 'backup', icon: HardDriveDownload, label: (t) => t('Backup / restore'), Page: BackupPage },
    ],
  } satisfies PageFeature
}
