/*
 * Holds the Spanish side of the song library's texts: sorting, tags, ratings, archive and trash,
 * duplicate removal, and the messages for a library folder that cannot be opened or written. Each
 * entry pairs an English key with one finished string, so choosing the right message, for instance
 * between a missing drive and a lack of permission, is left to the code that picks the key.
 * Warnings before a deletion spell out what is lost and what is kept, which makes their wording
 * part of what the user agrees to; shorten them with care.
 */
import type { Translations } from '../../messages.ts'

/**
 * Spanish agreement decides several forms. Songs are feminine, so '“{title}” restored' gives
 * '«{title}» restaurada', while '{name} restored' gives 'Setlist «{name}» restaurado', naming the
 * masculine noun outright; with the name Gira it reads 'Setlist «Gira» restaurado'. '{name}
 * deleted' uses 'Se eliminó', which needs no gender. '{count} selected' puts the number last: 3
 * gives 'Elegidas: 3'. Quotation marks become « » in the values, but the keys keep their own curly
 * or straight marks and apostrophes, as changing one makes a different key. The two duplicate
 * warnings differ in one condition, same or different song settings, and must stay
 * distinguishable.
 */
export default {
  'A newer version of Versaloom made this library':
    'Esta biblioteca es de una versión más nueva de Versaloom',
  'Add songs': 'Añadir canciones',
  'Add tag…': 'Añadir etiqueta…',
  'Add to "{title}"': 'Añadir a «{title}»',
  'Alphabetical (artist)': 'Alfabético (artista)',
  'Alphabetical (title)': 'Alfabético (título)',
  'Apply layout': 'Aplicar diseño',
  Archive: 'Archivar',
  'Archived songs|heading': 'Canciones archivadas',
  'Artist|field': 'Artista',
  'Artist|sorting': 'Artista',
  'Ascending — tap for descending': 'Ascendente; toca para descendente',
  'Assign Tags': 'Asignar etiquetas',
  'Basic|layout': 'Básico',
  'Check the library again and continue starting': 'Volver a comprobar la biblioteca y seguir abriendo',
  'Choose folder…': 'Elegir carpeta…',
  'Clear search': 'Borrar la búsqueda',
  'Clear selection': 'No elegir ninguna',
  'Clear status': 'Quitar el estado',
  'Click to cycle the status colour': 'Haz clic para cambiar el color del estado',
  Controls: 'Controles',
  'Copy to new song': 'Copiar a una canción nueva',
  'Could not create the song.': 'No se pudo crear la canción.',
  'Install that version here to open it. Nothing in it was changed.':
    'Instala aquí esa versión para abrirla. No se ha cambiado nada en ella.',
  '{count} selected': 'Elegidas: {count}',
  'Delete all archived songs': 'Eliminar todas las canciones archivadas',
  'Delete all|library': 'Eliminar todo',
  'Delete duplicate songs': 'Eliminar canciones duplicadas',
  'Delete permanently': 'Eliminar para siempre',
  'Delete permanently?': '¿Eliminar para siempre?',
  'Delete song': 'Eliminar canción',
  'Delete tag “{name}”': 'Eliminar la etiqueta «{name}»',
  'Deleted songs': 'Canciones eliminadas',
  'Delete|library': 'Eliminar',
  'Deleting duplicates …': 'Eliminando duplicados…',
  'Descending — tap for ascending': 'Descendente; toca para ascendente',
  'Duplicate songs': 'Canciones duplicadas',
  'Edit saved layouts — rename, delete, or reorder them':
    'Cambiar el nombre, eliminar u ordenar los diseños guardados',
  'Edit tags': 'Editar etiquetas',
  "Edit this song's title and artist": 'Editar el título y el artista de esta canción',
  'Event date|sorting': 'Fecha',
  'Exit multi-select': 'Salir de la selección',
  'Every song looks as your default says. Capo, instrument and chosen chord shapes stay.':
    'Todas las canciones toman tu aspecto predeterminado. La cejilla, el instrumento y las digitaciones elegidas se quedan.',
  'Filter Tags': 'Filtrar por etiquetas',
  'Filters cleared to keep the edited song visible': 'Filtros quitados para que se vea la canción editada',
  'Find duplicates': 'Buscar duplicados',
  'Find and remove songs that exist more than once. The most recently edited version is kept. Deletions are then synced to the cloud — on large libraries the footer sync indicator may keep working for a while.':
    'Encuentra y elimina las canciones que están más de una vez. Se conserva la versión cambiada más tarde. Después se sincronizan las eliminaciones; con una biblioteca grande puede tardar un rato.',
  'Hide row actions (stars, archive, delete)':
    'Ocultar las acciones de cada fila (estrellas, archivar, eliminar)',
  'It goes from every song. The songs stay.': 'Desaparece de todas las canciones. Las canciones se quedan.',
  'Location: {path}': 'Lugar: {path}',
  Lock: 'Bloquear',
  'Marker after the song title': 'Punto tras el título',
  Modified: 'Último cambio',
  'More actions for this song': 'Más acciones para esta canción',
  'Moves all songs in the archive to the trash.': 'Lleva a la papelera todas las canciones del archivo.',
  '{name} archived': 'Setlist «{name}» archivado',
  '{name} (copy)': '{name} (copia)',
  '{name} deleted': 'Se eliminó «{name}»',
  '{name} duplicated': 'Copia de «{name}» creada',
  '{name} restored': 'Setlist «{name}» restaurado',
  'New Song': 'Nueva canción',
  'No archived songs': 'No hay canciones archivadas',
  'No deleted songs': 'No hay canciones eliminadas',
  'No duplicates found.': 'No hay duplicados.',
  'No matching songs.': 'Ninguna canción coincide.',
  'No permission to write here — choose a different location.':
    'No tienes permiso para escribir aquí: elige otro lugar.',
  'No rating': 'Sin valoración',
  'No songs': 'No hay canciones',
  'Not enough free space on this drive — free some space or choose a different location.':
    'No queda espacio suficiente en este disco: libera espacio o elige otro lugar.',
  'Paper color': 'Color del papel',
  Paste: 'Pegar',
  'Place the status marker after the title so titles line up with the artist line below.':
    'Pone el punto después del título, para que títulos y artistas queden alineados.',
  Rating: 'Valoración',
  'Reset all per-song customisations': 'Restablecer todo lo cambiado en cada canción',
  'Reset all per-song settings?': '¿Restablecer los ajustes de cada canción?',
  Resize: 'Cambiar tamaño',
  'Restore this song to your library': 'Devolver esta canción a la biblioteca',
  'Same song, different song settings': 'Misma canción, otros ajustes',
  'Same song, same song settings': 'Misma canción, mismos ajustes',
  'Scanning library …': 'Revisando la biblioteca…',
  'Search songs …': 'Buscar canciones…',
  'Select all': 'Elegir todas',
  'Select multiple songs': 'Elegir varias canciones',
  'Set rating': 'Valorar',
  'Set workflow status': 'Poner estado',
  'Setlist Order': 'Orden del setlist',
  'Sheet songs': 'Partituras',
  'Show a red/yellow/green status dot on each song to track readiness or cleanup progress. Opt-in.':
    'Muestra en cada canción un punto rojo, amarillo o verde para seguir cómo va. Opcional.',
  'Show row actions (stars, archive, delete)':
    'Mostrar las acciones de cada fila (estrellas, archivar, eliminar)',
  'Show song preview': 'Mostrar la vista previa de la canción',
  'Song list': 'Lista de canciones',
  'Song order': 'Orden de las canciones',
  'Songs|library': 'Canciones',
  'Sort by': 'Ordenar por',
  'Still not reachable.': 'Sigue sin poder abrirse.',
  'Tags|filter': 'Etiquetas',
  'Tags|song': 'Etiquetas',
  'Tap a tag to add it to all selected songs; tap again to remove it from all.':
    'Toca una etiqueta para añadirla a todas las canciones elegidas; otra vez, para quitarla de todas.',
  'Tap a tag to assign it to this song. The × icon deletes the tag from every song.':
    'Toca una etiqueta para asignarla a esta canción. La × la elimina de todas las canciones.',
  'Tap a tag to cycle through three states: green “+” keeps only songs with that tag, red “−” hides songs with that tag, and a third tap clears it. The × icon deletes the tag from every song.':
    'Toca una etiqueta para pasar por tres estados: el «+» verde deja solo sus canciones, el «−» rojo las oculta y la tercera vez la quita. La × la elimina de todas las canciones.',
  "That drive isn't reachable — connect it, or choose a different location.":
    'No se llega a ese disco: conéctalo o elige otro lugar.',
  'That folder no longer exists — choose a different location.':
    'Esa carpeta ya no existe: elige otro lugar.',
  'The file could not be written — try a different location.':
    'No se pudo escribir el archivo: prueba otro lugar.',
  "The folder that holds your library isn't reachable, perhaps because its drive isn't connected. Connect it, then try again.":
    'No se llega a la carpeta de tu biblioteca; quizá su disco no esté conectado. Conéctalo e inténtalo de nuevo.',
  'This deletes every duplicate that shares title, artist and content but has different song settings (key, capo, transpose, layout, …). The most recently edited version is kept. Continue?':
    'Elimina cada duplicado con el mismo título, artista y texto, pero otros ajustes (tonalidad, cejilla, transposición, diseño…). Se conserva la versión cambiada más tarde. ¿Continuar?',
  'This deletes every duplicate that shares title, artist, content AND song settings with another song. The most recently edited version is kept. Continue?':
    'Elimina cada duplicado que tenga el mismo título, artista, texto Y ajustes que otra canción. Se conserva la versión cambiada más tarde. ¿Continuar?',
  "This location is in a cloud folder (such as OneDrive) that isn't available right now — start OneDrive, or choose a different location.":
    'Este lugar está en una carpeta de la nube (como OneDrive) que ahora no está disponible: abre OneDrive o elige otro lugar.',
  'This song': 'Esta canción',
  '{title} deleted': '«{title}» eliminada',
  'Title (optional)': 'Título (opcional)',
  '“{title}” permanently deleted': '«{title}» eliminada para siempre',
  '“{title}” restored': '«{title}» restaurada',
  '“{title}” will be permanently removed from all your devices. This can’t be undone.':
    '«{title}» desaparecerá para siempre de todos tus dispositivos. No se puede deshacer.',
  'Title|field': 'Título',
  'Title|general': 'Título',
  'Title|sorting': 'Título',
  'Try again|start-up': 'Reintentar',
  Unarchive: 'Sacar del archivo',
  Unlock: 'Desbloquear',
  'Untitled song': 'Canción sin título',
  "Versaloom hasn't changed anything in it.": 'Versaloom no ha cambiado nada en ella.',
  'Workflow status|general': 'Estado',
  "Part of your library can't be read right now.": 'Parte de tu biblioteca no se puede leer ahora.',
  "Your library can't be read right now. Check that you can open the folder below, then try again.":
    'Tu biblioteca no se puede leer ahora. Comprueba que puedes abrir la carpeta de abajo e inténtalo de nuevo.',
  "Your library is in a cloud-synced folder whose sync app can't deliver it right now. Start that app, or keep the folder available offline, then try again.":
    'Tu biblioteca está en una carpeta sincronizada que su aplicación no puede entregar ahora. Ábrela, o deja la carpeta disponible sin conexión, e inténtalo de nuevo.',
  "Your library is in a OneDrive folder that isn't reachable right now. Start OneDrive, or set the folder “Versaloom” to “Always keep on this device”, then try again.":
    'Tu biblioteca está en una carpeta de OneDrive a la que ahora no se llega. Abre OneDrive, o pon la carpeta «Versaloom» en «Mantener siempre en este dispositivo», e inténtalo de nuevo.',
  "Your library isn't reachable": 'No se llega a tu biblioteca',
  'Attach tags to this song so you can group and find it later. Tags are shared across your library — create one once and reuse it on any song.':
    'Ponle etiquetas a esta canción para encontrarla después. Valen para toda la biblioteca: créalas una vez y úsalas en cualquier canción.',
  'This song has linked audio. Remove the audio link to clear this tag.':
    'Esta canción tiene una grabación. Quítala para que desaparezca esta etiqueta.',
  "This is a sheet-music song. This tag is automatic and can't be removed.":
    'Esta canción es una partitura. La etiqueta se pone sola y no se puede quitar.',
} satisfies Translations
