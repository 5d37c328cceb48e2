/** Whether inserted directives read {t: …} or {title: …}. */
export const chordProDirectiveStyles = ['short', 'long'] as const

export type ChordProDirectiveStyle = (typeof chordProDirectiveStyles)[number]
