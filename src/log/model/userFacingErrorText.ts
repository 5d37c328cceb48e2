import type { Messages } from '../../l10n/model/messages.ts'
import { closedServiceTexts, type ServiceKind } from './closedServiceTexts.ts'
import { authFailures } from './describeErrorForUser.ts'

type Wording = (t: Messages) => string

/** Errors are told apart by name and code: a page sees no more of what was thrown in the core. */
type ErrorFacts = { readonly name: string; readonly message: string; readonly code: string }

const noPermission: Wording = (t) => t('You do not have permission for this action.')
const ownerOnly: Wording = (t) => t("Only the band's owner can do this.")
const adminOnly: Wording = (t) => t("Only the band's owner or admin can do this.")

const inviteErrors: Readonly<Record<string, Wording>> = {
  invite_invalid: (t) => t('Invite code is invalid or already used.'),
  invite_expired: (t) => t('Invite code has expired.'),
  self_invite: (t) => t("You can't redeem your own invite."),
  forbidden: (t) => t("You don't have permission to redeem invites."),
  rate_limited: (t) => t('Too many invite redemptions. Wait a minute and try again.'),
  sharing_suspended: (t) => t('Sharing is suspended for your account. Please contact support.'),
  function_not_deployed: (t) => t('Invite service is unavailable in this environment.'),
  not_connected: (t) =>
    t("This contact is no longer connected with you, so they can't be added to the band."),
}

/** What musicians ask of each other by way of the server. */
const sharingErrors: Readonly<Record<string, Wording>> = {
  unauthenticated: (t) => t('Please sign in to your Versaloom account first.'),
  unreached: authFailures.network!,
  timeout: authFailures.timeout!,
  rate_limited: (t) => t('Too many attempts. Please wait a moment.', 'invite'),
  sharing_suspended: inviteErrors.sharing_suspended!,
  function_not_deployed: (t) =>
    t(
      'The sharing backend is not reachable right now. If this is a dev build, deploy the direct-connect Edge Function.',
    ),
  code_invalid: (t) => t("That code didn't work. It may be wrong, already used, or expired."),
  self_connect: (t) => t('This is your own code. The other musician enters it.'),
  share_not_found: (t) => t("The item you're looking for is no longer available."),
  not_found: (t) => t("The item you're looking for is no longer available."),
  damaged_share: (t) => t('This is damaged, so nothing was added. Ask for it to be sent once more.'),
  too_large: (t) =>
    t('This is too large to send. A sheet may have up to 25 MB, and a setlist up to 200 sheets.'),
  sheet_missing: (t) => t('The sheet is not on this device yet. Try again once it opens here.'),
  send_failed: (t) => t('Could not send the share. Check your connection and try again.'),
}

const bandActions: Readonly<Record<string, Wording>> = {
  softDeleteBand: ownerOnly,
  restoreBand: ownerOnly,
  changeMembershipRole: ownerOnly,
  createInvite: adminOnly,
  updateBand: adminOnly,
  addMember: adminOnly,
  updateMember: adminOnly,
  removeMember: adminOnly,
  restoreMember: adminOnly,
  moveBandMember: adminOnly,
  removeMembership: adminOnly,
  assignSetlistToBand: adminOnly,
  unshareSong: adminOnly,
  relinkSong: adminOnly,
}

const readOnlyPlace: Wording = (t) => t('No permission to write here — choose a different location.')
const missingFolder: Wording = (t) => t('That folder no longer exists — choose a different location.')
const fullDisk: Wording = (t) =>
  t('Not enough free space on this drive — free some space or choose a different location.')

const fileErrors: Readonly<Record<string, Wording>> = {
  EPERM: readOnlyPlace,
  EACCES: readOnlyPlace,
  EROFS: readOnlyPlace,
  ENOENT: missingFolder,
  ENOTDIR: missingFolder,
  ENOSPC: fullDisk,
}

const damagedBackup: Wording = (t) =>
  t(
    'This file is damaged or incomplete, so nothing was changed. Copy it from its source once more, or take an older one.',
  )

