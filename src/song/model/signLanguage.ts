/**
 * The language that says how the signs of a text are written: Japanese and Chinese share many, and draw them in their own
 * ways. Only Japanese has kana. Other texts have no such signs.
 */
export function signLanguage(text: string): 'ja' | 'zh' | undefined {
  if (/[\u3040-\u30ff]/.test(text)) return 'ja'
  return /\p{Script=Han}/u.test(text) ? 'zh' : undefined
}
