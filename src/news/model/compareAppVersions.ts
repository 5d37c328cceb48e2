interface AppVersion {
  readonly numbers: readonly [major: number, minor: number, patch: number]
  /** Of a version before the release, "beta.10": empty for the release itself. */
  readonly label: readonly string[]
  readonly build: number
}

const toNumber = (text = ''): number => (/^\d+$/.test(text) ? Number(text) : 0)

/** What is no version counts as 0.0.0. */
function readAppVersion(text: string): AppVersion {
  const [version = '', build] = text.trim().replace(/^v/i, '').split('+')
  const [numbers = '', ...label] = version.split('-')
  const [major, minor, patch] = numbers.split('.')
  return {
    numbers: [toNumber(major), toNumber(minor), toNumber(patch)],
    label: label.join('.').split('.').filter(Boolean),
    build: toNumber(build),
  }
}

const comparePieces = (one: string, other: string): number =>
  /^\d+$/.test(one) && /^\d+$/.test(other)
    ? Number(one) - Number(other)
    : Number(one > other) - Number(one < other)

function compareLabels(one: readonly string[], other: readonly string[]): number {
  // The release comes after all that led to it.
  if (!one.length || !other.length) return Number(!one.length) - Number(!other.length)
  for (const [place, piece] of one.entries()) {
    const difference = place < other.length ? comparePieces(piece, other[place]!) : 1
    if (difference) return difference
  }
  return one.length - other.length
}

/** Above 0 when the first one is newer. Two builds of one version are equal. */
export function compareAppVersions(one: string, other: string): number {
  const [first, second] = [readAppVersion(one), readAppVersion(other)]
  for (const [place, number] of first.numbers.entries())
    if (number !== second.numbers[place]) return number - second.numbers[place]!
  return compareLabels(first.label, second.label)
}

/** For updates: the later build of a version is newer. */
export const compareBuilds = (one: string, other: string): number =>
  compareAppVersions(one, other) || readAppVersion(one).build - readAppVersion(other).build
