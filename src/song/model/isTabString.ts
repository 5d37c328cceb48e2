/** Whether a line shows a string with its notes; chords above a tab belong to it, prose does not. */
export const isTabString = (line: string) => /-{2}|–{2}|—{2}/.test(line)
