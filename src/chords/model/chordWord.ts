// Each repetition begins with another sign, so that a long run of digits can be read in one way only.
const chordWordPattern = new RegExp(
  [
    '^[A-H][#b♯♭]?[-−+]?',
    '(?:m|min|mi(?=\\d|$)|M|maj|ma(?=\\d)|dim|aug|sus|add|omit|no(?=\\d)|alt|o(?=\\d)',
    '|[()°ºøØΔ△∆]|[#b♯♭+−-](?=\\d)|[/⁄]?(?:1[13]|[2-79]))*',
    '(?:/[A-H][#b♯♭]?)?[*!.…]*$',
  ].join(''),
)

/** Whether a word can only be a chord, "Am7b5" or "Bb/F", also one that the app cannot draw. "A" counts, "Add" doesn't. */
export const isChordWord = (word: string): boolean => chordWordPattern.test(word)
