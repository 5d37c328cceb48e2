import { createContext, use } from 'react'
import { usePreference } from '../../state/page/usePreference.ts'
import { type AppColorPalette, activeColorPalette } from '../../ui/model/colorPalettes.ts'
import { useMediaQuery } from '../../ui/page/useMediaQuery.ts'

/** For a preview in other colours than those that the app shows. */
export const PaletteContext = createContext<AppColorPalette | undefined>(undefined)

/** The colours that the app shows now, for what is drawn and not styled. */
export function usePalette(): AppColorPalette {
  const ofPreview = use(PaletteContext)
  const themeMode = usePreference('themeMode')
  const lightThemeId = usePreference('lightThemeId')
  const darkThemeId = usePreference('darkThemeId')
  const systemIsDark = useMediaQuery('(prefers-color-scheme: dark)')
  return ofPreview ?? activeColorPalette({ themeMode, lightThemeId, darkThemeId }, systemIsDark)
}
