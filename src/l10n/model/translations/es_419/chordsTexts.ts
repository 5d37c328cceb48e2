/*
 * Translates the chord texts into Spanish: building chords, importing shapes from text, tunings
 * and the capo. The entries are independent strings, but the capo explanations rely on one
 * distinction that has to survive translation, between the chord that is gripped and the chord
 * that sounds. {number} carries the current capo position.
 */
import type { Translations } from '../../messages.ts'

/**
 * The diagram explanation contains a worked case that must stay musically true: E raised by 3
 * semitones is G, so a [G] with capo 3 is gripped as E when diagrams follow the sounding pitch,
 * and stays a G shape when they follow the name. Chord names keep their letters in Spanish because
 * they refer to the song's own notation.
 */
export default {
  'Add 6th': 'Agregar 6.ª',
  'Add 7th': 'Agregar 7.ª',
  'Add 9th': 'Agregar 9.ª',
  'Add at least one note before saving.': 'Agrega al menos una nota antes de guardar.',
  'Add chords from text': 'Acordes desde un texto',
  'Add chords to build a progression.': 'Agrega acordes para montar una progresión.',
  'Add guitar chord shapes from a Gripnote .txt export. New fingerings are stored in your library (standard tuning). Shapes you already have are skipped.':
    'Agrega digitaciones de guitarra desde un .txt exportado de Gripnote. Las nuevas se guardan en tu biblioteca (afinación estándar). Las que ya tienes se omiten.',
  'Add maj7': 'Agregar maj7',
  'Add more notes to identify a chord.': 'Agrega más notas para reconocer un acorde.',
  'Add to favourites': 'Agregar a favoritos',
  'Add tuning': 'Agregar afinación',
  'Also converts the grip key into the sounding one and sets the capo (currently {number}) to 0.':
    'También convierte la tonalidad de las posturas en la que suena y pone el capo (ahora {number}) a 0.',
  Capo: 'Capo',
  'Capo · from song': 'Capo · de la canción',
  'Capo: chord shapes match the names': 'Capo: digitación según el nombre',
  'Go back to gripping the open song’s capo instead of this fixed one':
    'Volver al capo de la canción abierta en lugar de este',
  'Key/Capo': 'Tonalidad/Capo',
  'Long-press a selected note to mark it as the bass.':
    'Mantén presionada una nota elegida para que sea el bajo.',
  'Off (default): with a capo, chord diagrams are re-gripped to concert pitch, so a [G] with capo 3 shows an E shape. On: a chord keeps the shape its name implies — a [G] stays a G shape — with the capo drawn as a line, matching the chord name above the lyric.':
    'Desactivado (predeterminado): con capo, los diagramas muestran el acorde que suena; un [G] con capo en el 3 sale con la postura de E. Activado: cada acorde conserva la postura de su nombre, un [G] sigue siendo G, y el capo se dibuja como una línea, igual que el acorde sobre la letra.',
  'Sets the capo (currently {number}) to 0. The chords name what is heard already.':
    'Pone el capo (ahora {number}) a 0. Los acordes ya dicen lo que se oye.',
} satisfies Translations
