/** Who belongs to a band, who plays in it, and for whom its key is closed. Nothing of it is encrypted. */
export const rosterTables = ['band_account_memberships', 'band_members', 'band_keys'] as const
