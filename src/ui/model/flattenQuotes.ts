/**
 * Takes away quotes and lists that lie in each other more than eight deep: drawing thousands of them, which fit into one
 * line, takes the window minutes or brings it down.
 */
export const flattenQuotes = (markdown: string): string =>
  markdown.replace(/^[ \t]*(?:(?:>|[-+*][ \t]|\d{1,9}[.)][ \t])[ \t]*){9,}/gm, '')
