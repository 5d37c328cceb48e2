import type { ReadonlySignal } from '@preact/signals-core'
import { uiPreferencesToJson } from '../../state/model/backedUpPreferences.ts'
import type { UiPreferences } from '../../state/model/uiPreferences.ts'

interface Needs {
  readonly uiPreferences: ReadonlySignal<UiPreferences>
  readonly encodedTunings: () => string
}

/** What a backup holds beside the library. Versions that do not know one of its names pass over it. */
export const carriedPreferences = ({ uiPreferences, encodedTunings }: Needs): string =>
  JSON.stringify({ ...uiPreferencesToJson(uiPreferences.peek()), customChordTunings: encodedTunings() })

/** The musician's own tunings in such a text; none in backups of earlier versions. */
export function carriedTunings(preferences: string): string | undefined {
  const { customChordTunings } = JSON.parse(preferences) ?? {}
  return typeof customChordTunings === 'string' ? customChordTunings : undefined
}
