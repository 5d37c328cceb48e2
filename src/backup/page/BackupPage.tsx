/*
 * Lays out the ways to make a backup and to bring a library back: two cards for files that the
 * user handles, then the libraries replaced by a restore, the automatic copies and the place of
 * the database. The actions come from useBackups, while the lists and the progress are values of
 * the core that the page follows. Each of the two lists is a component of its own that draws
 * nothing when it has no entries.
 */
import ArchiveRestore from 'lucide-react/icons/archive-restore'
import Save from 'lucide-react/icons/save'
import { useCore } from '../../bridge/page/core.ts'
import { useValue } from '../../bridge/page/useValue.ts'
import type { EarlierLibrary } from '../../db/core/earlierLibraries.ts'
import { languageTag } from '../../l10n/model/locales.ts'
import type { Messages } from '../../l10n/model/messages.ts'
import { useMessages } from '../../l10n/page/useMessages.ts'
import css from '../../shell/page/SettingsPage.module.css'
import { ActionCard } from '../../ui/page/ActionCard.tsx'
import { Button } from '../../ui/page/Button.tsx'
import { ListRow } from '../../ui/page/ListRow.tsx'
import { Section } from '../../ui/page/Section.tsx'
import { useRunning } from '../../ui/page/useRunning.ts'
import type { AutoBackupEntry } from '../model/autoBackupEntry.ts'
import { LibraryPlace } from './LibraryPlace.tsx'
import { useBackups } from './useBackups.ts'

/** The library as one file, out and in again, and the copies that are there already. */
export function BackupPage() {
  const t = useMessages()
  const { createBackup, restoreBackup } = useBackups()
  const { backup } = useCore()
  // Any progress at all, even 0 of some total, makes both cards busy, so that neither a backup nor
  // a restore is started from here while one runs. The loose comparison takes null and undefined
  // alike as idle.
  const isBusy = useValue(backup.progress) != null
  // Starting a restore through this wrapper marks the restore card as busy from the press on,
  // before the core reports any progress.
  const [isReading, restore] = useRunning(restoreBackup)
  return (
    <div className={css.page}>
      <ActionCard
        icon={Save}
        title={t('Create backup')}
        description={t(
          'Save your whole library — songs and your app settings — to one portable file you can keep safe or move to another device.',
        )}
        buttonLabel={`${t('Backup')}…`}
        busy={isBusy}
        onPress={createBackup}
      />
      <ActionCard
        icon={ArchiveRestore}
        title={t('Restore from backup')}
        description={t(
          'Load your library back from a backup file. You can also choose to bring back the app settings it contains.',
        )}
        buttonLabel={`${t('Restore')}…`}
        busy={isReading || isBusy}
        onPress={restore}
      />
      <EarlierLibraries />
      <AutoBackupSection />
      <LibraryPlace />
    </div>
  )
}

function EarlierLibraries() {
  const t = useMessages()
  const { returnToBefore } = useBackups()
  // A value that is not there yet counts as an empty list, so the section stays away instead of
  // showing a heading with nothing below it.
  const libraries = useValue(useCore().backup.earlierLibraries) ?? []
  if (libraries.length === 0) return null
  // The row's title has the date, so this gives the time alone and adds the songs if their number
  // is known. The check is for undefined and not for falsiness: a library with 0 songs still says
  // so.
  const describe = ({ replacedAt, songs }: EarlierLibrary) => {
    const time = new Date(replacedAt).toLocaleTimeString(languageTag(t.locale), { timeStyle: 'short' })
    return songs === undefined ? time : `${time} • ${t('{count} songs', 'layout', { count: songs })}`
  }
  return (
    <Section title={t('BEFORE A RESTORE')}>
      <p className={css.note}>
        {t('What a restore has replaced is kept here, with its sheets. You can go back to it.')}
      </p>
      {libraries.map((library) => (
        <ListRow
          key={library.number}
          title={new Date(library.replacedAt).toLocaleDateString(languageTag(t.locale))}
          detail={describe(library)}
          trailing={<Button onClick={() => returnToBefore(library)}>{`${t('Go back')}…`}</Button>}
        />
      ))}
    </Section>
  )
}

/**
 * Keyed by every reason of an entry, so a new reason does not compile until it has a title here.
 * Only "update" uses the version, which is empty for the other two. A file named
 * vellario_v2.1.0_20240501T1345.db is listed as "v2.1.0" with the detail "2024-05-01 13:45".
 */
const titles: Readonly<Record<AutoBackupEntry['reason'], (t: Messages, version: string) => string>> = {
  update: (_, version) => `v${version}`,
  repair: (t) => t('Removed by a repair'),
  catchUp: (t) => t('Before a repair'),
}

function AutoBackupSection() {
  const t = useMessages()
  const { confirmAutoBackupRestore } = useBackups()
  // These entries are read from file names, and their date is already text in its final form, so
  // it is shown as it is and not formatted for the language as in the section above.
  const backups = useValue(useCore().backup.automatic) ?? []
  if (backups.length === 0) return null
  return (
    <Section title={t('AUTOMATIC BACKUPS')}>
      <p className={css.note}>
        {t('A backup is created automatically each time you update to a new version.')}{' '}
        {t('So is one before the library of another device takes the place of this one.')}
      </p>
      {backups.map((backup) => (
        <ListRow
          key={backup.name}
          title={titles[backup.reason](t, backup.version)}
          detail={backup.date}
          trailing={<Button onClick={() => confirmAutoBackupRestore(backup)}>{t('Restore')}</Button>}
        />
      ))}
    </Section>
  )
}
