// biome-ignore format: a list reads best in one piece
export const dmxChannelRoles = [
  'red', 'green', 'blue', 'white', 'amber', 'uv', 'dimmer', 'strobe',
  'pan', 'tilt', 'zoom', 'iris', 'colorWheel', 'gobo', 'effect', 'generic',
] as const

/** What a channel of a lamp does. */
export type DmxChannelRole = (typeof dmxChannelRoles)[number]

/** As it stands in the channel map of a fixture. */
export const storedDmxChannelRole = (role: DmxChannelRole): string =>
  role === 'colorWheel' ? 'color_wheel' : role

export const dmxChannelRoleOf = (stored: unknown): DmxChannelRole | undefined =>
  dmxChannelRoles.find((role) => storedDmxChannelRole(role) === stored)
