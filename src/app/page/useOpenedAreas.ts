import { useState } from 'react'
import type { Area } from '../../shell/page/pageFeature.ts'

/** The areas that were opened so far. The others are not drawn, and their screens not loaded. */
export function useOpenedAreas(areas: readonly Area[], shown: Area): readonly Area[] {
  const [opened, setOpened] = useState([shown.tab])
  if (!opened.includes(shown.tab)) setOpened([...opened, shown.tab])
  return areas.filter(({ tab }) => tab === shown.tab || opened.includes(tab))
}
