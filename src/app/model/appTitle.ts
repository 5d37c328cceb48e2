/** The name of the app's window: a pre-release shows its version, a release does not. */
export function buildAppTitle(product: string, version: string): string {
  const core = version.trim().split('+')[0]!
  const preRelease = core.indexOf('-')
  return preRelease < 0 ? product : `${product} - v${core.slice(0, preRelease)}`
}
