/** A song from a web page or a pasted text, as its musician checks and changes it before it is added. */
export interface TextPreview {
  readonly title: string
  readonly artist: string
  readonly album: string
  readonly text: string
  /** The name of its web site; empty for a pasted text. */
  readonly host: string
  /** A song of this title and artist is there already. */
  readonly alreadyInLibrary: boolean
}

/** Why there is no song to look at. */
export interface TextProblem {
  readonly problem: 'invalidUrl' | 'network' | 'noSong' | 'noTitle' | 'noText'
  /** What the site answered, such as HTTP 404. */
  readonly detail?: string
}

export const looksLikeHtml = (text: string): boolean =>
  (text.match(/<\/?[a-zA-Z][a-zA-Z0-9]*(?:\s[^<>]*)?>/g) ?? []).length >= 3
