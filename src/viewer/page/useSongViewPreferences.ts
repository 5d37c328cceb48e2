import { useMemo } from 'react'
import { usePreference } from '../../state/page/preferences.ts'
import type { SongViewPreferences } from '../model/songViewPreferences.ts'

/** The same object until one of these changes: other preferences must not draw the song again. */
export function useSongViewPreferences(): SongViewPreferences {
  const sourceDrivenSpacing = usePreference('sourceDrivenSpacing')
  const showVerseLabel = usePreference('showVerseLabel')
  const numberSectionLabels = usePreference('numberSectionLabels')
  const chordNotation = usePreference('chordNotation')
  return useMemo(
    () => ({ sourceDrivenSpacing, showVerseLabel, numberSectionLabels, chordNotation }),
    [sourceDrivenSpacing, showVerseLabel, numberSectionLabels, chordNotation],
  )
}
