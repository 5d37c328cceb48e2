/*
 * Gives each role of a DMX channel its name on screen, and six of them a colour. Names are
 * complete by type, but colours are partial: roles such as dimmer or pan yield undefined, and
 * whoever reads roleColors has to cope with that.
 */
import type { Messages } from '../../l10n/model/messages.ts'
import type { DmxChannelRole } from '../model/dmxChannelRole.ts'

export const roleLabels: Readonly<Record<DmxChannelRole, (t: Messages) => string>> = {
  red: (t) => t('Red'),
  green: (t) => t('Green'),
  blue: (t) => t('Blue'),
  white: (t) => t('White'),
  amber: (t) => t('Amber'),
  uv: (t) => t('UV', 'channel role'),
  dimmer: (t) => t('Dimmer'),
  strobe: (t) => t('Strobe', 'channel role'),
  pan: (t) => t('Pan', 'channel role'),
  tilt: (t) => t('Tilt', 'channel role'),
  zoom: (t) => t('Zoom'),
  iris: (t) => t('Iris', 'channel role'),
  colorWheel: (t) => t('Color wheel'),
  gobo: (t) => t('Gobo', 'channel role'),
  effect: (t) => t('Effect'),
  generic: (t) => t('Generic'),
}

/** Of those that have a colour of their own. They are those of the light, in every theme. */
export const roleColors: Readonly<Partial<Record<DmxChannelRole, string>>> = {
  red: '#d32f2f',
  green: '#388e3c',
  blue: '#1976d2',
  white: '#9e9e9e',
  amber: '#ffa000',
  uv: '#7b1fa2',
}
