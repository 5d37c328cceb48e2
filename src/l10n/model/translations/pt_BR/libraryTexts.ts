/*
 * Supplies the Brazilian Portuguese wording for the song library: search, selection, tags, status
 * dots, trash, duplicate removal and the messages shown when the library folder can't be opened or
 * written. It is one constant object whose keys are the English texts and whose values are the
 * Portuguese ones, with no functions and no state. Placeholders such as {count}, {name} and
 * {title} stand untranslated in both, so a value can move them but must spell them the same way.
 * The type import serves only the check at the end of the object and is erased when the module is
 * compiled.
 */
import type { Translations } from '../../messages.ts'

/**
 * Keys must match character for character: 'Search songs …' has a space before the ellipsis, and
 * 'This can’t be undone.' uses a curly apostrophe where other keys use a straight one. Placeholder
 * names count too, so '{name} deleted' (excluído) and '{title} deleted' (excluída) are two entries
 * with different gender. 'Seleção: {count}' avoids agreement altogether: it reads correctly with 1
 * as with 12. Keep the two duplicate confirmations apart, since one covers copies whose settings
 * differ and the other, with its capital E, copies whose settings match as well; swapped, they
 * would misdescribe a deletion.
 */
export default {
  'A newer version of Versaloom made this library': 'Esta biblioteca é de uma versão mais nova do Versaloom',
  'Apply layout': 'Aplicar layout',
  'Ascending — tap for descending': 'Crescente: toque para decrescente',
  'Clear search': 'Limpar a busca',
  'Clear selection': 'Limpar seleção',
  'Clear status': 'Limpar o status',
  'Click to cycle the status colour': 'Clique para mudar a cor do status',
  Controls: 'Controles',
  'Install that version here to open it. Nothing in it was changed.':
    'Instale aqui essa versão para abrir a biblioteca. Nada nela mudou.',
  '{count} selected': 'Seleção: {count}',
  'Delete all archived songs': 'Excluir todas as músicas arquivadas',
  'Delete all|library': 'Excluir tudo',
  'Delete duplicate songs': 'Excluir músicas duplicadas',
  'Delete permanently': 'Excluir para sempre',
  'Delete permanently?': 'Excluir para sempre?',
  'Delete song': 'Excluir música',
  'Delete tag “{name}”': 'Excluir a etiqueta “{name}”',
  'Deleted songs': 'Músicas excluídas',
  'Delete|library': 'Excluir',
  'Deleting duplicates …': 'Excluindo duplicadas…',
  'Descending — tap for ascending': 'Decrescente: toque para crescente',
  'Edit saved layouts — rename, delete, or reorder them': 'Renomear, excluir ou ordenar os layouts salvos',
  'Every song looks as your default says. Capo, instrument and chosen chord shapes stay.':
    'Todas as músicas ficam com a sua aparência padrão. O capotraste, o instrumento e as digitações escolhidas continuam.',
  'Find duplicates': 'Buscar duplicadas',
  'Find and remove songs that exist more than once. The most recently edited version is kept. Deletions are then synced to the cloud — on large libraries the footer sync indicator may keep working for a while.':
    'Encontra e exclui músicas que existem mais de uma vez. Fica a versão editada por último. As exclusões depois são sincronizadas com a nuvem. Em bibliotecas grandes isso pode levar um tempo.',
  'Hide row actions (stars, archive, delete)': 'Ocultar as ações das linhas (estrelas, arquivar, excluir)',
  'It goes from every song. The songs stay.': 'Ela some de todas as músicas. As músicas ficam.',
  Modified: 'Modificação',
  'Moves all songs in the archive to the trash.': 'Move todas as músicas do arquivo para a lixeira.',
  '{name} archived': '{name} arquivado',
  '{name} deleted': '{name} excluído',
  '{name} duplicated': '{name} duplicado',
  '{name} restored': '{name} restaurado',
  'No archived songs': 'Nenhuma música arquivada',
  'No deleted songs': 'Nenhuma música excluída',
  'No duplicates found.': 'Nenhuma duplicada encontrada.',
  'No matching songs.': 'Nenhuma música encontrada.',
  'No permission to write here — choose a different location.':
    'Você não tem permissão para gravar aqui: escolha outro local.',
  'Not enough free space on this drive — free some space or choose a different location.':
    'Não há espaço suficiente neste disco: libere espaço ou escolha outro local.',
  'Place the status marker after the title so titles line up with the artist line below.':
    'Coloca o ponto depois do título, para que títulos e artistas fiquem alinhados.',
  'Reset all per-song customisations': 'Redefinir tudo o que mudou em cada música',
  'Reset all per-song settings?': 'Redefinir as configurações de cada música?',
  'Restore this song to your library': 'Restaurar esta música na biblioteca',
  'Same song, different song settings': 'Mesma música, outras configurações',
  'Same song, same song settings': 'Mesma música, mesmas configurações',
  'Scanning library …': 'Examinando a biblioteca…',
  'Search songs …': 'Buscar músicas…',
  'Select all': 'Selecionar todas',
  'Select multiple songs': 'Selecionar várias músicas',
  'Set workflow status': 'Definir o status',
  'Show a red/yellow/green status dot on each song to track readiness or cleanup progress. Opt-in.':
    'Mostra em cada música um ponto vermelho, amarelo ou verde para acompanhar o progresso. Opcional.',
  'Show row actions (stars, archive, delete)': 'Mostrar as ações das linhas (estrelas, arquivar, excluir)',
  'Show song preview': 'Mostrar a prévia da música',
  'Still not reachable.': 'Ainda sem acesso.',
  'Tap a tag to add it to all selected songs; tap again to remove it from all.':
    'Toque em uma etiqueta para colocar em todas as músicas escolhidas. Toque de novo para tirar de todas.',
  'Tap a tag to assign it to this song. The × icon deletes the tag from every song.':
    'Toque em uma etiqueta para colocar nesta música. O × exclui a etiqueta de todas as músicas.',
  'Tap a tag to cycle through three states: green “+” keeps only songs with that tag, red “−” hides songs with that tag, and a third tap clears it. The × icon deletes the tag from every song.':
    'Toque em uma etiqueta para alternar entre três estados: o “+” verde mostra só as músicas com ela, o “−” vermelho oculta essas músicas, e o terceiro toque limpa. O × exclui a etiqueta de todas as músicas.',
  'That folder no longer exists — choose a different location.':
    'Essa pasta não existe mais: escolha outro local.',
  'The file could not be written — try a different location.':
    'Não foi possível gravar o arquivo: tente outro local.',
  "The folder that holds your library isn't reachable, perhaps because its drive isn't connected. Connect it, then try again.":
    'Sem acesso à pasta da sua biblioteca. Talvez o disco não esteja conectado. Conecte e tente de novo.',
  'This deletes every duplicate that shares title, artist and content but has different song settings (key, capo, transpose, layout, …). The most recently edited version is kept. Continue?':
    'Exclui cada duplicada com o mesmo título, artista e texto, mas outras configurações (tom, capotraste, transposição, layout…). Fica a versão editada por último. Continuar?',
  'This deletes every duplicate that shares title, artist, content AND song settings with another song. The most recently edited version is kept. Continue?':
    'Exclui cada duplicada com o mesmo título, artista, texto E configurações de outra música. Fica a versão editada por último. Continuar?',
  '{title} deleted': '{title} excluída',
  '“{title}” permanently deleted': '“{title}” excluída para sempre',
  '“{title}” will be permanently removed from all your devices. This can’t be undone.':
    '“{title}” some para sempre de todos os seus aparelhos. Não dá para desfazer.',
  'Workflow status|general': 'Status',
  "Part of your library can't be read right now.": 'Não dá para ler parte da sua biblioteca agora.',
  "Your library can't be read right now. Check that you can open the folder below, then try again.":
    'Não dá para ler sua biblioteca agora. Veja se você consegue abrir a pasta abaixo e tente de novo.',
  "Your library is in a cloud-synced folder whose sync app can't deliver it right now. Start that app, or keep the folder available offline, then try again.":
    'Sua biblioteca está em uma pasta da nuvem que o app de sincronização não consegue abrir agora. Abra esse app, ou deixe a pasta disponível offline, e tente de novo.',
  "Your library is in a OneDrive folder that isn't reachable right now. Start OneDrive, or set the folder “Versaloom” to “Always keep on this device”, then try again.":
    'Sua biblioteca está em uma pasta do OneDrive sem acesso no momento. Abra o OneDrive, ou marque a pasta “Versaloom” como “Sempre manter neste dispositivo”, e tente de novo.',
  "Your library isn't reachable": 'Sem acesso à sua biblioteca',
  'Attach tags to this song so you can group and find it later. Tags are shared across your library — create one once and reuse it on any song.':
    'Coloque etiquetas nesta música para agrupar e encontrar depois. Elas valem para toda a biblioteca: crie uma vez e use em qualquer música.',
  'This song has linked audio. Remove the audio link to clear this tag.':
    'Esta música tem um áudio. Remova o áudio para esta etiqueta sumir.',
  "This is a sheet-music song. This tag is automatic and can't be removed.":
    'Esta música é uma partitura. A etiqueta é automática e não pode ser removida.',
} satisfies Translations
