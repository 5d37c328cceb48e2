import { computed } from '@preact/signals-core'
import { useMemo } from 'react'
import { useValue } from '../../bridge/page/useValue.ts'
import type { ChordPlace } from '../../chords/model/fingeringChoices.ts'
import { useSongEditing } from './useSongEditing.ts'

/** What a tap on a chord does while its song is written; undefined while it is only read. */
export function useChordSelection(): ((place: ChordPlace, segmentId: number) => void) | undefined {
  const editing = useSongEditing()
  const isEditing = useMemo(() => computed(() => editing?.editorShown.value ?? false), [editing])
  return useValue(isEditing)
    ? ({ chord }, segmentId) => editing?.selectChordOccurrenceInEditor(chord, segmentId)
    : undefined
}
