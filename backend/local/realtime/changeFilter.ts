/**
 * Turns a filter text into a test for rows: each condition gets its own test, and a row must pass
 * all of them. An empty text holds no conditions, so every row passes.
 */
export type Row = Readonly<Record<string, unknown>>

/** "band_id=eq.7" or "id=in.(1,2)", several of them joined by commas. Returns nothing for what is none. */
export function readChangeFilter(text = ''): ((row: Row) => boolean) | undefined {
  // Commas inside parentheses do not split: "a=eq.1,id=in.(1,2)" gives two conditions, not three.
  const conditions = (text.match(/(?:\([^)]*\)|[^,(])+/g) ?? []).map(readCondition)
  const understood = conditions.filter((condition) => condition !== undefined)
  if (understood.length < conditions.length) return undefined
  return (row) => understood.every((condition) => condition(row))
}

function readCondition(text: string): ((row: Row) => boolean) | undefined {
  const [, column, operator, value = ''] = /^\s*(\w+)=(eq|neq|in)\.(.*)$/s.exec(text) ?? []
  if (!column) return undefined
  const values = operator === 'in' ? value.replace(/^\(|\)$/g, '').split(',') : [value]
  return (row) => values.includes(String(row[column])) === (operator !== 'neq')
}
