/*
 * Holds the Spanish texts for how a song looks on screen: section labels, spacing, capo notes,
 * saved defaults and named layouts. The labels are short words, while the longer entries explain
 * options that act on those labels or on the stored look. These explanations draw a line between
 * appearance, which can be saved or restored, and instrument, tuning, capo and chord diagrams,
 * which mostly stay with the song. A translation that blurs this line would mislead users about
 * what a command changes.
 */
import type { Translations } from '../../messages.ts'

/**
 * Keys are case-sensitive, so CHORUS and Chorus are separate entries with matching Spanish case.
 * The numbering text depends on these labels: a song with two verses and one chorus shows ESTROFA
 * 1, ESTROFA 2 and CORO, since a section type that appears once gets no number. In the capo entry
 * {number}, {shapes} and {sounds} must agree: capo 2 with D shapes sounds in E, giving «Capo 2:
 * posturas de D, suena en E». The preset text has one exception to keep: the instrument switches
 * too if «Incluir instrumento y afinación» is ticked, but the capo never does.
 */
export default {
  'Add sticky note': 'Agregar nota adhesiva',
  'Capo {number}': 'Capo {number}',
  'Capo {number}: shapes of {shapes}, sounds in {sounds}':
    'Capo {number}: posturas de {shapes}, suena en {sounds}',
  CHORUS: 'CORO',
  Chorus: 'Coro',
  'Fold the capo in as well': 'Incluir también el capo',
  'Off (default): every verse just reads "VERSE", every chorus "CHORUS". On: when a section type appears more than once it is numbered — VERSE 1, VERSE 2, CHORUS 1, CHORUS 2. A section type that appears only once stays unnumbered. (Verses are only numbered when "Show Verse label" is also on.)':
    'Desactivado (predeterminado): todas las estrofas dicen «ESTROFA» y todos los coros «CORO». Activado: lo que se repite se numera (ESTROFA 1, ESTROFA 2, CORO 1, CORO 2). Lo que sale una sola vez va sin número. (Las estrofas solo se numeran si se muestra su nombre.)',
  'Off (default): verse sections have no label — the most common section type stays visually quiet. On: shows a VERSE label above each verse, matching the CHORUS and BRIDGE labels.':
    'Desactivado (predeterminado): las estrofas no llevan nombre, así lo más frecuente no distrae. Activado: cada estrofa lleva ESTROFA encima, igual que CORO y PUENTE.',
  'On (default): the vertical space between verses, choruses, bridges and other sections comes only from the blank lines in the song — render view and PDF match exactly. Off: the app adds its own automatic spacing between sections (the previous behaviour).':
    'Activado (predeterminado): el espacio entre estrofas, coros, puentes y demás partes sale solo de las líneas vacías del texto; pantalla y PDF coinciden. Desactivado: la aplicación agrega su propio espacio entre las partes.',
  'PRE-CHORUS': 'PRECORO',
  'Pre-Chorus': 'Precoro',
  'Restore this song’s appearance to your saved default (Save defaults). Instrument, tuning, capo, and chord diagrams stay as they are. Only affects the open song; does not delete named layout presets.':
    'Devuelve a esta canción el aspecto predeterminado que guardaste. Instrumento, afinación, capo y diagramas no cambian. Solo vale para la canción abierta y no elimina ningún diseño.',
  'Save the current look as the default for songs without their own format. Instrument, tuning, capo, and per-chord diagrams are not stored — those stay per song.':
    'Guarda el aspecto actual para todas las canciones sin formato propio. Instrumento, afinación, capo y diagramas siguen siendo de cada canción.',
  'Save the current look (fonts, scale, visibility, chord-diagram layout & colours, notation) as a named preset. Tick “Include instrument & tuning” to also switch the instrument when the preset is applied; capo and per-chord diagrams are never included.':
    'Guarda el aspecto actual (fuentes, escala, visibilidad, diagramas y sus colores, notación) con un nombre. Marca «Incluir instrumento y afinación» para cambiar también de instrumento al aplicarlo; el capo y los diagramas de cada acorde nunca se incluyen.',
  'When on, entering theater mode applies the chosen layout preset (fonts, scale, visibility, chord-diagram layout) and reverts to the previous look on exit. Instrument, tuning, capo, and per-song chord diagrams are not changed.':
    'Activado, el modo escenario toma el diseño elegido (fuentes, escala, visibilidad, diagramas) y al salir vuelve el aspecto anterior. Instrumento, afinación, capo y diagramas de cada canción no cambian.',
  '♭ and ♯ change this place in the setlist only, the capo changes the song.':
    '♭ y ♯ cambian solo este sitio del setlist; el capo cambia la canción.',
} satisfies Translations
