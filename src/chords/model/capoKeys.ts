import type { Messages } from '../../l10n/model/messages.ts'
import type { UiPreferences } from '../../state/model/uiPreferences.ts'
import { chordNameInNamingSystem } from './chordNotation.ts'
import { transposeChordName } from './transposeChord.ts'

/** What decides how a musician reads the names of chords. */
export const namePreferences = ['capoChartsUseWrittenShape', 'chordNotation'] as const

type NamePreferences = Pick<UiPreferences, (typeof namePreferences)[number]>

/**
 * What a hand behind a capo grips where a chord or a key has this name, and what everybody hears. Some musicians write
 * the names of the shapes, others those of the sound.
 */
export function capoKeys(name: string, capo: number, namesAreShapes: boolean) {
  const moved = (steps: number) => transposeChordName(name, steps, name)
  return namesAreShapes ? { shapes: name, sounds: moved(capo) } : { shapes: moved(-capo), sounds: name }
}

/** Guitarists read its first half, pianists the second. Without a name it tells where the capo stands. */
export function capoLine(
  t: Messages,
  capo: number,
  name: string | null | undefined,
  { capoChartsUseWrittenShape, chordNotation }: NamePreferences,
): string {
  if (!name) return t('Capo {number}', { number: capo })
  const { shapes, sounds } = capoKeys(name, capo, capoChartsUseWrittenShape)
  return t('Capo {number}: shapes of {shapes}, sounds in {sounds}', {
    number: capo,
    shapes: chordNameInNamingSystem(shapes, chordNotation),
    sounds: chordNameInNamingSystem(sounds, chordNotation),
  })
}
