import FileWarning from 'lucide-react/icons/file-warning'
import { useCore } from '../../bridge/page/core.ts'
import { useValue } from '../../bridge/page/useValue.ts'
import { languageTag } from '../../l10n/model/locales.ts'
import type { Messages } from '../../l10n/model/messages.ts'
import { useMessages } from '../../l10n/page/useMessages.ts'
import { Button } from '../../ui/page/Button.tsx'
import { ListRow } from '../../ui/page/ListRow.tsx'
import { Section } from '../../ui/page/Section.tsx'
import { useRunning } from '../../ui/page/useRunning.ts'
import { useSync } from './useSync.ts'

/** What has no title of its own is named by its kind. */
const kinds: Readonly<Record<string, (t: Messages) => string>> = {
  songs: (t) => t('Songs', 'library'),
  setlists: (t) => t('Setlists', 'general'),
  setlist_songs: (t) => t('Setlist entries', 'kind of data'),
  song_tags: (t) => t('Song tags'),
  display_layouts: (t) => t('Display layouts'),
}

/** The changes that the server did not take, and another try. They are safe on this device. */
export function GivenUpChanges() {
  const t = useMessages()
  const changes = useValue(useCore().sync.givenUpChanges)
  const { retryGivenUpChanges } = useSync()
  const [isRetrying, retry] = useRunning(retryGivenUpChanges)
  if (!changes?.length) return null
  return (
    <Section
      title={t('{count} changes could not be uploaded.', { count: changes.length })}
      actions={
        <Button busy={isRetrying} onClick={retry}>
          {t('Retry all')}
        </Button>
      }
    >
      {changes.map(({ id, title, table, movedAt }) => (
        <ListRow
          key={id}
          icon={FileWarning}
          title={title ?? kinds[table]?.(t) ?? t('Other data')}
          detail={new Date(movedAt).toLocaleString(languageTag(t.locale), {
            dateStyle: 'medium',
            timeStyle: 'short',
          })}
        />
      ))}
    </Section>
  )
}
