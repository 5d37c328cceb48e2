/*
 * Maps English message templates to European Portuguese texts that come in several forms, so that
 * wording can follow a number or a state. The English template is the property key, and its value
 * is a small object of complete sentences keyed by case. A form is picked from that object and its
 * placeholders in curly braces are then ready to be filled with values. `other` is present in
 * every entry as the general form, and next to it stands `one` or, for the workflow status, a set
 * of colour names. The table holds only data: no state, and no order between entries.
 */
import type { Translations } from '../../messages.ts'

/**
 * Whole sentences are stored per form because verbs, participles and pronouns change along with
 * the noun: "Restaure-a para a incluir" becomes "Restaure-as para as incluir". Agreement follows
 * the word meant, not simply the number. With count 1 and total 12, "1 de 12 músicas foi salva"
 * keeps a plural noun but a singular verb, and "adicionada" stays singular after a setlist of many
 * songs. The `zero` form of the synced audio text says "nenhum ficheiro" and so drops {count}.
 * Suffixes such as "|layout" belong to the key alone and must not appear in a translation.
 * `satisfies` checks the shape while keeping the exact keys in the inferred type.
 */
export default {
  'Added {count} songs from {sender}.': {
    one: '{count} música de {sender} adicionada.',
    other: '{count} músicas de {sender} adicionadas.',
  },
  'Added {count} songs to {title}': {
    one: '{count} música adicionada a {title}',
    other: '{count} músicas adicionadas a {title}',
  },
  'Added setlist "{setlistName}" with {count} songs from {sender}.': {
    one: 'Setlist “{setlistName}” com {count} música de {sender} adicionada.',
    other: 'Setlist “{setlistName}” com {count} músicas de {sender} adicionada.',
  },
  'At least {count} stars': { one: 'Pelo menos {count} estrela', other: 'Pelo menos {count} estrelas' },
  "{count} band songs haven't synced to this device and won't be printed — sync, or ask a bandmate to open the app.":
    {
      one: '{count} música da banda ainda não chegou a este dispositivo e não será impressa. Sincronize ou peça a outro membro que abra a aplicação.',
      other:
        '{count} músicas da banda ainda não chegaram a este dispositivo e não serão impressas. Sincronize ou peça a outro membro que abra a aplicação.',
    },
  '{count} beats': { one: '{count} tempo', other: '{count} tempos' },
  '{count} changes are waiting to be synced. They stay on this device only until you sync.': {
    one: '{count} alteração espera pela sincronização. Até lá está só neste dispositivo.',
    other: '{count} alterações esperam pela sincronização. Até lá estão só neste dispositivo.',
  },
  '{count} changes could not be uploaded.': {
    one: '{count} alteração não pôde ser enviada.',
    other: '{count} alterações não puderam ser enviadas.',
  },
  '{count} more came from a backup made on {backupDate}.': {
    one: 'Mais {count} veio de uma cópia de segurança de {backupDate}.',
    other: 'Mais {count} vieram de uma cópia de segurança de {backupDate}.',
  },
  '{count} of {total} songs were saved.': {
    one: '{count} de {total} músicas foi salva.',
    other: '{count} de {total} músicas foram salvas.',
  },
  '{count} songs were saved.': { one: '{count} música foi salva.', other: '{count} músicas foram salvas.' },
  '{count} chords': { one: '{count} acorde', other: '{count} acordes' },
  '{count} duplicates deleted.|maintenance': {
    one: '{count} duplicado eliminado.',
    other: '{count} duplicados eliminados.',
  },
  '{count} files': { one: '{count} ficheiro', other: '{count} ficheiros' },
  '{count} files could not be imported': {
    one: '{count} ficheiro não pôde ser importado',
    other: '{count} ficheiros não puderam ser importados',
  },
  '{count} files differ between your devices': {
    one: '{count} ficheiro é diferente entre os seus dispositivos',
    other: '{count} ficheiros são diferentes entre os seus dispositivos',
  },
  '{count} files skipped ({reason})': {
    one: '{count} ficheiro ignorado ({reason})',
    other: '{count} ficheiros ignorados ({reason})',
  },
  '{count} fingerings': { one: '{count} digitação', other: '{count} digitações' },
  "{count} fonts this song uses aren't downloaded yet.": {
    one: '{count} fonte usada por esta música ainda não foi transferida.',
    other: '{count} fontes usadas por esta música ainda não foram transferidas.',
  },
  '{count} items now belong to your account, but this device is set to receive only — nothing was uploaded. Change the sync direction in Sync settings.':
    {
      one: '{count} elemento pertence agora à sua conta, mas este dispositivo só recebe: nada foi enviado. Mude o sentido nas definições de sincronização.',
      other:
        '{count} elementos pertencem agora à sua conta, mas este dispositivo só recebe: nada foi enviado. Mude o sentido nas definições de sincronização.',
    },
  "{count} items on this device aren't on the server.": {
    one: '{count} elemento deste dispositivo não está no servidor.',
    other: '{count} elementos deste dispositivo não estão no servidor.',
  },
  '{count} items on this device belong to a different account than the one you just signed in to. What should happen with them?':
    {
      one: '{count} elemento deste dispositivo é de outra conta, não da que acabou de abrir. Que fazer com ele?',
      other:
        '{count} elementos deste dispositivo são de outra conta, não da que acabou de abrir. Que fazer com eles?',
    },
  '{count} items on this device came back from a device backup and were never synced. Upload them to the account you just signed in to?':
    {
      one: '{count} elemento voltou com uma cópia do dispositivo e nunca foi sincronizado. Enviá-lo para a conta que acabou de abrir?',
      other:
        '{count} elementos voltaram com uma cópia do dispositivo e nunca foram sincronizados. Enviá-los para a conta que acabou de abrir?',
    },
  '{count} items re-queued for the next sync.': {
    one: '{count} elemento volta a seguir na próxima sincronização.',
    other: '{count} elementos voltam a seguir na próxima sincronização.',
  },
  '{count} library items cannot be opened on this device': {
    one: '{count} elemento da biblioteca não pode ser aberto neste dispositivo',
    other: '{count} elementos da biblioteca não podem ser abertos neste dispositivo',
  },
  '{count} deleted songs are back: another device had changed them.': {
    one: '{count} música eliminada está de volta: outro dispositivo tinha-a alterado.',
    other: '{count} músicas eliminadas estão de volta: outro dispositivo tinha-as alterado.',
  },
  '{count} of 5 stars': { one: '{count} estrela em 5', other: '{count} estrelas em 5' },
  '{count} sheets are not on this device and stayed behind.': {
    one: '{count} partitura não está neste dispositivo e não foi enviada.',
    other: '{count} partituras não estão neste dispositivo e não foram enviadas.',
  },
  '{count} songs archived': { one: '{count} música arquivada', other: '{count} músicas arquivadas' },
  "{count} songs are in the trash and won't be printed — restore them to include them.": {
    one: '{count} música está no lixo e não será impressa. Restaure-a para a incluir.',
    other: '{count} músicas estão no lixo e não serão impressas. Restaure-as para as incluir.',
  },
  '{count} songs deleted': { one: '{count} música eliminada', other: '{count} músicas eliminadas' },
  '{count} songs have unsaved changes. What would you like to do?': {
    one: '{count} música tem alterações por guardar. O que quer fazer?',
    other: '{count} músicas têm alterações por guardar. O que quer fazer?',
  },
  '{count} songs cannot be played here and were passed over.': {
    one: '{count} música não pode ser tocada aqui e foi saltada.',
    other: '{count} músicas não podem ser tocadas aqui e foram saltadas.',
  },
  '{count} songs rated': { one: '{count} música avaliada', other: '{count} músicas avaliadas' },
  '{count} songs restored': { one: '{count} música restaurada', other: '{count} músicas restauradas' },
  '{count} songs unarchived': {
    one: '{count} música fora do arquivo',
    other: '{count} músicas fora do arquivo',
  },
  '{count} songs were changed elsewhere in the meantime. Those versions stay; yours are kept as new songs marked as conflict copies.':
    {
      one: '{count} música foi alterada noutro lado entretanto. Essa versão fica; a sua é guardada como música nova, marcada como cópia em conflito.',
      other:
        '{count} músicas foram alteradas noutro lado entretanto. Essas versões ficam; as suas são guardadas como músicas novas, marcadas como cópias em conflito.',
    },
  '{count} songs will be affected': { one: 'Afeta {count} música', other: 'Afeta {count} músicas' },
  'Status of {count} songs changed': {
    one: 'Estado de {count} música mudado',
    other: 'Estado de {count} músicas mudado',
  },
  '“{name}” added to {count} songs': {
    one: '“{name}” adicionada a {count} música',
    other: '“{name}” adicionada a {count} músicas',
  },
  '“{name}” removed from {count} songs': {
    one: '“{name}” retirada de {count} música',
    other: '“{name}” retirada de {count} músicas',
  },
  '{count} songs|incoming shares': { one: '{count} música', other: '{count} músicas' },
  '{count} songs|layout': { one: '{count} música', other: '{count} músicas' },
  "{count} temporary changes were reset to the server's state.": {
    one: '{count} alteração temporária voltou ao estado do servidor.',
    other: '{count} alterações temporárias voltaram ao estado do servidor.',
  },
  'Delete {count} items on this device? This cannot be undone.': {
    one: 'Eliminar {count} elemento deste dispositivo? Não pode ser anulado.',
    other: 'Eliminar {count} elementos deste dispositivo? Não pode ser anulado.',
  },
  'Deleted {count} items on this device.': {
    one: '{count} elemento eliminado deste dispositivo.',
    other: '{count} elementos eliminados deste dispositivo.',
  },
  '{deviceName} is on this Wi-Fi with {count} files for this device — copy them over?': {
    one: 'O dispositivo {deviceName} está neste Wi-Fi com {count} ficheiro para este. Copiá-lo?',
    other: 'O dispositivo {deviceName} está neste Wi-Fi com {count} ficheiros para este. Copiá-los?',
  },
  '{failed} files failed.': { one: '{failed} ficheiro falhou.', other: '{failed} ficheiros falharam.' },
  'Import {count} files': { one: 'Importar {count} ficheiro', other: 'Importar {count} ficheiros' },
  'Imported {count} chord fingerings successfully.': {
    one: '{count} digitação de acorde importada com sucesso.',
    other: '{count} digitações de acordes importadas com sucesso.',
  },
  'Imported {count} songs.': { one: '{count} música importada.', other: '{count} músicas importadas.' },
  'Imported setlist "{name}" with {count} songs.': {
    one: 'Setlist “{name}” importada com {count} música.',
    other: 'Setlist “{name}” importada com {count} músicas.',
  },
  'Include {count} deleted songs': {
    one: 'Incluir {count} música eliminada',
    other: 'Incluir {count} músicas eliminadas',
  },
  'Include {count} deleted songs from the backup': {
    one: 'Incluir {count} música eliminada da cópia de segurança',
    other: 'Incluir {count} músicas eliminadas da cópia de segurança',
  },
  'Instrument applied to {count} songs.|backup': {
    one: 'Instrumento aplicado a {count} música.',
    other: 'Instrumento aplicado a {count} músicas.',
  },
  "It's been a while since your last sync — {count} changes are still only on this device. Sync to back them up.":
    {
      one: 'Já passou algum tempo desde a última sincronização: {count} alteração está só neste dispositivo. Sincronize para a pôr a salvo.',
      other:
        'Já passou algum tempo desde a última sincronização: {count} alterações estão só neste dispositivo. Sincronize para as pôr a salvo.',
    },
  'Layout “{name}” applied to {count} songs': {
    one: 'Esquema “{name}” aplicado a {count} música',
    other: 'Esquema “{name}” aplicado a {count} músicas',
  },
  'Please wait {count} more seconds before asking for another email.': {
    one: 'Aguarde mais {count} segundo antes de pedir outro e-mail.',
    other: 'Aguarde mais {count} segundos antes de pedir outro e-mail.',
  },
  'Report sent — {count} attachments could not be uploaded.': {
    one: 'Relatório enviado, mas {count} anexo não seguiu.',
    other: 'Relatório enviado, mas {count} anexos não seguiram.',
  },
  '{seconds} seconds': { one: '{seconds} segundo', other: '{seconds} segundos' },
  'Sent to {count} musicians.': { one: 'Enviado a {count} pessoa.', other: 'Enviado a {count} pessoas.' },
  'Synced audio: {count} files ({size})': {
    zero: 'Áudio recebido: nenhum ficheiro ({size})',
    one: 'Áudio recebido: {count} ficheiro ({size})',
    other: 'Áudio recebido: {count} ficheiros ({size})',
  },
  'These {count} items exist on this device but not on the server. What should happen with them?': {
    one: '{count} elemento está neste dispositivo, mas não no servidor. Que fazer com ele?',
    other: '{count} elementos estão neste dispositivo, mas não no servidor. Que fazer com eles?',
  },
  'Tag {count} songs': { one: 'Etiquetar {count} música', other: 'Etiquetar {count} músicas' },
  'Uploaded {count} items to the server.': {
    one: '{count} elemento enviado para o servidor.',
    other: '{count} elementos enviados para o servidor.',
  },
  '{upToDate} of {total} devices up to date': {
    one: 'Dispositivos atualizados: {upToDate} de {total}',
    other: 'Dispositivos atualizados: {upToDate} de {total}',
  },
  'Wi-Fi sync could not save {count} files on this device. Check that there is enough free space and that Versaloom is allowed to write to its documents folder.':
    {
      one: '{count} ficheiro recebido por Wi-Fi não pôde ser guardado. Veja se há espaço e se o Versaloom pode escrever na sua pasta.',
      other:
        '{count} ficheiros recebidos por Wi-Fi não puderam ser guardados. Veja se há espaço e se o Versaloom pode escrever na sua pasta.',
    },
  'Wi-Fi sync lost the connection to the other device while copying {count} files. Keep both devices on the same Wi-Fi with Versaloom open on the other one, then try again.':
    {
      one: 'A ligação ao outro dispositivo perdeu-se ao copiar {count} ficheiro. Mantenha os dois no mesmo Wi-Fi com o Versaloom aberto no outro e tente de novo.',
      other:
        'A ligação ao outro dispositivo perdeu-se ao copiar {count} ficheiros. Mantenha os dois no mesmo Wi-Fi com o Versaloom aberto no outro e tente de novo.',
    },
  'Workflow status: {status}': {
    red: 'Estado: vermelho',
    yellow: 'Estado: amarelo',
    green: 'Estado: verde',
    other: 'Estado: nenhum',
  },
  'All your devices get the library of this one, with {count} songs.': {
    one: 'Todos os seus dispositivos recebem a biblioteca deste, com {count} música.',
    other: 'Todos os seus dispositivos recebem a biblioteca deste, com {count} músicas.',
  },
  'and {count} more': { one: 'e mais {count}', other: 'e mais {count}' },
  '{count} changes are on this device only. The next sync takes them back; new songs and changed texts stay here.':
    {
      one: '{count} alteração está só neste dispositivo. A próxima sincronização desfá-la; músicas novas e textos alterados ficam aqui.',
      other:
        '{count} alterações estão só neste dispositivo. A próxima sincronização desfá-las; músicas novas e textos alterados ficam aqui.',
    },
  '{count} songs are as on your other devices again. Your versions are kept as new songs.': {
    one: '{count} música está de novo como nos outros dispositivos. A sua versão fica guardada como música nova.',
    other:
      '{count} músicas estão de novo como nos outros dispositivos. As suas versões ficam guardadas como músicas novas.',
  },
  '{count} changes that this device has not sent yet are taken back.': {
    one: '{count} alteração que este dispositivo ainda não enviou é desfeita.',
    other: '{count} alterações que este dispositivo ainda não enviou são desfeitas.',
  },
  '{count} changes were made here while this device only received.': {
    one: '{count} alteração foi feita aqui enquanto este dispositivo só recebia.',
    other: '{count} alterações foram feitas aqui enquanto este dispositivo só recebia.',
  },
  '{count} songs are missing here and will be gone from your other devices too:': {
    one: '{count} música falta aqui e vai desaparecer também dos outros dispositivos:',
    other: '{count} músicas faltam aqui e vão desaparecer também dos outros dispositivos:',
  },
  '{count} songs are only on this device and will be gone from it:': {
    one: '{count} música só existe neste dispositivo e vai desaparecer:',
    other: '{count} músicas só existem neste dispositivo e vão desaparecer:',
  },
  '{count} without a name': { one: '{count} sem nome', other: '{count} sem nome' },
  '{count} files were skipped: {reasons}': {
    one: '{count} ficheiro foi ignorado: {reasons}',
    other: '{count} ficheiros foram ignorados: {reasons}',
  },
} satisfies Translations
