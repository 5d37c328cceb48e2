/*
 * Gathers palette, song style, preferences and custom tunings into one memoized object, which is
 * built anew when one of them or the capo changes.
 */
import { useMemo } from 'react'
import { useCore } from '../../bridge/page/core.ts'
import { useValue } from '../../bridge/page/useValue.ts'
import { diagramPreferences } from '../../chart/model/drawChordShape.ts'
import { usePalette } from '../../chart/page/usePalette.ts'
import { copySongDisplayStyle } from '../../song/model/songDisplayStyle.ts'
import { usePreferences } from '../../state/page/usePreference.ts'
import { useSongStyle } from '../../viewer/page/useSongStyle.ts'

/**
 * Made once, outside the hook, so that each render passes the same array.
 */
const names = [...diagramPreferences, 'chordTabShowRootBassDiagramColors'] as const

/** How diagrams look here: in the colours of the open song, always with fingers, and with root and bass if wished. */
export function useDiagramLook(capo = 0) {
  const theme = usePalette()
  const songStyle = useValue(useSongStyle().effectiveSongDisplayStyle)
  const preferences = usePreferences(names)
  const customTunings = useValue(useCore().chords.customChordTunings)
  // The two keys after the spread win over preferences of the same name: root and bass colours
  // follow chordTabShowRootBassDiagramColors, and finger numbers are on whatever the user chose.
  return useMemo(
    () => ({
      theme,
      style: copySongDisplayStyle(songStyle, { capo }),
      customTunings: customTunings ?? [],
      preferences: {
        ...preferences,
        coloredChordDiagramsInSongPreviewAndPdf: preferences.chordTabShowRootBassDiagramColors,
        showFingerNumbersInSongPreviewAndPdf: true,
      },
    }),
    [theme, songStyle, preferences, customTunings, capo],
  )
}
