import { use } from 'react'
import { DialogSlotContext } from './Dialog.tsx'

/** For what is chosen in a dialog and goes on in the window below it: `onClick={leaveFor(startTour)}`. */
export function useLeaveFor(): (act: () => unknown) => () => void {
  const leave = use(DialogSlotContext)?.dismiss
  return (act) => () => {
    leave?.()
    act()
  }
}
