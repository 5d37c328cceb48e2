/*
 * Supplies Latin American Spanish wording for accounts that live on one computer, keyed by the
 * English text it stands in for. The data is static: the type import disappears at build time, and
 * the default export is what a consumer gets.
 */
import type { Translations } from '../../messages.ts'

/**
 * Two entries explain that the account stays on this computer and end in the same Spanish clause,
 * so reword them together.
 */
export default {
  'Blocks the account in the same step: it can no longer connect with you, send you shares or add you to a band':
    'También bloquea la cuenta: ya no podrá conectar contigo, enviarte nada ni agregarte a una banda',
  'With an account you can share songs and play in a band. It lives on this computer: other computers and phones cannot reach it.':
    'Con una cuenta puedes compartir canciones y tocar en una banda. Vive en esta computadora: otras computadoras y celulares no llegan a ella.',
  'Mails of this computer': 'Correos de esta computadora',
  'This account lives on this computer: other computers and phones cannot reach it.':
    'Esta cuenta vive en esta computadora: otras computadoras y celulares no llegan a ella.',
  'Add this device again': 'Volver a agregar este dispositivo',
  'The server of this computer sends no mails. Press one to open its link.':
    'El servidor de esta computadora no envía correos. Toca uno para abrir su enlace.',
} satisfies Translations
