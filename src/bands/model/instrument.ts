/** Tested in this order: a word may hold another one, as "kontrabass" holds "bass". */
const words = {
  strings: ['violin', 'geige', 'viola', 'cello', 'kontrabass', 'streich'],
  ukulele: ['ukulele', 'ukelele', 'uke'],
  bass: ['bass'],
  vocals: ['vocal', 'voice', 'singer', 'sing', 'gesang', 'stimme', 'sänger', 'saenger'],
  guitarLead: ['leadguitar', 'leadgitarre', 'leadgit'],
  guitarElectric: ['electricguitar', 'eguitar', 'egitarre', 'elgitarre'],
  guitar: ['guitar', 'gitarre', 'git', 'akustik', 'acoustic'],
  drums: ['drum', 'drums', 'schlagzeug', 'percussion', 'perkussion', 'cajon'],
  saxophone: ['sax', 'saxophon', 'saxofon'],
  trumpet: ['trumpet', 'trompete'],
  horn: ['horn'],
  panflute: ['panflute', 'panflöte', 'panfloete'],
  flute: ['flute', 'flöte', 'floete', 'querflöte', 'querfloete'],
  synthesizer: ['synth', 'synthesizer'],
  piano: ['piano', 'keys', 'keyboard', 'klavier', 'organ', 'orgel', 'rhodes', 'hammond'],
} as const

export type Instrument = keyof typeof words

/**
 * Keeps the order in which `words` is written, which decides between overlapping words; moving an
 * entry there changes the guesses.
 */
const instruments = Object.keys(words) as readonly Instrument[]

/**
 * Takes the first instrument with a word inside the part, so each part gives one at most:
 * "Kontrabass" ends at `strings` and never gets to `bass`.
 */
const instrumentOf = (part: string): Instrument | undefined => {
  // Joins what blanks, dashes and dots divide: "E-Gitarre" becomes "egitarre" and matches
  // `guitarElectric` before `guitar` is tried. Words in the table must therefore be small letters
  // without such signs.
  const text = part.toLowerCase().replace(/[\s\-_.]/g, '')
  return instruments.find((instrument) => words[instrument].some((word) => text.includes(word)))
}

/** What the words of a band say that somebody plays: "Keys / Backing vocals". */
export const guessMemberInstruments = (plays: string): readonly Instrument[] => [
  ...new Set(plays.split(/[,;/&+|]|\s(?:und|and|u\.)\s/i).flatMap((part) => instrumentOf(part) ?? [])),
]
