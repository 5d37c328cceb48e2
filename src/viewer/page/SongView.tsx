/*
 * Chooses what the centre of the window shows for the open song: nothing, a hint to select one, a
 * sheet, a chart drawn from its text, or a panel that says why there is none. The song bar stands
 * below in each case except the first. For a chart, the stored text is transposed first, and the
 * chords, the diagrams and the parsed document are all derived from that result, so they agree
 * with each other. The header is left out in theater mode, where the chart receives the title
 * instead.
 */
import Music from 'lucide-react/icons/music'
import { memo, useEffect, useMemo } from 'react'
import { useCore } from '../../bridge/page/core.ts'
import { useValue } from '../../bridge/page/useValue.ts'
import { songViewPreferences } from '../../chart/model/songViewPreferences.ts'
import { SongDocumentView } from '../../chart/page/SongDocumentView.tsx'
import { useChordChoices } from '../../chart/page/useChordChoices.ts'
import { useDrawnStyle } from '../../chart/page/useDrawnStyle.ts'
import { useSongDiagrams } from '../../chart/page/useSongDiagrams.tsx'
import { unusualTuning } from '../../chords/model/chordTunings.ts'
import type { Song } from '../../db/model/tables/songs.ts'
import { useMessages } from '../../l10n/page/useMessages.ts'
import { shownSongKey } from '../../song/model/detectKeyFromChordPro.ts'
import { longestSongText } from '../../song/model/longestSongText.ts'
import { parseChordProCached } from '../../song/model/parseChordProCached.ts'
import { transposeChordProText } from '../../song/model/transposeChordProText.ts'
import { usePreference, usePreferences } from '../../state/page/usePreference.ts'
import { EmptyStatePanel } from '../../ui/page/EmptyStatePanel.tsx'
import { FloatingControlsFade } from './FloatingControlsFade.tsx'
import { fetchSongAhead } from './fetchSongAhead.ts'
import { LeadInSign } from './LeadInSign.tsx'
import { NoPages } from './NoPages.tsx'
import { SheetView } from './SheetView.tsx'
import { SongBar } from './SongBar.tsx'
import { SongDiagramStrip } from './SongDiagramStrip.tsx'
import { SongFallback } from './SongFallback.tsx'
import { SongHeader } from './SongHeader.tsx'
import { SongPane } from './SongPane.tsx'
import css from './SongView.module.css'
import { useChordSelection } from './useChordSelection.ts'
import { useFingeringPicker } from './useFingeringPicker.ts'
import { useSongEditing } from './useSongEditing.ts'
import { useSongScreen } from './useSongScreen.ts'
import { useSongStyle } from './useSongStyle.ts'
import { useTheater } from './useTheater.ts'
import { useTransposition } from './useTransposition.ts'

// Made once, so that they are not drawn again with every song.
const songBar = <SongBar hasSong />
const floatingControls = (
  <>
    <FloatingControlsFade />
    <LeadInSign />
  </>
)

/** The open song in the centre of the window; in theater mode it has the window to itself. */
export function SongView() {
  const t = useMessages()
  const { songs } = useCore()
  const { openSong } = useSongScreen()
  const { theaterMode } = useTheater()
  const song = useValue(openSong)
  const isTheater = useValue(theaterMode)
  // This stands before the returns below, because hooks must run in the same order on each render,
  // with or without a song.
  useEffect(() => fetchSongAhead(songs.song), [songs])
  // Undefined and null are different here: undefined draws nothing at all, not even the bar, while
  // null means that no song is open and shows the hint.
  if (song === undefined) return undefined
  if (song === null) {
    return (
      <div className={css.screen} data-theater={isTheater || undefined}>
        <EmptyStatePanel icon={Music} title={t('Select a song from the list')} />
        <SongBar hasSong={false} />
      </div>
    )
  }

  // The order of the cases matters. A sheet is taken first, whatever text it has. The length is
  // tested before the text goes on to be transposed and parsed, so an overlong one never gets
  // there. Text of nothing but white space counts as empty through `trim`. SheetView has the song
  // as its key and so starts without the pages of the song before; SongFallback has no key and
  // tells songs apart by `songId`.
  return (
    <div
      className={css.screen}
      data-theater={isTheater || undefined}
      onPointerUp={isTheater ? leaveSlider : undefined}
    >
      {!isTheater && <SongHeader isInTrash={song.deletedAt !== null} />}
      {song.songContentKind === 'sheet' ? (
        <SheetView key={song.id} song={song} isTheater={isTheater} />
      ) : (song.chordproText?.length ?? 0) > longestSongText ? (
        <NoPages>
          <EmptyStatePanel icon={Music} title={t('This text is too long to be shown as a song.')} />
        </NoPages>
      ) : song.chordproText?.trim() ? (
        <SongFallback songId={song.id} text={song.chordproText}>
          <SongBodyWithDiagrams
            songId={song.id}
            songKey={song.songKey}
            title={isTheater ? song.title : undefined}
            text={song.chordproText}
            isTheater={isTheater}
          />
        </SongFallback>
      ) : (
        <NoPages>
          <EmptyStatePanel
            icon={Music}
            title={t('No ChordPro content yet.\nPress the edit button to add lyrics and chords.')}
          />
        </NoPages>
      )}
      {songBar}
    </div>
  )
}

