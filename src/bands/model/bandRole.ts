/** What an account may do in a band: only the owner deletes it and gives roles; owner and admins manage it. */
export type BandRole = 'owner' | 'admin' | 'member' | 'viewer'

/** Those that can be given: a band has one owner. */
export const givenRoles = ['admin', 'member', 'viewer'] as const

/** A word that this version does not know gives no rights. */
export const bandRoleOf = (stored: unknown): BandRole =>
  (['owner', ...givenRoles] as const).find((role) => role === stored) ?? 'viewer'

export const isManager = (role: BandRole | null | undefined): boolean => role === 'owner' || role === 'admin'
