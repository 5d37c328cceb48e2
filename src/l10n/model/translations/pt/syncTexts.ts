/*
 * Supplies the European Portuguese wording for cloud and Wi-Fi sync: directions, schedules,
 * progress, errors, differing files, library repair and safety copies. It is a flat object from
 * English text to Portuguese text, with no logic or state, so a changed English sentence needs its
 * key changed here as well. Entries that belong to one dialog or flow are not necessarily next to
 * each other, so search by text before adding one; repeating a key within the literal is a
 * TypeScript error. The `satisfies` check at the end compares the whole object with the shared
 * type while keeping the exact keys in the inferred type.
 */
import type { Translations } from '../../messages.ts'

/**
 * Several sentences name a control by its translated label, so these values must change together:
 * “Enviar e receber” comes from `Bidirectional`, “Só receber” from `Receive only` and “Sincronizar
 * agora” from `Sync now`. The folder name “synced_audio” stays untranslated because the user has
 * to find that exact name on disk. Placeholders keep their spelling while the text around them may
 * change: with `copied` 3 and `total` 10, `{copied} de {total} ficheiros` reads "3 de 10
 * ficheiros". Suffixes such as `|failed items` and `|temporary changes` keep two uses of "Discard"
 * separate, so each can be reworded alone although both now read "Descartar".
 */
