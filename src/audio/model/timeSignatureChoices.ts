const usual = ['2/4', '3/4', '4/4', '5/4', '6/4', '6/8', '9/8', '12/8']

/** A song may be in another one, which must not look like one of these. */
export const timeSignatureChoices = (ofSong: string): readonly string[] =>
  usual.includes(ofSong) ? usual : [...usual, ofSong]
