/*
 * Maps roles to functions and not to finished strings, so the language is settled when a text is
 * shown.
 */
import type { Messages } from '../../l10n/model/messages.ts'
import type { BandRole } from '../model/bandRole.ts'

type Text = (t: Messages) => string

export const roleLabels: Readonly<Record<BandRole, Text>> = {
  owner: (t) => t('Owner'),
  admin: (t) => t('Admin'),
  member: (t) => t('Member'),
  viewer: (t) => t('Viewer'),
}

/**
 * Leaves out the owner, so callers must rule out that role before looking up a text.
 */
export const roleRights: Readonly<Record<Exclude<BandRole, 'owner'>, Text>> = {
  admin: (t) => t('Changes all songs and setlists of the band, and invites and removes members.'),
  member: (t) => t('For those who play in the band: reads all songs and setlists.'),
  viewer: (t) => t('For guests and technicians: reads the same, and never leads.'),
}
