/*
 * Shows the downloaded families with the space they take, and offers to browse for more, to
 * complete one or to delete them. The list comes from the core's stored fonts, and the actions go
 * through the font shelf; nothing is kept here, so the page changes when the stored fonts do.
 * Shipped families don't appear, as they are not among the stored ones.
 */
import Download from 'lucide-react/icons/download'
import Plus from 'lucide-react/icons/plus'
import Trash2 from 'lucide-react/icons/trash-2'
import { useCore } from '../../bridge/page/core.ts'
import { useValue } from '../../bridge/page/useValue.ts'
import { useMessages } from '../../l10n/page/useMessages.ts'
import { byteSize } from '../../ui/model/byteSize.ts'
import { Button } from '../../ui/page/Button.tsx'
import { IconButton } from '../../ui/page/IconButton.tsx'
import { ListRow } from '../../ui/page/ListRow.tsx'
import { Section } from '../../ui/page/Section.tsx'
import { useRunning } from '../../ui/page/useRunning.ts'
import type { StoredFont } from '../core/downloadedFonts.ts'
import { FontSample } from './FontSample.tsx'
import css from './FontsPage.module.css'
import { useFontShelf } from './useFontShelf.ts'

/** The families that were downloaded, and the way to more. */
export function FontsPage() {
  const t = useMessages()
  const { pickFontFamilyDialog, deleteAllDownloadedFonts } = useFontShelf()
  // Until the value arrives the page looks as if nothing were stored: no button to delete all, and
  // the note that there are no fonts yet.
  const stored = useValue(useCore().fonts.storedFonts) ?? []
  // Sums the sizes that the core reports for each family, whatever number of styles it has.
  const bytes = stored.reduce((sum, font) => sum + font.bytes, 0)
  return (
    <Section title={t('Downloaded Fonts')}>
      <div className={css.tools}>
        <Button icon={Plus} onClick={pickFontFamilyDialog}>
          {t('Browse')}
        </Button>
        {stored.length > 0 && (
          <Button icon={Trash2} look="danger" onClick={deleteAllDownloadedFonts}>
            {t('Delete all', 'general')}
          </Button>
        )}
      </div>
      <p className={css.note}>
        {stored.length > 0
          ? t('Disk usage: {size}', { size: byteSize(bytes) })
          : t('No downloaded fonts yet')}
      </p>
      {stored.map((font) => (
        <StoredFontRow key={font.name} font={font} />
      ))}
    </Section>
  )
}

/**
 * One downloaded family, drawn in its own letters without waiting for a sample, since a stored
 * font is installed.
 */
function StoredFontRow({ font: { name, missingVariants } }: { font: StoredFont }) {
  const t = useMessages()
  const { downloadFontFamily, deleteDownloadedFontFamily } = useFontShelf()
  // The same call as for a first download: given a family that is already stored, the core asks
  // only for the styles it lacks.
  const [isDownloading, download] = useRunning(() => downloadFontFamily(name))
  const labels = { regular: 'Regular', bold: t('Bold'), italic: t('Italic'), boldItalic: t('Bold Italic') }
  // Missing italic and bold italic give 'Italic, Bold Italic' in English. With nothing missing the
  // text is empty and so falsy, which hides both the detail and the button that fetches the rest.
  const styles = missingVariants.map((style) => labels[style]).join(', ')
  return (
    <ListRow
      title={<FontSample family={name} isInstalled />}
      detail={styles && <span className={css.missing}>{t('Missing styles: {styles}', { styles })}</span>}
      trailing={
        <>
          {styles && (
            <IconButton
              icon={Download}
              label={t(
                'Fetch the styles that failed to download — until they arrive, text set in one of them silently renders in the regular style',
              )}
              busy={isDownloading}
              onClick={download}
            />
          )}
          <IconButton
            icon={Trash2}
            label={t('Remove downloaded font from Versaloom')}
            onClick={() => deleteDownloadedFontFamily(name)}
          />
        </>
      }
    />
  )
}
