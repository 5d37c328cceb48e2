/** What lists and headers show of a setlist. */
export interface SetlistRow {
  readonly id: string
  readonly title: string
  readonly description: string
  /** Seconds since 1970, at noon of the day, so that it is the same day wherever the band travels. */
  readonly eventDate: number | null
  readonly eventLocation: string
  /** `null` for a setlist of one's own. */
  readonly bandId: string | null
  readonly bandName: string
  readonly shelf: SetlistShelf
  readonly modifiedAt: number
  readonly mayEdit: boolean
}

/** Where a setlist is kept. An archived one that goes to the trash comes back archived. */
export type SetlistShelf = 'current' | 'archive' | 'trash'
