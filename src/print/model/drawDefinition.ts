import { definedShape } from '../../chart/model/chordShape.ts'
import { chordNameInNamingSystem } from '../../chords/model/chordNotation.ts'
import type { ChordDefinition } from '../../song/model/chordDefinition.ts'
import { buildChordDiagram, diagramNameLook } from './buildChordDiagram.ts'
import type { Figure } from './figure.ts'
import type { SongLook } from './songLook.ts'

/** The diagram that a song's text asks for: with its own shape, or with the one that the chord is played with. */
export function drawDefinition(look: SongLook, definition: ChordDefinition, unit: number): Figure {
  const { name, display } = definition
  const shape = definedShape(definition) ?? look.voicings.byName.get(name)
  if (shape && shape.instrument !== 'piano') {
    return buildChordDiagram(look, { chord: name, label: display, shape }, unit)
  }
  const { verseStyle } = look.style
  const size = verseStyle.fontSize * look.options.scale
  const text = chordNameInNamingSystem(display ?? name, look.settings.preferences.chordNotation)
  return look.typesetter.line(text, { ...diagramNameLook(look, unit), size })
}
