/** The words of the trade, each with the English texts that speak of it. */
export const terms = {
  song: /\bsongs?\b(?! sheet)/i,
  setlist: /\bsetlists?\b/i,
  band: /\bbands?\b/i,
  key: /\bkeys?\b(?!.*(encrypt|password|footswitch))(?<!(encrypt|password|footswitch|waiting for).*)/i,
  capo: /\bcapos?\b/i,
  chord: /\bchords?\b(?![- ](diagram|shape|fingering))/i,
  shape: /\b(shapes?|fingerings?)\b/i,
  fret: /\bfrets?\b/i,
  string: /\bstrings?\b/i,
  tuning: /\btunings?\b/i,
  tuner: /\btuner\b/i,
  verse: /\bverses?\b/i,
  chorus: /(?<!pre-)\bchorus(es)?\b/i,
  bridge: /\bbridges?\b/i,
  countIn: /\bcount-in\b/i,
  lyrics: /\blyrics\b/i,
  /** What somebody wrote down, not what somebody plays. */
  notes: /(?<!(sticky|bass|root|chord|play a|grace|a root) )\bnotes\b(?! (of|names))/i,
  /** A score as a PDF or picture. */
  sheet: /(?<!(song|run|lead) )\bsheets?\b/i,
  /** The song alone on the whole screen, for the stage. */
  theaterMode: /\btheater mode\b/i,
  stickyNote: /\bsticky notes?\b/i,
  transpose: /\btranspos/i,
  progression: /\bprogressions?\b/i,
  diagram: /\bdiagrams?\b/i,
  /** How a song looks: fonts, colors, what is shown. */
  layout: /\blayouts?\b/i,
  tag: /\btags?\b/i,
  library: /\blibrary\b/i,
  trash: /\btrash\b/i,
  backup: /\bbackups?\b/i,
  sync: /\b(sync|synced|syncs|syncing)\b/i,
  /** The screens of a band follow the one who leads. */
  liveSession: /\blive sessions?\b/i,
  leader: /\b(leader|leading)\b/i,
  footswitch: /\b(footswitch(es)?|pedals?)\b/i,
  /** What the lights do when a song begins. */
  cue: /\bcues?\b/i,
  /** Scenes that follow each other by themselves. */
  chase: /\bchases?\b/i,
  scene: /\bscenes?\b/i,
  fixture: /\bfixtures?\b/i,
} as const

/**
 * What musicians of one language say. `·` ends the stem, by which the word is known in all its forms; behind ` / ` stand
 * others that are as good, and forms with another stem.
 */
export type Terms = Readonly<Record<keyof typeof terms, string>>
