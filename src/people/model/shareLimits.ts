/** What the server takes at once, and what a setlist can sensibly hold: more would keep a device busy for minutes. */
export const shareLimits = {
  songs: 5000,
  sheets: 200,
  sheetBytes: 25 * 2 ** 20,
  payloadLength: 7_900_000,
} as const
