/*
 * Provides the Spanish side of everything musicians do together: bands and their roles, invite and
 * connect codes, sharing songs and setlists, live sessions with a leader, and blocking or
 * reporting accounts. The single exported object pairs English source texts with translations and
 * contains neither logic nor state. Several English texts occur more than once with a different
 * suffix after a bar, which gives each use its own entry even where the Spanish is the same today.
 * The type import is for compile-time checking and leaves no trace at run time.
 */
import type { Translations } from '../../messages.ts'

/**
 * Named gaps let Spanish reorder a sentence: with {name} as Ana, 'Connected with {name}.' becomes
 * "Ana ya es contacto tuyo." Keys must match to the character, so 'New Band' and 'New band' are
 * two entries, curly and straight quotes differ, and the leading space of ' - offline' is kept in
 * its value. Several keys may share one value, as Accept and Approve both give 'Aceptar', so the
 * table cannot be read backwards. Keep the verbs distinct: "salir" leaves a session, "terminar"
 * ends it for everyone, "quitar" removes a member and "eliminar" deletes. Limits such as 25 MB,
 * 200 sheets and 30 days are fixed wording, not placeholders. `satisfies` checks the object yet
 * keeps its own inferred type.
 */
export default {
  '1 hour': '1 hora',
  '24 hours': '24 horas',
  '30 days': '30 días',
  '6-char code (e.g. AB23YZ)': 'Código de 6 caracteres (p. ej. AB23YZ)',
  '7 days': '7 días',
  'A live session is already active for {band}. Join it now?':
    '{band} ya tiene una sesión en directo. ¿Unirte ahora?',
  Accept: 'Aceptar',
  'Accept and continue': 'Aceptar y continuar',
  'Active Live sessions': 'Sesiones en directo activas',
  'Add member': 'Añadir miembro',
  Admin: 'Admin',
  'All band songs and setlists are marked deleted together with the band. Restoring the band restores them too.':
    'Las canciones y los setlists se eliminan junto con la banda. Si recuperas la banda, vuelven también.',
  'All band songs and setlists are removed from this device immediately. This cannot be undone.':
    'Todas las canciones y los setlists de la banda salen ahora mismo de este dispositivo. No se puede deshacer.',
  'All bands': 'Todas las bandas',
  'Also block this account': 'Bloquear también esta cuenta',
  'Also remove from band?': '¿Quitar también de la banda?',
  Approve: 'Aceptar',
  'Ask the current leader to hand leadership over to you': 'Pedir al líder que te pase la dirección',
  Band: 'Banda',
  "Band '{bandName}' deleted": 'Banda «{bandName}» eliminada',
  'Band filter: {name}': 'Banda: {name}',
  'Band list': 'Lista de bandas',
  'Band members|general': 'Miembros de bandas',
  'Band name|band': 'Nombre de la banda',
  'Band real-time sync is disabled — please update the app.':
    'La sincronización de la banda en tiempo real está desactivada: actualiza la aplicación.',
  'Band setlists and band settings are managed on your sending device — or switch this device to bidirectional.':
    'Los setlists y ajustes de la banda se cambian en tu dispositivo que envía. O pon este en enviar y recibir.',
  'Band songs': 'Canciones de la banda',
  'Bands|general': 'Bandas',
  'Before you share': 'Antes de compartir',
  Block: 'Bloquear',
  'Block {name}?': '¿Bloquear a {name}?',
  'Blocked accounts': 'Cuentas bloqueadas',
  'Blocked accounts…': 'Cuentas bloqueadas…',
  'Blocking failed. Check your connection and try again.':
    'No se pudo bloquear. Revisa tu conexión e inténtalo de nuevo.',
  'Cancel request': 'Cancelar la petición',
  'Change role': 'Cambiar el papel',
  Connect: 'Conectar',
  'Connect with a musician': 'Conectar con un músico',
  'Connected with {name}.': '{name} ya es contacto tuyo.',
  'Connection (optional)': 'Contacto (opcional)',
  'Contact email': 'Correo de contacto',
  'Copied to your library': 'Copiada a tu biblioteca',
  'Copy code': 'Copiar código',
  'Could not end the live session.': 'No se pudo terminar la sesión en directo.',
  'Could not end the session: you no longer lead it. Whoever leads now can end it.':
    'No se pudo terminar la sesión: ya no la diriges. Solo puede terminarla quien la dirige ahora.',
  'Could not relink — check your connection and band permissions, then try again.':
    'No se pudo enlazar. Revisa tu conexión y tus permisos en la banda, e inténtalo de nuevo.',
  'Could not send the request. You may already have a pending request.':
    'No se pudo enviar la petición. Quizá ya tengas una pendiente.',
  'Could not send the share. Check your connection and try again.':
    'No se pudo enviar. Revisa tu conexión e inténtalo de nuevo.',
  'Could not start the live session.': 'No se pudo empezar la sesión en directo.',
  '{count} of the selected songs are shared with {bandNames}. Deleting them here only removes your library copies — the bands keep those songs frozen at their last published state.':
    '{count} de las canciones elegidas se comparten con {bandNames}. Al eliminarlas aquí solo pierdes tus copias: las bandas conservan la última versión publicada.',
  'Create new live session': 'Crear una sesión en directo',
  'Create new live session for {band}': 'Crear una sesión en directo para {band}',
  Decline: 'Rechazar',
  'Decline and block': 'Rechazar y bloquear',
  'Delete band…': 'Eliminar la banda…',
  "Delete band '{bandName}'?": '¿Eliminar la banda «{bandName}»?',
  'Delete band content': 'Eliminar el contenido de la banda',
  'Delete band content with the band': 'Eliminar el contenido con la banda',
  Disconnect: 'Desconectar',
  'Disconnect and block': 'Desconectar y bloquear',
  'Disconnect from {name}?': '¿Desconectar de {name}?',
  'Disconnecting failed. Check your connection and try again.':
    'No se pudo desconectar. Revisa tu conexión e inténtalo de nuevo.',
  'Display name': 'Nombre visible',
  'Don’t remind me again': 'No volver a recordármelo',
  'Edit member': 'Editar miembro',
  'e.g. Vocals, Bass, Keys': 'p. ej. voz, bajo, teclados',
  'End session': 'Terminar sesión',
  'End the live session for everyone': 'Terminar la sesión en directo para todos',
  "Enter someone's code": 'Escribir el código de otra persona',
  'Every band song you can still read is copied to your personal library as a standalone song. Setlists from this band are not kept.':
    'Cada canción de la banda que aún puedes leer se copia a tu biblioteca. Los setlists de la banda no se conservan.',
  'Expires {when}': 'Caduca {when}',
  'Filter bands …': 'Filtrar bandas…',
  'Filter by band': 'Filtrar por banda',
  'Follow leader': 'Seguir al líder',
  'Following the leader': 'Sigue al líder',
  'From {senderName}': 'De {senderName}',
  'Generate a code to share': 'Crear un código para compartir',
  'Harassment or hate': 'Acoso u odio',
  'Illegal content or copyright infringement': 'Contenido ilegal o que infringe derechos de autor',
  'Incoming shares': 'Recibido',
  'Invite code': 'Código de invitación',
  'Invite code has expired.': 'El código de invitación ha caducado.',
  'Invite code is invalid or already used.': 'El código de invitación no es válido o ya se usó.',
  'Invite service is unavailable in this environment.': 'El servicio de invitaciones no existe aquí.',
  'Invite to band': 'Invitar a la banda',
  'Join a band': 'Unirse a una banda',
  'Join a band with an invite code': 'Unirse a una banda con un código',
  'Join session': 'Unirse a la sesión',
  "Join the leader's live session — your app follows their song and transport":
    'Unirse a la sesión en directo: tu aplicación sigue la canción y el avance del líder',
  'Jump back to the song the leader is currently on': 'Volver a la canción por la que va el líder',
  'Keep as personal copies': 'Conservar como copias propias',
  'Keep in band': 'Dejar en la banda',
  'Known musicians': 'Músicos conocidos',
  Leader: 'Líder',
  'Leader appears offline': 'El líder parece desconectado',
  'Leader: {name}': 'Líder: {name}',
  'Leave band …': 'Dejar la banda…',
  "Leave band '{bandName}'?": '¿Dejar la banda «{bandName}»?',
  'Leave or end your current live session before joining another.':
    'Sal de tu sesión en directo o termínala antes de unirte a otra.',
  'Leave session': 'Salir de la sesión',
  'Leave the live session — you stop following the leader, the session continues':
    'Salir de la sesión en directo: dejas de seguir al líder, la sesión continúa',
  'Live: {name} is leading': 'En directo: {name} dirige',
  'Live session': 'Sesión en directo',
  Member: 'Miembro',
  "Member '{name}' added": '{name} ya está en la banda',
  "Member '{name}' removed": '{name} ya no está en la banda',
  Members: 'Miembros',
  'More actions': 'Más acciones',
  '{name} can no longer connect with you, send you shares or add you to a band, and neither can you. Your connection ends and pending shares between you are withdrawn. {name} is not told. Bands you are both in stay as they are — you can leave them.':
    '{name} ya no podrá conectar contigo, enviarte nada ni añadirte a una banda, y tú tampoco. Vuestra conexión termina y se retira lo que haya pendiente entre vosotros. {name} no se entera. Las bandas en las que estáis los dos siguen igual; puedes dejarlas.',
  '{name} is blocked.': 'La cuenta de {name} está bloqueada.',
  '{name} is no longer connected with you. The share was not sent.':
    '{name} ya no es contacto tuyo. No se envió nada.',
  '{name} wants to lead the session': '{name} quiere dirigir la sesión',
  'New Band': 'Nueva banda',
  'New band': 'Nueva banda',
  'No active session': 'No hay ninguna sesión activa',
  'No band': 'Sin banda',
  'No bands': 'No hay bandas',
  '(no connection)': '(sin contacto)',
  'No connections yet.': 'Aún no hay contactos.',
  'No connections yet. Tap Connect to add a musician.':
    'Aún no hay contactos. Pulsa Conectar para añadir a alguien.',
  'No new shares.': 'Nada nuevo.',
  'No songs are shared with this band yet. Add songs to one of the band’s setlists to share them.':
    'Aún no hay canciones compartidas con esta banda. Añádelas a uno de sus setlists para compartirlas.',
  'Not following': 'No sigue',
  'Observer only — viewers cannot start a session.': 'Como lector no puedes empezar una sesión.',
  ' - offline': ' - desconectado',
  'offline · no live connectivity': 'desconectado · sin enlace en directo',
  'One of the selected contacts is no longer connected with you. The share was not sent.':
    'Uno de los contactos elegidos ya no lo es. No se envió nada.',
  'online · no peers visible': 'en línea · no se ve a nadie más',
  'online · peers visible': 'en línea · se ve a los demás',
  "Only the band's owner can do this.": 'Solo puede hacerlo el propietario de la banda.',
  "Only the band's owner or admin can do this.":
    'Solo pueden hacerlo el propietario y los admins de la banda.',
  Paused: 'En pausa',
  Playing: 'Sonando',
  'Read the full terms': 'Leer las condiciones completas',
  'Read-only band song': 'Canción de la banda, solo lectura',
  'Refresh connections': 'Actualizar contactos',
  'Refresh incoming shares': 'Actualizar lo recibido',
  Reject: 'Rechazar',
  'Relink to a library song': 'Enlazar con otra canción',
  'Remove from band?': '¿Quitar de la banda?',
  'Remove from band|band songs': 'Quitar de la banda',
  'Remove from band|library': 'Quitar de la banda',
  'Remove member': 'Quitar de la banda',
  'Remove member?': '¿Quitar de la banda?',
  'Remove {name} from the band? They will lose access immediately.':
    '¿Quitar a {name} de la banda? Perderá el acceso enseguida.',
  'Remove session member': 'Quitar de la sesión',
  'Remove|song': 'Quitar',
  'Report…': 'Denunciar…',
  'Report {name}': 'Denunciar a {name}',
  'Request session lead': 'Pedir la dirección',
  'Required — the name shown in this band': 'Obligatorio: el nombre que se ve en esta banda',
  'Restore this archived band to the active list': 'Devolver esta banda archivada a la lista activa',
  'Role / instrument': 'Papel / instrumento',
  'Role for the invitee': 'Papel de la persona invitada',
  'Search connections…': 'Buscar contactos…',
  'Select a band from the sidebar, or create one.': 'Elige una banda en la barra lateral o crea una.',
  'Send report|member': 'Enviar denuncia',
  'Send|share': 'Enviar',
  'Sexual or violent content': 'Contenido sexual o violento',
  'Share "{name}"': 'Compartir «{name}»',
  'Share setlist': 'Compartir setlist',
  'Share setlist "{name}"': 'Compartir el setlist «{name}»',
  'Share song': 'Compartir canción',
  'Share this code via any channel you trust. Anyone who has it can redeem it.':
    'Pasa este código por el medio que prefieras. Quien lo tenga puede usarlo.',
  'Share|general': 'Compartir',
  "Sharing, connecting and bands let you exchange songs, setlists and notes with other people. By continuing you accept the Versaloom terms of use. In short: share only what you may share — nothing illegal, sexual, hateful or violent — and don't contact people who don't want it. You can report content and block accounts at any time; we review reports within 24 hours.":
    'Al compartir, conectar y tocar en bandas intercambias canciones, setlists y notas con otras personas. Si continúas, aceptas las condiciones de uso de Versaloom. En resumen: comparte solo lo que puedas compartir, nada ilegal, sexual, violento ni que incite al odio, y no contactes con quien no quiera. Puedes denunciar contenido y bloquear cuentas cuando quieras; revisamos las denuncias en 24 horas.',
  'Sharing is suspended for your account. Please contact support.':
    'Tu cuenta no puede compartir por ahora. Escribe a soporte.',
  'Show the Bands tab with band membership and live sessions. When off, the tab is renamed "People" and keeps only your known musicians for sharing.':
    'Muestra la pestaña Bandas con tus bandas y las sesiones en directo. Si se desactiva, la pestaña se llama «Contactos» y solo guarda los músicos con los que compartes.',
  'Six characters, case-insensitive. Dashes are ignored.':
    'Seis caracteres, en mayúsculas o minúsculas. Los guiones no cuentan.',
  'Snap to leader': 'Volver con el líder',
  'Something else': 'Otra cosa',
  'Song no longer available': 'La canción ya no está disponible',
  'Source in trash': 'Original en la papelera',
  'Spam or unwanted contact': 'Spam o contacto no deseado',
  'Start a live session — you become the leader and other members follow you':
    'Empieza una sesión en directo: tú diriges y los demás te siguen',
  'Start live session': 'Empezar sesión en directo',
  'Syncing band song…': 'Sincronizando la canción de la banda…',
  'Take over': 'Tomar la dirección',
  'Take over leadership — only available when the leader looks offline':
    'Tomar la dirección, solo cuando el líder parece desconectado',
  'Tell us what is wrong. We review every report within 24 hours. {name} is not told who reported them.':
    'Cuéntanos qué pasa. Revisamos cada denuncia en 24 horas. {name} no sabrá de quién viene.',
  'Thanks — your report was sent. We review it within 24 hours.':
    'Gracias, hemos recibido tu denuncia. La revisamos en 24 horas.',
  "The band's key hasn't reached this device yet. It arrives as soon as a bandmate opens an up-to-date version of Versaloom.":
    'La clave de la banda aún no ha llegado a este dispositivo. Llega en cuanto otro miembro abra una versión actual de Versaloom.',
  "The item you're looking for is no longer available.": 'Lo que buscas ya no está disponible.',
  'The leader starts and stops the song. Turn off “Follow leader” to play on your own.':
    'El líder pone en marcha y para la canción. Desactiva «Seguir al líder» para tocar por tu cuenta.',
  'The library song behind this share is in your trash. The band still sees the last published version — new edits can’t reach it until you restore the song, relink the share to another one, or remove it.':
    'La canción original está en tu papelera. La banda sigue viendo la última versión publicada; lo que cambies no le llegará hasta que restaures la canción, enlaces otra o la quites.',
  'The report could not be sent. Check your connection and try again.':
    'No se pudo enviar la denuncia. Revisa tu conexión e inténtalo de nuevo.',
  'The report includes the shared content, so we can see what you saw.':
    'La denuncia incluye lo compartido, para que veamos lo mismo que tú.',
  'The sharing backend is not reachable right now. If this is a dev build, deploy the direct-connect Edge Function.':
    'No se llega al servicio para compartir. Si es una versión de desarrollo, despliega la función «direct-connect».',
  "This band setlist is read-only for you. Only the band's owner or admin can change it.":
    'Este setlist de la banda es de solo lectura para ti. Solo pueden cambiarlo el propietario y los admins.',
  "This contact is no longer connected with you, so they can't be added to the band.":
    'Esta persona ya no es contacto tuyo, así que no se puede añadir a la banda.',
  '“{title}” is now the source for this band song':
    '«{title}» es ahora el original de esta canción de la banda',
  '“{title}” is shared with {bandName}. Deleting it here only removes your library copy — the band keeps the song frozen at its last published state.':
    '«{title}» se comparte con la banda {bandName}. Al eliminarla aquí solo pierdes tu copia: la banda conserva la última versión publicada.',
  '“{title}” removed from {bandName}': '«{title}» ya no está en la banda {bandName}',
  '“{title}” will be removed from {bandName}’s setlists and unshared. Band members will no longer see it. Your own copy stays in your library.':
    '«{title}» saldrá de los setlists de la banda {bandName} y dejará de compartirse. Los demás ya no la verán. Tu copia sigue en tu biblioteca.',
  'This song is in none of the band’s setlists. The others in the session do not see it.':
    'Esta canción no está en ningún setlist de la banda. Los demás de la sesión no la ven.',
  'Too many attempts. Please wait a moment.|invite': 'Demasiados intentos. Espera un momento.',
  'Too many invite redemptions. Wait a minute and try again.':
    'Demasiadas invitaciones seguidas. Espera un minuto e inténtalo de nuevo.',
  'Transfer band ownership': 'Traspasar la banda',
  Unblock: 'Desbloquear',
  'Unblocking failed. Check your connection and try again.':
    'No se pudo desbloquear. Revisa tu conexión e inténtalo de nuevo.',
  'Unknown account': 'Cuenta desconocida',
  Validity: 'Validez',
  Viewer: 'Lector',
  'Waiting for the current leader to respond…': 'Esperando la respuesta del líder…',
  'What happened? (optional)': '¿Qué ha pasado? (opcional)',
  'What should happen to the songs and setlists this band contains?':
    '¿Qué hacer con las canciones y los setlists de esta banda?',
  '(you)': '(tú)',
  'You are leading.': 'Diriges la sesión.',
  'You are now a member of this band.': 'Ya formas parte de esta banda.',
  'You can’t create, import, or edit songs while you follow a live session without session lead. Request session lead or leave the session.':
    'Mientras sigues una sesión en directo sin dirigirla no puedes crear, importar ni editar canciones. Pide la dirección o sal de la sesión.',
  "You can't redeem your own invite.": 'No puedes usar tu propia invitación.',
  'You do not have permission for this action.': 'No tienes permiso para hacer esto.',
  "You don't have permission to redeem invites.": 'No tienes permiso para usar invitaciones.',
  'You have not blocked anyone.': 'No has bloqueado a nadie.',
  'You will no longer see each other under People and cannot share with each other until you connect again with a new code.':
    'Dejaréis de veros en Contactos y no podréis compartir nada hasta que conectéis con un código nuevo.',
  'Your acceptance could not be saved. Check your connection and try again.':
    'No se pudo guardar que las aceptas. Revisa tu conexión e inténtalo de nuevo.',
  'Your connect code': 'Tu código de contacto',
  "Your role in this band doesn't allow this action.": 'Tu papel en esta banda no lo permite.',
  'With an account you can send songs and setlists to other musicians, and get theirs.':
    'Con una cuenta puedes enviar canciones y setlists a otros músicos y recibir los suyos.',
  'This is your own code. The other musician enters it.':
    'Es tu propio código. Lo tiene que escribir la otra persona.',
  'This is damaged, so nothing was added. Ask for it to be sent once more.':
    'Está dañado, así que no se añadió nada. Pide que te lo envíen otra vez.',
  'This is too large to send. A sheet may have up to 25 MB, and a setlist up to 200 sheets.':
    'Es demasiado grande para enviarlo. Una partitura puede tener hasta 25 MB, y un setlist, hasta 200 partituras.',
  "Couldn't load your shares. Refresh them, or try again later.":
    'No se pudo cargar lo recibido. Actualiza o inténtalo más tarde.',
  'Connect with a musician by a code. Then you can send each other songs and setlists.':
    'Conecta con otro músico mediante un código. Después podréis enviaros canciones y setlists.',
  'Your account lives on this computer: only other accounts of this computer can use the code.':
    'Tu cuenta vive en este ordenador: solo las otras cuentas de este ordenador pueden usar el código.',
  'The code connects you with one musician. For the next one, make another.':
    'El código te conecta con una sola persona. Para la siguiente, crea otro.',
  'What you send is not encrypted on the server: so reports about it can be looked into. It stays there for up to 30 days.':
    'Lo que envías no va cifrado en el servidor, para poder revisar las denuncias. Permanece allí hasta 30 días.',
  'Your account lives on this computer, and so does this report: nobody reviews it. To reach us, write to {supportEmail}.':
    'Tu cuenta vive en este ordenador, y esta denuncia también: nadie la revisa. Para hablar con nosotros, escribe a {supportEmail}.',
  'Terms of use': 'Condiciones de uso',
  'Songs and setlists that other musicians send you appear here.':
    'Aquí aparecen las canciones y los setlists que te envían otros músicos.',
  'The report was stored on this computer.': 'La denuncia se ha guardado en este ordenador.',
  'Add a band': 'Añadir una banda',
  'Deleted bands': 'Bandas eliminadas',
  'Description|band': 'Descripción',
  'Leave band': 'Dejar la banda',
  'Delete band': 'Eliminar la banda',
  'Create invite': 'Crear invitación',
  'Another code': 'Otro código',
  'No members yet.': 'Aún no hay miembros.',
  'Each member is asked the same, and you can restore the band later.':
    'A cada miembro se le pregunta lo mismo, y puedes recuperar la banda más adelante.',
  "Band '{bandName}' was deleted by its owner": 'Su propietario ha eliminado la banda «{bandName}»',
  'An invite code has six characters. Please check it.':
    'Un código de invitación tiene seis caracteres. Revísalo.',
  'Your account lives on this computer: you can join only the bands of its other accounts.':
    'Tu cuenta vive en este ordenador: solo puedes unirte a las bandas de sus otras cuentas.',
  '{role}: one musician can join with this code.': '{role}: una persona puede unirse con este código.',
  'Changes all songs and setlists of the band, and invites and removes members.':
    'Cambia todas las canciones y setlists de la banda, e invita y quita miembros.',
  'For those who play in the band: reads all songs and setlists.':
    'Para quien toca en la banda: lee todas las canciones y setlists.',
  'For guests and technicians: reads the same, and never leads.':
    'Para invitados y técnicos: lee lo mismo y nunca dirige.',
  '{name} joins the band with her account at once.': '{name} entra enseguida en la banda con su cuenta.',
  'The sheet is not on this device yet. Try again once it opens here.':
    'La partitura aún no está en este dispositivo. Inténtalo cuando se abra aquí.',
  '♭ and ♯ are yours alone. Key and capo change the song for the whole band.':
    '♭ y ♯ son solo para ti. La tonalidad y la cejilla cambian la canción para toda la banda.',
  '♭ and ♯ are yours alone. Who manages the band sets its key and capo.':
    '♭ y ♯ son solo para ti. La tonalidad y la cejilla de la banda las pone quien la gestiona.',
  'The band could not take your change of "{title}": your role in it does not allow that. What you wrote is in your library.':
    'La banda no pudo tomar tu cambio en «{title}»: tu papel no lo permite. Lo que escribiste está en tu biblioteca.',
  'You have left {bandName}.': 'Has dejado la banda {bandName}.',
  'Share “{title}” with {bandName}?': '¿Compartir «{title}» con la banda {bandName}?',
  'The band gets the setlist with its songs, but not these:':
    'La banda recibe el setlist con sus canciones, menos estas:',
  'The other members cannot read {titles}.': 'Los demás miembros no pueden leer {titles}.',
  'It is a song of another band': 'Es una canción de otra banda',
  'The pages of the sheet stay with you': 'Las páginas de la partitura se quedan contigo',
  'Take “{title}” out of {bandName}?': '¿Sacar «{title}» de la banda {bandName}?',
  'It goes back to who made it, and the other members lose it. Its songs stay with the band.':
    'Vuelve a quien lo hizo, y los demás miembros lo pierden. Sus canciones se quedan en la banda.',
  'Take out|setlist': 'Sacar',
  '“{title}” is now a setlist of {bandName}.': '«{title}» es ahora un setlist de la banda {bandName}.',
} satisfies Translations
