import type { Terms } from '../../terms.ts'

/** Latin-American Spanish, where it differs from that of Spain. You are "tú". */
export default {
  capo: 'capo',
  chorus: 'coro',
  backup: 'respaldo / respald·ar',
  liveSession: 'sesión en vivo / sesiones en vivo',
} satisfies Partial<Terms>
