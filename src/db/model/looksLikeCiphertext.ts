/** Nonce and tag, which every encrypted value has. */
const shortestCiphertext = 28

/** Ciphertext of this length would have a letter of the other kind, a digit or a sign. */
const oneWord = /^([A-Z]?[a-z]+|[A-Z]+)$/

/** How many bytes a text in Base64 stands for; 0 for any other text, and for a long word like "Jugendblasorchester". */
function base64Length(text: string): number {
  if (text.length % 4 !== 0 || !/^[A-Za-z0-9+/]+={0,2}$/.test(text) || oneWord.test(text)) return 0
  return (text.length / 4) * 3 - (text.length - text.replace(/=+$/, '').length)
}

export function looksLikeCiphertext(text: string): boolean {
  return base64Length(text.trim()) >= shortestCiphertext
}

/**
 * Whether the text is what is left of an encrypted value that was cut off. Such a text may run over several lines but
 * has no spaces: without its spaces, many a band's name would pass for one and be lost.
 */
export function isNonOpaqueBase64(text: string): boolean {
  const compact = text.trim().replace(/\r?\n/g, '')
  const bytes = base64Length(compact)
  return compact.length >= 20 && bytes > 0 && bytes < shortestCiphertext
}
