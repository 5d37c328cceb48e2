import { createPart } from '../../bridge/page/createPart.ts'
import { useValue } from '../../bridge/page/useValue.ts'
import type { PreferenceName, UiPreferences } from '../model/uiPreferences.ts'
import type { PagePreferences } from './pagePreferences.ts'

export const [PreferencesContext, usePagePreferences] = createPart<PagePreferences>('preferences')

/** Draws again only when this preference changes: `const notation = usePreference('chordNotation')`. */
export const usePreference = <Name extends PreferenceName>(name: Name): UiPreferences[Name] =>
  useValue(usePagePreferences().preference(name))

/** Several preferences as one object, which stays the same until one of them changes. `names` is a constant. */
export const usePreferences = <Name extends PreferenceName>(
  names: readonly Name[],
): Pick<UiPreferences, Name> => useValue(usePagePreferences().preferences(names))