const byName: Readonly<Record<string, (facts: ErrorFacts) => Wording | undefined>> = {
  ReceiveOnlyLockedError: () => (t) =>
    t(
      'This device is set to receive only — it mirrors the server. Switch it to bidirectional to make this change.',
    ),
  SetlistNotEditableByMeError: () => (t) =>
    t("This band setlist is read-only for you. Only the band's owner or admin can change it."),
  InviteError: ({ code }) => inviteErrors[code],
  ServiceClosedError: ({ code }) => closedServiceTexts[code as ServiceKind],
  SharingError: ({ code }) => sharingErrors[code],
  AuthFailure: ({ code }) => authFailures[code],
  BandPermissionDeniedError: ({ code }) => bandActions[code] ?? noPermission,
  SongLockedError: () => (t) => t("Your role in this band doesn't allow this action."),
  RelinkError: () => (t) =>
    t('Could not relink — check your connection and band permissions, then try again.'),
  InterruptedError: () => (t) =>
    t('Versaloom was interrupted. Please check whether this was done, and try again if not.'),
  NotASetlistFileError: () => (t) => t("That file isn't a Versaloom setlist (.vlsl)."),
  NotABackupError: () => (t) =>
    t('Not a valid Versaloom backup. Choose the .vlbk file you saved from Backup on another device.'),
  FullDiskError: () => fullDisk,
  DamagedBackupError: () => damagedBackup,
  DamagedArchiveError: () => damagedBackup,
  SlowJobError: () => (t) => t('This file takes too long to read. It may be damaged.'),
  BackupBusyError: () => (t) => t('A backup or restore is running already. Please wait until it is done.'),
  NewerLibraryError: () => (t) =>
    t(
      "A newer version of Versaloom has written data that this version doesn't know yet. Please update this app.",
    ),
  LibraryUnreachableError: () => (t) => t("Your library isn't reachable"),
  PostgrestError: ({ code, message }) =>
    code === '42501' || /row-level security/i.test(message)
      ? noPermission
      : (t) => t('Sync service is currently unavailable. Please try again later.'),
}

/** Says in the musician's words why something did not work. */
export function userFacingErrorText(
  t: Messages,
  error: unknown,
  fallback = t('Something went wrong. Please try again.'),
): string {
  const facts = factsOf(error)
  if (Object.hasOwn(byName, facts.name)) return byName[facts.name]!(facts)?.(t) ?? fallback
  if (/disk is full/i.test(facts.message)) return fullDisk(t)
  if (/database is locked/i.test(facts.message))
    return t(
      'Your library is in use by another program, so nothing was changed. Please try again in a moment.',
    )
  if (Object.hasOwn(fileErrors, facts.code)) return fileErrors[facts.code]!(t)
  // A part of the page itself: the core has closed, or has been updated since the window was opened.
  if (/dynamically imported module|importing a module script failed/i.test(facts.message))
    return t('This window can no longer reach Versaloom. Open Versaloom again to go on.')
  if (isNetworkLikeError(facts)) return t('Could not reach the server. Check your internet connection.')
  if (isSystemCode(facts.code)) return t('The file could not be written — try a different location.')
  if (/encryption is locked|no local e2ee key/i.test(facts.message))
    return t('Please enter your password to unlock encrypted cloud data.')
  return fallback
}

/** "EBUSY", "ENAMETOOLONG": what the system says of files when it says nothing that a musician could mend. */
const isSystemCode = (code: string) => /^E[A-Z]+$/.test(code)

function isNetworkLikeError({ name, message, code }: ErrorFacts): boolean {
  return /connection (refused|failed|closed)|network is unreachable|timed out|timeout|fetch failed|failed to fetch|\b(ECONNREFUSED|ECONNRESET|ENOTFOUND|ENETUNREACH|EHOSTUNREACH|EAI_AGAIN|ETIMEDOUT)\b/i.test(
    `${name} ${message} ${code}`,
  )
}

function factsOf(error: unknown): ErrorFacts {
  const { name = '', message = String(error), code = '' } = (error ?? {}) as Partial<ErrorFacts>
  return { name, message, code: String(code) }
}
