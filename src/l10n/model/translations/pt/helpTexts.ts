/*
 * Maps the English texts of help, guided tours, updates, diagnostics and problem reports to
 * Portuguese. Each entry is a single string, unlike the tables whose entries hold one text per
 * plural case, so its wording has to serve for whatever value is filled in. Some strings carry
 * placeholders in curly braces, which must keep their English names in the translation though they
 * may move within the sentence. Several longer texts name other parts of the interface, so their
 * wording depends on the labels used there, both in this table and in the general one.
 */
import type { Translations } from '../../messages.ts'

/**
 * The suffix after "|" lets one English text have two translations: 'Download demo songs' is the
 * request "Transfira" in the checklist but the infinitive "Transferir" in help. Paths written as
 * "Geral → Ajuda" repeat the labels for General and Help, so renaming either label means editing
 * those sentences too. Only curly braces mark placeholders; the square brackets around "parênteses
 * retos" are literal text showing how chords are written. With percent 40, "{percent}%" reads
 * "40%", as the sign is outside the braces. The two "\n\n" breaks in the details text are part of
 * its key. Lower-case entries such as "maiores do que {size} cada" are sentence fragments and take
 * no capital or full stop.
 */
export default {
  'A clean, distraction-free full-screen view for the stage, with auto-scroll and big, readable chords.':
    'Uma vista limpa em ecrã inteiro para o palco, com avanço automático e acordes grandes e legíveis.',
  'Add file…': 'Adicionar ficheiro…',
  'Add your first song': 'Adicione a primeira música',
  'Add your first songs to get started.': 'Adicione as primeiras músicas para começar.',
  'Added {count} demo songs to your library.': '{count} músicas de demonstração adicionadas à biblioteca.',
  'After an unexpected error, quietly send a minimized diagnostic report instead of showing a prompt. Turn off to be asked each time.':
    'Depois de um erro inesperado, enviar sem perguntar um relatório reduzido ao mínimo. Desative para decidir de cada vez.',
  'All demo songs are already in your library.': 'Todas as músicas de demonstração já estão na biblioteca.',
  Announcements: 'Anúncios',
  Attachments: 'Anexos',
  Back: 'Voltar',
  'Bands & people': 'Bandas e contactos',
  'Bring in songs from ChordPro, text, or PDF files. You can import a whole folder at once.':
    'Traga músicas em ChordPro, texto ou PDF. Pode importar uma pasta inteira de uma vez.',
  'Browse chord diagrams here, and tap any chord to see its fingering.':
    'Veja aqui os diagramas de acordes, e toque num acorde para ver a digitação.',
  'Build a setlist for your next gig — drag songs in and reorder them.':
    'Prepare a setlist do próximo concerto: arraste músicas e ordene-as.',
  'Build setlists': 'Preparar setlists',
  Category: 'Assunto',
  'Check for updates on start': 'Procurar atualizações ao abrir',
  'Check now': 'Procurar agora',
  'Checking for updates…': 'A procurar atualizações…',
  'Chord diagrams|tour': 'Diagramas de acordes',
  'Clear downloaded help media': 'Eliminar estes ficheiros',
  'Connect MIDI controllers and footswitches to turn pages hands-free, and drive stage lighting with DMX and OSC.':
    'Ligue pedais e controladores MIDI para virar páginas sem mãos, e comande as luzes com DMX e OSC.',
  'Copy diagnostics to clipboard': 'Copiar o relatório',
  'Could not open the PDF manual.': 'Não foi possível abrir o manual PDF.',
  'Could not reach update server.': 'Não foi possível chegar ao servidor de atualizações.',
  'Crash / freeze': 'Falha / bloqueio',
  'Create a setlist': 'Crie uma setlist',
  'Create a song|tour': 'Criar uma música',
  'Data loss / library': 'Dados perdidos / biblioteca',
  'Details: {details}\n\nSend a diagnostic report to help fix it. (Native OS crashes are not included.)':
    'Detalhes: {details}\n\nEnvie um relatório para nos ajudar a corrigir. (As falhas do próprio sistema não são incluídas.)',
  'Diagnostics copied to clipboard.': 'Relatório copiado.',
  'Diagnostics may include app version, device info, file paths, and recent log lines. Song lyrics are not included automatically.':
    'O relatório pode conter a versão da aplicação, dados do dispositivo, caminhos de ficheiros e as últimas linhas do registo. As letras não são incluídas.',
  'Dismiss this update notice — it will reappear when a newer build is available':
    'Ocultar este aviso; volta quando houver uma versão mais recente',
  'Dismiss|checklist': 'Fechar',
  'Done|tour': 'Pronto',
  'Download demo songs|checklist': 'Transfira músicas de demonstração',
  'Download demo songs|help': 'Transferir músicas de demonstração',
  'Download free demo songs': 'Transferir músicas grátis',
  'Downloading demo songs…': 'A transferir músicas…',
  'Downloading help images… {percent}%': 'A transferir imagens de ajuda… {percent}%',
  'Downloading the user manual…': 'A transferir o manual…',
  'Edit the song': 'Editar a música',
  'Explore the help guide': 'Descubra a ajuda',
  'Find your way around': 'Orientar-se',
  'For videos, email {supportEmail}.': 'Para vídeos, escreva para {supportEmail}.',
  'Getting started': 'Primeiros passos',
  'Got it': 'Percebi',
  'Group songs into setlists for a gig or rehearsal, reorder them, and step through them hands-free during a show.':
    'Junte músicas para um concerto ou ensaio, ordene-as e passe de uma para outra sem mãos.',
  'Guided tours': 'Visitas guiadas',
  Help: 'Ajuda',
  'Help images & manuals': 'Imagens de ajuda e manuais',
  'Help improve the app by sharing anonymous counts (launches, days used, songs added/opened, which features you use) tied only to a random id. No account needed, no song content, lyrics, file names, or personal data. Off by default; change anytime.':
    'Ajude a melhorar a aplicação com contagens anónimas (arranques, dias de uso, músicas adicionadas ou abertas, funções usadas), ligadas só a um número ao acaso. Sem conta, sem músicas, letras, nomes de ficheiros ou dados pessoais. Desativado à partida; mude quando quiser.',
  'Help improve Versaloom by sharing anonymous usage statistics? No personal data or song content is ever sent.':
    'Ajudar a melhorar o Versaloom com estatísticas de uso anónimas? Nunca são enviados dados pessoais nem músicas.',
  'Import songs|tour': 'Importar músicas',
  'Keep time with the built-in metronome and tune up with the chromatic tuner, without leaving the song.':
    'Mantenha o tempo com o metrónomo e afine com o afinador cromático sem sair da música.',
  'Key and transpose': 'Tom e transposição',
  'larger than {size} each': 'maiores do que {size} cada',
  Later: 'Mais tarde',
  "Let's take a quick tour of the essentials. It only takes a minute, and you can stop anytime — pick it back up later from Preferences → General → Help.":
    'Vamos dar uma volta rápida pelo essencial. É um minuto e pode parar quando quiser: continua depois em Preferências → Geral → Ajuda.',
  'Live sessions are disabled — please update the app.':
    'As sessões ao vivo estão desativadas: atualize a aplicação.',
  'Make it yours': 'Ao seu gosto',
  'Maybe later': 'Mais tarde',
  'Metronome & tuner': 'Metrónomo e afinador',
  'Next|tour': 'Seguinte',
  'No announcements right now.': 'Não há anúncios de momento.',
  'No release available in this channel yet.': 'Ainda não há nenhuma versão disponível.',
  'No signed-in account with an email address.': 'Não há nenhuma conta aberta com e-mail.',
  'not a supported type (PNG, JPEG, GIF, WebP, HEIC or PDF)':
    'de um tipo não suportado (PNG, JPEG, GIF, WebP, HEIC ou PDF)',
  'Not now|diagnostics': 'Agora não',
  'Open email…': 'Abrir e-mail…',
  'Open Preferences to fine-tune fonts, colors, behaviour, and more. The full user guide lives there too, under General → Help.':
    'Nas Preferências ajusta tipos de letra, cores, comportamento e mais. O guia completo também está lá, em Geral → Ajuda.',
  'Open theater mode for a clean, full-screen view on stage.':
    'Abra o modo palco: uma vista limpa em ecrã inteiro para tocar.',
  'Open user guide': 'Abrir o guia',
  'Optional — attach a screenshot, photo, or PDF (up to {size} each). For videos, email {supportEmail}.':
    'Opcional: anexe uma captura de ecrã, uma foto ou um PDF (até {size} cada). Para vídeos, escreva para {supportEmail}.',
  'Optional — steps to reproduce, what you expected, etc.': 'Opcional: como repetir, o que esperava…',
  'Organize your library with colored tags — by genre, gig, tuning, or anything you like — then filter by them right here.':
    'Organize a biblioteca com etiquetas coloridas, por género, concerto, afinação ou o que quiser, e filtre aqui mesmo.',
  Other: 'Outro',
  'Paste the report here: it is on the clipboard.': 'Cole aqui o relatório: está na área de transferência.',
  'PDF manual': 'Manual PDF',
  'Pin reminders to a song — a capo position, an intro count-in, a tricky bridge — that stay with it on stage.':
    'Cole lembretes numa música: a posição do capo, a entrada da intro, uma ponte difícil. Vão consigo para o palco.',
  'Plan a gig: group songs into setlists, reorder them, and step through them hands-free during the show.':
    'Prepare um concerto: junte músicas em setlists, ordene-as e passe de uma para outra sem mãos.',
  'Play and perform': 'Tocar e atuar',
  'Preview diagnostics': 'Ver o relatório',
  'Previous session did not exit normally.': 'A última sessão não terminou normalmente.',
  'Report a bug': 'Comunicar um erro',
  'Report a problem…': 'Comunicar um problema…',
  'Report sent': 'Relatório enviado',
  'Report upload failed. You can use the email fallback instead.':
    'O relatório não seguiu. Pode enviá-lo por e-mail.',
  'Reset checklist': 'Recomeçar a lista',
  'Restart app tour': 'Recomeçar a visita',
  'Resume app tour': 'Continuar a visita',
  'Resume Pro features tour': 'Continuar a visita avançada',
  'Search and filter': 'Procurar e filtrar',
  'Search topics…': 'Procurar temas…',
  'Send error reports automatically': 'Enviar relatórios de erro automaticamente',
  'Send report|diagnostics': 'Enviar relatório',
  'Sending…': 'A enviar…',
  'Sending diagnostics is disabled — please update the app.':
    'O envio de relatórios está desativado: atualize a aplicação.',
  'Send|support': 'Enviar',
  "Set a song's key here, and use transpose to shift every chord up or down to suit your voice or instrument.":
    'Escolha aqui o tom da música, e transponha para subir ou descer todos os acordes conforme a sua voz ou instrumento.',
  'Setlists|tour': 'Setlists',
  'Settings and help': 'Definições e ajuda',
  'Share anonymous usage statistics': 'Partilhar estatísticas de uso anónimas',
  'Share songs and setlists with your bandmates, and run live sessions where everyone follows along in real time.':
    'Partilhe músicas e setlists com a banda, e faça sessões ao vivo em que todos seguem em tempo real.',
  'Share|diagnostics': 'Partilhar',
  'Show getting-started checklist': 'Mostrar os primeiros passos',
  'Show me': 'Mostrar-me',
  '{size} downloaded': '{size} transferidos',
  'So we can reply': 'Para podermos responder',
  'Something went wrong': 'Algo correu mal',
  'Stage control': 'Controlo do palco',
  'Start a new song from scratch. Versaloom uses the simple ChordPro format — lyrics with chords written in [square brackets].':
    'Comece uma música do zero. O Versaloom usa o formato ChordPro, muito simples: a letra com os acordes entre [parênteses retos].',
  'Start app tour': 'Começar a visita',
  'Start Pro features tour': 'Começar a visita avançada',
  'Start auto-scroll playback here, and open theater mode for a clean, full-screen view on stage.':
    'Inicie aqui o avanço automático, e abra o modo palco para uma vista limpa em ecrã inteiro.',
  '{step} / {total}': '{step} / {total}',
  'Sticky notes|tour': 'Notas adesivas',
  'Stop tour': 'Parar a visita',
  Support: 'Suporte',
  'Sync / cloud': 'Sincronização / nuvem',
  'Tags|tour': 'Etiquetas',
  'The report is copied. Paste it into the message that your mail app opens, or into one of your own to {supportEmail}.':
    'O relatório está copiado. Cole-o na mensagem que o correio abre, ou numa sua para {supportEmail}.',
  'Nothing is sent from here by itself: mail the report to {supportEmail}.':
    'Daqui nada é enviado sozinho: envie o relatório por e-mail para {supportEmail}.',
  'The logs of earlier runs that ended badly go along. You can read them below.':
    'Seguem também os registos de sessões anteriores que acabaram mal. Pode lê-los em baixo.',
  'Remove {name}': 'Retirar {name}',
  'Tap to switch between reading and editing this song.':
    'Toque para alternar entre ler e editar esta música.',
  "Thank you — your report was uploaded. We'll use it to investigate the problem.":
    'Obrigado, o relatório chegou. Vai ajudar-nos a perceber o problema.',
  "That's the quick tour. A great way to start is with a few free, traditional songs — you can download a starter pack any time from Preferences → General → Help.":
    'É isto o essencial. Uma boa forma de começar são algumas músicas tradicionais grátis: transfira-as quando quiser em Preferências → Geral → Ajuda.',
  'The Chords tab shows fingering diagrams for guitar, ukulele, piano and more — and lets you define your own.':
    'O separador Acordes mostra digitações para guitarra, ukulele, piano e mais, e deixa-o definir as suas.',
  'Theater mode|tour': 'Modo palco',
  "These tabs switch between your songs, the chord library, and your other tools. Songs is where you'll spend most of your time.":
    'Estes separadores levam às músicas, aos acordes e às outras ferramentas. Vai passar quase todo o tempo em Músicas.',
  'Toggle between reading and editing. In edit mode you can tweak chords, lyrics, and section markers directly.':
    'Alterne entre ler e editar. No editor muda diretamente acordes, letra e partes.',
  "Track each song's progress — to learn, in progress, ready — and filter to find what still needs work.":
    'Siga o progresso de cada música (por aprender, em curso, pronta) e filtre para ver o que ainda precisa de trabalho.',
  'Transpose a song': 'Transponha uma música',
  'Turn features on or off any time in Preferences → Features.':
    'Ligue ou desligue funções quando quiser em Preferências → Funções.',
  'Type here to filter your library by title or artist. Once you have tags set up, you can filter by those too.':
    'Escreva aqui para filtrar a biblioteca por título ou artista. Se usar etiquetas, também pode filtrar por elas.',
  Update: 'Atualizar',
  'Update check failed: {error}': 'A procura de atualizações falhou: {error}',
  'Update check is disabled — please update the app.':
    'A procura de atualizações está desativada: atualize a aplicação.',
  Updates: 'Atualizações',
  'User guide': 'Guia',
  Versa_Loom_User_Manual: 'Versaloom_Manual',
  'Version {version}': 'Versão {version}',
  'Version {version} is available': 'A versão {version} está disponível',
  'Version {version} is available in the store.': 'A versão {version} está disponível.',
  'Welcome to Versaloom': 'Bem-vindo ao Versaloom',
  'What happened?': 'O que aconteceu?',
  'Workflow status|tour': 'Estado',
  'You are up to date.': 'Tem a versão mais recente.',
  'Your email (optional)': 'O seu e-mail (opcional)',
  'Your library is empty': 'A biblioteca está vazia',
  "You're all set!": 'Está tudo pronto!',
  'App store': 'Loja de aplicações',
  Beta: 'Beta',
  'Direct download': 'Transferência direta',
} satisfies Translations
