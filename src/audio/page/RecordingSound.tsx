/*
 * Offers sliders for speed, pitch and volume of a recording, and a reset for the first two. The
 * sliders are described in one list and rendered by one loop, where the name of each is also the
 * link's field that it changes. Drags and final values take the same way through `onChange`, and
 * the caller returns the new link as a prop.
 */
import { useMessages } from '../../l10n/page/useMessages.ts'
import type { copyMediaLinkWith, MediaLink } from '../../song/model/mediaLink.ts'
import { clamp } from '../../ui/model/clamp.ts'
import { Button } from '../../ui/page/Button.tsx'
import { Section } from '../../ui/page/Section.tsx'
import { Slider } from '../../ui/page/Slider.tsx'
import css from './RecordingSound.module.css'

type Props = {
  readonly link: MediaLink
  /** Heard at once. */
  onChange(changes: Parameters<typeof copyMediaLinkWith>[1]): void
}

/**
 * Holds only speed and pitch, so a reset leaves the volume as the user set it.
 */
const asRecorded = { speed: 1, pitchSemitones: 0 }

/** How fast, how high and how loud a recording plays. */
export function RecordingSound({ link, onChange }: Props) {
  const t = useMessages()
  const { speed, pitchSemitones, gain } = link
  // Speed and pitch are fitted to their sliders for display only: a stored speed of 3 shows as
  // 2.00× and stays 3 until the slider is moved. `as const` keeps the names as literals.
  const sliders = [
    {
      name: 'speed',
      label: t('Tempo'),
      value: clamp(speed, 0.5, 2),
      range: { minimum: 0.5, maximum: 2, step: 0.05 },
      wording: (value: number) => `${value.toFixed(2)}×`,
    },
    {
      name: 'pitchSemitones',
      label: t('Pitch', 'short'),
      value: clamp(Math.round(pitchSemitones), -12, 12),
      range: { minimum: -12, maximum: 12, step: 1 },
      // Raised pitch gets an explicit plus, so 3 reads '+3' and -2 reads '-2'; 0 has no sign.
      wording: (value: number) => t('{value} st', { value: value > 0 ? `+${value}` : String(value) }),
    },
    {
      name: 'gain',
      label: t('Volume'),
      value: gain,
      range: { minimum: 0, maximum: 2, step: 0.05 },
      // A gain of 1 reads as 100 %, so the slider's maximum of 2 is 200 %.
      wording: (value: number) => `${Math.round(100 * value)} %`,
    },
  ] as const
  return (
    <Section
      title={t('Tempo & pitch')}
      actions={
        <Button
          look="quiet"
          disabled={speed === 1 && pitchSemitones === 0}
          onClick={() => onChange(asRecorded)}
        >
          {t('Reset', 'tempo and pitch')}
        </Button>
      }
    >
      <div className={css.sliders}>
        {sliders.map(({ name, label, value, range, wording }) => {
          // Rounds to hundredths, because steps of 0.05 gather floating-point noise:
          // 0.15000000000000002 becomes 0.15. That also lets the speed land on exactly 1, which
          // the reset button compares with.
          const change = (value: number) => onChange({ [name]: Math.round(100 * value) / 100 })
          return (
            <div key={name} className={css.row}>
              <span aria-hidden>{label}</span>
              <Slider
                label={label}
                value={value}
                {...range}
                wording={wording}
                onDrag={change}
                onChange={change}
              />
              <span aria-hidden className={css.value}>
                {wording(value)}
              </span>
            </div>
          )
        })}
      </div>
    </Section>
  )
}
