/*
 * Maps the English texts of the help area to Brazilian Portuguese, one string per message: the
 * guided tours and starter checklist, demo song downloads, update checks, announcements, problem
 * reports and the usage statistics notice. Tour steps and hints send the reader to other screens
 * by name, so their wording has to agree with the labels shown there. Like a dictionary, the
 * object has no order that matters, and neighbouring entries need not belong to the same screen.
 * Values known only at runtime, such as sizes, errors and the support address, enter through named
 * placeholders.
 */
import type { Translations } from '../../messages.ts'

/**
 * The part after the bar keeps equal English texts apart: 'Download demo songs|checklist' is the
 * request "Baixe…", while 'Download demo songs|help' is the action "Baixar…". Without it the two
 * would be one key, and an object literal can hold only one value per key. In the download text
 * the percent sign stands outside the placeholder, so {percent} takes a bare number: 40 gives
 * "40%". [colchetes] is literal text that shows how ChordPro marks chords, not a placeholder.
 * 'larger than {size} each' and 'not a supported type…' are lower-case fragments without a full
 * stop, so their translations must also read as part of a longer sentence.
 */
export default {
  'A clean, distraction-free full-screen view for the stage, with auto-scroll and big, readable chords.':
    'Uma tela cheia e limpa para o palco, com rolagem automática e acordes grandes e legíveis.',
  'Add file…': 'Adicionar arquivo…',
  'Added {count} demo songs to your library.':
    '{count} músicas de demonstração adicionadas à sua biblioteca.',
  'After an unexpected error, quietly send a minimized diagnostic report instead of showing a prompt. Turn off to be asked each time.':
    'Depois de um erro inesperado, enviar um relatório mínimo sem perguntar. Desative para decidir a cada vez.',
  'All demo songs are already in your library.':
    'Todas as músicas de demonstração já estão na sua biblioteca.',
  Announcements: 'Comunicados',
  'Bands & people': 'Bandas e contatos',
  'Bring in songs from ChordPro, text, or PDF files. You can import a whole folder at once.':
    'Traga músicas em ChordPro, texto ou PDF. Você pode importar uma pasta inteira de uma vez.',
  'Browse chord diagrams here, and tap any chord to see its fingering.':
    'Veja aqui os diagramas de acordes e toque em um acorde para ver a digitação.',
  'Build a setlist for your next gig — drag songs in and reorder them.':
    'Monte a setlist do próximo show: arraste músicas e coloque em ordem.',
  'Build setlists': 'Montar setlists',
  'Check for updates on start': 'Buscar atualizações ao abrir',
  'Check now': 'Buscar agora',
  'Checking for updates…': 'Buscando atualizações…',
  'Clear downloaded help media': 'Excluir a ajuda baixada',
  'Connect MIDI controllers and footswitches to turn pages hands-free, and drive stage lighting with DMX and OSC.':
    'Conecte pedais e controladores MIDI para virar páginas com as mãos livres, e comande as luzes com DMX e OSC.',
  'Could not open the PDF manual.': 'Não foi possível abrir o manual em PDF.',
  'Could not reach update server.': 'O servidor de atualizações não responde.',
  'Crash / freeze': 'Falha / travamento',
  'Diagnostics may include app version, device info, file paths, and recent log lines. Song lyrics are not included automatically.':
    'O relatório pode conter a versão do app, dados do aparelho, caminhos de arquivos e as últimas linhas do log. As letras não são incluídas automaticamente.',
  'Dismiss this update notice — it will reappear when a newer build is available':
    'Ocultar este aviso. Ele volta quando houver uma versão mais nova',
  'Download demo songs|checklist': 'Baixe músicas de demonstração',
  'Download demo songs|help': 'Baixar músicas de demonstração',
  'Download free demo songs': 'Baixar músicas grátis',
  'Downloading demo songs…': 'Baixando músicas de demonstração…',
  'Downloading help images… {percent}%': 'Baixando imagens de ajuda… {percent}%',
  'Downloading the user manual…': 'Baixando o manual…',
  'Explore the help guide': 'Conheça o guia de ajuda',
  'Find your way around': 'Encontre o caminho',
  'Got it': 'Entendi',
  'Group songs into setlists for a gig or rehearsal, reorder them, and step through them hands-free during a show.':
    'Junte músicas para um show ou ensaio, coloque em ordem e passe de uma para outra com as mãos livres.',
  'Guided tours': 'Tours guiados',
  'Help improve the app by sharing anonymous counts (launches, days used, songs added/opened, which features you use) tied only to a random id. No account needed, no song content, lyrics, file names, or personal data. Off by default; change anytime.':
    'Ajude a melhorar o app com contagens anônimas (aberturas, dias de uso, músicas adicionadas ou abertas, recursos usados), ligadas só a um número aleatório. Sem conta, sem músicas, letras, nomes de arquivos ou dados pessoais. Começa desativado, e você pode mudar quando quiser.',
  'Help improve Versaloom by sharing anonymous usage statistics? No personal data or song content is ever sent.':
    'Quer ajudar a melhorar o Versaloom com estatísticas de uso anônimas? Dados pessoais e músicas nunca são enviados.',
  'Keep time with the built-in metronome and tune up with the chromatic tuner, without leaving the song.':
    'Mantenha o andamento com o metrônomo e afine com o afinador cromático sem sair da música.',
  'larger than {size} each': 'maiores que {size} cada',
  Later: 'Depois',
  "Let's take a quick tour of the essentials. It only takes a minute, and you can stop anytime — pick it back up later from Preferences → General → Help.":
    'Vamos fazer um tour rápido pelo essencial. Leva só um minuto, e você pode parar quando quiser. Continue depois em Preferências → Geral → Ajuda.',
  'Live sessions are disabled — please update the app.':
    'As sessões ao vivo estão desativadas: atualize o app.',
  'Make it yours': 'Do seu jeito',
  'Maybe later': 'Talvez depois',
  'Metronome & tuner': 'Metrônomo e afinador',
  'Next|tour': 'Próximo',
  'No announcements right now.': 'Nenhum comunicado no momento.',
  'No release available in this channel yet.': 'Nenhuma versão disponível ainda.',
  'No signed-in account with an email address.': 'Nenhuma conta com e-mail está conectada.',
  'not a supported type (PNG, JPEG, GIF, WebP, HEIC or PDF)':
    'de um tipo que não é aceito (PNG, JPEG, GIF, WebP, HEIC ou PDF)',
  'Open Preferences to fine-tune fonts, colors, behaviour, and more. The full user guide lives there too, under General → Help.':
    'Nas Preferências você ajusta fontes, cores, comportamento e mais. O guia completo também está lá, em Geral → Ajuda.',
  'Open theater mode for a clean, full-screen view on stage.':
    'Abra o modo palco: uma tela cheia e limpa para tocar ao vivo.',
  'Optional — attach a screenshot, photo, or PDF (up to {size} each). For videos, email {supportEmail}.':
    'Opcional: anexe uma captura de tela, uma foto ou um PDF (até {size} cada). Para vídeos, escreva para {supportEmail}.',
  'Optional — steps to reproduce, what you expected, etc.': 'Opcional: como repetir, o que você esperava…',
  'Organize your library with colored tags — by genre, gig, tuning, or anything you like — then filter by them right here.':
    'Organize sua biblioteca com etiquetas coloridas, por gênero, show, afinação ou o que quiser, e filtre aqui mesmo.',
  Other: 'Outros',
  'Paste the report here: it is on the clipboard.':
    'Cole o relatório aqui: ele está na área de transferência.',
  'PDF manual': 'Manual em PDF',
  'Pin reminders to a song — a capo position, an intro count-in, a tricky bridge — that stay with it on stage.':
    'Cole lembretes em uma música: a posição do capotraste, a contagem da intro, uma ponte difícil. Eles vão com você para o palco.',
  'Plan a gig: group songs into setlists, reorder them, and step through them hands-free during the show.':
    'Prepare um show: junte músicas em setlists, coloque em ordem e passe de uma para outra com as mãos livres.',
  'Play and perform': 'Tocar e se apresentar',
  'Previous session did not exit normally.': 'O app não fechou normalmente da última vez.',
  'Report a bug': 'Relatar um erro',
  'Report a problem…': 'Relatar um problema…',
  'Report upload failed. You can use the email fallback instead.':
    'Não foi possível enviar o relatório. Você pode mandar por e-mail.',
  'Reset checklist': 'Reiniciar a lista',
  'Restart app tour': 'Recomeçar o tour',
  'Resume app tour': 'Continuar o tour',
  'Resume Pro features tour': 'Continuar o tour avançado',
  'Search and filter': 'Buscar e filtrar',
  'Search topics…': 'Buscar temas…',
  'Sending…': 'Enviando…',
  'Sending diagnostics is disabled — please update the app.':
    'O envio de relatórios está desativado: atualize o app.',
  "Set a song's key here, and use transpose to shift every chord up or down to suit your voice or instrument.":
    'Escolha aqui o tom da música e transponha todos os acordes para cima ou para baixo, conforme sua voz ou seu instrumento.',
  'Settings and help': 'Configurações e ajuda',
  'Share anonymous usage statistics': 'Compartilhar estatísticas de uso anônimas',
  'Share songs and setlists with your bandmates, and run live sessions where everyone follows along in real time.':
    'Compartilhe músicas e setlists com a banda e faça sessões ao vivo em que todos acompanham em tempo real.',
  'Share|diagnostics': 'Compartilhar',
  'Show me': 'Mostrar',
  '{size} downloaded': '{size} baixados',
  'Something went wrong': 'Algo deu errado',
  'Stage control': 'Controle do palco',
  'Start a new song from scratch. Versaloom uses the simple ChordPro format — lyrics with chords written in [square brackets].':
    'Comece uma música do zero. O Versaloom usa o formato ChordPro, bem simples: a letra com os acordes entre [colchetes].',
  'Start app tour': 'Começar o tour',
  'Start Pro features tour': 'Começar o tour avançado',
  'Start auto-scroll playback here, and open theater mode for a clean, full-screen view on stage.':
    'Comece aqui a rolagem automática e abra o modo palco: uma tela cheia e limpa para tocar ao vivo.',
  'Stop tour': 'Parar o tour',
  'The report is copied. Paste it into the message that your mail app opens, or into one of your own to {supportEmail}.':
    'O relatório foi copiado. Cole na mensagem que o app de e-mail abre, ou em uma sua para {supportEmail}.',
  'Nothing is sent from here by itself: mail the report to {supportEmail}.':
    'Nada é enviado daqui sozinho: mande o relatório por e-mail para {supportEmail}.',
  'The logs of earlier runs that ended badly go along. You can read them below.':
    'Os logs de sessões anteriores que acabaram mal vão junto. Você pode ler abaixo.',
  'Remove {name}': 'Remover {name}',
  "Thank you — your report was uploaded. We'll use it to investigate the problem.":
    'Seu relatório foi enviado. Ele vai nos ajudar a entender o problema.',
  "That's the quick tour. A great way to start is with a few free, traditional songs — you can download a starter pack any time from Preferences → General → Help.":
    'Este foi o tour rápido. Um bom começo são algumas músicas tradicionais grátis: baixe quando quiser em Preferências → Geral → Ajuda.',
  'The Chords tab shows fingering diagrams for guitar, ukulele, piano and more — and lets you define your own.':
    'A aba Acordes mostra digitações para violão, ukulele, piano e mais, e você pode criar as suas.',
  "These tabs switch between your songs, the chord library, and your other tools. Songs is where you'll spend most of your time.":
    'Estas abas levam às suas músicas, aos acordes e às outras ferramentas. Você vai passar quase todo o tempo em Músicas.',
  'Toggle between reading and editing. In edit mode you can tweak chords, lyrics, and section markers directly.':
    'Alterne entre ler e editar. No editor você muda acordes, letra e partes direto no texto.',
  "Track each song's progress — to learn, in progress, ready — and filter to find what still needs work.":
    'Acompanhe o progresso de cada música (a aprender, em andamento, pronta) e filtre para ver o que ainda precisa de trabalho.',
  'Turn features on or off any time in Preferences → Features.':
    'Ative ou desative recursos quando quiser em Preferências → Recursos.',
  'Type here to filter your library by title or artist. Once you have tags set up, you can filter by those too.':
    'Digite aqui para filtrar a biblioteca por título ou artista. Se você usa etiquetas, também pode filtrar por elas.',
  'Update check failed: {error}': 'A busca por atualizações falhou: {error}',
  'Update check is disabled — please update the app.':
    'A busca por atualizações está desativada: atualize o app.',
  'Welcome to Versaloom': 'Boas-vindas ao Versaloom',
  'Workflow status|tour': 'Status',
  'You are up to date.': 'Você tem a versão mais recente.',
  'Your email (optional)': 'Seu e-mail (opcional)',
  'Your library is empty': 'Sua biblioteca está vazia',
  "You're all set!": 'Tudo pronto!',
  'App store': 'Loja de apps',
  'Direct download': 'Download direto',
} satisfies Translations
