/** A title as the name of a file that every system takes. */
export function sanitizeExportFileName(title: string, fallback: string): string {
  const name = title
    // biome-ignore lint/suspicious/noControlCharactersInRegex: they are what must go
    .replace(/[\u0000-\u001f\u007f/\\:*?"<>|]/g, '_')
    .replace(/\s+/g, ' ')
    .trim()
  return name || fallback
}
