/** Where the cloud drives keep what their users share. */
const drives = {
  google: ['drive.google.com', 'docs.google.com'],
  googleDownload: 'drive.usercontent.google.com',
  dropbox: ['dropbox.com', 'www.dropbox.com', 'dl.dropboxusercontent.com'],
  oneDrive: ['1drv.ms', 'onedrive.live.com'],
}

const signInHosts = ['accounts.google.com', 'login.live.com', 'login.microsoftonline.com']

/** Only addresses of the web: undefined for all else that could be typed. */
export function parseWebAddress(text: string): URL | undefined {
  const address = URL.parse(text.trim())
  return address && /^https?:$/.test(address.protocol) && address.hostname ? address : undefined
}

interface ResolvedAudioLink {
  readonly address: URL
  /** As the link tells it. */
  readonly fileName?: string
}

const withParameter = (address: URL, name: string, value: string): URL => {
  const changed = new URL(address.href)
  changed.searchParams.set(name, value)
  return changed
}

/** What people share leads to a page with a player; this leads to the file. */
export function resolveAudioShareLink(address: URL): ResolvedAudioLink {
  const { hostname, pathname, searchParams } = address
  const segments = pathname.split('/').filter(Boolean)
  if (drives.google.includes(hostname)) {
    const id = segments[segments.indexOf('d') + 1 || Infinity] || searchParams.get('id')
    if (!id) return { address }
    const query = new URLSearchParams({ id, export: 'download', confirm: 't' })
    return { address: new URL(`https://${drives.googleDownload}/download?${query}`) }
  }
  if (drives.dropbox.includes(hostname)) {
    const fileName = decodeName(segments.at(-1) ?? '')
    return { address: withParameter(address, 'dl', '1'), ...(fileName.includes('.') && { fileName }) }
  }
  if (drives.oneDrive.includes(hostname) || hostname.endsWith('.sharepoint.com'))
    return { address: withParameter(address, 'download', '1') }
  return { address }
}

/** Its answer may be a page that warns of large files. */
export const isDriveDownload = ({ hostname, pathname }: URL): boolean =>
  hostname === drives.googleDownload || (hostname === drives.google[0] && pathname === '/uc')

/** The address behind that page, as its form or its link has it. */
export function confirmDriveDownload(address: URL, page: string): URL {
  const found = (pattern: RegExp) => pattern.exec(page)?.[1]
  const token = found(/name="confirm"\s+value="([^"]+)"/) ?? found(/[?&]confirm=([0-9A-Za-z_-]+)/)
  if (!token) return address
  const uuid = found(/name="uuid"\s+value="([^"]+)"/)
  const confirmed = withParameter(address, 'confirm', token)
  return uuid ? withParameter(confirmed, 'uuid', uuid) : confirmed
}

/** The file is not shared with everybody. */
export function isSignInRedirect(location: string): boolean {
  const address = URL.parse(location)
  if (!address) return false
  const { hostname, pathname } = address
  const isDropbox = hostname === 'dropbox.com' || hostname.endsWith('.dropbox.com')
  return signInHosts.includes(hostname) || (isDropbox && pathname.includes('login'))
}

/** The name in a "Content-Disposition" header. */
export function dispositionFileName(header: string | null): string | undefined {
  const extended = /filename\*\s*=\s*[^']*''([^;]+)/i.exec(header ?? '')?.[1]
  return extended
    ? decodeName(extended.trim())
    : /filename\s*=\s*"?([^";]+)"?/i.exec(header ?? '')?.[1]?.trim()
}

export function decodeName(text: string): string {
  try {
    return decodeURIComponent(text)
  } catch {
    return text
  }
}
