/*
 * Maps English texts about help, guided tours, diagnostic reports, demo songs and updates to
 * Spanish ones. The object has no logic of its own: a reader of it picks an entry by its English
 * key and gets a string that may still hold names in braces, such as {percent}, to be filled in
 * afterwards. The check against Translations happens at compile time and leaves the object as it
 * is. Several texts point to other places in the interface by their translated names, so a renamed
 * label has to be followed through the longer sentences too.
 */
import type { Translations } from '../../messages.ts'

/**
 * Names in braces must stay untranslated, since a filler can only find them by that spelling: with
 * percent 40, the image download text becomes 'Descargando imágenes de ayuda… 40 %', with the
 * space Spanish puts before the sign. Suffixes let one English text take two forms: 'Download demo
 * songs|checklist' gives the command 'Descarga', like the checklist-style 'Crea un setlist', while
 * '|help' gives the infinitive 'Descargar'. The \n\n in the details text keeps the error apart
 * from the request to send a report. Theater mode is 'modo escenario' throughout, and menu paths
 * end in 'Ayuda', matching the Help entry.
 */
export default {
  'A clean, distraction-free full-screen view for the stage, with auto-scroll and big, readable chords.':
    'Una vista limpia a pantalla completa para el escenario, con avance automático y acordes grandes y legibles.',
  'Add file…': 'Añadir archivo…',
  'Add your first song': 'Añade tu primera canción',
  'Add your first songs to get started.': 'Añade tus primeras canciones para empezar.',
  'Added {count} demo songs to your library.': '{count} canciones de muestra añadidas a tu biblioteca.',
  'After an unexpected error, quietly send a minimized diagnostic report instead of showing a prompt. Turn off to be asked each time.':
    'Tras un error inesperado, enviar sin preguntar un informe reducido al mínimo. Desactívalo para que se te pregunte cada vez.',
  'All demo songs are already in your library.': 'Todas las canciones de muestra ya están en tu biblioteca.',
  Announcements: 'Anuncios',
  Attachments: 'Adjuntos',
  Back: 'Atrás',
  'Bands & people': 'Bandas y contactos',
  'Bring in songs from ChordPro, text, or PDF files. You can import a whole folder at once.':
    'Trae canciones en ChordPro, texto o PDF. Puedes importar una carpeta entera de una vez.',
  'Browse chord diagrams here, and tap any chord to see its fingering.':
    'Aquí están los diagramas de acordes; toca un acorde para ver su digitación.',
  'Build a setlist for your next gig — drag songs in and reorder them.':
    'Prepara el setlist de tu próximo concierto: arrastra canciones y ordénalas.',
  'Build setlists': 'Preparar setlists',
  Category: 'Tema',
  'Check for updates on start': 'Buscar actualizaciones al abrir',
  'Check now': 'Buscar ahora',
  'Checking for updates…': 'Buscando actualizaciones…',
  'Chord diagrams|tour': 'Diagramas de acordes',
  'Clear downloaded help media': 'Eliminar estos archivos',
  'Connect MIDI controllers and footswitches to turn pages hands-free, and drive stage lighting with DMX and OSC.':
    'Conecta pedales y controladores MIDI para pasar página sin las manos, y maneja las luces con DMX y OSC.',
  'Copy diagnostics to clipboard': 'Copiar el informe',
  'Could not open the PDF manual.': 'No se pudo abrir el manual PDF.',
  'Could not reach update server.': 'No se pudo llegar al servidor de actualizaciones.',
  'Crash / freeze': 'Se cierra / se bloquea',
  'Create a setlist': 'Crea un setlist',
  'Create a song|tour': 'Crear una canción',
  'Data loss / library': 'Datos perdidos / biblioteca',
  'Details: {details}\n\nSend a diagnostic report to help fix it. (Native OS crashes are not included.)':
    'Detalles: {details}\n\nEnvía un informe para ayudarnos a arreglarlo. (Los fallos del propio sistema no se incluyen.)',
  'Diagnostics copied to clipboard.': 'Informe copiado.',
  'Diagnostics may include app version, device info, file paths, and recent log lines. Song lyrics are not included automatically.':
    'El informe puede incluir la versión de la aplicación, datos del dispositivo, rutas de archivos y las últimas líneas del registro. Las letras no se incluyen.',
  'Dismiss this update notice — it will reappear when a newer build is available':
    'Ocultar este aviso; volverá cuando haya una versión más nueva',
  'Dismiss|checklist': 'Cerrar',
  'Done|tour': 'Listo',
  'Download demo songs|checklist': 'Descarga canciones de muestra',
  'Download demo songs|help': 'Descargar canciones de muestra',
  'Download free demo songs': 'Descargar canciones gratis',
  'Downloading demo songs…': 'Descargando canciones de muestra…',
  'Downloading help images… {percent}%': 'Descargando imágenes de ayuda… {percent} %',
  'Downloading the user manual…': 'Descargando el manual…',
  'Edit the song': 'Editar la canción',
  'Explore the help guide': 'Descubre la ayuda',
  'Find your way around': 'Orientarse',
  'For videos, email {supportEmail}.': 'Para vídeos, escribe a {supportEmail}.',
  'Getting started': 'Primeros pasos',
  'Got it': 'Entendido',
  'Group songs into setlists for a gig or rehearsal, reorder them, and step through them hands-free during a show.':
    'Reúne canciones para un concierto o un ensayo, ordénalas y pasa de una a otra sin las manos.',
  'Guided tours': 'Visitas guiadas',
  Help: 'Ayuda',
  'Help images & manuals': 'Imágenes de ayuda y manuales',
  'Help improve the app by sharing anonymous counts (launches, days used, songs added/opened, which features you use) tied only to a random id. No account needed, no song content, lyrics, file names, or personal data. Off by default; change anytime.':
    'Ayuda a mejorar la aplicación con recuentos anónimos (veces que se abre, días de uso, canciones añadidas o abiertas, funciones que usas), ligados solo a un número al azar. Sin cuenta, sin canciones, letras, nombres de archivos ni datos personales. Desactivado de serie; cámbialo cuando quieras.',
  'Help improve Versaloom by sharing anonymous usage statistics? No personal data or song content is ever sent.':
    '¿Ayudar a mejorar Versaloom con estadísticas de uso anónimas? Nunca se envían datos personales ni canciones.',
  'Import songs|tour': 'Importar canciones',
  'Keep time with the built-in metronome and tune up with the chromatic tuner, without leaving the song.':
    'Lleva el tempo con el metrónomo y afina con el afinador cromático sin salir de la canción.',
  'Key and transpose': 'Tonalidad y transposición',
  'larger than {size} each': 'mayor de {size} cada uno',
  Later: 'Más tarde',
  "Let's take a quick tour of the essentials. It only takes a minute, and you can stop anytime — pick it back up later from Preferences → General → Help.":
    'Demos una vuelta rápida por lo esencial. Es un minuto y puedes parar cuando quieras: sigue después en Preferencias → General → Ayuda.',
  'Live sessions are disabled — please update the app.':
    'Las sesiones en directo están desactivadas: actualiza la aplicación.',
  'Make it yours': 'A tu gusto',
  'Maybe later': 'Más tarde',
  'Metronome & tuner': 'Metrónomo y afinador',
  'Next|tour': 'Siguiente',
  'No announcements right now.': 'Ahora no hay anuncios.',
  'No release available in this channel yet.': 'Aún no hay ninguna versión disponible.',
  'No signed-in account with an email address.': 'No hay ninguna cuenta abierta con correo.',
  'not a supported type (PNG, JPEG, GIF, WebP, HEIC or PDF)':
    'de un tipo no admitido (PNG, JPEG, GIF, WebP, HEIC o PDF)',
  'Not now|diagnostics': 'Ahora no',
  'Open email…': 'Abrir correo…',
  'Open Preferences to fine-tune fonts, colors, behaviour, and more. The full user guide lives there too, under General → Help.':
    'En Preferencias ajustas fuentes, colores, comportamiento y más. La guía completa también está ahí, en General → Ayuda.',
  'Open theater mode for a clean, full-screen view on stage.':
    'Abre el modo escenario: una vista limpia a pantalla completa para tocar.',
  'Open user guide': 'Abrir la guía',
  'Optional — attach a screenshot, photo, or PDF (up to {size} each). For videos, email {supportEmail}.':
    'Opcional: adjunta una captura, una foto o un PDF (hasta {size} cada uno). Para vídeos, escribe a {supportEmail}.',
  'Optional — steps to reproduce, what you expected, etc.': 'Opcional: cómo repetirlo, qué esperabas…',
  'Organize your library with colored tags — by genre, gig, tuning, or anything you like — then filter by them right here.':
    'Ordena tu biblioteca con etiquetas de colores, por género, concierto, afinación o lo que quieras, y fíltrala aquí mismo.',
  Other: 'Otro',
  'Paste the report here: it is on the clipboard.': 'Pega aquí el informe: está en el portapapeles.',
  'PDF manual': 'Manual PDF',
  'Pin reminders to a song — a capo position, an intro count-in, a tricky bridge — that stay with it on stage.':
    'Pega recordatorios a una canción: dónde va la cejilla, la entrada de la intro, un puente difícil. Te acompañan en el escenario.',
  'Plan a gig: group songs into setlists, reorder them, and step through them hands-free during the show.':
    'Prepara un concierto: reúne canciones en setlists, ordénalas y pasa de una a otra sin las manos.',
  'Play and perform': 'Tocar y actuar',
  'Preview diagnostics': 'Ver el informe',
  'Previous session did not exit normally.': 'La última sesión no terminó con normalidad.',
  'Report a bug': 'Informar de un error',
  'Report a problem…': 'Informar de un problema…',
  'Report sent': 'Informe enviado',
  'Report upload failed. You can use the email fallback instead.':
    'No se pudo subir el informe. Puedes enviarlo por correo.',
  'Reset checklist': 'Empezar la lista de nuevo',
  'Restart app tour': 'Repetir la visita',
  'Resume app tour': 'Seguir la visita',
  'Resume Pro features tour': 'Seguir la visita avanzada',
  'Search and filter': 'Buscar y filtrar',
  'Search topics…': 'Buscar temas…',
  'Send error reports automatically': 'Enviar informes de error automáticamente',
  'Send report|diagnostics': 'Enviar informe',
  'Sending…': 'Enviando…',
  'Sending diagnostics is disabled — please update the app.':
    'El envío de informes está desactivado: actualiza la aplicación.',
  'Send|support': 'Enviar',
  "Set a song's key here, and use transpose to shift every chord up or down to suit your voice or instrument.":
    'Elige aquí la tonalidad de la canción y transpón para subir o bajar todos los acordes según tu voz o tu instrumento.',
  'Setlists|tour': 'Setlists',
  'Settings and help': 'Ajustes y ayuda',
  'Share anonymous usage statistics': 'Compartir estadísticas de uso anónimas',
  'Share songs and setlists with your bandmates, and run live sessions where everyone follows along in real time.':
    'Comparte canciones y setlists con tu banda, y haz sesiones en directo en las que todos siguen a la vez.',
  'Share|diagnostics': 'Compartir',
  'Show getting-started checklist': 'Mostrar los primeros pasos',
  'Show me': 'Enséñame',
  '{size} downloaded': '{size} descargados',
  'So we can reply': 'Para poder responderte',
  'Something went wrong': 'Algo ha fallado',
  'Stage control': 'Control del escenario',
  'Start a new song from scratch. Versaloom uses the simple ChordPro format — lyrics with chords written in [square brackets].':
    'Empieza una canción desde cero. Versaloom usa el formato ChordPro, muy sencillo: la letra con los acordes entre [corchetes].',
  'Start app tour': 'Empezar la visita',
  'Start Pro features tour': 'Empezar la visita avanzada',
  'Start auto-scroll playback here, and open theater mode for a clean, full-screen view on stage.':
    'Pon aquí en marcha el avance automático y abre el modo escenario, una vista limpia a pantalla completa para tocar.',
  '{step} / {total}': '{step} / {total}',
  'Sticky notes|tour': 'Notas adhesivas',
  'Stop tour': 'Dejar la visita',
  Support: 'Soporte',
  'Sync / cloud': 'Sincronización / nube',
  'Tags|tour': 'Etiquetas',
  'The report is copied. Paste it into the message that your mail app opens, or into one of your own to {supportEmail}.':
    'El informe está copiado. Pégalo en el mensaje que abre tu correo, o en uno tuyo a {supportEmail}.',
  'Nothing is sent from here by itself: mail the report to {supportEmail}.':
    'Desde aquí no se envía nada solo: manda el informe por correo a {supportEmail}.',
  'The logs of earlier runs that ended badly go along. You can read them below.':
    'Se adjuntan los registros de sesiones anteriores que terminaron mal. Puedes leerlos abajo.',
  'Remove {name}': 'Quitar {name}',
  'Tap to switch between reading and editing this song.': 'Toca para pasar de leer a editar esta canción.',
  "Thank you — your report was uploaded. We'll use it to investigate the problem.":
    'Gracias, hemos recibido tu informe. Nos servirá para investigar el problema.',
  "That's the quick tour. A great way to start is with a few free, traditional songs — you can download a starter pack any time from Preferences → General → Help.":
    'Eso es lo esencial. Una buena forma de empezar son unas canciones tradicionales gratis: puedes descargarlas cuando quieras en Preferencias → General → Ayuda.',
  'The Chords tab shows fingering diagrams for guitar, ukulele, piano and more — and lets you define your own.':
    'La pestaña Acordes muestra diagramas de guitarra, ukelele, piano y más, y te deja crear los tuyos.',
  'Theater mode|tour': 'Modo escenario',
  "These tabs switch between your songs, the chord library, and your other tools. Songs is where you'll spend most of your time.":
    'Con estas pestañas pasas a tus canciones, los acordes y lo demás. Casi siempre estarás en Canciones.',
  'Toggle between reading and editing. In edit mode you can tweak chords, lyrics, and section markers directly.':
    'Pasa de leer a editar. En el editor cambias directamente acordes, letra y partes.',
  "Track each song's progress — to learn, in progress, ready — and filter to find what still needs work.":
    'Sigue cómo va cada canción (por aprender, en marcha, lista) y filtra para ver lo que aún necesita trabajo.',
  'Transpose a song': 'Transpón una canción',
  'Turn features on or off any time in Preferences → Features.':
    'Activa o desactiva funciones cuando quieras en Preferencias → Funciones.',
  'Type here to filter your library by title or artist. Once you have tags set up, you can filter by those too.':
    'Escribe aquí para filtrar tu biblioteca por título o artista. Si usas etiquetas, también puedes filtrar por ellas.',
  Update: 'Actualizar',
  'Update check failed: {error}': 'Falló la búsqueda de actualizaciones: {error}',
  'Update check is disabled — please update the app.':
    'La búsqueda de actualizaciones está desactivada: actualiza la aplicación.',
  Updates: 'Actualizaciones',
  'User guide': 'Guía',
  Versa_Loom_User_Manual: 'Versaloom_Manual',
  'Version {version}': 'Versión {version}',
  'Version {version} is available': 'La versión {version} está disponible',
  'Version {version} is available in the store.': 'La versión {version} está disponible.',
  'Welcome to Versaloom': 'Te damos la bienvenida a Versaloom',
  'What happened?': '¿Qué ha pasado?',
  'Workflow status|tour': 'Estado',
  'You are up to date.': 'Tienes la última versión.',
  'Your email (optional)': 'Tu correo (opcional)',
  'Your library is empty': 'Tu biblioteca está vacía',
  "You're all set!": '¡Todo listo!',
  'App store': 'Tienda de apps',
  Beta: 'Beta',
  'Direct download': 'Descarga directa',
} satisfies Translations
