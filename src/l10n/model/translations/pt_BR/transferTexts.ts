/*
 * Maps English interface texts about importing, previewing and exporting songs to their Brazilian
 * Portuguese wording. The English sentence itself is the key, so a text is found by its exact
 * characters and there are no separate ids. The import brings in a type alone and leaves nothing
 * at run time; the module is one constant object with no state and no calls. Checking with
 * satisfies rather than annotating the object compares it with Translations while its own key and
 * value types stay as precise as written.
 */
import type { Translations } from '../../messages.ts'

/**
 * Keys must stay character for character as they are: 'Importing...' has three dots where
 * 'Exporting library…' has one ellipsis character, though both values end in the single character.
 * A part after a bar, as in 'Saved to {path}|export' and 'Saved to {path}|print', keeps two uses
 * of one English text apart and does not belong in the value. Names in braces are repeated
 * unchanged, so title "A" and artist "B" give: Pulada: “A” de B já está na sua biblioteca. The
 * folder name “archived” stays English because the text names a real folder inside the .zip.
 */
export default {
  'Chords were found, but the song title could not be determined.':
    'Há acordes, mas não foi possível descobrir o título da música.',
  'Paste or drop some song text first.': 'Cole ou solte primeiro o texto de uma música.',
  'A song with this title and artist is already in your library.':
    'Sua biblioteca já tem uma música com este título e artista.',
  'By using this feature, you acknowledge that you are solely responsible for ensuring that any imported or accessed content is used lawfully and with proper authorization. Unauthorized access to or use of copyright-protected material or third-party content may violate applicable laws and terms of service.':
    'Ao usar este recurso, você reconhece que é o único responsável por usar o conteúdo importado ou acessado de forma legal e autorizada. Acessar ou usar sem autorização material protegido por direitos autorais ou de terceiros pode violar leis e termos de uso.',
  'Choose a folder to import every song file it contains, including sub-folders.':
    'Escolha uma pasta para importar todos os arquivos de músicas dela, com as subpastas.',
  'Could not extract any text from this PDF.': 'Não foi possível extrair texto deste PDF.',
  'Could not extract text from this PDF.': 'Não foi possível extrair texto deste PDF.',
  'Could not load that page. Check your connection and the URL, then try again.':
    'Não foi possível carregar essa página. Verifique a conexão e o endereço e tente de novo.',
  'Could not read file: {error}': 'Não foi possível ler o arquivo: {error}',
  'Could not read or parse this file.': 'Não foi possível ler ou entender este arquivo.',
  'This file takes too long to read. It may be damaged.':
    'Este arquivo demora demais para ser lido. Pode estar danificado.',
  'Could not read this file.': 'Não foi possível ler este arquivo.',
  'Could not render a preview of this PDF.': 'Não foi possível mostrar uma prévia deste PDF.',
  'Could not save log: {error}': 'Não foi possível salvar o log: {error}',
  'Could not store sheet file: {error}': 'Não foi possível salvar a partitura: {error}',
  'Create and import songs on your sending device — or switch this device to bidirectional.':
    'Crie e importe músicas no aparelho que envia, ou coloque este em “Enviar e receber”.',
  'Drop to import': 'Solte para importar',
  'Error log saved.': 'Log de erros salvo.',
  'Exporting library…': 'Exportando a biblioteca…',
  Fetch: 'Buscar',
  'Fetch a link or paste text to see a preview here.':
    'Busque um link ou cole um texto para ver a prévia aqui.',
  'Fetching song page…': 'Buscando a página…',
  'File contains no text.': 'O arquivo não tem texto.',
  'File could not be read (may be binary or use an unsupported encoding).':
    'Não foi possível ler o arquivo (talvez não seja texto ou tenha uma codificação desconhecida).',
  'File is empty.': 'O arquivo está vazio.',
  'Folder on this computer': 'Pasta neste computador',
  'From file': 'De um arquivo',
  'From web': 'Da internet',
  'Importing...': 'Importando…',
  'No importable files found.': 'Nenhum arquivo para importar.',
  'No songs to export.': 'Nenhuma música para exportar.',
  'No supported song files found in the selected folder.':
    'Nenhum arquivo de música conhecido na pasta escolhida.',
  'Nothing will be imported with these settings.': 'Com estas configurações nada é importado.',
  "Off (default): the ChordPro export contains only the songs visible in your library. On: archived songs are also exported, in a separate 'archived' folder inside the .zip. Deleted songs are never exported.":
    'Desativado (padrão): a exportação ChordPro tem só as músicas visíveis na biblioteca. Ativado: também as arquivadas, em uma pasta “archived” dentro do .zip. As excluídas nunca são exportadas.',
  'Remember my choice and import the rest the same way':
    'Lembrar minha escolha e importar o resto do mesmo jeito',
  'Reset|import defaults': 'Redefinir',
  'Save defaults': 'Salvar como padrão',
  'Save log…': 'Salvar log…',
  'Save these choices as my defaults': 'Salvar estas escolhas como padrão',
  'Saved to {path}|export': 'Salvo em {path}',
  'Saved to {path}|print': 'Salvo em {path}',
  'Sheet preview': 'Prévia da partitura',
  'Show the import options dialog again the next time you import files.':
    'Mostrar de novo as opções na próxima importação de arquivos.',
  'Skipped — "{title}" by "{artist}" is already in your library.':
    'Pulada: “{title}” de {artist} já está na sua biblioteca.',
  'Skipped — "{title}" is already in your library.': 'Pulada: “{title}” já está na sua biblioteca.',
  "That code didn't work. It may be wrong, already used, or expired.":
    'Esse código não funcionou. Pode estar errado, já usado ou vencido.',
  'That doesn’t look like a valid web address. Paste a full http(s):// link to a song page.':
    'Isso não parece um endereço da web. Cole um link http(s):// completo para a página de uma música.',
  'The following files were skipped. You can save a log to review them later.':
    'Estes arquivos foram pulados. Você pode salvar um log para ver depois.',
  'This file is not a PDF — only named like one.': 'Este arquivo não é um PDF, só tem o nome.',
  'This folder may not be read.': 'Sem permissão para ler esta pasta.',
  'This PDF is damaged and cannot be displayed.': 'Este PDF está danificado e não dá para mostrar.',
  'This PDF is password-protected and cannot be displayed.': 'Este PDF tem senha e não dá para mostrar.',
  'This image is damaged and cannot be displayed.': 'Esta imagem está danificada e não dá para mostrar.',
  'This text is too long for one song. Split it into songs first.':
    'Este texto é longo demais para uma música só. Divida primeiro em músicas.',
  'This zip file has a password. Unpack it and choose the folder instead.':
    'Este arquivo zip tem senha. Descompacte e escolha a pasta.',
  'This zip file is damaged. Songs in it may be missing.':
    'Este arquivo zip está danificado. Podem faltar músicas.',
  'This zip file is too large. Unpack it and choose the folder instead.':
    'Este arquivo zip é grande demais. Descompacte e escolha a pasta.',
  Unsupported: 'Sem suporte',
  'Writes every song in your library into one .zip of ChordPro files. Sheet songs backed by a PDF or image are skipped — use a backup for those.':
    'Grava todas as músicas da biblioteca em um só .zip de arquivos ChordPro. As partituras em PDF ou imagem ficam de fora: para elas, faça um backup.',
} satisfies Translations
