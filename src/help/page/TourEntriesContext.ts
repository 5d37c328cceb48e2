import { type ComponentType, createContext } from 'react'

/** What the guided tours add to the section "Help" of the preferences: `part(TourEntriesContext, { TourEntries })`. */
export const TourEntriesContext = createContext<{ readonly TourEntries: ComponentType } | undefined>(
  undefined,
)
