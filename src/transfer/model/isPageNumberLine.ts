const patterns = [
  /^\d{1,3}$/,
  /^-\s*\d+\s*-$/,
  /^(?:Page|Seite|Página|Pagina)\s+\d+(?:\s+(?:of|von|de|di)\s+\d+.*)?$/i,
]

export const isPageNumberLine = (line: string): boolean => patterns.some((pattern) => pattern.test(line))
