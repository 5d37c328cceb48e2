import type { Setlist } from '../../db/model/tables/setlists.ts'

/** What a musician writes about an evening. */
export interface SetlistDetails {
  readonly title: string
  readonly description: string
  readonly eventLocation: string
  readonly eventDate: number | null
}

/** The values to write. A field that loses the focus right after Enter brings the same text twice. */
export function changedDetails(
  stored: Pick<Setlist, keyof SetlistDetails>,
  { title, description, eventLocation, eventDate }: Partial<SetlistDetails>,
): Partial<Setlist> {
  const wanted = {
    title: title?.trim() || undefined,
    description: textOrNull(description),
    eventLocation: textOrNull(eventLocation),
    eventDate,
  }
  return Object.fromEntries(
    Object.entries(wanted).filter(
      ([field, value]) => value !== undefined && value !== stored[field as keyof SetlistDetails],
    ),
  )
}

const textOrNull = (text: string | undefined) => (text === undefined ? undefined : text.trim() || null)
