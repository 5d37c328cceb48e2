/**
 * Which pairs of neighbouring letters a text has, each as one of 64 bits in two numbers. What a part of the text lacks,
 * the text lacks too: that is told in a moment, where reading the text takes many.
 */
export function pairBits(text: string): readonly [low: number, high: number] {
  let [low, high] = [0, 0]
  let first = text.charCodeAt(0)
  for (let index = 1; index < text.length; index++) {
    const second = text.charCodeAt(index)
    const place = Math.imul(first * 65536 + second, 0x9e3779b1) >>> 26
    if (place < 32) low |= 1 << place
    else high |= 1 << (place - 32)
    first = second
  }
  return [low, high]
}

/** Which of the letters from a to z a lower-cased text has. */
export function letterBits(text: string): number {
  let bits = 0
  for (let index = 0; index < text.length; index++) {
    const place = text.charCodeAt(index) - 97
    if (place >= 0 && place < 26) bits |= 1 << place
  }
  return bits
}

export function countBits(bits: number): number {
  let count = bits - ((bits >>> 1) & 0x55555555)
  count = (count & 0x33333333) + ((count >>> 2) & 0x33333333)
  return Math.imul((count + (count >>> 4)) & 0x0f0f0f0f, 0x01010101) >>> 24
}
