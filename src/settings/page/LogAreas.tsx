import { useCore } from '../../bridge/page/core.ts'
import { useValue } from '../../bridge/page/useValue.ts'
import { useMessages } from '../../l10n/page/useMessages.ts'
import { Button } from '../../ui/page/Button.tsx'
import { Section } from '../../ui/page/Section.tsx'
import { SwitchRow } from '../../ui/page/SwitchRow.tsx'
import { useAppMaintenance } from './useAppMaintenance.ts'

/** What the advanced log follows. Areas of features that are still to come are left out. */
export function LogAreas() {
  const t = useMessages()
  const { followLogArea, followAllLogAreas } = useAppMaintenance()
  const followed = useValue(useCore().logAreas.followed)
  const areas = {
    general: t('General', 'log category'),
    editor: t('Editor'),
    chordproParser: t('ChordPro parser'),
    chordproRenderer: t('ChordPro renderer'),
    pdfExport: t('PDF export'),
    fileImport: t('File import'),
    fileExport: t('File export'),
    backupRestore: t('Backup / restore'),
    songlist: t('Songlist (filter, tags)'),
    setlist: t('Setlist'),
  }
  return (
    <Section
      title={t('Advanced log areas')}
      actions={
        <>
          <Button look="quiet" onClick={() => followAllLogAreas(true)}>
            {t('All')}
          </Button>
          <Button look="quiet" onClick={() => followAllLogAreas(false)}>
            {t('None', 'log areas')}
          </Button>
        </>
      }
    >
      {Object.entries(areas).map(([area, label]) => (
        <SwitchRow
          key={area}
          label={label}
          checked={followed?.includes(area) ?? true}
          onChange={(isFollowed) => followLogArea(area, isFollowed)}
        />
      ))}
    </Section>
  )
}
