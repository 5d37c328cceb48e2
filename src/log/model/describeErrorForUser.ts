/*
 * Picks the sentence an account screen shows for a thrown value. The name of the error decides
 * first: an AuthFailure is looked up by its code in a table of translated texts, and two other
 * names lead to one fixed sentence each. Whatever is left may show its own message if that passes
 * a filter for program text, and otherwise gives way to the fallback of the caller.
 */
import { maker } from '../../l10n/model/maker.ts'
import type { Messages } from '../../l10n/model/messages.ts'

/** What an account operation fails with; `AuthFailure` carries it as its code. */
export const authFailures: Readonly<Record<string, (t: Messages) => string>> = {
  network: (t) => t('Could not reach the server. Check your internet connection.'),
  timeout: (t) => t('Connection timed out. Please try again.'),
  secureConnection: (t) => t('Secure connection failed (SSL error). Check your network.'),
  secureStorage: (t) =>
    t(
      'Local secure storage is temporarily unavailable on this device. Please restart the app and try again.',
    ),
  wrongCredentials: (t) => t('Wrong email or password.'),
  emailNotConfirmed: (t) => t('Please confirm your email address first.'),
  emailExists: (t) => t('An account with this email address already exists. Sign in with it instead.'),
  passwordTooShort: (t) => t('Password is too short (minimum 6 characters).'),
  samePassword: (t) => t('The new password must be different from the current one.'),
  weakPassword: (t) =>
    t(
      'Password too weak: use at least 6 characters, including a lower-case letter, an upper-case letter, a digit, and a special character.',
    ),
  rateLimited: (t) => t('Too many attempts. Please wait a moment.', 'sign-in'),
  currentPasswordIncorrect: (t) => t('The current password is incorrect.'),
  signupServerUnreachable: (t) =>
    t(
      'Signup failed: Signup server not reachable - try a little bit later, or contact {supportEmail}',
      maker,
    ),
  resetLinkInvalid: (t) =>
    t(
      'This reset link is invalid or already used. Please request a fresh password reset email and open the newest link once.',
    ),
  accountFromNewerVersion: (t) =>
    t('This account was set up by a newer version of Versaloom. Please update the app.'),
  recoveryLinkMissingCode: (t) => t('Recovery link is missing a valid code.'),
  noSignedInEmail: (t) => t('No signed-in account with an email address.'),
  reauthenticationNeeded: (t) =>
    t(
      'The server wants a fresh sign-in before it accepts a new password, so nothing was changed. Please contact {supportEmail}.',
      maker,
    ),
}

/**
 * Serves twice: as the text behind the default fallback, and as a message to recognise below, so
 * that an error carrying only this sentence gives way to a more telling fallback.
 */
const nothingMore = 'Something went wrong. Please try again.'

/** For signing in, accounts and encryption. An error that speaks in plain sentences may speak for itself. */
export function describeErrorForUser(t: Messages, error: unknown, fallback = t(nothingMore)): string {
  // The empty object lets a thrown null or undefined run through to the fallback. A thrown string
  // has none of these fields and is taken up further down.
  const { name, code, message } = (error ?? {}) as { name?: string; code?: string; message?: string }
  // A code that the table lacks, such as "unmapped", ends in the fallback here, without a look at
  // the message.
  if (name === 'AuthFailure') return authFailures[code ?? '']?.(t) ?? fallback
  if (name === 'EncryptionPasswordRejectedError')
    return t(
      'This password cannot unlock your encrypted cloud data. Nothing was changed — try the password that was in use when the songs were last synced.',
    )
  if (name === 'CurrentPasswordIncorrectError') return authFailures.currentPasswordIncorrect!(t)
  const text = message ?? (typeof error === 'string' ? error : '')
  // "The server closes at ten." is shown as it stands, while "AuthApiError: 500" is held back
  // because a word ending in Error stands before a colon. Blank messages fall back too.
  return text.trim() && text !== nothingMore && !looksLikeExceptionText(text) ? text : fallback
}

/** Texts that speak of the program, and not to its user. */
const looksLikeExceptionText = (text: string): boolean =>
  /\b[A-Za-z_]*(Exception|Error)\b\s*[(:]|^\[object |^(Cannot|Can't) read propert| is not (a function|defined|iterable)\b/.test(
    text,
  )
