/** A band that its owner leaves behind with other members. */
export interface BandNeedingTransfer {
  readonly bandId: string
  readonly bandName: string
  /** Who the server proposes. */
  readonly defaultNewOwner: string
  /** Who can own it, the longest members first. */
  readonly candidates: readonly TransferCandidate[]
}

export interface TransferCandidate {
  readonly userId: string
  readonly label: string
}

/** From a band's id to the id of its next owner. */
export type BandTransfers = Readonly<Record<string, string>>

interface Profile {
  readonly id: string
  readonly display_name: string | null
  readonly email: string | null
}

export function transferCandidate(userId: string, profile: Profile | undefined): TransferCandidate {
  const known = [profile?.display_name, profile?.email].map((text) => text?.trim()).filter(Boolean)
  return { userId, label: known.join(' · ') || userId }
}
