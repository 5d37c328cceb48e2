export type DmxCueKind = 'scene' | 'chase'

/** What an entry of a setlist does with the lights. */
export interface DmxCue {
  readonly kind: DmxCueKind
  readonly id: string
}

export const formatDmxCue = ({ kind, id }: DmxCue): string => `${kind}:${id}`

export function parseDmxCue(text: string | null): DmxCue | undefined {
  const [, kind, id] = /^(scene|chase):(.+)$/s.exec(text ?? '') ?? []
  return kind && id ? { kind: kind as DmxCueKind, id } : undefined
}
