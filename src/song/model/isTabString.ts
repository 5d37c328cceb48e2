/** "E|---": the E is no chord, also when nothing is played on its string. */
export const isNamedTabString = (line: string) => /^\s*[A-Ha-h][#♯b♭]?\s*[|:]{1,2}[-–—\d|]*[-–—]/.test(line)

/**
 * Whether a line shows a string with its notes; chords above a tab belong to it, prose does not. In a dense bar no two
 * dashes touch: there the name of the string tells.
 */
export const isTabString = (line: string) => /-{2}|–{2}|—{2}/.test(line) || isNamedTabString(line)
