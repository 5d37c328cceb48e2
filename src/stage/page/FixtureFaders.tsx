import type { CSSProperties } from 'react'
import { useMessages } from '../../l10n/page/useMessages.ts'
import { Slider } from '../../ui/page/Slider.tsx'
import type { Fixture } from '../core/lights.ts'
import { channelsOf } from '../model/storedLights.ts'
import { roleColors, roleLabels } from './channelRoles.ts'
import css from './FixtureFaders.module.css'

type Props = {
  fixture: Fixture
  /** By channel. */
  levels: Readonly<Record<string, number>>
  disabled: boolean
  onChange(channel: number, level: number): void
}

/** A fader for each channel of a lamp, in the colour that it mixes in. */
export function FixtureFaders({ fixture, levels, disabled, onChange }: Props) {
  const t = useMessages()
  const { name, channels, channelCount } = fixture
  return (
    <fieldset className={css.faders} inert={disabled} aria-label={name}>
      <div className={css.name}>{name || t('(unnamed fixture)')}</div>
      {channelsOf(channels, channelCount).map(({ offset, role, label }) => {
        const channel = label || roleLabels[role](t)
        const level = levels[offset] ?? 0
        return (
          <div
            key={offset}
            className={css.fader}
            style={role in roleColors ? ({ '--color-accent': roleColors[role] } as CSSProperties) : undefined}
          >
            <span aria-hidden>{channel}</span>
            <Slider
              label={t('{channel} — the level this scene sets on this channel, 0 to 255.', { channel })}
              value={level}
              minimum={0}
              maximum={255}
              onChange={(level) => onChange(offset, level)}
            />
            <span aria-hidden className={css.level}>
              {level}
            </span>
          </div>
        )
      })}
    </fieldset>
  )
}
