const patterns = [
  // What browsers print above and below a page: the date and its title, its address and number.
  /^\d{1,4}([./-])\s?\d{1,2}\1\s?\d{2,4},?\s+\d{1,2}:\d\d\b/,
  /^(?:https?|file):\/\/.*\s\d+\/\d+$/,
  /^\d{1,3}$/,
  /^-\s*\d+\s*-$/,
  /^(?:Page|Seite|Página|Pagina)\s+\d+(?:\s+(?:of|von|de|di)\s+\d+.*)?$/i,
]

export const isPageNumberLine = (line: string): boolean => patterns.some((pattern) => pattern.test(line))
