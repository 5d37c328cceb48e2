/*
 * Reads the settled style of the open song once and hands the same object to each built-in group
 * of settings, so that they all draw the same state. The groups get no callback from here and have
 * to write their changes themselves. Sections contributed by other features stand first and take
 * no style. The id of a FormatSection is the key under which its open state is remembered, so
 * changing one makes the remembered state miss it.
 */
import { useValue } from '../../bridge/page/useValue.ts'
import { useMessages } from '../../l10n/page/useMessages.ts'
import { useSongStyle } from '../../viewer/page/useSongStyle.ts'
import { AppearanceSettings } from './AppearanceSettings.tsx'
import { DiagramSettings } from './DiagramSettings.tsx'
import { FontSettings } from './FontSettings.tsx'
import { FormatSection } from './FormatSection.tsx'
import { IndentSettings } from './IndentSettings.tsx'
import { LayoutSettings } from './LayoutSettings.tsx'
import { SectionColors } from './SectionColors.tsx'
import { SongSections } from './SongSections.tsx'
import { VisibilitySettings } from './VisibilitySettings.tsx'

/** The look of the open song, group by group. */
export function FormatPane() {
  const t = useMessages()
  // Subscribes the whole pane, so a new settled style draws the open groups again.
  const style = useValue(useSongStyle().settledSongStyle)
  return (
    <>
      <SongSections />
      <FormatSection id="appearance" title={t('Appearance', 'song view')}>
        <AppearanceSettings style={style} />
      </FormatSection>
      <FormatSection id="chord-diagrams" title={t('Chord diagrams', 'general')}>
        <DiagramSettings style={style} />
      </FormatSection>
      <FormatSection id="visibility" title={t('Visibility')}>
        <VisibilitySettings style={style} />
      </FormatSection>
      <FormatSection id="indent" title={t('Indentation')}>
        <IndentSettings style={style} />
      </FormatSection>
      <FormatSection id="fonts" title={t('Fonts', 'song view')}>
        <FontSettings style={style} />
      </FormatSection>
      <FormatSection id="section-colors" title={t('Section colors')}>
        <SectionColors style={style} />
      </FormatSection>
      <FormatSection id="layouts" title={t('Layouts')}>
        <LayoutSettings style={style} />
      </FormatSection>
    </>
  )
}
