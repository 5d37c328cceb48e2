/*
 * Edits one chase: its name, step time, looping and list of steps. It keeps no copy of its own:
 * each field sends its change through `useLights` with the chase's id, and the new state comes
 * back as the `chase` prop. Steps have no id, so they are addressed by their place in the list, in
 * changes, moves and removals alike.
 */
import Plus from 'lucide-react/icons/plus'
import { useValue } from '../../bridge/page/useValue.ts'
import { useMessages } from '../../l10n/page/useMessages.ts'
import { exactTextEntry } from '../../ui/model/textEntry.ts'
import { wholeNumberEntry } from '../../ui/model/wholeNumber.ts'
import { Button } from '../../ui/page/Button.tsx'
import { EntryField } from '../../ui/page/EntryField.tsx'
import { Section } from '../../ui/page/Section.tsx'
import { SwitchRow } from '../../ui/page/SwitchRow.tsx'
import type { Chase } from '../core/storedRig.ts'
import { longestFade } from '../model/dmxOutput.ts'
import { ChaseStepRow } from './ChaseStepRow.tsx'
import { NumberRow } from './NumberRow.tsx'
import { useLights } from './useLights.ts'

/**
 * This time is always a number, at least 10 ms, unlike the times of a single step, which may be
 * left empty.
 */
const stepTimeEntry = wholeNumberEntry({ minimum: 10, maximum: longestFade })

/** Scenes that follow one another by themselves. */
export function ChaseEditor({ chase }: { chase: Chase }) {
  const t = useMessages()
  const { scenes, changeChase, changeStep, arrangeSteps } = useLights()
  // Until the scenes have a value, this counts as having none: "Add step" is disabled, since a new
  // step takes the first scene.
  const all = useValue(scenes) ?? []
  const { id, name, stepTimeMs, loop, steps, isReadable } = chase
  // `arrangeSteps` wants the old places in their new order, and a place left out removes its step:
  // deleting place 1 of three sends [0, 2].
  const places = steps.map((_, place) => place)
  return (
    <>
      <EntryField
        label={t('Name')}
        value={name}
        rules={exactTextEntry}
        onCommit={(name) => changeChase(id, { name })}
      />
      <div>
        <NumberRow
          label={`${t('Step time')} (ms)`}
          rules={stepTimeEntry}
          value={stepTimeMs}
          onCommit={(stepTimeMs) => changeChase(id, { stepTimeMs })}
        />
        <SwitchRow label={t('Loop')} checked={loop} onChange={(loop) => changeChase(id, { loop })} />
      </div>
      <Section
        title={t('Steps')}
        actions={
          <Button
            look="quiet"
            icon={Plus}
            disabled={all.length === 0 || !isReadable}
            onClick={() => changeStep(id, steps.length, { sceneId: all[0]!.id })}
          >
            {t('Add step')}
          </Button>
        }
      >
        {steps.length === 0 &&
          (all.length === 0
            ? t("Build a scene first — chases sequence scenes you've defined.")
            : t('No steps yet — tap "Add step" to begin.'))}
        {steps.map((step, place) => (
          <ChaseStepRow
            // biome-ignore lint/suspicious/noArrayIndexKey: a step has no other name
            key={`${place}-${step.sceneId}`}
            place={place}
            step={step}
            scenes={all}
            onChange={(changes) => changeStep(id, place, changes)}
            onMove={(from) => {
              // The dragged place is taken out before it is put in again, so it ends up exactly at
              // `place` in either direction: of four steps, 0 dropped on 2 gives [1, 2, 0, 3], and
              // 3 dropped on 1 gives [0, 3, 1, 2].
              const others = places.filter((other) => other !== from)
              void arrangeSteps(id, others.toSpliced(place, 0, from))
            }}
            onDelete={() =>
              arrangeSteps(
                id,
                places.filter((other) => other !== place),
              )
            }
          />
        ))}
      </Section>
    </>
  )
}
