/*
 * Maps English interface sentences to Brazilian Portuguese wording for cloud sync, copying audio
 * over Wi-Fi, sync directions, library repair and safety copies. As in the stage table, the
 * English text is the key and the object is plain data, but some entries here also carry
 * placeholders in braces or a context after a “|” in the key. Several sentences quote the name of
 * a setting or button, so entries depend on each other in wording even though their order has no
 * effect. The imported type is used for checking and leaves nothing behind at runtime.
 */
import type { Translations } from '../../messages.ts'

/**
 * Names in braces must appear in the value spelled as in the key, though they may move: with
 * copied = 3 and total = 10, '{copied} de {total} arquivos' reads “3 de 10 arquivos”. Text after
 * “|” tells apart keys with the same English wording, as in the two 'Review|…' entries, and stays
 * out of the value. Straight and curly quotes make different keys, even where the Portuguese uses
 * curly ones for both. When renaming “Enviar e receber”, “Só receber” or “Sincronizar agora”,
 * change each sentence quoting it, or users are sent to a label they cannot find. The folder name
 * synced_audio stays untranslated because it names a real folder.
 */
export default {
  'Another of your devices repaired your shared library. This device waits until it has taken that over.':
    'Outro aparelho seu consertou a biblioteca. Este espera até receber a nova.',
  'Ask when files are waiting': 'Perguntar quando houver arquivos',
  'Checking…': 'Comparando…',
  '{copied} of {total} files — {copiedSize} / {totalSize}':
    '{copied} de {total} arquivos · {copiedSize} / {totalSize}',
  'Could not reach the other device. Check that both devices are on the same Wi-Fi network and that Versaloom is open on the other one.':
    'Sem contato com o outro aparelho. Veja se os dois estão no mesmo Wi-Fi e se o Versaloom está aberto no outro.',
  'Could not reach the server to discard the changes — the device stays receive only. Try again when online.':
    'Sem contato com o servidor para descartar as alterações. O aparelho continua só recebendo. Tente quando estiver online.',
  'Counting synced audio…': 'Contando os áudios sincronizados…',
  'Delete on this device': 'Excluir deste aparelho',
  'Delete permanently on your sending device — this device mirrors the server and would get the song back. Or switch this device to bidirectional.':
    'Exclua para sempre no aparelho que envia: este segue o servidor e receberia a música de volta. Ou coloque este em “Enviar e receber”.',
  'Delete synced audio?': 'Excluir o áudio sincronizado?',
  'Discard failed sync?': 'Descartar o que não foi enviado?',
  'Display layouts': 'Layouts de tela',
  'Every audio file copied from your desktop will be removed from this device. You can run "Sync now" again to bring them back.':
    'Todos os áudios copiados do seu computador saem deste aparelho. Use “Sincronizar agora” para trazer de volta.',
  'Everything on this device is on the server.': 'Tudo o que está neste aparelho está no servidor.',
  'Items not on the server': 'Faltando no servidor',
  'Keep mine': 'Manter a minha',
  'Library from a device backup': 'Biblioteca de um backup do aparelho',
  'No devices reported yet.': 'Nenhum aparelho ainda.',
  "No network connection — sync will catch up as soon as you're back online.":
    'Sem rede: a sincronização continua assim que você voltar a ficar online.',
  'No other device answered on this Wi-Fi network. Open Versaloom on the device that has the file, and make sure both devices are on the same network.':
    'Nenhum outro aparelho respondeu neste Wi-Fi. Abra o Versaloom no que tem o arquivo e veja se os dois estão na mesma rede.',
  'Not synced to this device yet — tap the sync button, or ask a bandmate to open the app.':
    'Ainda não está neste aparelho: toque no botão de sincronizar ou peça a alguém da banda que abra o app.',
  'Nothing to review.': 'Nada para revisar.',
  'Preparing…': 'Preparando…',
  'Receive only — a mirror of your library': 'Só receber: um espelho da sua biblioteca',
  'Receive only is paused: no other device of this account sends changes. Until one does, this device sends and receives.':
    '“Só receber” está em pausa: nenhum outro aparelho desta conta envia alterações. Até lá, este envia e recebe.',
  'Remove & sync now': 'Remover e sincronizar',
  'Review|differing files': 'Revisar',
  'Review|library check': 'Revisar',
  'Searching for a paired desktop on this Wi-Fi…': 'Procurando seu computador neste Wi-Fi…',
  'Show a banner when a device on this Wi-Fi has files this device is missing. Turn off to keep Wi-Fi sync manual and never be asked.':
    'Mostra um aviso quando um aparelho deste Wi-Fi tem arquivos que faltam aqui. Desative para sincronizar por conta própria, sem perguntas.',
  'Starting local server…': 'Iniciando o servidor local…',
  'Sync direction|full': 'Direção',
  'Sync is disabled — please update the app.': 'A sincronização está desativada: atualize o app.',
  'Sync is set to manual only. The app needs to sync with the cloud. Sync now?':
    'Sua sincronização é manual. O app precisa sincronizar com a nuvem. Sincronizar agora?',
  'Sync is set to manual only. This action needs a sync with the cloud first. Sync now?':
    'Sua sincronização é manual. Esta ação precisa sincronizar primeiro com a nuvem. Sincronizar agora?',
  'Sync is set to manual only. Unlocking encryption requires a sync with the cloud. Sync now?':
    'Sua sincronização é manual. Para abrir os dados criptografados é preciso sincronizar. Sincronizar agora?',
  'Sync is set to manual only. You are back online and have pending changes. Sync now?':
    'Sua sincronização é manual. Você está online de novo e há alterações esperando. Sincronizar agora?',
  'Sync is set to manual only. You have local changes ready to upload. Sync now?':
    'Sua sincronização é manual. Há alterações prontas para enviar. Sincronizar agora?',
  'Sync service is currently unavailable. Please try again later.':
    'A sincronização não está disponível agora. Tente mais tarde.',
  'Sync settings': 'Configurações de sincronização',
  'Syncing… {done} of {total}': 'Sincronizando… {done} de {total}',
  'Syncing…|general': 'Sincronizando…',
  'Take theirs': 'Ficar com a outra',
  "Temporary change — this device is set to receive only and follows the server. The next sync restores the server's state.":
    'Alteração temporária: este aparelho só recebe e segue o servidor. A próxima sincronização traz de volta o que está lá.',
  'Temporary changes on this device': 'Alterações temporárias neste aparelho',
  'The last sync came to a halt. The next one goes on from there.':
    'A última sincronização parou no meio. A próxima continua dali.',
  'The last sync failed. Nothing is lost: the next one goes on from there.':
    'A última sincronização falhou. Nada se perdeu: a próxima continua dali.',
  'The other device could not be verified as one of yours. Check that the date and time are set correctly on both devices, then try again.':
    'Não foi possível confirmar que o outro aparelho é seu. Veja se a data e a hora estão certas nos dois e tente de novo.',
  'The other device is signed in to a different account. Sign both devices in to the same account and try again.':
    'O outro aparelho usa outra conta. Entre com a mesma nos dois e tente de novo.',
  'The other device runs a different version of Versaloom. Update both devices to the same version and try again.':
    'O outro aparelho tem outra versão do Versaloom. Atualize os dois para a mesma versão e tente de novo.',
  'The server did not take some changes. They are kept and sent again.':
    'O servidor não recebeu algumas alterações. Elas estão guardadas e vão de novo.',
  'These files differ between your devices. Choose which copy to keep — the other is discarded on this device.':
    'Estes arquivos são diferentes entre seus aparelhos. Escolha qual cópia manter. A outra sai deste aparelho.',
  'They are encrypted with a key this device does not have, so they do not appear here — not in the library and not in the trash. Nothing has been deleted: they stay on the server as they are. If another of your devices still shows them, open Versaloom there and sync. A device that can read them uploads them again, and they then appear here too.':
    'Eles estão criptografados com uma chave que este aparelho não tem, por isso não aparecem aqui, nem na biblioteca nem na lixeira. Nada foi excluído: eles continuam no servidor como estão. Se outro aparelho seu ainda mostra esses itens, abra o Versaloom lá e sincronize. Um aparelho que consegue ler envia tudo de novo, e então aparecem aqui também.',
  'This device is set to receive only — it mirrors the server. Switch it to bidirectional to make this change.':
    'Este aparelho só recebe e segue o servidor. Coloque em “Enviar e receber” para fazer esta mudança.',
  "This device was set to receive only — it downloads your library but won't upload changes, so it can't overwrite your other devices. You can change this in Sync settings.":
    'Este aparelho agora só recebe: ele baixa sua biblioteca, mas não envia alterações, por isso não muda nada nos outros. Você pode mudar isso nas configurações de sincronização.',
  '"{title}" is back: another device had changed it.':
    '“{title}” está de volta: outro aparelho tinha alterado a música.',
  'Versaloom can\'t use its folder for synced audio — a file of that name is in its place. Rename or remove "synced_audio" in the app\'s documents folder, then restart Versaloom.':
    'O Versaloom não consegue usar a pasta do áudio sincronizado: há um arquivo com esse nome no lugar dela. Renomeie ou remova “synced_audio” na pasta de documentos do app e reinicie o Versaloom.',
  "When a device with your library is found on this Wi-Fi, copy new files automatically — don't ask each time.":
    'Quando um aparelho com a sua biblioteca estiver neste Wi-Fi, copiar os arquivos novos sem perguntar.',
  'When this is enabled, your desktop offers its linked audio files to other devices on the same Wi-Fi. Both devices must be on the same network and must have this option enabled. Files are copied directly — nothing leaves your local network.':
    'Ativado: seu computador oferece os áudios a outros aparelhos no mesmo Wi-Fi. Os dois precisam estar na mesma rede e com esta opção ligada. Os arquivos são copiados direto: nada sai da sua rede.',
  'Wi-Fi sync is paused until its synced-audio folder is usable again (see above). Versaloom checks again every couple of minutes.':
    'A sincronização por Wi-Fi está em pausa até a pasta dela voltar a funcionar (veja acima). O Versaloom verifica a cada dois minutos.',
  "Wi-Fi sync isn't available on this device right now. If this keeps happening, send a support report from Preferences → About.":
    'A sincronização por Wi-Fi não está disponível neste aparelho agora. Se continuar assim, envie um relatório em Preferências → Sobre.',
  'Wi-Fi sync settings': 'Configurações da sincronização por Wi-Fi',
  'Wi-Fi sync stays manual. You can switch the offers back on under Preferences → Maintenance → WLAN sync.':
    'A sincronização por Wi-Fi continua manual. Você pode ligar os avisos de novo em Preferências → Manutenção → Sincronização por Wi-Fi.',
  'WLAN sync': 'Sincronização por Wi-Fi',
  'Your copy': 'Sua cópia',
  'Your session has ended. Sign in again to go on syncing.':
    'Você saiu da conta. Entre de novo para continuar sincronizando.',
  'Your songs are not synced yet: this device cannot open them.':
    'Suas músicas ainda não sincronizam: este aparelho não consegue abrir.',
  'Your sync is set to manual, so this removal only reaches your bandmates after you synchronise.':
    'Sua sincronização é manual: a banda só vê a mudança depois que você sincronizar.',
  'A safety copy of the library as it is now stays on this device. You can go back to it.':
    'Um backup da biblioteca atual fica neste aparelho. Você pode voltar para ele.',
  'To keep them, cancel and sync this device first. If you go on, it keeps a safety copy of them.':
    'Para manter, cancele e sincronize primeiro este aparelho. Se você continuar, ele guarda um backup.',
  'Another of your devices was faster: it has repaired the library. Nothing was changed from here.':
    'Outro aparelho seu foi mais rápido e já consertou a biblioteca. Nada mudou a partir daqui.',
  'Fetching your library from the server…': 'Recebendo sua biblioteca do servidor…',
  'Finds what is on this device and missing on the server, and so on your other devices. Nothing is changed before you decide.':
    'Encontra o que está neste aparelho e falta no servidor, e por isso nos seus outros aparelhos. Nada muda antes de você decidir.',
  'It belongs to another account that was signed in here.': 'É de outra conta que estava aberta aqui.',
  'Keep them…': 'Manter…',
  'Leave them here': 'Deixar aqui',
  'No safety copy could be made, so nothing was changed. Is there enough free space?':
    'Não foi possível fazer um backup, por isso nada mudou. Há espaço suficiente?',
  'Nothing is lost. You can go on playing meanwhile.':
    'Nada se perde. Enquanto isso você pode continuar tocando.',
  'Once you are signed in, the devices of your account stand here.':
    'Depois que você entrar, os aparelhos da conta aparecem aqui.',
  'Receive only begins with the next sync, once what was changed here has been sent.':
    '“Só receber” começa na próxima sincronização, depois que o que mudou aqui for enviado.',
  'Repairing your library': 'Consertando sua biblioteca',
  'Safety copies': 'Backups',
  'The server did not take it.': 'O servidor não recebeu.',
  'They are gone from this device for good.': 'Somem deste aparelho para sempre.',
  'They are safe on this device, and missing on your other ones.':
    'Elas estão seguras neste aparelho, mas faltam nos outros.',
  'They come to all your devices.': 'Vão para todos os seus aparelhos.',
  'They reach your other devices.': 'Chegam aos seus outros aparelhos.',
  'They stay on this device only.': 'Ficam só neste aparelho.',
  'This device cannot read it.': 'Este aparelho não consegue ler.',
  'This device follows your other devices and never changes them. What you change here is taken back with the next sync.':
    'Este aparelho segue os outros e nunca muda nada neles. O que você mudar aqui é desfeito na próxima sincronização.',
  'This device gets the library of your other devices. Texts you changed stay here as songs of their own.':
    'Este aparelho recebe a biblioteca dos outros. Os textos que você mudou ficam aqui como músicas à parte.',
  'What this device cannot read stays here: nobody could ever open it.':
    'O que este aparelho não consegue ler fica aqui: ninguém mais poderia abrir.',
  'What you change here reaches your other devices. What you change there does not come here.':
    'O que você muda aqui chega aos outros aparelhos. O que você muda lá não vem para cá.',
  'What you change on one of your devices reaches all of them.':
    'O que você muda em um aparelho chega a todos.',
  'What your other devices have not sent yet will be missing too: sync them first.':
    'Também vai faltar o que os outros aparelhos ainda não enviaram: sincronize todos primeiro.',
  'You find them under “Maintenance”, “Devices”.': 'Estão em “Manutenção”, “Aparelhos”.',
  'You repaired your library on another device. This one syncs again as soon as it has taken that library over.':
    'Você consertou a biblioteca em outro aparelho. Este volta a sincronizar assim que receber a nova.',
  'Your account gets a copy, on all your devices. The other account keeps what it has.':
    'Sua conta recebe uma cópia, em todos os aparelhos. A outra conta mantém o que tem.',
  'Your other devices ask to take it over when they sync next. A safety copy is under “Backup / restore”.':
    'Os outros aparelhos perguntam na próxima sincronização se devem receber esta biblioteca. Há um backup em “Backup / restauração”.',
  '“{title}” stays on this device as it is. Your other devices will not get this change.':
    '“{title}” fica neste aparelho como está. Os outros não recebem esta alteração.',
  'None of your devices on this Wi-Fi has this file. Open Versaloom on the one that has it, then try again.':
    'Nenhum dos seus aparelhos neste Wi-Fi tem este arquivo. Abra o Versaloom no que tem e tente de novo.',
  'This song does not say where its sheet belongs, so the copy stays aside. Import the sheet into the song again, then decide.':
    'Esta música não diz onde fica a partitura, por isso a cópia fica à parte. Importe a partitura de novo na música e decida depois.',
  'Your devices know each other by your account: sign in on each of them.':
    'Seus aparelhos se reconhecem pela conta: entre nela em cada um.',
  'Your devices on this Wi-Fi': 'Seus aparelhos neste Wi-Fi',
  'This device does not sync until you update its library. “Sync now” asks you again.':
    'Este aparelho não sincroniza até você atualizar a biblioteca dele. “Sincronizar agora” pergunta de novo.',
  '"{title}" is as on your other devices again. Your version is kept as a new song, "{copy}".':
    '“{title}” está de novo como nos seus outros aparelhos. Sua versão ficou salva como uma música nova, “{copy}”.',
  'The safety copy is back. With the next sync you decide what your other devices get of it.':
    'O backup está de volta. Na próxima sincronização você decide o que seus outros aparelhos recebem dele.',
  'They leave this device. What the other account has on the server stays there.':
    'Saem deste aparelho. O que a outra conta tem no servidor fica lá.',
  'They stay on this device. Your account does not get them.': 'Ficam neste aparelho. Sua conta não recebe.',
  'You are asked before your changes go to your other devices.':
    'Você decide antes de suas alterações irem para os outros aparelhos.',
  'Your other devices get your changes when you press “Sync now”.':
    'Os outros aparelhos recebem suas alterações quando você toca em “Sincronizar agora”.',
  'Your other devices get your changes within this time.':
    'Os outros aparelhos recebem suas alterações dentro deste prazo.',
  'Another of your devices repaired your library. This one only sends and cannot take it over: choose “Bidirectional”, or repair the library from here.':
    'Outro aparelho seu consertou a biblioteca. Este só envia e não pode receber a nova: escolha “Enviar e receber” ou conserte a biblioteca a partir daqui.',
} satisfies Translations
