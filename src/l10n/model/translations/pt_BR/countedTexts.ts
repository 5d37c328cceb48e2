/*
 * Maps English app messages to Brazilian Portuguese wordings that come in several forms, mostly
 * because a number in the text changes the grammar around it. The outer key is the English text
 * itself, usually in its plural wording, and the value is a small object from which one form is
 * picked. Two entries add a zero form to the usual one and other, and one entry is keyed by colour
 * instead of by number. The table is constant data without logic: picking a form and filling the
 * {…} placeholders is left to the code that imports the default export.
 */
import type { Translations } from '../../messages.ts'

/**
 * Count 1 reads the one form and count 3 the other form, so '{count} files' becomes "1 arquivo" or
 * "3 arquivos". Forms are whole sentences because verbs and participles agree too ("foi ignorado",
 * "foram ignorados"), so a change of wording has to be made in both. CLDR puts 0 under one in
 * Portuguese and has no zero category there, so a zero form such as "Sem avaliação" holds wording
 * that those categories alone would not reach. 'Workflow status: {status}' is chosen by red,
 * yellow or green, with other meaning no status, and spells the colour out instead of using
 * {status}. Placeholder names must match the key exactly.
 */
export default {
  "{count} band songs haven't synced to this device and won't be printed — sync, or ask a bandmate to open the app.":
    {
      one: '{count} música da banda ainda não chegou a este aparelho e não será impressa. Sincronize ou peça a alguém da banda que abra o app.',
      other:
        '{count} músicas da banda ainda não chegaram a este aparelho e não serão impressas. Sincronize ou peça a alguém da banda que abra o app.',
    },
  '{count} changes are waiting to be synced. They stay on this device only until you sync.': {
    one: '{count} alteração está esperando a sincronização. Até lá fica só neste aparelho.',
    other: '{count} alterações estão esperando a sincronização. Até lá ficam só neste aparelho.',
  },
  '{count} more came from a backup made on {backupDate}.': {
    one: 'Mais {count} veio de um backup de {backupDate}.',
    other: 'Mais {count} vieram de um backup de {backupDate}.',
  },
  '{count} duplicates deleted.|maintenance': {
    one: '{count} duplicado excluído.',
    other: '{count} duplicados excluídos.',
  },
  '{count} files': { one: '{count} arquivo', other: '{count} arquivos' },
  '{count} files could not be imported': {
    one: '{count} arquivo não pôde ser importado',
    other: '{count} arquivos não puderam ser importados',
  },
  '{count} files differ between your devices': {
    one: '{count} arquivo é diferente entre seus aparelhos',
    other: '{count} arquivos são diferentes entre seus aparelhos',
  },
  '{count} files skipped ({reason})': {
    one: '{count} arquivo ignorado ({reason})',
    other: '{count} arquivos ignorados ({reason})',
  },
  "{count} fonts this song uses aren't downloaded yet.": {
    one: '{count} fonte usada por esta música ainda não foi baixada.',
    other: '{count} fontes usadas por esta música ainda não foram baixadas.',
  },
  '{count} items now belong to your account, but this device is set to receive only — nothing was uploaded. Change the sync direction in Sync settings.':
    {
      one: '{count} item agora é da sua conta, mas este aparelho só recebe: nada foi enviado. Mude a direção nas configurações de sincronização.',
      other:
        '{count} itens agora são da sua conta, mas este aparelho só recebe: nada foi enviado. Mude a direção nas configurações de sincronização.',
    },
  "{count} items on this device aren't on the server.": {
    one: '{count} item deste aparelho não está no servidor.',
    other: '{count} itens deste aparelho não estão no servidor.',
  },
  '{count} items on this device belong to a different account than the one you just signed in to. What should happen with them?':
    {
      one: '{count} item deste aparelho é de outra conta, não da que você acabou de abrir. O que fazer com ele?',
      other:
        '{count} itens deste aparelho são de outra conta, não da que você acabou de abrir. O que fazer com eles?',
    },
  '{count} items on this device came back from a device backup and were never synced. Upload them to the account you just signed in to?':
    {
      one: '{count} item voltou com um backup do aparelho e nunca foi sincronizado. Enviar para a conta que você acabou de abrir?',
      other:
        '{count} itens voltaram com um backup do aparelho e nunca foram sincronizados. Enviar para a conta que você acabou de abrir?',
    },
  '{count} items re-queued for the next sync.': {
    one: '{count} item vai de novo na próxima sincronização.',
    other: '{count} itens vão de novo na próxima sincronização.',
  },
  '{count} library items cannot be opened on this device': {
    one: '{count} item da biblioteca não pode ser aberto neste aparelho',
    other: '{count} itens da biblioteca não podem ser abertos neste aparelho',
  },
  '{count} deleted songs are back: another device had changed them.': {
    one: '{count} música excluída está de volta: outro aparelho tinha alterado.',
    other: '{count} músicas excluídas estão de volta: outro aparelho tinha alterado.',
  },
  '{count} of 5 stars': {
    zero: 'Sem avaliação',
    one: '{count} de 5 estrelas',
    other: '{count} de 5 estrelas',
  },
  '{count} sheets are not on this device and stayed behind.': {
    one: '{count} partitura não está neste aparelho e não foi enviada.',
    other: '{count} partituras não estão neste aparelho e não foram enviadas.',
  },
  "{count} songs are in the trash and won't be printed — restore them to include them.": {
    one: '{count} música está na lixeira e não será impressa. Restaure para incluir.',
    other: '{count} músicas estão na lixeira e não serão impressas. Restaure para incluir.',
  },
  '{count} songs deleted': { one: '{count} música excluída', other: '{count} músicas excluídas' },
  '{count} songs have unsaved changes. What would you like to do?': {
    one: '{count} música tem alterações não salvas. O que você quer fazer?',
    other: '{count} músicas têm alterações não salvas. O que você quer fazer?',
  },
  '{count} songs cannot be played here and were passed over.': {
    one: '{count} música não pode ser tocada aqui e foi pulada.',
    other: '{count} músicas não podem ser tocadas aqui e foram puladas.',
  },
  '{count} songs unarchived': {
    one: '{count} música tirada do arquivo',
    other: '{count} músicas tiradas do arquivo',
  },
  '{count} songs were changed elsewhere in the meantime. Those versions stay; yours are kept as new songs marked as conflict copies.':
    {
      one: '{count} música foi alterada em outro lugar nesse meio-tempo. Aquela versão fica. A sua foi salva como uma música nova, marcada como cópia em conflito.',
      other:
        '{count} músicas foram alteradas em outro lugar nesse meio-tempo. Aquelas versões ficam. As suas foram salvas como músicas novas, marcadas como cópias em conflito.',
    },
  'Status of {count} songs changed': {
    one: 'Status de {count} música mudado',
    other: 'Status de {count} músicas mudado',
  },
  '“{name}” removed from {count} songs': {
    one: '“{name}” removida de {count} música',
    other: '“{name}” removida de {count} músicas',
  },
  'Delete {count} items on this device? This cannot be undone.': {
    one: 'Excluir {count} item deste aparelho? Não dá para desfazer.',
    other: 'Excluir {count} itens deste aparelho? Não dá para desfazer.',
  },
  'Deleted {count} items on this device.': {
    one: '{count} item excluído deste aparelho.',
    other: '{count} itens excluídos deste aparelho.',
  },
  '{deviceName} is on this Wi-Fi with {count} files for this device — copy them over?': {
    one: 'O aparelho {deviceName} está neste Wi-Fi com {count} arquivo para este. Copiar?',
    other: 'O aparelho {deviceName} está neste Wi-Fi com {count} arquivos para este. Copiar?',
  },
  '{failed} files failed.': { one: '{failed} arquivo falhou.', other: '{failed} arquivos falharam.' },
  'Import {count} files': { one: 'Importar {count} arquivo', other: 'Importar {count} arquivos' },
  'Include {count} deleted songs': {
    one: 'Incluir {count} música excluída',
    other: 'Incluir {count} músicas excluídas',
  },
  'Include {count} deleted songs from the backup': {
    one: 'Incluir {count} música excluída do backup',
    other: 'Incluir {count} músicas excluídas do backup',
  },
  "It's been a while since your last sync — {count} changes are still only on this device. Sync to back them up.":
    {
      one: 'Faz tempo que você não sincroniza: {count} alteração ainda está só neste aparelho. Sincronize para garantir.',
      other:
        'Faz tempo que você não sincroniza: {count} alterações ainda estão só neste aparelho. Sincronize para garantir.',
    },
  'Layout “{name}” applied to {count} songs': {
    one: 'Layout “{name}” aplicado a {count} música',
    other: 'Layout “{name}” aplicado a {count} músicas',
  },
  'Please wait {count} more seconds before asking for another email.': {
    one: 'Espere mais {count} segundo antes de pedir outro e-mail.',
    other: 'Espere mais {count} segundos antes de pedir outro e-mail.',
  },
  'Report sent — {count} attachments could not be uploaded.': {
    one: 'Relatório enviado, mas {count} anexo não foi junto.',
    other: 'Relatório enviado, mas {count} anexos não foram junto.',
  },
  'Sent to {count} musicians.': {
    one: 'Enviado para {count} pessoa.',
    other: 'Enviado para {count} pessoas.',
  },
  'Synced audio: {count} files ({size})': {
    zero: 'Áudio sincronizado: nenhum arquivo ({size})',
    one: 'Áudio sincronizado: {count} arquivo ({size})',
    other: 'Áudio sincronizado: {count} arquivos ({size})',
  },
  'These {count} items exist on this device but not on the server. What should happen with them?': {
    one: '{count} item está neste aparelho, mas não no servidor. O que fazer com ele?',
    other: '{count} itens estão neste aparelho, mas não no servidor. O que fazer com eles?',
  },
  'Uploaded {count} items to the server.': {
    one: '{count} item enviado para o servidor.',
    other: '{count} itens enviados para o servidor.',
  },
  '{upToDate} of {total} devices up to date': {
    one: '{upToDate} de {total} aparelho atualizado',
    other: '{upToDate} de {total} aparelhos atualizados',
  },
  'Wi-Fi sync could not save {count} files on this device. Check that there is enough free space and that Versaloom is allowed to write to its documents folder.':
    {
      one: '{count} arquivo recebido por Wi-Fi não pôde ser salvo. Veja se há espaço e se o Versaloom pode gravar na pasta de documentos dele.',
      other:
        '{count} arquivos recebidos por Wi-Fi não puderam ser salvos. Veja se há espaço e se o Versaloom pode gravar na pasta de documentos dele.',
    },
  'Wi-Fi sync lost the connection to the other device while copying {count} files. Keep both devices on the same Wi-Fi with Versaloom open on the other one, then try again.':
    {
      one: 'A conexão com o outro aparelho caiu ao copiar {count} arquivo. Mantenha os dois no mesmo Wi-Fi, com o Versaloom aberto no outro, e tente de novo.',
      other:
        'A conexão com o outro aparelho caiu ao copiar {count} arquivos. Mantenha os dois no mesmo Wi-Fi, com o Versaloom aberto no outro, e tente de novo.',
    },
  'Workflow status: {status}': {
    red: 'Status: vermelho',
    yellow: 'Status: amarelo',
    green: 'Status: verde',
    other: 'Status: nenhum',
  },
  'All your devices get the library of this one, with {count} songs.': {
    one: 'Todos os seus aparelhos recebem a biblioteca deste, com {count} música.',
    other: 'Todos os seus aparelhos recebem a biblioteca deste, com {count} músicas.',
  },
  '{count} changes are on this device only. The next sync takes them back; new songs and changed texts stay here.':
    {
      one: '{count} alteração está só neste aparelho. A próxima sincronização desfaz a alteração. Uma música nova ou um texto alterado fica aqui.',
      other:
        '{count} alterações estão só neste aparelho. A próxima sincronização desfaz todas. Músicas novas e textos alterados ficam aqui.',
    },
  '{count} songs are as on your other devices again. Your versions are kept as new songs.': {
    one: '{count} música está de novo como nos seus outros aparelhos. Sua versão ficou salva como uma música nova.',
    other:
      '{count} músicas estão de novo como nos seus outros aparelhos. Suas versões ficaram salvas como músicas novas.',
  },
  '{count} changes that this device has not sent yet are taken back.': {
    one: '{count} alteração que este aparelho ainda não enviou é desfeita.',
    other: '{count} alterações que este aparelho ainda não enviou são desfeitas.',
  },
  '{count} changes were made here while this device only received.': {
    one: '{count} alteração foi feita aqui enquanto este aparelho só recebia.',
    other: '{count} alterações foram feitas aqui enquanto este aparelho só recebia.',
  },
  '{count} songs are missing here and will be gone from your other devices too:': {
    one: '{count} música falta aqui e vai sumir também dos seus outros aparelhos:',
    other: '{count} músicas faltam aqui e vão sumir também dos seus outros aparelhos:',
  },
  '{count} songs are only on this device and will be gone from it:': {
    one: '{count} música só existe neste aparelho e vai sumir dele:',
    other: '{count} músicas só existem neste aparelho e vão sumir dele:',
  },
  '{count} files were skipped: {reasons}': {
    one: '{count} arquivo foi ignorado: {reasons}',
    other: '{count} arquivos foram ignorados: {reasons}',
  },
} satisfies Translations