export default {
  'Always sync': 'Sincronizar sempre',
  'Another of your devices repaired your shared library. This device waits until it has taken that over.':
    'Outro dos seus dispositivos reparou a biblioteca. Este espera até a ter recebido.',
  'Ask when files are waiting': 'Perguntar quando há ficheiros',
  'Auto-sync|full': 'Sincronização automática',
  Bidirectional: 'Enviar e receber',
  'Broadcasting on this network': 'Visível nesta rede',
  Check: 'Comparar',
  'Check library against server': 'Comparar a biblioteca com o servidor',
  'Checking…': 'A comparar…',
  'Cloud sync needed': 'É preciso sincronizar',
  '{copied} of {total} files — {copiedSize} / {totalSize}':
    '{copied} de {total} ficheiros · {copiedSize} / {totalSize}',
  'Could not reach the other device. Check that both devices are on the same Wi-Fi network and that Versaloom is open on the other one.':
    'Não se chega ao outro dispositivo. Veja se os dois estão no mesmo Wi-Fi e se o Versaloom está aberto no outro.',
  'Could not reach the server to discard the changes — the device stays receive only. Try again when online.':
    'Não foi possível chegar ao servidor para descartar as alterações; o dispositivo continua só a receber. Tente quando estiver online.',
  'Counting synced audio…': 'A contar o áudio recebido…',
  'Custom chords': 'Acordes próprios',
  'Data from another account': 'Dados de outra conta',
  'Delete on this device': 'Eliminar deste dispositivo',
  'Delete permanently on your sending device — this device mirrors the server and would get the song back. Or switch this device to bidirectional.':
    'Elimine para sempre no dispositivo que envia: este segue o servidor e voltaria a receber a música. Ou ponha-o em “Enviar e receber”.',
  'Delete synced audio?': 'Eliminar o áudio recebido?',
  Details: 'Detalhes',
  Device: 'Dispositivo',
  'Discard failed sync?': 'Descartar o que não seguiu?',
  'Discard|failed items': 'Descartar',
  'Discard|temporary changes': 'Descartar',
  'Display layouts': 'Esquemas de ecrã',
  'Done — {copied} copied, {upToDate} already up to date, {failed} failed':
    'Pronto: {copied} copiados, {upToDate} já atualizados, {failed} com erro',
  'Every 5 min': 'A cada 5 min',
  'Every audio file copied from your desktop will be removed from this device. You can run "Sync now" again to bring them back.':
    'Todo o áudio copiado dos outros dispositivos sai deste. Com “Sincronizar agora” volta.',
  'Every hour': 'A cada hora',
  'Everything on this device is on the server.': 'Tudo o que está neste dispositivo está no servidor.',
  'From {deviceName}': 'De {deviceName}',
  '{hours}h ago': 'há {hours} h',
  Idle: 'Inativo',
  'Items not on the server': 'Em falta no servidor',
  'just now': 'agora mesmo',
  'Keep and send': 'Manter e enviar',
  'Keep mine': 'Manter o meu',
  'Last sync: {time}': 'Última sincronização: {time}',
  'Library from a device backup': 'Biblioteca de uma cópia do dispositivo',
  'Manual — ask for sync': 'Manual, perguntar',
  'Manual — never ask': 'Manual, nunca perguntar',
  '{minutes}m ago': 'há {minutes} min',
  'Never ask': 'Nunca perguntar',
  'No devices reported yet.': 'Ainda não há dispositivos.',
  "No network connection — sync will catch up as soon as you're back online.":
    'Sem rede: a sincronização continua assim que voltar a estar online.',
  'No other device answered on this Wi-Fi network. Open Versaloom on the device that has the file, and make sure both devices are on the same network.':
    'Nenhum outro dispositivo respondeu neste Wi-Fi. Abra o Versaloom no que tem o ficheiro e veja se os dois estão na mesma rede.',
  'Not now|sync': 'Agora não',
  'Not synced to this device yet — tap the sync button, or ask a bandmate to open the app.':
    'Ainda não está neste dispositivo: toque no botão de sincronizar ou peça a outro membro que abra a aplicação.',
  'Not synced yet': 'Ainda não sincronizado',
  'Nothing to review.': 'Nada para rever.',
  'Once a day': 'Uma vez por dia',
  'Once a month': 'Uma vez por mês',
  'Once a week': 'Uma vez por semana',
  'Other data': 'Outros dados',
  'Preparing…': 'A preparar…',
  'Receive only': 'Só receber',
  'Receive only — a mirror of your library': 'Só receber: um espelho da biblioteca',
  'Receive only is paused: no other device of this account sends changes. Until one does, this device sends and receives.':
    '“Só receber” está em pausa: nenhum outro dispositivo desta conta envia alterações. Até lá, este envia e recebe.',
  'Remove & sync now': 'Retirar e sincronizar',
  Retry: 'Tentar de novo',
  'Retry all': 'Tentar tudo de novo',
  'Review differences': 'Ver diferenças',
  'Review|differing files': 'Rever',
  'Review|library check': 'Rever',
  'Searching for a paired desktop on this Wi-Fi…': 'A procurar um computador seu neste Wi-Fi…',
  '{seconds}s ago': 'há {seconds} s',
  'Send only': 'Só enviar',
  'Setlist entries|kind of data': 'Músicas das setlists',
  'Show a banner when a device on this Wi-Fi has files this device is missing. Turn off to keep Wi-Fi sync manual and never be asked.':
    'Mostra um aviso quando um dispositivo deste Wi-Fi tem ficheiros que faltam aqui. Desative para fazer tudo à mão, sem perguntas.',
  'Song tags': 'Etiquetas das músicas',
  'Starting local server…': 'A iniciar o servidor local…',
  'Switch to bidirectional': 'Enviar e receber',
  Sync: 'Sincronização',
  'Sync automatically': 'Sincronizar automaticamente',
  'Sync direction|full': 'Sentido',
  'Sync is disabled — please update the app.': 'A sincronização está desativada: atualize a aplicação.',
  'Sync is set to manual only. The app needs to sync with the cloud. Sync now?':
    'A sincronização é manual. A aplicação precisa da nuvem. Sincronizar agora?',
  'Sync is set to manual only. This action needs a sync with the cloud first. Sync now?':
    'A sincronização é manual. Esta ação precisa primeiro da nuvem. Sincronizar agora?',
  'Sync is set to manual only. Unlocking encryption requires a sync with the cloud. Sync now?':
    'A sincronização é manual. Para abrir os dados cifrados é preciso sincronizar. Sincronizar agora?',
  'Sync is set to manual only. You are back online and have pending changes. Sync now?':
    'A sincronização é manual. Está de novo online e há alterações à espera. Sincronizar agora?',
  'Sync is set to manual only. You have local changes ready to upload. Sync now?':
    'A sincronização é manual. Há alterações prontas a seguir. Sincronizar agora?',
  'Sync now': 'Sincronizar agora',
  'Sync over Wi-Fi now': 'Sincronizar por Wi-Fi',
  'Sync service is currently unavailable. Please try again later.':
    'A sincronização não está disponível de momento. Tente mais tarde.',
  'Sync settings': 'Definições de sincronização',
  'Syncing… {done} of {total}': 'A sincronizar… {done} de {total}',
  'Syncing…|general': 'A sincronizar…',
  'Take theirs': 'Ficar com o outro',
  "Temporary change — this device is set to receive only and follows the server. The next sync restores the server's state.":
    'Alteração temporária: este dispositivo só recebe e segue o servidor. A próxima sincronização repõe o que lá está.',
  'Temporary changes on this device': 'Alterações temporárias neste dispositivo',
  'The last sync came to a halt. The next one goes on from there.':
    'A última sincronização ficou a meio. A próxima continua daí.',
  'The last sync failed. Nothing is lost: the next one goes on from there.':
    'A última sincronização falhou. Nada se perdeu: a próxima continua daí.',
  'The other device could not be verified as one of yours. Check that the date and time are set correctly on both devices, then try again.':
    'Não foi possível confirmar que o outro dispositivo é seu. Veja se a data e a hora estão certas nos dois e tente de novo.',
  'The other device is signed in to a different account. Sign both devices in to the same account and try again.':
    'O outro dispositivo usa outra conta. Entre com a mesma nos dois e tente de novo.',
  'The other device runs a different version of Versaloom. Update both devices to the same version and try again.':
    'O outro dispositivo tem outra versão do Versaloom. Ponha os dois na mesma versão e tente de novo.',
  'The server did not take some changes. They are kept and sent again.':
    'O servidor não recebeu algumas alterações. Ficam guardadas e seguem de novo.',
  'These files differ between your devices. Choose which copy to keep — the other is discarded on this device.':
    'Estes ficheiros são diferentes entre os seus dispositivos. Escolha qual manter; o outro sai deste dispositivo.',
  'They are encrypted with a key this device does not have, so they do not appear here — not in the library and not in the trash. Nothing has been deleted: they stay on the server as they are. If another of your devices still shows them, open Versaloom there and sync. A device that can read them uploads them again, and they then appear here too.':
    'Estão cifrados com uma chave que este dispositivo não tem, por isso não aparecem aqui, nem na biblioteca nem no lixo. Nada foi eliminado: continuam no servidor como estão. Se outro dispositivo ainda os mostra, abra lá o Versaloom e sincronize. Um dispositivo que os consiga ler envia-os de novo, e então aparecem também aqui.',
  'This device is set to receive only — it mirrors the server. Switch it to bidirectional to make this change.':
    'Este dispositivo só recebe e segue o servidor. Ponha-o em “Enviar e receber” para fazer esta alteração.',
  "This device was set to receive only — it downloads your library but won't upload changes, so it can't overwrite your other devices. You can change this in Sync settings.":
    'Este dispositivo passou a só receber: transfere a biblioteca mas não envia alterações, por isso não pode estragar nada nos outros. Pode mudar isto nas definições de sincronização.',
  '"{title}" is back: another device had changed it.':
    '“{title}” está de volta: outro dispositivo tinha-a alterado.',
  'Upload to server': 'Enviar para o servidor',
  'Versaloom can\'t use its folder for synced audio — a file of that name is in its place. Rename or remove "synced_audio" in the app\'s documents folder, then restart Versaloom.':
    'O Versaloom não consegue usar a pasta do áudio recebido: há um ficheiro com esse nome no lugar dela. Mude o nome de “synced_audio” na pasta da aplicação, ou retire-o, e reinicie o Versaloom.',
  "When a device with your library is found on this Wi-Fi, copy new files automatically — don't ask each time.":
    'Quando um dispositivo com a sua biblioteca estiver neste Wi-Fi, copiar os ficheiros novos sem perguntar.',
  'When this is enabled, your desktop offers its linked audio files to other devices on the same Wi-Fi. Both devices must be on the same network and must have this option enabled. Files are copied directly — nothing leaves your local network.':
    'Ativado, o computador oferece o áudio aos seus outros dispositivos do mesmo Wi-Fi. Os dois têm de estar na mesma rede e ter esta opção. Os ficheiros passam diretamente de um para o outro: nada sai da sua rede.',
  'Wi-Fi sync is paused until its synced-audio folder is usable again (see above). Versaloom checks again every couple of minutes.':
    'A sincronização Wi-Fi está em pausa até a pasta dela voltar a servir (ver acima). O Versaloom verifica a cada dois minutos.',
  "Wi-Fi sync isn't available on this device right now. If this keeps happening, send a support report from Preferences → About.":
    'A sincronização Wi-Fi não está disponível neste dispositivo. Se continuar, envie um relatório em Preferências → Acerca de.',
  'Wi-Fi sync settings': 'Sincronização Wi-Fi',
  'Wi-Fi sync stays manual. You can switch the offers back on under Preferences → Maintenance → WLAN sync.':
    'A sincronização Wi-Fi continua manual. Pode voltar a ligar os avisos em Preferências → Manutenção → Sincronização Wi-Fi.',
  'WLAN sync': 'Sincronização Wi-Fi',
  'Your copy': 'A sua cópia',
  'Your session has ended. Sign in again to go on syncing.':
    'A sua sessão terminou. Entre de novo para continuar a sincronizar.',
  'Your songs are not synced yet: this device cannot open them.':
    'As músicas ainda não são sincronizadas: este dispositivo não as consegue abrir.',
  'Your sync is set to manual, so this removal only reaches your bandmates after you synchronise.':
    'A sua sincronização é manual: os outros membros só veem a mudança depois de sincronizar.',
  'A safety copy of the library as it is now stays on this device. You can go back to it.':
    'Uma cópia de segurança da biblioteca atual fica neste dispositivo. Pode voltar a ela.',
  'To keep them, cancel and sync this device first. If you go on, it keeps a safety copy of them.':
    'Para os manter, cancele e sincronize primeiro este dispositivo. Se continuar, ele guarda uma cópia de segurança deles.',
  'Another of your devices was faster: it has repaired the library. Nothing was changed from here.':
    'Outro dos seus dispositivos foi mais rápido e reparou a biblioteca. Daqui nada mudou.',
  'Fetching your library from the server…': 'A receber a biblioteca do servidor…',
  'Finds what is on this device and missing on the server, and so on your other devices. Nothing is changed before you decide.':
    'Encontra o que está neste dispositivo e falta no servidor, e portanto nos outros. Nada muda antes de decidir.',
  'It belongs to another account that was signed in here.': 'É de outra conta que esteve aberta aqui.',
  'Keep them…': 'Mantê-las…',
  'Leave them here': 'Deixá-los aqui',
  'No safety copy could be made, so nothing was changed. Is there enough free space?':
    'Não foi possível fazer uma cópia de segurança, por isso nada mudou. Há espaço suficiente?',
  'Nothing is lost. You can go on playing meanwhile.': 'Nada se perde. Entretanto pode continuar a tocar.',
  'Once you are signed in, the devices of your account stand here.':
    'Depois de iniciar sessão, os dispositivos da conta aparecem aqui.',
  'Receive only begins with the next sync, once what was changed here has been sent.':
    '“Só receber” começa na próxima sincronização, quando o que mudou aqui tiver seguido.',
  'Repairing your library': 'A reparar a biblioteca',
  'Safety copies': 'Cópias de segurança',
  'Take back now': 'Desfazer agora',
  'The server did not take it.': 'O servidor não o recebeu.',
  'They are gone from this device for good.': 'Desaparecem para sempre deste dispositivo.',
  'They are safe on this device, and missing on your other ones.':
    'Estão a salvo neste dispositivo, mas faltam nos outros.',
  'They come to all your devices.': 'Chegam a todos os seus dispositivos.',
  'They reach your other devices.': 'Chegam aos outros dispositivos.',
  'They stay on this device only.': 'Ficam só neste dispositivo.',
  'This device cannot read it.': 'Este dispositivo não o consegue ler.',
  'This device follows your other devices and never changes them. What you change here is taken back with the next sync.':
    'Este dispositivo segue os outros e nunca os muda. O que mudar aqui é desfeito na próxima sincronização.',
  'This device gets the library of your other devices. Texts you changed stay here as songs of their own.':
    'Este dispositivo recebe a biblioteca dos outros. Os textos que mudou ficam aqui como músicas à parte.',
  'Update now': 'Atualizar agora',
  'What this device cannot read stays here: nobody could ever open it.':
    'O que este dispositivo não consegue ler fica aqui: mais ninguém o poderia abrir.',
  'What you change here reaches your other devices. What you change there does not come here.':
    'O que muda aqui chega aos outros dispositivos. O que muda lá não vem para aqui.',
  'What you change on one of your devices reaches all of them.': 'O que muda num dispositivo chega a todos.',
  'What your other devices have not sent yet will be missing too: sync them first.':
    'Também vai faltar o que os outros dispositivos ainda não enviaram: sincronize-os primeiro.',
  'You find them under “Maintenance”, “Devices”.': 'Encontra-as em “Manutenção”, “Dispositivos”.',
  'You repaired your library on another device. This one syncs again as soon as it has taken that library over.':
    'Reparou a biblioteca noutro dispositivo. Este volta a sincronizar assim que a tiver recebido.',
  'Your account gets a copy, on all your devices. The other account keeps what it has.':
    'A sua conta recebe uma cópia, em todos os dispositivos. A outra conta mantém o que tem.',
  'Your other devices ask to take it over when they sync next. A safety copy is under “Backup / restore”.':
    'Os outros dispositivos perguntam se a recebem na próxima sincronização. Há uma cópia de segurança em “Cópia de segurança / restauro”.',
  '“{title}” stays on this device as it is. Your other devices will not get this change.':
    '“{title}” fica neste dispositivo como está. Os outros não recebem esta alteração.',
  'None of your devices on this Wi-Fi has this file. Open Versaloom on the one that has it, then try again.':
    'Nenhum dos seus dispositivos neste Wi-Fi tem este ficheiro. Abra o Versaloom no que o tem e tente de novo.',
  'This song does not say where its sheet belongs, so the copy stays aside. Import the sheet into the song again, then decide.':
    'Esta música não diz onde fica a partitura, por isso a cópia fica à parte. Importe de novo a partitura na música e decida depois.',
  'Your devices know each other by your account: sign in on each of them.':
    'Os seus dispositivos reconhecem-se pela conta: inicie sessão em cada um.',
  'Your devices on this Wi-Fi': 'Os seus dispositivos neste Wi-Fi',
  'This device does not sync until you update its library. “Sync now” asks you again.':
    'Este dispositivo não sincroniza até atualizar a biblioteca. “Sincronizar agora” volta a perguntar.',
  '"{title}" is as on your other devices again. Your version is kept as a new song, "{copy}".':
    '“{title}” está de novo como nos outros dispositivos. A sua versão fica guardada como música nova, “{copy}”.',
  'The safety copy is back. With the next sync you decide what your other devices get of it.':
    'A cópia de segurança está de volta. Na próxima sincronização decide o que os outros dispositivos recebem dela.',
  'They leave this device. What the other account has on the server stays there.':
    'Saem deste dispositivo. O que a outra conta tem no servidor fica lá.',
  'They stay on this device. Your account does not get them.':
    'Ficam neste dispositivo. A sua conta não os recebe.',
  'You are asked before your changes go to your other devices.':
    'É-lhe perguntado antes de as alterações irem para os outros dispositivos.',
  'Your other devices get your changes when you press “Sync now”.':
    'Os outros dispositivos recebem as alterações quando premir “Sincronizar agora”.',
  'Your other devices get your changes within this time.':
    'Os outros dispositivos recebem as alterações neste prazo.',
  'Another of your devices repaired your library. This one only sends and cannot take it over: choose “Bidirectional”, or repair the library from here.':
    'Outro dos seus dispositivos reparou a biblioteca. Este só envia e não a pode receber: escolha “Enviar e receber” ou repare a biblioteca a partir daqui.',
} satisfies Translations
