/*
 * Turns the six stored colour preferences into one set of note colours for each brightness,
 * copying the values as they are.
 */
import type { UiPreferences } from '../../state/model/uiPreferences.ts'
import type { Brightness } from '../../ui/model/colorPalettes.ts'
import type { PickedDiagramColors } from './chordDiagramColors.ts'

/**
 * The parameter type below is built from this list, so a preference that is missing here cannot be
 * read there without a type error.
 */
export const diagramColorPreferences = [
  'chordColorDotLight',
  'chordColorRootLight',
  'chordColorBassLight',
  'chordColorDotDark',
  'chordColorRootDark',
  'chordColorBassDark',
] as const

/** The colours of notes that the musician has chosen for all diagrams. */
export const pickedDiagramColors = (
  preferences: Pick<UiPreferences, (typeof diagramColorPreferences)[number]>,
): Readonly<Record<Brightness, PickedDiagramColors>> => ({
  light: {
    dot: preferences.chordColorDotLight,
    root: preferences.chordColorRootLight,
    bass: preferences.chordColorBassLight,
  },
  dark: {
    dot: preferences.chordColorDotDark,
    root: preferences.chordColorRootDark,
    bass: preferences.chordColorBassDark,
  },
})
