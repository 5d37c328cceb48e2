/*
 * Holds the Spanish texts for bands, contacts and live sessions, including the questions and
 * refusals a user meets when joining, leading or leaving one. Messages about a band or person
 * carry {band} or {name}, and the report text carries {supportEmail}; the rest are fixed strings.
 * Several entries describe limits of an account that lives on this computer, and they share the
 * opening «Tu cuenta vive en esta computadora». The values address one user as «tú» and several
 * people as «ustedes», so new entries should keep to that pair.
 */
import type { Translations } from '../../messages.ts'

/**
 * Named placeholders may move within the sentence: {band} ends a clause in the English question
 * but opens the Spanish one, so a band called Trio gives «Trio ya tiene una sesión en vivo.
 * ¿Unirte ahora?» The blocking text needs {name} twice, as its key does. Apostrophes differ
 * between keys: "can’t" is curly in one and "can't" straight in another, and changing either makes
 * a different key. The two ♭ and ♯ entries differ in who controls key and capo: in one they change
 * the song for the whole band, in the other the band's manager sets them. «Contactos» is the
 * renamed tab wherever it appears.
 */
export default {
  'A live session is already active for {band}. Join it now?':
    '{band} ya tiene una sesión en vivo. ¿Unirte ahora?',
  'Active Live sessions': 'Sesiones en vivo activas',
  'Add member': 'Agregar miembro',
  'Could not end the live session.': 'No se pudo terminar la sesión en vivo.',
  'Could not start the live session.': 'No se pudo empezar la sesión en vivo.',
  'Create new live session': 'Crear una sesión en vivo',
  'Create new live session for {band}': 'Crear una sesión en vivo para {band}',
  'End the live session for everyone': 'Terminar la sesión en vivo para todos',
  "Join the leader's live session — your app follows their song and transport":
    'Unirse a la sesión en vivo: tu aplicación sigue la canción y el avance del líder',
  'Leave or end your current live session before joining another.':
    'Sal de tu sesión en vivo o termínala antes de unirte a otra.',
  'Leave the live session — you stop following the leader, the session continues':
    'Salir de la sesión en vivo: dejas de seguir al líder, la sesión continúa',
  'Live: {name} is leading': 'En vivo: {name} dirige',
  'Live session': 'Sesión en vivo',
  '{name} can no longer connect with you, send you shares or add you to a band, and neither can you. Your connection ends and pending shares between you are withdrawn. {name} is not told. Bands you are both in stay as they are — you can leave them.':
    '{name} ya no podrá conectar contigo, enviarte nada ni agregarte a una banda, y tú tampoco. La conexión termina y se retira lo que haya pendiente entre ustedes. {name} no se entera. Las bandas en las que están los dos siguen igual; puedes dejarlas.',
  'No connections yet. Tap Connect to add a musician.':
    'Aún no hay contactos. Toca Conectar para agregar a alguien.',
  'No songs are shared with this band yet. Add songs to one of the band’s setlists to share them.':
    'Aún no hay canciones compartidas con esta banda. Agrégalas a uno de sus setlists para compartirlas.',
  'offline · no live connectivity': 'desconectado · sin enlace en vivo',
  'Show the Bands tab with band membership and live sessions. When off, the tab is renamed "People" and keeps only your known musicians for sharing.':
    'Muestra la pestaña Bandas con tus bandas y las sesiones en vivo. Si se desactiva, la pestaña se llama «Contactos» y solo guarda los músicos con los que compartes.',
  'Start a live session — you become the leader and other members follow you':
    'Empieza una sesión en vivo: tú diriges y los demás te siguen',
  'Start live session': 'Empezar sesión en vivo',
  "This contact is no longer connected with you, so they can't be added to the band.":
    'Esta persona ya no es contacto tuyo, así que no se puede agregar a la banda.',
  'You can’t create, import, or edit songs while you follow a live session without session lead. Request session lead or leave the session.':
    'Mientras sigues una sesión en vivo sin dirigirla no puedes crear, importar ni editar canciones. Pide la dirección o sal de la sesión.',
  'You will no longer see each other under People and cannot share with each other until you connect again with a new code.':
    'Dejarán de verse en Contactos y no podrán compartir nada hasta que se conecten con un código nuevo.',
  'This is damaged, so nothing was added. Ask for it to be sent once more.':
    'Está dañado, así que no se agregó nada. Pide que te lo envíen otra vez.',
  'Connect with a musician by a code. Then you can send each other songs and setlists.':
    'Conecta con otro músico mediante un código. Después podrán enviarse canciones y setlists.',
  'Your account lives on this computer: only other accounts of this computer can use the code.':
    'Tu cuenta vive en esta computadora: solo las otras cuentas de esta computadora pueden usar el código.',
  'Your account lives on this computer, and so does this report: nobody reviews it. To reach us, write to {supportEmail}.':
    'Tu cuenta vive en esta computadora, y esta denuncia también: nadie la revisa. Para hablar con nosotros, escribe a {supportEmail}.',
  'The report was stored on this computer.': 'La denuncia se ha guardado en esta computadora.',
  'Add a band': 'Agregar una banda',
  'Your account lives on this computer: you can join only the bands of its other accounts.':
    'Tu cuenta vive en esta computadora: solo puedes unirte a las bandas de sus otras cuentas.',
  '♭ and ♯ are yours alone. Key and capo change the song for the whole band.':
    '♭ y ♯ son solo para ti. La tonalidad y el capo cambian la canción para toda la banda.',
  '♭ and ♯ are yours alone. Who manages the band sets its key and capo.':
    '♭ y ♯ son solo para ti. La tonalidad y el capo de la banda los pone quien la gestiona.',
} satisfies Translations
