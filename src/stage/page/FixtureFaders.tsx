/*
 * Draws a row of sliders for one lamp, from the levels that the parent holds. A finished change
 * goes up as channel offset and level, and comes back through the levels prop. During a drag, the
 * number beside the slider runs ahead on a value held in the fader itself.
 */
import type { CSSProperties } from 'react'
import { useMessages } from '../../l10n/page/useMessages.ts'
import { Slider } from '../../ui/page/Slider.tsx'
import { useHeldValue } from '../../ui/page/useHeldValue.ts'
import type { Fixture } from '../core/storedRig.ts'
import { channelsOf, type FixtureChannel } from '../model/storedLights.ts'
import { roleColors, roleLabels } from './channelRoles.ts'
import css from './FixtureFaders.module.css'

type Props = {
  fixture: Fixture
  /** By channel. */
  levels: Readonly<Record<string, number>>
  disabled: boolean
  /**
   * The channel is the offset from zero, the same number that serves as key in levels.
   */
  onChange(channel: number, level: number): void
}

/** A fader for each channel of a lamp, in the colour that it mixes in. */
export function FixtureFaders({ fixture, levels, disabled, onChange }: Props) {
  const t = useMessages()
  const { name, channels, channelCount } = fixture
  // A channel without an entry in levels stands at 0: with levels of { 0: 255 } and two channels,
  // the faders show 255 and 0.
  return (
    <fieldset className={css.faders} inert={disabled} aria-label={name}>
      <div className={css.name}>{name || t('(unnamed fixture)')}</div>
      {channelsOf(channels, channelCount).map((channel) => (
        <Fader
          key={channel.offset}
          channel={channel}
          level={levels[channel.offset] ?? 0}
          onChange={(level) => onChange(channel.offset, level)}
        />
      ))}
    </fieldset>
  )
}

type FaderProps = { channel: FixtureChannel; level: number; onChange(level: number): void }

function Fader({ channel: { role, label }, level, onChange }: FaderProps) {
  const t = useMessages()
  const { shown, hold, letGo } = useHeldValue(level)
  // An empty label falls back to the name of the role. This text is also spoken as part of the
  // slider's label, which is why the visible copy is hidden from screen readers.
  const channel = label || roleLabels[role](t)
  const color = roleColors[role]
  return (
    <div className={css.fader} style={color ? ({ '--color-accent': color } as CSSProperties) : undefined}>
      <span aria-hidden>{channel}</span>
      <Slider
        label={t('{channel} — the level this scene sets on this channel, 0 to 255.', { channel })}
        value={level}
        minimum={0}
        maximum={255}
        onDrag={hold}
        onChange={(next) => {
          // The held value is settled before the parent hears of the new level.
          letGo(next)
          onChange(next)
        }}
      />
      <span aria-hidden className={css.level}>
        {shown}
      </span>
    </div>
  )
}
