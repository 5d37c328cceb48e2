/*
 * Offers the place of the chord diagrams, their size and a button for their finer appearance. The
 * position is written straight through `changeSongStyle`, the sizes go through `StyleSlider`, and
 * the button only calls `chooseDiagramStyle` of the look panel. The size slider for inline
 * diagrams depends on the text of the open song.
 */
import Palette from 'lucide-react/icons/palette'
import { useValue } from '../../bridge/page/useValue.ts'
import { useMessages } from '../../l10n/page/useMessages.ts'
import type { SongDisplayStyle } from '../../song/model/songDisplayStyle.ts'
import { Button } from '../../ui/page/Button.tsx'
import { Select } from '../../ui/page/Select.tsx'
import { SettingRow } from '../../ui/page/SettingRow.tsx'
import { Tooltip } from '../../ui/page/Tooltip.tsx'
import { useSongScreen } from '../../viewer/page/useSongScreen.ts'
import { useSongStyle } from '../../viewer/page/useSongStyle.ts'
import { StyleSlider } from './StyleSlider.tsx'
import { useLookPanel } from './useLookPanel.ts'

/** Where the pictures of a song's chords stand, and how large they are. */
export function DiagramSettings({ style }: { style: SongDisplayStyle }) {
  const t = useMessages()
  const { openSong } = useSongScreen()
  const { changeSongStyle } = useSongStyle()
  const { chooseDiagramStyle } = useLookPanel()
  // Looks for a directive such as "{chord: C" or "{ Chord C" in any case. The colon or blank after
  // the word is needed so that "{chords" does not count, and "{chorus" fails already at the fifth
  // letter. Without an open song the empty text matches nothing and the slider stays hidden.
  const hasOwnDiagrams = /\{\s*chord[:\s]/i.test(useValue(openSong)?.chordproText ?? '')
  // Both sliders share the range from half to double size. `as const` keeps `kind` the literal
  // 'percent'; spread as a plain string, it would no longer fit a prop that takes only certain
  // words.
  const percent = { kind: 'percent', minimum: 0.5, maximum: 2 } as const
  return (
    <>
      <SettingRow label={t('Position', 'song view')}>
        <Select
          label={t('Where chord diagrams are placed on the page.')}
          options={[
            { value: 'off', label: t('Off', 'chord diagrams') },
            { value: 'topOfEachLine', label: t('Above the lines') },
            { value: 'top', label: t('Above the song') },
            { value: 'rightSide', label: t('Right of the song') },
            { value: 'leftSide', label: t('Left of the song') },
          ]}
          value={style.chordChartPosition}
          onChange={(chordChartPosition) => changeSongStyle({ chordChartPosition })}
        />
      </SettingRow>
      <StyleSlider
        label={t('Diagram size', 'song view')}
        help={t('Size of the chord-diagram boxes.')}
        {...percent}
        value={style.chordDiagramScale}
        change={(chordDiagramScale) => ({ chordDiagramScale })}
      />
      {hasOwnDiagrams && (
        <StyleSlider
          label={t('Inline diagram size', 'song view')}
          help={t('Size of diagrams from inline chord directives.')}
          {...percent}
          value={style.inlineChordDirectiveScale}
          change={(inlineChordDirectiveScale) => ({ inlineChordDirectiveScale })}
        />
      )}
      <Tooltip text={t('Edit diagram colours, frame and chord-name font.')}>
        <Button icon={Palette} onClick={chooseDiagramStyle}>
          {t('Diagram appearance')}
        </Button>
      </Tooltip>
    </>
  )
}
