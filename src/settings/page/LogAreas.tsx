/*
 * Shows a switch for each area of the log, with two buttons that follow all or none. The rows come
 * from an object of area keys and labels, and the checked state comes from the core's list of
 * followed areas. Presses go to useAppMaintenance, and this component keeps no copy of the
 * selection.
 */
import { useCore } from '../../bridge/page/core.ts'
import { useValue } from '../../bridge/page/useValue.ts'
import { useMessages } from '../../l10n/page/useMessages.ts'
import { usePreference } from '../../state/page/usePreference.ts'
import { Button } from '../../ui/page/Button.tsx'
import { Section } from '../../ui/page/Section.tsx'
import { SwitchRow } from '../../ui/page/SwitchRow.tsx'
import { useAppMaintenance } from './useAppMaintenance.ts'

/** What the advanced log follows. Areas of hidden features are left out, and keep what was chosen for them. */
export function LogAreas() {
  const t = useMessages()
  const { followLogArea, followAllLogAreas } = useAppMaintenance()
  // While this is undefined, every row shows as on. An empty list is different: it contains no
  // area, so every row shows as off.
  const followed = useValue(useCore().logAreas.followed)
  // The keys are what the followed list is searched for and what followLogArea receives, so
  // renaming one cuts it off from earlier choices. The rows appear in the order written here.
  // Spreading false adds no key, which is how the areas of hidden features drop out.
  const areas = {
    general: t('General', 'log category'),
    ...(usePreference('bandsFeatureEnabled') && { band: t('Band') }),
    networking: t('Networking'),
    songlist: t('Songlist (filter, tags)'),
    setlist: t('Setlist'),
    controls: t('Controls (footswitch)'),
    midi: t('MIDI'),
    ...(usePreference('oscFeatureEnabled') && { osc: t('OSC') }),
    ...(usePreference('dmxFeatureEnabled') && { dmx: t('DMX') }),
    media: t('Media (linked audio)'),
    wlanSync: t('WLAN sync'),
    fileImport: t('File import'),
    fileExport: t('File export'),
    backupRestore: t('Backup / restore'),
    editor: t('Editor'),
    chordproParser: t('ChordPro parser'),
    chordproRenderer: t('ChordPro renderer'),
    pdfExport: t('PDF export'),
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
