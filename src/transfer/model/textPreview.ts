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
  readonly problem: 'invalidUrl' | 'network' | 'extractFailed'
  /** In English. */
  readonly detail?: string
}

/** Why a page gives no song, in English for the log too. */
export const webPageProblems = {
  noSong:
    'No chords or lyrics were found on this page. It may require JavaScript to display its content, or it may not be a chord page.',
  noTitle: 'Chords were found, but the song title could not be determined.',
}

export const looksLikeHtml = (text: string): boolean =>
  (text.match(/<\/?[a-zA-Z][a-zA-Z0-9]*(?:\s[^<>]*)?>/g) ?? []).length >= 3
