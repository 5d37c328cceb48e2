import type { Terms } from '../../terms.ts'

/** Brazilian Portuguese, where it differs from that of Portugal. You are "você". Buttons name what they do: "Salvar". */
export default {
  capo: 'capotraste / capo',
  layout: 'layout',
  trash: 'lixeira',
  backup: 'backup',
  fixture: 'refletor',
} satisfies Partial<Terms>
