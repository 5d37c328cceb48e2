/*
 * Warns that a song's fonts are not downloaded and offers to fetch them. The banner counts and
 * lists the given families, and its button hands each one to the font shelf while useRunning
 * supplies the busy state. Nothing here hides the banner: the caller decides when it is shown.
 */
import Download from 'lucide-react/icons/download'
import { useFontShelf } from '../../fonts/page/useFontShelf.ts'
import { useMessages } from '../../l10n/page/useMessages.ts'
import { Banner } from '../../ui/page/Banner.tsx'
import { Button } from '../../ui/page/Button.tsx'
import { useRunning } from '../../ui/page/useRunning.ts'

/** Songs from elsewhere name fonts that are not here: others stand in for them until they are fetched. */
export function MissingFonts({ families }: { families: readonly string[] }) {
  const t = useMessages()
  const { downloadFontFamily } = useFontShelf()
  const [isDownloading, download] = useRunning(async () => {
    // Awaiting inside the loop fetches one family at a time, in the order listed. A rejected
    // download ends the loop, so the families after it are not tried.
    for (const family of families) await downloadFontFamily(family)
  })
  return (
    <Banner
      tone="warning"
      actions={
        <Button look="quiet" icon={Download} busy={isDownloading} onClick={download}>
          {t('Download', 'general')}
        </Button>
      }
    >
      {t("{count} fonts this song uses aren't downloaded yet.", { count: families.length })}{' '}
      {families.join(', ')}
    </Banner>
  )
}
