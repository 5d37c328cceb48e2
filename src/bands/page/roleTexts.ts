import type { Messages } from '../../l10n/model/messages.ts'
import type { BandRole } from '../model/bandRole.ts'

type Text = (t: Messages) => string

export const roleLabels: Readonly<Record<BandRole, Text>> = {
  owner: (t) => t('Owner'),
  admin: (t) => t('Admin'),
  member: (t) => t('Member'),
  viewer: (t) => t('Viewer'),
}

export const roleRights: Readonly<Record<Exclude<BandRole, 'owner'>, Text>> = {
  admin: (t) => t('Changes all songs and setlists of the band, and invites and removes members.'),
  member: (t) => t('Reads everything, and shares own songs with the band.'),
  viewer: (t) => t('Reads songs and setlists, and changes nothing.'),
}
