/*
 * Maps English interface texts to European Portuguese for importing songs from files, folders,
 * pasted text and web pages, for previewing PDFs and images, and for exporting the library as
 * ChordPro. The module holds no logic: it builds one plain object of strings and exports it as the
 * default. Its keys are the English sentences themselves, so a key is at once the identifier and
 * the source wording. The Translations type is imported for checking only and leaves nothing
 * behind at run time. Vocabulary follows Portugal, as in “ficheiro” and “guardar”, where the pt_BR
 * tables use “arquivo” and “salvar”.
 */
import type { Translations } from '../../messages.ts'

/**
 * Keys must match the English text character for character, down to “Importing...” with three dots
 * and the curly apostrophe in “doesn’t”; a retyped mark makes a different key. Names in braces
 * stay untranslated but may move: 'Imported “{title}” from {source}.' becomes '“{title}” importada
 * de {source}.'. A part after a bar, as in 'Saved to {path}|export' and 'Saved to {path}|print',
 * keeps equal English texts apart, since one object literal cannot hold the same key twice. That
 * part stays out of the Portuguese, even where both values are equal. The folder name “archived”
 * stays English because the source text names it literally.
 */
export default {
  'Chords were found, but the song title could not be determined.':
    'Há acordes, mas não foi possível saber o título da música.',
  'Paste or drop some song text first.': 'Cole ou largue primeiro o texto de uma música.',
  'A song with this title and artist is already in your library.':
    'Já há na biblioteca uma música com este título e artista.',
  'Add to library': 'Adicionar à biblioteca',
  Album: 'Álbum',
  'Ask each time': 'Perguntar sempre',
  'Autodetect ChordPro': 'Reconhecer ChordPro',
  'By using this feature, you acknowledge that you are solely responsible for ensuring that any imported or accessed content is used lawfully and with proper authorization. Unauthorized access to or use of copyright-protected material or third-party content may violate applicable laws and terms of service.':
    'Ao usar esta função, reconhece que é o único responsável por usar os conteúdos importados ou consultados de forma legal e autorizada. Aceder sem autorização a material protegido ou de terceiros, ou usá-lo, pode violar leis e termos de utilização.',
  'Choose a folder to import every song file it contains, including sub-folders.':
    'Escolha uma pasta para importar todos os ficheiros de músicas dela, subpastas incluídas.',
  ChordPro: 'ChordPro',
  Convert: 'Converter',
  'Could not extract any text from this PDF.': 'Não foi possível tirar texto deste PDF.',
  'Could not extract text from this PDF.': 'Não foi possível tirar texto deste PDF.',
  'Could not load that page. Check your connection and the URL, then try again.':
    'Não foi possível carregar essa página. Verifique a internet e o endereço, e tente de novo.',
  'Could not read file: {error}': 'Não foi possível ler o ficheiro: {error}',
  'Could not read folder: {error}': 'Não foi possível ler a pasta: {error}',
  'Could not read or parse this file.': 'Não foi possível ler ou perceber este ficheiro.',
  'This file takes too long to read. It may be damaged.':
    'Este ficheiro demora demasiado a ler. Pode estar danificado.',
  'Could not read this file.': 'Não foi possível ler este ficheiro.',
  'Could not render a preview of this PDF.': 'Não foi possível desenhar a pré-visualização deste PDF.',
  'Could not save log: {error}': 'Não foi possível guardar o registo: {error}',
  'Could not store sheet file: {error}': 'Não foi possível guardar a partitura: {error}',
  'Create and import songs on your sending device — or switch this device to bidirectional.':
    'Crie e importe músicas no dispositivo que envia, ou ponha este em “Enviar e receber”.',
  'Drop to import': 'Largue para importar',
  'Error log saved.': 'Registo de erros guardado.',
  'Export…': 'Exportar…',
  'Export archived songs': 'Exportar músicas arquivadas',
  'Export as ChordPro…': 'Exportar como ChordPro…',
  'Export library as ChordPro (.zip)': 'Exportar a biblioteca como ChordPro (.zip)',
  'Exporting library…': 'A exportar a biblioteca…',
  'Extract text': 'Extrair texto',
  'Extracted text': 'Texto extraído',
  Fetch: 'Obter',
  'Fetch a link or paste text to see a preview here.':
    'Obtenha uma ligação ou cole um texto para ver aqui a pré-visualização.',
  'Fetching song page…': 'A obter a página…',
  'File contains no text.': 'O ficheiro não contém texto.',
  'File could not be read (may be binary or use an unsupported encoding).':
    'Não foi possível ler o ficheiro (talvez não seja texto ou tenha uma codificação desconhecida).',
  'File is empty.': 'O ficheiro está vazio.',
  'Folder on this computer': 'Pasta deste computador',
  'From file': 'De um ficheiro',
  'From folder': 'De uma pasta',
  'From text': 'De um texto',
  'From web': 'Da web',
  'https://…': 'https://…',
  Images: 'Imagens',
  Import: 'Importar',
  'Import & export': 'Importar e exportar',
  'Import as sheet': 'Importar como partitura',
  'Import as text': 'Importar como texto',
  'Import defaults reset.': 'Escolhas de importação esquecidas.',
  'Import failed: {error}|result': 'A importação falhou: {error}',
  'Import songs|general': 'Importar músicas',
  'Import songs|sources': 'Importar músicas',
  'Imported “{title}”.': '“{title}” importada.',
  'Imported “{title}” from {source}.': '“{title}” importada de {source}.',
  'Importing...': 'A importar…',
  'No importable files found.': 'Não há ficheiros para importar.',
  'No songs to export.': 'Não há músicas para exportar.',
  'No supported song files found in the selected folder.':
    'Não há ficheiros de músicas conhecidos na pasta escolhida.',
  'Nothing will be imported with these settings.': 'Com estas definições nada é importado.',
  "Off (default): the ChordPro export contains only the songs visible in your library. On: archived songs are also exported, in a separate 'archived' folder inside the .zip. Deleted songs are never exported.":
    'Desativado (predefinido): a exportação ChordPro só contém as músicas visíveis na biblioteca. Ativado: também as arquivadas, numa pasta “archived” dentro do .zip. As eliminadas nunca são exportadas.',
  PDF: 'PDF',
  'PDF {number} of {total}': 'PDF {number} de {total}',
  'Plain text': 'Texto simples',
  'Remember my choice and import the rest the same way':
    'Lembrar a minha escolha e importar o resto da mesma forma',
  'Reset import defaults': 'Esquecer as escolhas de importação',
  'Reset|import defaults': 'Repor',
  'Save defaults': 'Guardar como predefinido',
  'Save log…': 'Guardar registo…',
  'Save these choices as my defaults': 'Lembrar estas escolhas',
  'Saved to {path}|export': 'Guardado em {path}',
  'Saved to {path}|print': 'Guardado em {path}',
  'Sheet preview': 'Pré-visualização da partitura',
  'Show the import options dialog again the next time you import files.':
    'Mostrar de novo as opções na próxima importação de ficheiros.',
  'Skipped — "{title}" by "{artist}" is already in your library.':
    'Ignorada: “{title}” de {artist} já está na biblioteca.',
  'Skipped — "{title}" is already in your library.': 'Ignorada: “{title}” já está na biblioteca.',
  'Song page URL': 'Endereço da página',
  "That code didn't work. It may be wrong, already used, or expired.":
    'Esse código não funcionou. Pode estar errado, já usado ou expirado.',
  'That doesn’t look like a valid web address. Paste a full http(s):// link to a song page.':
    'Isto não parece um endereço web. Cole uma ligação http(s):// completa para a página de uma música.',
  'The following files were skipped. You can save a log to review them later.':
    'Estes ficheiros foram ignorados. Pode guardar um registo para os ver mais tarde.',
  'This file is not a PDF — only named like one.': 'Este ficheiro não é um PDF, só tem o nome.',
  'This folder may not be read.': 'Não há permissão para ler esta pasta.',
  'This PDF is damaged and cannot be displayed.': 'Este PDF está danificado e não pode ser mostrado.',
  'This PDF is password-protected and cannot be displayed.':
    'Este PDF tem palavra-passe e não pode ser mostrado.',
  'This image is damaged and cannot be displayed.': 'Esta imagem está danificada e não pode ser mostrada.',
  'This text is too long for one song. Split it into songs first.':
    'Este texto é demasiado longo para uma música. Divida-o primeiro em músicas.',
  'This zip file has a password. Unpack it and choose the folder instead.':
    'Este ficheiro zip tem palavra-passe. Descomprima-o e escolha a pasta.',
  'This zip file is damaged. Songs in it may be missing.':
    'Este ficheiro zip está danificado. Podem faltar músicas.',
  'This zip file is too large. Unpack it and choose the folder instead.':
    'Este ficheiro zip é demasiado grande. Descomprima-o e escolha a pasta.',
  Unsupported: 'Não suportados',
  'Word / OpenDocument': 'Word / OpenDocument',
  'Writes every song in your library into one .zip of ChordPro files. Sheet songs backed by a PDF or image are skipped — use a backup for those.':
    'Escreve todas as músicas da biblioteca num só .zip de ficheiros ChordPro. As partituras em PDF ou imagem são ignoradas: para elas, faça uma cópia de segurança.',
} satisfies Translations
