/**
 * Which pairs of neighbouring letters a text has, each as one of 64 bits in two numbers. What a part of the text lacks,
 * the text lacks too: that is told in a moment, where reading the text takes many. Two more numbers tell which of the
 * bits stand for several pairs.
 */
export function pairBits(text: string): readonly [low: number, high: number, lows: number, highs: number] {
  let [low, high, lows, highs] = [0, 0, 0, 0]
  let first = text.charCodeAt(0)
  for (let index = 1; index < text.length; index++) {
    const second = text.charCodeAt(index)
    // Both letters must reach the upper bits, or many pairs share one.
    const place = Math.imul(Math.imul(first, 0x85ebca6b) ^ second, 0x9e3779b1) >>> 26
    first = second
    const bit = 1 << place
    if (place < 32) {
      lows |= low & bit
      low |= bit
    } else {
      highs |= high & bit
      high |= bit
    }
  }
  return [low, high, lows, highs]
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
