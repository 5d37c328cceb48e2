/*
 * Provides Brazilian Portuguese texts for backing up, restoring and repairing the library, and for
 * the list of devices that sync it. The default export is a constant table from English sentence
 * to translation, with the type import used by the compiler alone. The texts describe operations
 * with different reach: a restore changes this device only, while a repair across devices makes
 * the others replace their library with this one. The wording therefore keeps “restaurar” and
 * “consertar” apart, and mixing them would tell users the wrong thing about what happens to their
 * cloud copy and other devices.
 */
import type { Translations } from '../../messages.ts'

export default {
  'Before a repair': 'Antes de um conserto',
  'So is one before the library of another device takes the place of this one.':
    'E também antes de a biblioteca de outro aparelho tomar o lugar desta.',
  'Removed by a repair': 'Removido por um conserto',
  'A backup or restore is running already. Please wait until it is done.':
    'Já há um backup ou uma restauração em andamento. Espere terminar.',
  'Copying audio files…': 'Copiando os áudios…',
  'Everything else is restored. The sheets or recordings of these are missing. An older backup may still have them:':
    'Todo o resto foi restaurado. Faltam as partituras ou as gravações destas músicas. Um backup mais antigo talvez ainda tenha:',
  'Go back to the library from before the restore?': 'Voltar para a biblioteca de antes da restauração?',
  'It takes its old place, with its sheets. The library of now is kept instead, so you can return to it.':
    'Ela volta para o lugar, com as partituras. A de agora fica guardada, para você poder voltar.',
  'To make room, the library from before the restore of {date} is deleted.':
    'Para liberar espaço, a biblioteca de antes da restauração de {date} é excluída.',
  'Parts of the backup were damaged': 'Parte do backup estava danificada',
  'The library from before the restore is back.': 'A biblioteca de antes da restauração está de volta.',
  'The restore could not be finished. Your library is as it was.':
    'Não foi possível terminar a restauração. Sua biblioteca está como antes.',
  'This backup is damaged. {saved} of its songs could be read.':
    'Este backup está danificado. Deu para ler {saved} das músicas dele.',
  'This device will use the backup as its library. You can go back to the present one afterwards.':
    'Este aparelho passa a usar o backup como biblioteca. Depois você pode voltar para a atual.',
  'What a restore has replaced is kept here, with its sheets. You can go back to it.':
    'O que uma restauração substituiu fica guardado aqui, com as partituras. Você pode voltar.',
  'Your library will be replaced with its copy from {date}. You can go back to the present one afterwards.':
    'Sua biblioteca será substituída pela cópia de {date}. Depois você pode voltar para a atual.',
  'This file is damaged or incomplete, so nothing was changed. Copy it from its source once more, or take an older one.':
    'Este arquivo está danificado ou incompleto, por isso nada mudou. Copie de novo da origem ou use um mais antigo.',
  'A backup is created automatically each time you update to a new version.':
    'Um backup é criado sempre que você atualiza para uma versão nova.',
  "A newer version of Versaloom has written data that this version doesn't know yet. Please update this app.":
    'Uma versão mais nova do Versaloom gravou dados que esta ainda não conhece. Atualize o app.',
  'All archived songs have been deleted.': 'Todas as músicas arquivadas foram excluídas.',
  'All your devices are up to date.': 'Todos os seus aparelhos estão atualizados.',
  "Apply the display and behavior settings saved in this backup (for example chord notation, colors, and layout options). Uncheck to keep this device's current settings.":
    'Usa as configurações de aparência e comportamento deste backup (cifras, cores, layout…). Desmarque para manter as deste aparelho.',
  'Audio linked to your songs is stored outside the database, so it only travels with a backup if you include it here. Leaving it in makes the backup file much larger; uncheck it if you only need your songs, and the audio will stay on this device.':
    'O áudio das músicas fica fora da biblioteca e só vai junto com o backup se você incluir aqui. O arquivo fica bem maior. Desmarque se você só quer as músicas: o áudio continua neste aparelho.',
  'AUTOMATIC BACKUPS': 'BACKUPS AUTOMÁTICOS',
  Backup: 'Fazer backup',
  'Backup / restore': 'Backup / restauração',
  'Backup contains': 'O backup contém',
  'Backup exported.': 'Backup exportado.',
  'Copy DB path': 'Copiar o caminho do arquivo',
  'Create backup': 'Criar backup',
  'Create backup?': 'Criar backup?',
  'Creating backup': 'Criando backup',
  'Default layout reset to factory settings.': 'O layout padrão voltou às configurações de fábrica.',
  'Deleted songs (tombstones)': 'Músicas excluídas (registro)',
  'Deletes ALL local data. Cannot be undone.': 'Exclui TUDO neste aparelho. Não dá para desfazer.',
  'Library repaired': 'Biblioteca consertada',
  'The damaged file is kept here:': 'O arquivo danificado está guardado aqui:',
  'The file of your library ({size})': 'O arquivo da sua biblioteca ({size})',
  'The file of your library was damaged. What could be read is now in a new one.':
    'O arquivo da sua biblioteca estava danificado. O que deu para ler está agora em um novo.',
  '“{deviceName}” will be removed from your device list. If that device is still installed and signed in, it will reappear the next time it syncs.':
    '“{deviceName}” sai da sua lista de aparelhos. Se o app ainda estiver instalado e conectado nele, ele volta na próxima sincronização.',
  Devices: 'Aparelhos',
  'Display settings have been reset to default for all songs.':
    'Todas as músicas voltaram à aparência padrão.',
  'If the backup file contains songs that were already deleted on the source device, this restore will bring those tombstones along. Uncheck to drop them.':
    'Se o backup tiver o registro de músicas já excluídas no aparelho de origem, ele vem junto. Desmarque para deixar de fora.',
  'Include audio files ({size})': 'Incluir arquivos de áudio ({size})',
  'Last seen {lastSeen} — will catch up when next online':
    'Visto {lastSeen}; atualiza quando voltar a ficar online',
  'Layout applied to all songs.': 'Layout aplicado a todas as músicas.',
  'Library restored from backup': 'Biblioteca restaurada de um backup',
  'Library was reset': 'Biblioteca redefinida',
  'Load your library back from a backup file. You can also choose to bring back the app settings it contains.':
    'Recupere sua biblioteca de um arquivo de backup. Você também pode trazer as configurações que estão nele.',
  'Local database restored from backup. The cloud was not touched — use Repair library across devices (Maintenance) if you want the server to match this restored library.':
    'A biblioteca deste aparelho foi restaurada. A nuvem não mudou: use “Consertar a biblioteca em todos os aparelhos” (Manutenção) se quiser que o servidor também receba.',
  'Make this device the source of truth. Your other devices will replace their local library with this one on their next sync.':
    'A biblioteca deste aparelho passa a valer. Os outros trocam a deles por esta na próxima sincronização.',
  'Not a valid Versaloom backup. Choose the .vlbk file you saved from Backup on another device.':
    'Este não é um backup do Versaloom. Escolha o arquivo .vlbk que você salvou em outro aparelho.',
  'Remove this device?': 'Remover este aparelho?',
  'Remove|device': 'Remover',
  'Repair…': 'Consertar…',
  'Repair complete': 'Conserto concluído',
  'Repair failed': 'O conserto falhou',
  'Repair library across devices': 'Consertar a biblioteca em todos os aparelhos',
  'Repair library across devices?': 'Consertar a biblioteca em todos os aparelhos?',
  'Restore from auto-backup?': 'Restaurar o backup automático?',
  'Restore from backup': 'Restaurar um backup',
  'Restore the font, size and style to the values from when the popup was opened':
    'Voltar à fonte, ao tamanho e ao estilo de quando esta janela abriu',
  'Restore this backup?': 'Restaurar este backup?',
  'Restoring backup': 'Restaurando backup',
  'Save your whole library — songs and your app settings — to one portable file you can keep safe or move to another device.':
    'Salve toda a sua biblioteca, músicas e configurações, em um só arquivo para guardar ou levar para outro aparelho.',
  'Saving database…': 'Salvando a biblioteca…',
  'Saving safety backup…': 'Salvando um backup…',
  '“Songs” and “Sheet songs” include your archived songs — the library list shows only active ones.':
    '“Músicas” e “Partituras” incluem também as arquivadas. A lista da biblioteca mostra só as ativas.',
  'Start repair': 'Começar',
  'This device': 'Este aparelho',
  "This device will use the backup as its library. Only this device changes: your songs and setlists in the cloud stay as they are, and your other signed-in devices keep the cloud's version. To make the cloud and your other devices match this backup afterwards, use Repair library across devices in Maintenance. Other band members' shared content is not affected. Continue?":
    'Este aparelho passa a usar o backup como biblioteca. Só ele muda: suas músicas e setlists na nuvem ficam como estão, e os outros aparelhos mantêm a versão da nuvem. Para deixar a nuvem e os outros aparelhos iguais a este backup, use depois “Consertar a biblioteca em todos os aparelhos” em Manutenção. O que os outros membros das bandas compartilham não muda. Continuar?',
  "This device's library was rebuilt from your main device. A recovery copy of the previous data was saved on this device.":
    'A biblioteca deste aparelho foi refeita a partir do seu aparelho principal. Uma cópia da anterior ficou guardada aqui.',
  "Update this device's library?": 'Atualizar a biblioteca deste aparelho?',
  'Updating your library': 'Atualizando a biblioteca',
  'Uploading your library to the cloud…': 'Enviando a biblioteca para a nuvem…',
  'Verifying server state…': 'Verificando o servidor…',
  "Versaloom couldn't open your library — the database file was damaged and no usable backup was found, so it had to be reset. If you have a backup file, use Restore in Preferences → Maintenance.":
    'O Versaloom não conseguiu abrir sua biblioteca: o arquivo estava danificado e não havia um backup que servisse, por isso ela começou do zero. Se você tem um arquivo de backup, restaure em Preferências → Manutenção.',
  "Versaloom couldn't open your library — the database file was damaged. It has been restored from a backup made on {backupDate}. Any changes made after that backup may be missing.":
    'O Versaloom não conseguiu abrir sua biblioteca: o arquivo estava danificado. Ela foi restaurada de um backup de {backupDate}. Pode faltar o que mudou depois.',
  'Waiting — last seen {lastSeen}': 'Esperando, visto {lastSeen}',
  "Your library contains songs you've deleted. They're kept as tombstones so other signed-in devices know to drop them too. Uncheck to leave them out of this backup file.":
    'Sua biblioteca tem músicas que você excluiu. O registro delas fica para que seus outros aparelhos também as excluam. Desmarque para deixar fora deste backup.',
} satisfies Translations
