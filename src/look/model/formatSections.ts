import type { UiPreferences } from '../../state/model/uiPreferences.ts'

type OpenSections = Pick<UiPreferences, 'formatOpenSection' | 'formatLockedSections'>

export type FormatSectionState = 'closed' | 'open' | 'pinned'

export function formatSectionState(
  id: string,
  { formatOpenSection, formatLockedSections }: OpenSections,
): FormatSectionState {
  if (formatLockedSections.includes(id)) return 'pinned'
  return formatOpenSection === id ? 'open' : 'closed'
}

/** A press opens a section in place of the one that was open; the next pins it beside others, and the third closes it. */
export function toggleSidebarSection(id: string, sections: OpenSections): Partial<OpenSections> {
  const { formatLockedSections: pinned } = sections
  switch (formatSectionState(id, sections)) {
    case 'closed':
      return { formatOpenSection: id }
    case 'open':
      return { formatOpenSection: null, formatLockedSections: [...pinned, id] }
    case 'pinned':
      return { formatLockedSections: pinned.filter((other) => other !== id) }
  }
}
