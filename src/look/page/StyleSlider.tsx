import { type ReactNode, useEffect } from 'react'
import type { SliderRange } from '../../ui/model/unitValue.ts'
import { Tooltip } from '../../ui/page/Tooltip.tsx'
import { UnitSliderField } from '../../ui/page/UnitSliderField.tsx'
import type { StyleChanges } from '../../viewer/model/shownSongStyle.ts'
import { useSongStyle } from '../../viewer/page/useSongStyle.ts'
import css from './StyleSlider.module.css'

type Props = SliderRange & {
  label: string
  help?: string
  value: number
  /** What a value means for the song's style. */
  change(value: number): StyleChanges
  /** Stands between the label and the slider. */
  children?: ReactNode
}

/** A slider whose song follows the finger. The look is stored when the finger lifts. */
export function StyleSlider({ label, help, change, children, ...slider }: Props) {
  const { previewSongStyle, changeSongStyle } = useSongStyle()
  useEffect(() => () => previewSongStyle(undefined), [previewSongStyle])
  return (
    <div className={css.row}>
      <Tooltip text={help}>
        <span aria-hidden className={css.label}>
          {label}
        </span>
      </Tooltip>
      <div className={css.control}>
        {children}
        <UnitSliderField
          {...slider}
          label={label}
          onDrag={(value) => previewSongStyle(change(value))}
          onChange={(value) => changeSongStyle(change(value))}
        />
      </div>
    </div>
  )
}