/** On stage the next arrow comes from a pedal, not from the hand that has just pulled a slider. */
function leaveSlider(): void {
  // A range input that keeps the focus would take the arrow keys for itself. Only inputs lose it;
  // a focused button or the song view keeps it.
  const focused = document.activeElement
  if (focused instanceof HTMLInputElement) focused.blur()
}

/**
 * `memo` compares these one by one, so a change to a field that is not listed here draws no chart
 * again.
 */
type ChartProps = {
  songId: string
  /**
   * The key as stored, before any transposing.
   */
  songKey: Song['songKey']
  /** On stage no header names the song. */
  title: string | undefined
  /**
   * The text as stored, neither transposed nor trimmed.
   */
  text: string
  isTheater: boolean
}

/** It knows little of its song, so that what is stored of it otherwise draws nothing again. */
const SongBodyWithDiagrams = memo(function SongBodyWithDiagrams({
  songId,
  songKey,
  title,
  text,
  isTheater,
}: ChartProps) {
  // The hooks of this component, including the few called within the JSX below, must run on each
  // render, so no early return may come between them.
  const { effectiveSongDisplayStyle, isPreviewingStyle, logChart } = useSongStyle()
  const { effectiveTranspose } = useTransposition()
  const style = useValue(effectiveSongDisplayStyle)
  const steps = useValue(effectiveTranspose)
  const preferences = usePreferences(songViewPreferences)
  const showHashComments = usePreference('showHashComments')
  // Text and steps decide this alone, so a change of style or preference does not transpose again.
  const shownText = useMemo(() => transposeChordProText(text, steps), [text, steps])
  // Until there are custom tunings to read, an empty list stands in for them.
  const tuning = unusualTuning(style, useValue(useCore().chords.customChordTunings) ?? [])
  // Two styles are in use from here: `style` is the effective one, and `drawn` is what the hook
  // makes of it. Chords, diagrams and the log follow `drawn`, while the strip, the capo and the
  // margin follow `style`.
  const drawn = useDrawnStyle(style)
  const choices = useChordChoices(shownText, drawn, steps)
  const diagrams = useSongDiagrams(drawn, choices)
  const chooseOccurrenceFingering = useFingeringPicker()
  const selectChordOccurrenceInEditor = useChordSelection()
  // Within this function the name hides the global `document`.
  const document = parseChordProCached(shownText, showHashComments)
  // The stored text goes in together with the steps. `shownText` already contains them, so passing
  // it here would count them twice. With a capo of 0 there is no such key.
  const shownKey = style.capo > 0 ? shownSongKey({ songKey, chordproText: text }, steps) : undefined
  // This logs again only when the document, the drawn style or the logger is another object, not
  // with each render.
  useEffect(() => logChart(document, drawn), [document, drawn, logChart])

  // The document view has the song as its key and starts fresh with each one, while the pane
  // around it can stay and keep its scroller. A tap on a chord goes to the editor selection if
  // there is one, otherwise to the fingering picker, and without either it has no handler. Chords
  // take keys only outside theater mode and only when shapes can be chosen.
  return (
    <div className={css.stage} data-diagrams={style.chordChartPosition}>
      <SongDiagramStrip choices={choices} style={style} shownKey={shownKey} />
      <SongPane
        songId={songId}
        isTheater={isTheater}
        leftMargin={style.theaterLeftMargin}
        controls={floatingControls}
      >
        <SongDocumentView
          key={songId}
          document={document}
          song={{ songKey, capo: style.capo, transposeSteps: steps, shownKey, tuning }}
          title={title}
          style={style}
          drawn={drawn}
          preferences={preferences}
          diagrams={diagrams}
          voicingSubscripts={choices.subscripts}
          isPulled={useValue(isPreviewingStyle)}
          neighbour={useSongEditing()?.editorShown}
          showBreakMarks={!isTheater}
          hasChordKeys={!isTheater && chooseOccurrenceFingering !== undefined}
          onChordTap={
            selectChordOccurrenceInEditor ??
            (chooseOccurrenceFingering && ((place) => void chooseOccurrenceFingering(place)))
          }
        />
      </SongPane>
    </div>
  )
})
