/*
 * Translates the setlist commands, notices and errors into Brazilian Portuguese, as a plain
 * constant table keyed by the English text.
 */
import type { Translations } from '../../messages.ts'

/**
 * Removida, selecionadas and pulada are feminine because they refer to música; Excluídas agrees
 * with setlists. 'Começar setlist' is quoted word for word in a song view help text, so rename
 * both together. The extension .vlsl and {title} stay as they are.
 */
export default {
  'Add more songs from your library to this setlist': 'Adicione a esta setlist músicas da sua biblioteca',
  'Delete setlist': 'Excluir setlist',
  'Deleted setlists': 'Setlists excluídas',
  'Jump to another song of this setlist, or switch to a different setlist and start it':
    'Ir para outra música desta setlist, ou mudar para outra setlist e começar',
  'Jump to the next song in the setlist': 'Ir para a próxima música da setlist',
  'Loop setlist|full': 'Setlist em loop',
  'No other setlists': 'Nenhuma outra setlist',
  'Remove from setlist': 'Remover da setlist',
  'Remove selected': 'Remover selecionadas',
  'Removed from setlist': 'Removida da setlist',
  'Rename setlist': 'Renomear setlist',
  'Setlist title + event info': 'Título da setlist, data e local',
  'Show only the songs of one setlist, in setlist order — and start it':
    'Mostrar só as músicas de uma setlist, na ordem dela, e começar',
  'Start Setlist': 'Começar setlist',
  'Switched to manual setlist order so your new order sticks':
    'Agora vale a ordem da setlist, para manter a sua',
  "That file isn't a Versaloom setlist (.vlsl).": 'Este arquivo não é uma setlist do Versaloom (.vlsl).',
  '“{title}” is in the trash and was passed over.': '“{title}” está na lixeira e foi pulada.',
} satisfies Translations
