/*
 * Supplies the European Portuguese wording for backups, restores, library repair, device syncing
 * and the local library file. The default export is a plain object with no logic: the English
 * interface text is the property name and the Portuguese text is the value. Tokens in braces, such
 * as {date} or {deviceName}, stand unchanged in both, so a value can be put in wherever Portuguese
 * word order needs it. Some sentences quote labels translated elsewhere in the same object, which
 * ties those entries together. The import is type-only, so it vanishes at runtime and serves just
 * to check the object's shape.
 */
import type { Translations } from '../../messages.ts'

/**
 * A key has to match its English text character for character, including the ellipsis, curly
 * quotes and final punctuation: 'Repair library across devices' and the same words with a question
 * mark are two entries. A tail after a bar, as in 'Remove|device' or 'Duplicate|general', belongs
 * to the key and is left out of the Portuguese, here 'Retirar' and 'Duplicar'. Keep brace tokens
 * spelled as in the key; '{saved} of its songs' becomes '{saved} das suas músicas'. If the value
 * of 'Repair library across devices' is reworded, change the two long restore messages that quote
 * it as well. The satisfies check tests the object against Translations yet keeps its own inferred
 * type.
 */
export default {
  'Before a repair': 'Antes de uma reparação',
  'So is one before the library of another device takes the place of this one.':
    'E também antes de a biblioteca de outro dispositivo tomar o lugar desta.',
  'Removed by a repair': 'Retirado por uma reparação',
  'A backup or restore is running already. Please wait until it is done.':
    'Já há uma cópia ou um restauro em curso. Aguarde que termine.',
  'BEFORE A RESTORE': 'ANTES DE RESTAURAR',
  'Copying audio files…': 'A copiar os áudios…',
  'Everything else is restored. The sheets or recordings of these are missing. An older backup may still have them:':
    'Tudo o resto foi restaurado. Faltam as partituras ou as gravações destas músicas. Uma cópia mais antiga talvez ainda as tenha:',
  'Go back': 'Voltar',
  'Go back to the library from before the restore?': 'Voltar à biblioteca de antes do restauro?',
  'It takes its old place, with its sheets. The library of now is kept instead, so you can return to it.':
    'Ocupa o seu antigo lugar, com as partituras. Em troca fica guardada a de agora, para poder voltar.',
  'To make room, the library from before the restore of {date} is deleted.':
    'Para arranjar espaço, é eliminada a biblioteca de antes do restauro de {date}.',
  'Parts of the backup were damaged': 'Parte da cópia de segurança estava danificada',
  'The library from before the restore is back.': 'A biblioteca de antes do restauro está de volta.',
  'The restore could not be finished. Your library is as it was.':
    'Não foi possível concluir o restauro. A biblioteca está como estava.',
  'This backup is damaged. {saved} of its songs could be read.':
    'Esta cópia de segurança está danificada. Foi possível ler {saved} das suas músicas.',
  'This device will use the backup as its library. You can go back to the present one afterwards.':
    'Este dispositivo passa a usar a cópia como biblioteca. Depois pode voltar à atual.',
  'What a restore has replaced is kept here, with its sheets. You can go back to it.':
    'O que um restauro substituiu fica guardado aqui, com as partituras. Pode voltar atrás.',
  'Your library will be replaced with its copy from {date}. You can go back to the present one afterwards.':
    'A biblioteca será substituída pela cópia de {date}. Depois pode voltar à atual.',
  'This file is damaged or incomplete, so nothing was changed. Copy it from its source once more, or take an older one.':
    'Este ficheiro está danificado ou incompleto, por isso nada mudou. Copie-o de novo da origem ou use um mais antigo.',
  'A backup is created automatically each time you update to a new version.':
    'É criada uma cópia de segurança sempre que passa para uma versão nova.',
  "A newer version of Versaloom has written data that this version doesn't know yet. Please update this app.":
    'Uma versão mais recente do Versaloom escreveu dados que esta ainda não conhece. Atualize a aplicação.',
  'All archived songs have been deleted.': 'Todas as músicas arquivadas foram eliminadas.',
  'All your devices are up to date.': 'Todos os dispositivos estão atualizados.',
  'Also restore app preferences': 'Restaurar também as preferências',
  "Apply the display and behavior settings saved in this backup (for example chord notation, colors, and layout options). Uncheck to keep this device's current settings.":
    'Aplica as definições de aspeto e comportamento desta cópia (notação dos acordes, cores, esquema…). Desmarque para manter as deste dispositivo.',
  'Audio linked to your songs is stored outside the database, so it only travels with a backup if you include it here. Leaving it in makes the backup file much larger; uncheck it if you only need your songs, and the audio will stay on this device.':
    'O áudio das músicas fica fora da biblioteca e só viaja com a cópia de segurança se o incluir aqui. O ficheiro fica muito maior. Desmarque se só quiser as músicas: o áudio fica neste dispositivo.',
  'AUTOMATIC BACKUPS': 'CÓPIAS AUTOMÁTICAS',
  Backup: 'Criar cópia',
  'Backup / restore': 'Cópia de segurança / restauro',
  'Backup contains': 'A cópia contém',
  'Backup exported.': 'Cópia de segurança guardada.',
  'Copy DB path': 'Copiar o caminho do ficheiro',
  'Create backup': 'Criar cópia de segurança',
  'Create backup?': 'Criar cópia de segurança?',
  'Creating backup': 'A criar a cópia de segurança',
  'Database restored to v{version}.': 'Biblioteca restaurada para a v{version}.',
  'Default layout reset to factory settings.': 'O esquema predefinido voltou às definições de fábrica.',
  'Deleted songs (tombstones)': 'Músicas eliminadas (rasto)',
  'Deletes ALL local data. Cannot be undone.': 'Elimina TUDO neste dispositivo. Não pode ser anulado.',
  'Library repaired': 'Biblioteca reparada',
  'The damaged file is kept here:': 'O ficheiro danificado está guardado aqui:',
  'The file of your library ({size})': 'O ficheiro da biblioteca ({size})',
  'The file of your library was damaged. What could be read is now in a new one.':
    'O ficheiro da biblioteca estava danificado. O que se conseguiu ler está agora num novo.',
  '“{deviceName}” will be removed from your device list. If that device is still installed and signed in, it will reappear the next time it syncs.':
    '“{deviceName}” sai da sua lista. Se ainda estiver instalado e com sessão iniciada, volta na próxima sincronização.',
  Devices: 'Dispositivos',
  'Display settings have been reset to default for all songs.':
    'O aspeto de todas as músicas voltou ao predefinido.',
  'Drag to resize the sidebar': 'Arraste para mudar a largura da barra lateral',
  'Duplicate|general': 'Duplicar',
  Favorites: 'Favoritos',
  'Hide sidebar': 'Ocultar a barra lateral',
  ID: 'ID',
  'If the backup file contains songs that were already deleted on the source device, this restore will bring those tombstones along. Uncheck to drop them.':
    'Se a cópia guardar o rasto de músicas já eliminadas no dispositivo de origem, o restauro também o traz. Desmarque para o deixar de fora.',
  'Include audio files ({size})': 'Incluir ficheiros de áudio ({size})',
  'Last seen {lastSeen} — will catch up when next online':
    'Visto {lastSeen}; atualiza-se quando voltar a estar online',
  'Layout applied to all songs.': 'Esquema aplicado a todas as músicas.',
  'Leave the live session first, then try again.': 'Saia primeiro da sessão ao vivo e tente de novo.',
  'Library contents': 'Conteúdo da biblioteca',
  'Library restored from backup': 'Biblioteca restaurada de uma cópia de segurança',
  'Library was reset': 'Biblioteca reposta',
  'Load your library back from a backup file. You can also choose to bring back the app settings it contains.':
    'Recupere a biblioteca de um ficheiro de cópia de segurança. Também pode recuperar as definições que ele contém.',
  'Local database has been wiped.': 'A biblioteca local foi apagada.',
  'Local database restored from backup. The cloud was not touched — use Repair library across devices (Maintenance) if you want the server to match this restored library.':
    'A biblioteca deste dispositivo foi restaurada. A nuvem não foi tocada: use “Reparar a biblioteca em todos os dispositivos” (Manutenção) se quiser que o servidor a receba.',
  'Make this device the source of truth. Your other devices will replace their local library with this one on their next sync.':
    'Este dispositivo serve de referência: na próxima sincronização os outros substituem a sua biblioteca por esta.',
  'Not a valid Versaloom backup. Choose the .vlbk file you saved from Backup on another device.':
    'Não é uma cópia de segurança do Versaloom. Escolha o ficheiro .vlbk que guardou noutro dispositivo.',
  'Not now|library repair': 'Agora não',
  'Remove this device?': 'Retirar este dispositivo?',
  'Remove|device': 'Retirar',
  'Repair…': 'Reparar…',
  'Repair complete': 'Reparação concluída',
  'Repair failed': 'A reparação falhou',
  'Repair library across devices': 'Reparar a biblioteca em todos os dispositivos',
  'Repair library across devices?': 'Reparar a biblioteca em todos os dispositivos?',
  Restore: 'Restaurar',
  'Restore from auto-backup?': 'Restaurar a cópia automática?',
  'Restore from backup': 'Restaurar uma cópia de segurança',
  'Restore the font, size and style to the values from when the popup was opened':
    'Repor o tipo de letra, o tamanho e o estilo de antes de abrir esta janela',
  'Restore this backup?': 'Restaurar esta cópia de segurança?',
  'Restoring backup': 'A restaurar a cópia de segurança',
  'Save your whole library — songs and your app settings — to one portable file you can keep safe or move to another device.':
    'Guarde toda a biblioteca, músicas e definições, num só ficheiro para pôr a salvo ou levar para outro dispositivo.',
  'Saving database…': 'A guardar a biblioteca…',
  'Saving safety backup…': 'A guardar uma cópia de segurança…',
  '“Songs” and “Sheet songs” include your archived songs — the library list shows only active ones.':
    '“Músicas” e “Partituras” contam também as arquivadas; a lista da biblioteca só mostra as ativas.',
  'Start repair': 'Iniciar reparação',
  'This device': 'Este dispositivo',
  "This device will use the backup as its library. Only this device changes: your songs and setlists in the cloud stay as they are, and your other signed-in devices keep the cloud's version. To make the cloud and your other devices match this backup afterwards, use Repair library across devices in Maintenance. Other band members' shared content is not affected. Continue?":
    'Este dispositivo passa a usar a cópia como biblioteca. Só ele muda: as músicas e setlists na nuvem ficam como estão, e os outros dispositivos mantêm a versão da nuvem. Para que depois a nuvem e os outros fiquem iguais a esta cópia, use “Reparar a biblioteca em todos os dispositivos” em Manutenção. O que os outros membros das bandas partilham não muda. Continuar?',
  "This device's library was rebuilt from your main device. A recovery copy of the previous data was saved on this device.":
    'A biblioteca deste dispositivo foi refeita a partir do dispositivo principal. Uma cópia da anterior fica guardada aqui.',
  "Update this device's library?": 'Atualizar a biblioteca deste dispositivo?',
  'Updating your library': 'A atualizar a biblioteca',
  'Uploading your library to the cloud…': 'A enviar a biblioteca para a nuvem…',
  'Verifying server state…': 'A verificar o servidor…',
  "Versaloom couldn't open your library — the database file was damaged and no usable backup was found, so it had to be reset. If you have a backup file, use Restore in Preferences → Maintenance.":
    'O Versaloom não conseguiu abrir a biblioteca: o ficheiro estava danificado e não havia cópia de segurança utilizável, por isso teve de começar do zero. Se tiver um ficheiro de cópia de segurança, restaure-o em Preferências → Manutenção.',
  "Versaloom couldn't open your library — the database file was damaged. It has been restored from a backup made on {backupDate}. Any changes made after that backup may be missing.":
    'O Versaloom não conseguiu abrir a biblioteca: o ficheiro estava danificado. Foi restaurada de uma cópia de segurança de {backupDate}. Pode faltar o que mudou depois.',
  'Waiting — last seen {lastSeen}': 'À espera, visto {lastSeen}',
  'Wipe local database': 'Apagar a biblioteca local',
  "Your library contains songs you've deleted. They're kept as tombstones so other signed-in devices know to drop them too. Uncheck to leave them out of this backup file.":
    'A biblioteca contém músicas que eliminou. O rasto delas fica para que os outros dispositivos também as eliminem. Desmarque para as deixar fora desta cópia de segurança.',
} satisfies Translations
