import { useValue } from '../../bridge/page/useValue.ts'
import { useGettingStarted } from './useGettingStarted.ts'

/** Above the list of every area, but not above an empty library, which has it below its ways to a first song. */
export function ChecklistAboveList() {
  const isLibraryEmpty = useValue(useGettingStarted().isEmptyLibraryShown)
  return !isLibraryEmpty && <ShownChecklist />
}

export function ShownChecklist() {
  const Checklist = useValue(useGettingStarted().shownChecklist)
  return Checklist && <Checklist />
}
