/*
 * Gives the Brazilian Portuguese wording for printing and PDF export: songbook and run sheet
 * options, table of contents, chord diagrams, the font browser and the warnings about fonts or
 * sheets that can't be used. The data is a flat object from English text to Portuguese text,
 * without nesting or logic. Where one English word needs its own entry per place, a suffix after a
 * bar keeps the keys apart, as in 'Layout|print' or 'Fonts|font browser'. Placeholders like
 * {fontName} and {titles} keep their English names inside the Portuguese sentence.
 */
import type { Translations } from '../../messages.ts'

/**
 * The suffix can change the meaning: 'System default|font' is Fonte do sistema here, while 'System
 * default|theme' in the settings texts is Padrão do sistema. Lists of open length, such as
 * {styles}, {letters} and {titles}, stand after a colon at the end, so one item or ten fit the
 * same sentence. The fingering example must keep C, C₂, C₃ with real subscript digits, because it
 * shows the reader what a numbered chord looks like. Contents and 'Table of contents' share the
 * value Sumário yet remain separate keys, so a new term has to be entered at both.
 */
export default {
  'A sheet is printed as it is.': 'Uma partitura é impressa como está.',
  'Artist on its own line': 'Artista em linha própria',
  'Book-wide': 'Livro todo',
  'Bottom of page': 'No pé da página',
  'Bottom of song': 'No fim da música',
  'Browse Google Fonts and fonts from your computer to add more typefaces':
    'Buscar mais fontes no Google Fonts e no computador',
  "Change a font attribute here and it applies to every section at once. Attributes you don't touch stay per-section. Reset undoes it all.":
    'O que você muda aqui vale na hora para todas as partes. O que você não tocar continua próprio de cada uma. Redefinir desfaz tudo.',
  'Choose where chord fingering diagrams appear, or turn them off.':
    'Escolha onde ficam os diagramas de acordes, ou não use nenhum.',
  'Colored chord diagram dots in preview & PDF': 'Diagramas coloridos na prévia e no PDF',
  Contents: 'Sumário',
  'Contents columns': 'Colunas do sumário',
  'Copying sheet attachments…': 'Copiando as partituras…',
  'Decrease font size by 1pt': 'Diminuir a fonte em 1 pt',
  'Default songbook layout': 'Layout padrão do songbook',
  'Delete all downloaded fonts?': 'Excluir todas as fontes baixadas?',
  'Download and install this font': 'Baixar e instalar esta fonte',
  'Downloaded Fonts': 'Fontes baixadas',
  'Draw a border around each chord diagram.': 'Desenhar uma moldura em volta de cada diagrama.',
  'Each song on a new page': 'Cada música em uma nova página',
  'Edit diagram colours, frame and chord-name font.': 'Mudar as cores, a moldura e a fonte dos diagramas.',
  "Edits are saved to the song and apply everywhere it's used.":
    'As alterações são salvas na música e valem em todo lugar onde ela é usada.',
  "Every song in this setlist will return to the book's default appearance.":
    'Todas as músicas desta setlist voltam à aparência padrão do livro.',
  'Export as songbook': 'Exportar como songbook',
  'Fetch the styles that failed to download — until they arrive, text set in one of them silently renders in the regular style':
    'Buscar os estilos que não foram baixados. Até lá o texto deles aparece no estilo normal',
  'Finger numbers on chord diagrams in preview & PDF': 'Números dos dedos na prévia e no PDF',
  'Font "{fontName}" is not installed — click to pick another font or browse for it':
    'A fonte “{fontName}” não está instalada: clique para escolher outra ou procurar',
  'Font settings': 'Configurações da fonte',
  '{fontName} has no bold weight of its own, so printing would fall back to the regular one. The screen matches that.':
    '{fontName} não tem negrito, por isso a impressão usaria o estilo normal. A tela mostra o mesmo.',
  '{fontName} has no italic cut of its own, so printing would fall back to the upright one. The screen matches that.':
    '{fontName} não tem itálico, por isso a impressão usaria o estilo reto. A tela mostra o mesmo.',
  'Fonts provided by Google Fonts — open source': 'Fontes do Google Fonts, de código aberto',
  'Fonts|font browser': 'Fontes',
  'Header separator line': 'Linha abaixo do cabeçalho',
  'How many columns the song flows into on the page.': 'Em quantas colunas a música se divide na página.',
  'In trash: {title}': 'Na lixeira: {title}',
  'Increase font size by 1pt': 'Aumentar a fonte em 1 pt',
  Installed: 'Instaladas',
  Landscape: 'Paisagem',
  'Layout|print': 'Layout',
  'Left of first page': 'Esquerda, 1ª página',
  'Missing styles: {styles}': 'Estilos que faltam: {styles}',
  'No downloaded fonts yet': 'Nenhuma fonte baixada ainda',
  'No font has these characters, so they will be missing on paper: {letters}':
    'Nenhuma fonte tem estes caracteres, por isso eles vão faltar no papel: {letters}',
  'No fonts found': 'Nenhuma fonte encontrada',
  'No pages to preview': 'Nenhuma página para mostrar',
  'Number of columns in the table of contents.': 'Número de colunas do sumário.',
  'Off = songs flow into one another': 'Desativado: as músicas vêm em sequência',
  'On (default): when one chord name uses several different fingerings in the same song, each extra fingering is marked with a small lowered number — C, C₂, C₃ — so you can tell which diagram a chord above the lyrics refers to. Off: every occurrence shows the plain chord name. Applies to the song view, the chord chart, and printed or exported PDFs.':
    'Ativado (padrão): quando um acorde tem várias digitações na mesma música, cada digitação extra ganha um número pequeno (C, C₂, C₃), para você saber a qual diagrama a cifra se refere. Desativado: só o nome do acorde. Vale para a música na tela, os acordes usados e os PDFs.',
  Portrait: 'Retrato',
  'Position|run sheet': 'Numeração',
  'Preview failed: {error}': 'A prévia falhou: {error}',
  'Preview|run sheet': 'Prévia',
  'Print chords in black ink instead of the accent colour.':
    'Imprimir os acordes em preto, e não na cor de destaque.',
  'Print layouts': 'Layouts de impressão',
  'Print the artist below the title.': 'Imprimir o artista abaixo do título.',
  "Print the band's name in the header (band setlists only).":
    'Imprimir o nome da banda no cabeçalho (só em setlists de banda).',
  'Print the chords above the lyrics.': 'Imprimir os acordes acima da letra.',
  'Print the event date and location on the cover page.': 'Imprimir na capa a data e o local do show.',
  "Print the note you added to each song's slot.":
    'Imprimir a nota que você colocou em cada música da setlist.',
  "Print the setlist's description under the title.": 'Imprimir a descrição da setlist abaixo do título.',
  "Print the setlist's event date in the header.": 'Imprimir a data do show no cabeçalho.',
  "Print the setlist's event location in the header.": 'Imprimir o local do show no cabeçalho.',
  "Print the setlist's sticky notes — board notes in the header, song-pinned notes under their song.":
    'Imprimir as notas adesivas da setlist: as gerais no cabeçalho, as de uma música abaixo dela.',
  "Print the song's key and capo setting.": 'Imprimir o tom e o capotraste.',
  'Push each song onto the left side of a spread': 'Faz cada música começar em uma página da esquerda',
  'Remove downloaded font from Versaloom': 'Remover a fonte baixada do Versaloom',
  'Reset this song to book defaults': 'Voltar às configurações do livro',
  'Right of first page': 'Direita, 1ª página',
  'Save PDF|print preview': 'Salvar PDF',
  'Save the current Print/PDF settings as a named preset (max 30 characters). Syncs across your devices.':
    'Salva as configurações de impressão e PDF com um nome (máximo de 30 caracteres). Elas sincronizam entre seus aparelhos.',
  'Scales the whole list up or down.': 'Aumenta ou diminui a lista toda.',
  'Search fonts…': 'Buscar fontes…',
  'Share PDF': 'Compartilhar PDF',
  'Show artist in contents': 'Artista no sumário',
  "Show each song's artist in the table of contents.": 'Mostrar o artista de cada música no sumário.',
  "Show each song's key in the table of contents.": 'Mostrar o tom de cada música no sumário.',
  'Show key in contents': 'Tom no sumário',
  'Songs using these fonts will fall back to the system default. You can re-download them at any time.':
    'As músicas que usam essas fontes passam para a fonte do sistema. Você pode baixar de novo quando quiser.',
  'System default|font': 'Fonte do sistema',
  'Table of contents': 'Sumário',
  'The artist flows beneath the song title instead of following it on the same line. Matches the songbook contents page.':
    'O artista fica abaixo do título, e não na mesma linha, como no sumário do songbook.',
  'These sheets cannot be read, so only their titles are printed: {titles}':
    'Não dá para ler estas partituras, por isso só os títulos são impressos: {titles}',
  'Zoom in': 'Aumentar',
  'Zoom out': 'Diminuir',
} satisfies Translations
