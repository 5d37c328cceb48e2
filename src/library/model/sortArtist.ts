const sortArtistLine = /^[ \t]*\{[ \t]*sortartist[ \t]*:([^}]*)\}[ \t]*$/m

/** Under whom a lower-cased text wants its song sorted. */
export function sortArtistOf(text: string): string | undefined {
  // Most texts name nobody, and this tells so much sooner than the pattern does.
  if (!text.includes('sortartist')) return undefined
  return sortArtistLine.exec(text)?.[1]?.trim() || undefined
}
