import { CSPProvider } from '@base-ui/react/csp-provider'
import { type ReactNode, useLayoutEffect } from 'react'
import './base.css'
import { activeColorPalette, type ThemeChoice } from '../model/colorPalettes.ts'
import { applyTheme } from './applyTheme.ts'
import { DragArea } from './drag/DragArea.tsx'
import { TooltipHost } from './TooltipHost.tsx'
import { useMediaQuery } from './useMediaQuery.ts'

type Props = ThemeChoice & {
  /** 1 is the normal size of text and controls. */
  uiScale: number
  children: ReactNode
}

/** Stands around the whole app: the chosen colours and size, and what the controls need. */
export function Look({ uiScale, children, themeMode, lightThemeId, darkThemeId }: Props) {
  const systemIsDark = useMediaQuery('(prefers-color-scheme: dark)')
  const palette = activeColorPalette({ themeMode, lightThemeId, darkThemeId }, systemIsDark)

  useLayoutEffect(() => applyTheme(palette), [palette])
  useLayoutEffect(() => {
    document.documentElement.style.setProperty('--interface-scale', String(uiScale))
  }, [uiScale])

  // The content security policy allows no <style> elements.
  return (
    <CSPProvider disableStyleElements>
      <DragArea>{children}</DragArea>
      <TooltipHost />
    </CSPProvider>
  )
}
