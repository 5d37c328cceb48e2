/*
 * Lays out the settings for importing and exporting songs: switches that are tied to a preference
 * by its name, and rows with a button that starts an action. The page keeps no state of its own
 * and does no work itself; the hooks supply the actions, and the results are told elsewhere.
 */
import FileOutput from 'lucide-react/icons/file-output'
import RotateCcw from 'lucide-react/icons/rotate-ccw'
import { useMessages } from '../../l10n/page/useMessages.ts'
import { useSongExport } from '../../library/page/useSongExport.ts'
import { PreferenceSwitch } from '../../state/page/PreferenceSwitch.tsx'
import { Button } from '../../ui/page/Button.tsx'
import { SettingRow } from '../../ui/page/SettingRow.tsx'
import { useImporter } from './useImporter.ts'

/** How songs come in, and how they are written out. */
export function TransferPage() {
  const t = useMessages()
  // Importing asks for its options unless the stored preferences say that the dialog is to be
  // skipped. Resetting makes it ask again, and concerns neither the switches above nor songs that
  // are already in the library.
  const { resetImportDefaults } = useImporter()
  // Takes no argument here, so the page hands none of the switches on to the export. A new export
  // option needs more than a further switch on this page.
  const { exportLibrary } = useSongExport()
  return (
    <>
      <PreferenceSwitch
        name="autoDetectedKeyExport"
        label={t('Export auto-detected key')}
        help={t(
          'When exporting ChordPro, also write the automatically detected key as a key directive for songs that have no explicit key. Songs that already carry a key always keep it.',
        )}
      />
      <PreferenceSwitch
        name="keyPlacementTrailing"
        label={t('Put the key at the end')}
        help={t(
          'Place the key directive — with capo, tempo, play time and transpose — after the song body instead of at the top, so the title and artist stay on the first lines. Applies to ChordPro exports and to the lines the app writes back into the song text.',
        )}
      />
      <PreferenceSwitch
        name="exportArchivedSongs"
        label={t('Export archived songs')}
        help={t(
          "Off (default): the ChordPro export contains only the songs visible in your library. On: archived songs are also exported, in a separate 'archived' folder inside the .zip. Deleted songs are never exported.",
        )}
      />
      <SettingRow
        label={t('Export library as ChordPro (.zip)')}
        help={t(
          'Writes every song in your library into one .zip of ChordPro files. Sheet songs backed by a PDF or image are skipped — use a backup for those.',
        )}
      >
        <Button icon={FileOutput} onClick={exportLibrary}>
          {t('Export…')}
        </Button>
      </SettingRow>
      <SettingRow
        label={t('Reset import defaults')}
        help={t('Show the import options dialog again the next time you import files.')}
      >
        <Button icon={RotateCcw} onClick={resetImportDefaults}>
          {t('Reset', 'import defaults')}
        </Button>
      </SettingRow>
    </>
  )
}
