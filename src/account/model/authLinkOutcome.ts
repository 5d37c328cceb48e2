/**
 * What came of a link of one of the account's mails:
 * - `signedIn`: the address is confirmed, and she is signed in.
 * - `newPassword`: she has proven who she is and must now choose a password.
 * - `done`: nothing more to do, as after a changed address.
 * - `confirmed`: the address is confirmed; without a session here she signs in with her password.
 * - `otherDevice`, `otherDevicePassword`: only the device that asked for the mail can follow it; the second is for a
 *   forgotten password, which can be asked for again here.
 * - `expired`: the link is used up or too old.
 * - `notALink`: the text holds no link of this app or its server.
 * - `repeated`: the same link was answered before; there is nothing to say.
 */
export type AuthLinkOutcome =
  | 'signedIn'
  | 'newPassword'
  | 'done'
  | 'confirmed'
  | 'otherDevice'
  | 'otherDevicePassword'
  | 'expired'
  | 'notALink'
  | 'repeated'
