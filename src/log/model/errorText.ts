/** What never holds the words of a musician, nor the name of a file. */
const harmless = [
  // "(reading 'length')"
  /(?<=reading |setting )'\w+'/,
  // "setlist_songs_pkey", 'selectedSongId'
  /"[a-z]+(?:_\w+|[A-Z]\w*)"/,
  /'[a-z]+(?:_\w+|[A-Z]\w*)'/,
  // The apostrophe of "can't" quotes nothing.
  /(?<=\w)'(?=\w)/,
  // Up to a path or an address.
  /(?!(?<![\w.])(?:\/|[A-Za-z]:\\|[a-z-]+:\/\/))[^"'`“‘„«]/,
]
const harmlessBeginning = new RegExp(`^(?:${harmless.map(({ source }) => source).join('|')})*`)

/**
 * An error as a log may tell it. What an error quotes can be anything that a musician has written, and may hold quotes
 * itself: so its text ends there.
 */
export function errorText(error: unknown): string {
  const [text = ''] = String(error).split('\n')
  const [beginning] = harmlessBeginning.exec(text)!
  return beginning === text ? text : `${beginning}…`
}

const frame = /^\s+at .*(?::\d+:\d+|<anonymous>|native|index \d+)\)?$|^\S*@\S+:\d+:\d+$/

/** Where in the program it happened, without the words of the error, which stand above these lines. */
export const stackText = (stack: string): string =>
  stack
    .split('\n')
    .filter((line) => frame.test(line))
    .join('\n')
