import { Tooltip } from '@base-ui/react/tooltip'
import { useEffect, useState } from 'react'
import css from './TooltipHost.module.css'
import { watchTooltips } from './watchTooltips.ts'

type Shown = { readonly control: HTMLElement | null; readonly text: string | undefined }

/** Stands once in the window and shows the texts of all tooltips. */
export function TooltipHost() {
  const [open, setOpen] = useState(false)
  // While it fades away, a text stays where it was.
  const [{ control, text }, setShown] = useState<Shown>({ control: null, text: undefined })

  useEffect(
    () =>
      watchTooltips((control) => {
        setOpen(control !== null)
        if (control) setShown({ control, text: control.dataset.tooltip })
      }),
    [],
  )
  return (
    <Tooltip.Root open={open}>
      <Tooltip.Portal>
        <Tooltip.Positioner anchor={control} className={css.place} sideOffset={6} collisionPadding={8}>
          <Tooltip.Popup className={css.text}>{text}</Tooltip.Popup>
        </Tooltip.Positioner>
      </Tooltip.Portal>
    </Tooltip.Root>
  )
}
