/*
 * Provides Spanish texts for the song editor and its preferences: where key, capo and play time
 * lines are kept, how changes are saved, and what the insert and wrap commands write. Short labels
 * sit beside long explanations that refer to them by name, so the entries are less independent
 * than a flat list suggests. The values often condense the English, yet they keep the facts a user
 * acts on, such as what happens to a typed line when the option is off.
 */
import type { Translations } from '../../messages.ts'

/**
 * The hint that begins with "Prefer to keep these lines" quotes the Spanish label «Tonalidad,
 * capo, transposición y duración en sus campos» word for word; if that label changes, the hint
 * sends users to an option they cannot find. The saving text carries a warning that must not be
 * softened: on phones and tablets changes are saved when the app goes to the background, but a
 * crash while editing can still lose them. «Coro» and «precoro» are also the section names in the
 * song view texts, so both places need the same terms.
 */
export default {
  'A key, capo, transpose or play time line you type into the song text is moved into its field — the Key field, the Capo slider, the sharp/flat buttons, the play-time setting — and the line leaves the text. Exports write the line back for you. Turn this off to keep those lines in the text; the fields then edit the lines in place.':
    'Si escribes en el texto una línea de tonalidad, capo, transposición o duración, pasa a su campo (Tonalidad, Capo, botones ♯/♭, ajuste de duración) y desaparece del texto. Al exportar se vuelve a escribir. Desactívalo para dejar esas líneas en el texto; los campos las cambian allí mismo.',
  'Capo — Capo slider in the Format sidebar': 'Capo: control Capo del panel Formato',
  "Changes stay in memory until you save them yourself with Cmd/Ctrl+S or the Save action. A dot marks songs with unsaved changes. When you close the app or switch to another song, you'll be asked to Save, Don't Save, or Cancel. On phones and tablets, unsaved changes are saved automatically when the app goes to the background — but a crash while you are editing can still lose them.":
    'Los cambios quedan en memoria hasta que los guardas con Cmd/Ctrl+S o con Guardar. Un punto marca las canciones con cambios. Al cerrar la aplicación o pasar a otra canción se te pregunta qué hacer. En celulares y tabletas se guardan solos cuando la aplicación pasa a segundo plano, pero un fallo mientras escribes aún puede perderlos.',
  'Key, capo, transpose & play time live in their fields':
    'Tonalidad, capo, transposición y duración en sus campos',
  'new chorus': 'nuevo coro',
  'new pre-chorus': 'nuevo precoro',
  'Place the key directive — with capo, tempo, play time and transpose — after the song body instead of at the top, so the title and artist stay on the first lines. Applies to ChordPro exports and to the lines the app writes back into the song text.':
    'Pone la tonalidad, con capo, tempo, duración y transposición, después del texto y no al principio: título y artista quedan en las primeras líneas. Vale para las exportaciones ChordPro y para las líneas que la aplicación escribe en el texto.',
  'pre-chorus marker': 'marca de precoro',
  'Prefer to keep these lines in the song text? Turn off “Key, capo, transpose & play time live in their fields” in Preferences → General.':
    '¿Prefieres dejar estas líneas en el texto? Desactiva «Tonalidad, capo, transposición y duración en sus campos» en Preferencias → General.',
  'What the insert menu writes for chorus, verse and the other section pairs. Versaloom reads both spellings everywhere — this only changes what gets inserted, so you can pick whichever is easier to read.':
    'Lo que escribe el menú de insertar para coro, estrofa y las demás partes. Versaloom lee las dos formas en todas partes: elige la que leas mejor.',
  'When on, the Songs tab and the setlist song picker each keep their own search, star, tag and sort filters. When off, both tabs share one set of filters (the previous behaviour).':
    'Activado, la pestaña Canciones y la lista para agregar canciones a un setlist tienen cada una su búsqueda, estrellas, etiquetas y orden. Desactivado, comparten los mismos filtros.',
  'Wrap in chorus block': 'Poner en un coro',
  'Wrap in pre-chorus block': 'Poner en un precoro',
} satisfies Translations
