/*
 * Draws the filters above a list of chord shapes: three switches, a range of frets and a button
 * that clears them all. The filter itself lives in the shape tools as a signal, not in this
 * component, so it outlasts the bar. A press sends a change there, and the new value comes back
 * through the signal and redraws the bar. Further controls can be passed as children and stand at
 * the end.
 */
import Ban from 'lucide-react/icons/ban'
import FunnelX from 'lucide-react/icons/funnel-x'
import Rows3 from 'lucide-react/icons/rows-3'
import Star from 'lucide-react/icons/star'
import User from 'lucide-react/icons/user'
import type { ReactNode } from 'react'
import { sameValue } from '../../bridge/model/keepIdentity.ts'
import { useValue } from '../../bridge/page/useValue.ts'
import { useMessages } from '../../l10n/page/useMessages.ts'
import { Chip } from '../../ui/page/Chip.tsx'
import { IconButton } from '../../ui/page/IconButton.tsx'
import { Popover } from '../../ui/page/Popover.tsx'
import { Slider } from '../../ui/page/Slider.tsx'
import { Tooltip } from '../../ui/page/Tooltip.tsx'
import { allShapes, lastFret } from '../model/chordShapeFilter.ts'
import css from './ShapeFilterBar.module.css'
import { useShapeTools } from './useShapeTools.ts'

/** Leaves only the shapes that a musician would take. */
export function ShapeFilterBar({ children }: { readonly children?: ReactNode }) {
  const t = useMessages()
  // Changes are partial: a switch sends only its own field, and the fret slider sends both ends of
  // the range.
  const { chordShapeFilter, changeShapeFilter, showAllShapes } = useShapeTools()
  // Subscribes the bar to the filter; reading the signal without this would leave the chips in
  // their old state after a press.
  const filter = useValue(chordShapeFilter)
  const { favoritesOnly, noBarre, customOnly, lowestFret, highestFret } = filter
  // The range counts as a filter as soon as one end has moved: 0 to lastFret leaves the chip
  // unselected, while 0 to 5 selects it.
  const isWholeNeck = lowestFret === 0 && highestFret === lastFret
  // The chip names the range only when it limits something: frets 3 and 7 fill the text as from
  // and to, and the whole neck shows just the word for fret.
  const range = isWholeNeck ? t('Fret') : t('{from}-{to}fr', { from: lowestFret, to: highestFret })

  // The fret chip has no onPress because it is the trigger of the popover. The slider there
  // reports while it is dragged as well as at the end, so the filter follows the thumb; an end
  // missing from its value counts as 0 or lastFret, the widest range. The clear button is there
  // only while the filter differs from allShapes.
  return (
    <div className={css.bar}>
      <Tooltip text={t('Show only the shapes you have starred')}>
        <Chip
          icon={Star}
          selected={favoritesOnly}
          onPress={() => changeShapeFilter({ favoritesOnly: !favoritesOnly })}
        >
          {t('Favorites')}
        </Chip>
      </Tooltip>
      <Tooltip text={t('Hide shapes that need a finger laid across the neck')}>
        <Chip icon={Ban} selected={noBarre} onPress={() => changeShapeFilter({ noBarre: !noBarre })}>
          {t('No Barre')}
        </Chip>
      </Tooltip>
      <Tooltip text={t('Show only the shapes you created yourself')}>
        <Chip
          icon={User}
          selected={customOnly}
          onPress={() => changeShapeFilter({ customOnly: !customOnly })}
        >
          {t('Custom')}
        </Chip>
      </Tooltip>
      <Popover
        title={t('Limit the list to one stretch of the neck')}
        trigger={
          <Chip icon={Rows3} selected={!isWholeNeck}>
            {range}
          </Chip>
        }
      >
        <p>{t('Frets: {fromFret} ... {toFret}', { fromFret: lowestFret, toFret: highestFret })}</p>
        <Slider
          label={t('Fret')}
          value={[lowestFret, highestFret]}
          minimum={0}
          maximum={lastFret}
          onDrag={([lowestFret = 0, highestFret = lastFret]) =>
            changeShapeFilter({ lowestFret, highestFret })
          }
          onChange={([lowestFret = 0, highestFret = lastFret]) =>
            changeShapeFilter({ lowestFret, highestFret })
          }
        />
      </Popover>
      {!sameValue(filter, allShapes) && (
        <IconButton icon={FunnelX} label={t('Clear all chord diagram filters')} onClick={showAllShapes} />
      )}
      {children}
    </div>
  )
}
