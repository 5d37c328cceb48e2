import { usePreference } from '../../state/page/usePreference.ts'
import { type AppColorPalette, activeColorPalette } from '../../ui/model/colorPalettes.ts'
import { useMediaQuery } from '../../ui/page/useMediaQuery.ts'

/** The colours that the app shows now, for what is drawn and not styled. */
export function usePalette(): AppColorPalette {
  const themeMode = usePreference('themeMode')
  const lightThemeId = usePreference('lightThemeId')
  const darkThemeId = usePreference('darkThemeId')
  const systemIsDark = useMediaQuery('(prefers-color-scheme: dark)')
  return activeColorPalette({ themeMode, lightThemeId, darkThemeId }, systemIsDark)
}
