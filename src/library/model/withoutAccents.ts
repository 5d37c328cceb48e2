/** Lower-cased letters as most keyboards have them: whoever types "nino" looks for "niño", and "strasse" for "straße". */
export const withoutAccents = (text: string): string =>
  // Most titles have none, and stay the same text in memory.
  /^[\0-\x7f]*$/.test(text)
    ? text
    : text.normalize('NFD').replaceAll(accents, '').normalize().replaceAll('ß', 'ss')

const accents = /[\u0300-\u036f]/g
