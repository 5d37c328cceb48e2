/*
 * Supplies the Spanish wording for bringing songs in and getting them out: import from files,
 * folders, pasted text and web pages, text extraction from PDFs, ChordPro export, and the messages
 * for skipped or unreadable files. Like the sync texts, it is a plain object from English key to
 * Spanish value, with an optional suffix after a vertical bar in the key and slots in braces. It
 * runs no code of its own beyond building that object. The imported type is used only to check the
 * object's shape during compilation.
 */
import type { Translations } from '../../messages.ts'

/**
 * The part after the bar belongs to the key alone, even behind a slot: "Import failed:
 * {error}|result" maps to "Falló la importación: {error}", with no suffix to show on screen.
 * "Saved to {path}|export" and "Saved to {path}|print" have equal values yet are two entries, so
 * merging them would drop a key. Entries such as "PDF" or "ChordPro" map to themselves, which
 * records that the wording is the same in Spanish. "Importada" and "Omitida" are feminine to agree
 * with "canción", whatever the title is. The closing "satisfies" checks the object against the
 * type while keeping its own inferred type, which an annotation would replace.
 */
export default {
  'Chords were found, but the song title could not be determined.':
    'Hay acordes, pero no se pudo saber el título de la canción.',
  'Paste or drop some song text first.': 'Pega o suelta antes el texto de una canción.',
  'A song with this title and artist is already in your library.':
    'Ya hay en tu biblioteca una canción con este título y artista.',
  'Add to library': 'Añadir a la biblioteca',
  Album: 'Álbum',
  'Ask each time': 'Preguntar siempre',
  'Autodetect ChordPro': 'Reconocer ChordPro',
  'By using this feature, you acknowledge that you are solely responsible for ensuring that any imported or accessed content is used lawfully and with proper authorization. Unauthorized access to or use of copyright-protected material or third-party content may violate applicable laws and terms of service.':
    'Al usar esta función reconoces que solo tú respondes de que el contenido importado o consultado se use de forma legal y con autorización. Acceder sin permiso a material protegido o de terceros, o usarlo, puede infringir leyes y condiciones de uso.',
  'Choose a folder to import every song file it contains, including sub-folders.':
    'Elige una carpeta para importar todos sus archivos de canciones, también los de las subcarpetas.',
  ChordPro: 'ChordPro',
  Convert: 'Convertir',
  'Could not extract any text from this PDF.': 'No se pudo sacar texto de este PDF.',
  'Could not extract text from this PDF.': 'No se pudo sacar texto de este PDF.',
  'Could not load that page. Check your connection and the URL, then try again.':
    'No se pudo cargar esa página. Revisa la conexión y la dirección, e inténtalo de nuevo.',
  'Could not read file: {error}': 'No se pudo leer el archivo: {error}',
  'Could not read folder: {error}': 'No se pudo leer la carpeta: {error}',
  'Could not read or parse this file.': 'No se pudo leer o entender este archivo.',
  'This file takes too long to read. It may be damaged.':
    'Este archivo tarda demasiado en leerse. Puede estar dañado.',
  'Could not read this file.': 'No se pudo leer este archivo.',
  'Could not render a preview of this PDF.': 'No se pudo dibujar la vista previa de este PDF.',
  'Could not save log: {error}': 'No se pudo guardar el registro: {error}',
  'Could not store sheet file: {error}': 'No se pudo guardar la partitura: {error}',
  'Create and import songs on your sending device — or switch this device to bidirectional.':
    'Crea e importa las canciones en tu dispositivo que envía, o pon este en enviar y recibir.',
  'Drop to import': 'Suelta para importar',
  'Error log saved.': 'Registro de errores guardado.',
  'Export…': 'Exportar…',
  'Export archived songs': 'Exportar canciones archivadas',
  'Export as ChordPro…': 'Exportar como ChordPro…',
  'Export library as ChordPro (.zip)': 'Exportar la biblioteca como ChordPro (.zip)',
  'Exporting library…': 'Exportando la biblioteca…',
  'Extract text': 'Extraer texto',
  'Extracted text': 'Texto extraído',
  Fetch: 'Cargar',
  'Fetch a link or paste text to see a preview here.':
    'Carga un enlace o pega un texto para ver aquí la vista previa.',
  'Fetching song page…': 'Cargando la página…',
  'File contains no text.': 'El archivo no contiene texto.',
  'File could not be read (may be binary or use an unsupported encoding).':
    'No se pudo leer el archivo (quizá no sea texto o tenga una codificación desconocida).',
  'File is empty.': 'El archivo está vacío.',
  'Folder on this computer': 'Carpeta de este ordenador',
  'From file': 'Desde un archivo',
  'From folder': 'Desde una carpeta',
  'From text': 'Desde un texto',
  'From web': 'Desde la web',
  'https://…': 'https://…',
  Images: 'Imágenes',
  Import: 'Importar',
  'Import & export': 'Importar y exportar',
  'Import as sheet': 'Importar como partitura',
  'Import as text': 'Importar como texto',
  'Import defaults reset.': 'Opciones de importación olvidadas.',
  'Import failed: {error}|result': 'Falló la importación: {error}',
  'Import songs|general': 'Importar canciones',
  'Import songs|sources': 'Importar canciones',
  'Imported “{title}”.': '«{title}» importada.',
  'Imported “{title}” from {source}.': '«{title}» importada de {source}.',
  'Importing...': 'Importando…',
  'No importable files found.': 'No hay archivos que importar.',
  'No songs to export.': 'No hay canciones que exportar.',
  'No supported song files found in the selected folder.':
    'No hay archivos de canciones conocidos en la carpeta elegida.',
  'Nothing will be imported with these settings.': 'Con estos ajustes no se importa nada.',
  "Off (default): the ChordPro export contains only the songs visible in your library. On: archived songs are also exported, in a separate 'archived' folder inside the .zip. Deleted songs are never exported.":
    'Desactivado (predeterminado): la exportación a ChordPro solo contiene las canciones visibles en la biblioteca. Activado: se exportan también las archivadas, en una carpeta «archived» dentro del .zip. Las eliminadas no se exportan nunca.',
  PDF: 'PDF',
  'PDF {number} of {total}': 'PDF {number} de {total}',
  'Plain text': 'Texto sin formato',
  'Remember my choice and import the rest the same way': 'Recordar mi elección e importar el resto igual',
  'Reset import defaults': 'Olvidar las opciones de importación',
  'Reset|import defaults': 'Restablecer',
  'Save defaults': 'Guardar como predeterminado',
  'Save log…': 'Guardar registro…',
  'Save these choices as my defaults': 'Recordar estas opciones',
  'Saved to {path}|export': 'Guardado en {path}',
  'Saved to {path}|print': 'Guardado en {path}',
  'Sheet preview': 'Vista de la partitura',
  'Show the import options dialog again the next time you import files.':
    'Volver a mostrar las opciones la próxima vez que importes archivos.',
  'Skipped — "{title}" by "{artist}" is already in your library.':
    'Omitida: «{title}» de {artist} ya está en tu biblioteca.',
  'Skipped — "{title}" is already in your library.': 'Omitida: «{title}» ya está en tu biblioteca.',
  'Song page URL': 'Dirección de la página',
  "That code didn't work. It may be wrong, already used, or expired.":
    'Ese código no ha funcionado. Puede estar mal, usado o caducado.',
  'That doesn’t look like a valid web address. Paste a full http(s):// link to a song page.':
    'Eso no parece una dirección web. Pega un enlace http(s):// completo a la página de una canción.',
  'The following files were skipped. You can save a log to review them later.':
    'Estos archivos se han omitido. Puedes guardar un registro para verlos después.',
  'This file is not a PDF — only named like one.': 'Este archivo no es un PDF, solo se llama así.',
  'This folder may not be read.': 'No hay permiso para leer esta carpeta.',
  'This PDF is damaged and cannot be displayed.': 'Este PDF está dañado y no se puede mostrar.',
  'This PDF is password-protected and cannot be displayed.':
    'Este PDF tiene contraseña y no se puede mostrar.',
  'This image is damaged and cannot be displayed.': 'Esta imagen está dañada y no se puede mostrar.',
  'This text is too long for one song. Split it into songs first.':
    'Este texto es demasiado largo para una canción. Divídelo antes en canciones.',
  'This zip file has a password. Unpack it and choose the folder instead.':
    'Este archivo zip tiene contraseña. Descomprímelo y elige la carpeta.',
  'This zip file is damaged. Songs in it may be missing.':
    'Este archivo zip está dañado. Pueden faltar canciones.',
  'This zip file is too large. Unpack it and choose the folder instead.':
    'Este archivo zip es demasiado grande. Descomprímelo y elige la carpeta.',
  Unsupported: 'No admitidos',
  'Word / OpenDocument': 'Word / OpenDocument',
  'Writes every song in your library into one .zip of ChordPro files. Sheet songs backed by a PDF or image are skipped — use a backup for those.':
    'Escribe todas tus canciones en un solo .zip de archivos ChordPro. Las partituras en PDF o imagen se omiten: para ellas, haz una copia de seguridad.',
} satisfies Translations
