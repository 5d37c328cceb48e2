/** In bytes, for a name in the network; the number behind it takes some more. */
const longestName = 50

/**
 * Under which a device is announced. Of two with one name only the first would be found, so each has a number that people
 * do not see (`lanPeerDisplayName`).
 */
export function lanServiceName(deviceName: string, deviceTag: string): string {
  let name = ''
  let bytes = 0
  for (const character of deviceName.replaceAll('.', '-')) {
    bytes += new TextEncoder().encode(character).length
    if (bytes > longestName) break
    name += character
  }
  return `${name} (${numberOf(deviceTag)})`
}

const numberOf = (text: string): number =>
  [...text].reduce((number, character) => (number * 31 + character.charCodeAt(0)) % 1e9, 0)
