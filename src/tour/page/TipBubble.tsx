import { Popover } from '@base-ui/react/popover'
import { useEffect, useState } from 'react'
import { useMessages } from '../../l10n/page/useMessages.ts'
import { Button } from '../../ui/page/Button.tsx'
import { useMediaQuery } from '../../ui/page/useMediaQuery.ts'
import type { Tip } from '../model/tips.ts'
import { ControlFrame } from './ControlFrame.tsx'
import { findControl } from './findControl.ts'
import css from './TipBubble.module.css'
import { useTips } from './useTips.ts'

/** Says in a sentence what a control is for. What lies around it can be used as ever. */
export function TipBubble({ tip }: { tip: Tip }) {
  const t = useMessages()
  const { markTipSeen } = useTips()
  const [control, setControl] = useState<Element>()
  // What points at nothing would lie on buttons there. It waits until the phone is upright again.
  const isLow = useMediaQuery('(height < 34rem)')
  useEffect(() => {
    let isWanted = true
    if (tip.anchor)
      void findControl(tip.anchor, () => isWanted).then((found) => isWanted && setControl(found))
    return () => {
      isWanted = false
    }
  }, [tip])
  if (tip.anchor ? !control : isLow) return null
  return (
    <Popover.Root
      open
      onOpenChange={(_, closing) => {
        // What happens around it is not meant for it.
        closing.cancel()
        closing.allowPropagation()
      }}
    >
      <Popover.Portal>
        {control && <ControlFrame control={control} onLost={() => setControl(undefined)} />}
        <Popover.Positioner
          className={css.place}
          anchor={control ?? lowerMiddle}
          positionMethod="fixed"
          side={control ? 'bottom' : 'top'}
          sideOffset={control ? 14 : 0}
          collisionPadding={8}
        >
          <Popover.Popup
            className={css.bubble}
            initialFocus={false}
            finalFocus={false}
            onClick={() => markTipSeen(tip)}
          >
            {control && <Popover.Arrow className={css.arrow} />}
            <Popover.Description className={css.text}>{tip.text(t)}</Popover.Description>
            <Button look="quiet">{t('Got it')}</Button>
          </Popover.Popup>
        </Popover.Positioner>
      </Popover.Portal>
    </Popover.Root>
  )
}

const lowerMiddle = { getBoundingClientRect: () => new DOMRect(innerWidth / 2, innerHeight * 0.88) }
