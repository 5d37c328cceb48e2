/*
 * Chooses advice for a library that can't be read, from the path first and the error code second.
 * The first match wins, so the order runs from the particular to the general.
 */
import type { Messages } from '../../l10n/model/messages.ts'

/** What the system says of a drive or a server that has gone. */
const goneCodes = new Set([
  'EIO',
  'ENODEV',
  'ENXIO',
  'ENOTCONN',
  'EHOSTDOWN',
  'EHOSTUNREACH',
  'ESTALE',
  'ETIMEDOUT',
])

/**
 * Needs a separator in front and a word's end behind: "/Dropbox (Work)/" matches, "/MyDropbox/"
 * does not.
 */
const cloudFolder =
  /[/\\](?:Dropbox|iCloud ?Drive|Mobile Documents|Google ?Drive|CloudStorage|Nextcloud|ownCloud|pCloud|MEGA)\b/i

/** What a musician can do to have her library back. */
export function describeUnreachableLibrary(
  t: Messages,
  { path, code }: { readonly path: string; readonly code?: string | number | undefined },
): string {
  if (/[/\\]OneDrive\b/i.test(path))
    return t(
      "Your library is in a OneDrive folder that isn't reachable right now. Start OneDrive, or set the folder “Versaloom” to “Always keep on this device”, then try again.",
    )
  if (cloudFolder.test(path))
    return t(
      "Your library is in a cloud-synced folder whose sync app can't deliver it right now. Start that app, or keep the folder available offline, then try again.",
    )
  // A missing code becomes the string "undefined", which is not in the set, and so gets the
  // general advice.
  if (goneCodes.has(String(code)))
    return t(
      "The folder that holds your library isn't reachable, perhaps because its drive isn't connected. Connect it, then try again.",
    )
  return t("Your library can't be read right now. Check that you can open the folder below, then try again.")
}
