/*
 * Supplies Brazilian Portuguese texts for audio attached to songs, covering files and links,
 * downloads, tempo and pitch, loops, the metronome with its count-in, the tuner and microphone
 * problems. One object literal maps each English text to its translation and is the module's
 * default export; no code here runs on the strings. “Tempo” is rendered as “andamento”, because
 * the Portuguese word “tempo” commonly means time or weather. Error texts mostly pair the cause
 * with the next step, and a shorter translation should keep both halves.
 */
import type { Translations } from '../../messages.ts'

/**
 * Some values quote or name other controls and must change with them: the text about a file that
 * is not public tells the user to press “Escolher arquivo”, the wording of 'Choose file…|audio'
 * without its ellipsis, and the count-in text says “Tap”, as both Tap entries do. Suffixes after
 * the bar separate uses of one English word, so 'Download|audio' and 'Download|general' can
 * diverge later although both now read “Baixar”. No entry has a brace placeholder; the 100 MB
 * limit is fixed text in key and value. “libmpv” stays as it is, being the name the user has to
 * install.
 */
export default {
  'Analyzing audio…': 'Analisando o áudio…',
  'Audio removed': 'Áudio removido',
  'Audio-file URL, or a Drive / Dropbox link': 'Link de um arquivo de áudio, ou do Drive / Dropbox',
  'Choose file…|audio': 'Escolher arquivo…',
  'Display style': 'Aparência',
  'Download failed — check your connection and try again.':
    'O download falhou. Verifique a conexão e tente de novo.',
  'Download|audio': 'Baixar',
  'Download|general': 'Baixar',
  'Downloading…': 'Baixando…',
  'Enter a valid http(s) link.': 'Digite um link http(s) válido.',
  'File missing — choose another or remove the audio.':
    'O arquivo não foi encontrado: escolha outro ou remova o áudio.',
  'Forget this link': 'Esquecer este link',
  'From a public link': 'De um link público',
  'Lead time': 'Antecedência',
  'LED Stripe': 'Barra de LEDs',
  'Loop regions': 'Trechos em loop',
  Metronome: 'Metrônomo',
  'Metronome is unavailable while audio playback is on.':
    'O metrônomo não está disponível enquanto o áudio toca.',
  'Mute audio (long-press to edit)': 'Silenciar o áudio (segure para editar)',
  'No audio added yet.': 'Nenhum áudio ainda.',
  'No input devices reported (using system default)':
    'Nenhuma entrada de áudio encontrada (é usada a do sistema)',
  'No microphone was found. Connect one, then try again.':
    'Nenhum microfone encontrado. Conecte um e tente de novo.',
  'Paste link…': 'Colar link…',
  "Play count-in clicks at the song's tempo before the audio starts.":
    'Faz a contagem no andamento da música antes de o áudio começar.',
  'Recent links': 'Links recentes',
  'Reference pitch': 'Frequência de referência',
  'Remove audio': 'Remover áudio',
  'Remove|loop region': 'Remover',
  'Reset markers': 'Redefinir marcas',
  'Reset|tempo and pitch': 'Redefinir',
  'Reset|tuner': 'Redefinir',
  'Save tempo to song': 'Salvar o andamento na música',
  'Show the status-bar metronome button and the playback metronome controls.':
    'Mostra o botão do metrônomo na barra de status e os controles dele durante a reprodução.',
  'Song tempo': 'Andamento da música',
  'Stop loop': 'Parar o loop',
  'Tap|count-in': 'Tap',
  'Tap|tempo': 'Tap',
  Tempo: 'Andamento',
  'Tempo & pitch': 'Andamento e tom',
  'Tempo and playtime are taken from the attached audio and update when you change the tempo or markers.':
    'O andamento e a duração vêm do áudio anexado e mudam quando você altera o andamento ou as marcas.',
  'Tempo (BPM)': 'Andamento (BPM)',
  'Tempo for the count-in clicks. Detected from the audio — tap or type to set it yourself.':
    'Andamento da contagem. Vem do áudio, mas você pode marcar com Tap ou digitar.',
  'That file is too large (max 100 MB).': 'O arquivo é grande demais (máximo de 100 MB).',
  "That link isn't an audio file. Paste a direct audio URL or a Google Drive / Dropbox share link — YouTube and other streaming pages aren't supported.":
    'Este link não leva a um arquivo de áudio. Cole o endereço direto de um áudio ou um link compartilhado do Google Drive ou do Dropbox. YouTube e outras páginas de streaming não funcionam.',
  'The microphone is blocked. Allow Versaloom to use it, then try again.':
    'O microfone está bloqueado. Permita que o Versaloom use e tente de novo.',
  'The microphone is used by another program. Close that program, then try again.':
    'Outro programa está usando o microfone. Feche o programa e tente de novo.',
  "This audio isn't on this device yet. Sync it from your paired desktop over Wi-Fi.":
    'Este áudio ainda não está neste aparelho. Sincronize por Wi-Fi a partir do seu computador.',
  'This computer has no loudspeaker or headphones: the recording goes on in silence.':
    'Este computador não tem alto-falantes nem fones: a gravação continua em silêncio.',
  'This computer has nothing yet that plays recordings. Install "libmpv", then open the song again. The song scrolls without its sound until then.':
    'Este computador ainda não tem como tocar gravações. Instale o “libmpv” e abra a música de novo. Até lá ela rola sem som.',
  "This file can't be played. Choose another one.": 'Este arquivo não pode ser tocado. Escolha outro.',
  "This file isn't shared publicly. In your cloud storage, set the file's sharing to “Anyone with the link”, or open it in your browser to download it, then add it with “Choose file”.":
    'Este arquivo não é público. Na sua nuvem, compartilhe com “Qualquer pessoa com o link”, ou abra no navegador para baixar e adicione com “Escolher arquivo”.',
  'Toggle metronome': 'Ligar ou desligar o metrônomo',
  'Tuner settings': 'Configurações do afinador',
  'Unmute audio (long-press to edit)': 'Ativar o áudio (segure para editar)',
  "When the song's transport plays, the attached audio plays too.":
    'Quando a música toca, o áudio anexado toca junto.',
} satisfies Translations
