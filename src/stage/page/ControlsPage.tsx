/*
 * Lists the mappings from pedal keys to actions and lets them be added, changed and taught a key.
 * The rows, the one row that is learning and the last key pressed all live in the stage's
 * `footswitch` object; the page watches these values and writes back to them. A key is learned by
 * marking a row as learning here, after which the row shows its new key once the binding changes.
 */
import { useValue } from '../../bridge/page/useValue.ts'
import { useMessages } from '../../l10n/page/useMessages.ts'
import { usePagePreferences } from '../../state/page/usePreference.ts'
import { Select } from '../../ui/page/Select.tsx'
import { footswitchTriggers, pedalKeyText } from '../model/footswitchBinding.ts'
import { ActionSelect } from './ActionSelect.tsx'
import { actionLabels, triggerLabels } from './actionTexts.ts'
import css from './DevicePage.module.css'
import { DevicePage } from './DevicePage.tsx'
import { MappingItem } from './MappingItem.tsx'
import { MappingList } from './MappingList.tsx'
import { OffBanner } from './OffBanner.tsx'
import { useStage } from './useStage.ts'

/** Which key of a pedal does what. */
export function ControlsPage() {
  // The banner's button writes the same preference, `footswitchControlEnabled`, that the pedal
  // switch beside the devices is bound to, so both show the same state.
  const t = useMessages()
  const { footswitch } = useStage()
  const { changePreferences } = usePagePreferences()
  // A binding whose `physicalKeyId` is 0 has no key yet, and its row asks for Learn instead of
  // naming a key.
  const bindings = useValue(footswitch.rows)
  // One id for the whole list, so at most one row waits for a key at a time.
  const learningId = useValue(footswitch.learningId)
  return (
    <DevicePage title={t('Controls')} latest={<LastPedal />}>
      <OffBanner
        preference="footswitchControlEnabled"
        onTurnOn={() => changePreferences({ footswitchControlEnabled: true })}
      >
        {t(
          'Turns presses on your pedal into the actions you mapped for them. While off, the pedal triggers no mapped action.',
        )}
      </OffBanner>
      <MappingList
        title={t('Footswitch mappings')}
        hint={t('No footswitch mappings yet. Press +Add, then use Learn on the row to capture a key.')}
        rows={bindings}
        onAdd={footswitch.addBinding}
      >
        {(binding, ids) => (
          <MappingItem
            key={binding.id}
            id={binding.id}
            ids={ids}
            rows={footswitch}
            what={binding.physicalKeyId === 0 ? t('— press Learn —') : pedalKeyText(binding)}
            learn={{
              isOn: binding.id === learningId,
              label: binding.id === learningId ? t('Waiting for key…') : t('Learn from next keypress'),
              // Pressing the button on the waiting row clears the id and ends the wait. Pressing
              // it on another row overwrites the id, so if row A is waiting and B is pressed, B
              // takes over without A having to be stopped first.
              toggle: () => {
                footswitch.learningId.value = binding.id === learningId ? undefined : binding.id
              },
            }}
          >
            <Select
              label={t('Trigger')}
              options={footswitchTriggers.map((value) => ({ value, label: triggerLabels[value](t) }))}
              value={binding.trigger}
              onChange={(trigger) => footswitch.change(binding.id, { trigger })}
            />
            <ActionSelect
              value={binding.action}
              onChange={(action) => footswitch.change(binding.id, { action })}
            />
          </MappingItem>
        )}
      </MappingList>
      <p className={css.note}>
        {t(
          'Pair your footswitch as a Bluetooth keyboard (or plug in USB). AirTurn: use HID Keyboard mode. MIDI footswitches go through the MIDI sub-tab.',
        )}
      </p>
    </DevicePage>
  )
}

/**
 * A component of its own, so that a key press renders this line anew and not the whole list of
 * mappings on its account.
 */
function LastPedal() {
  const t = useMessages()
  const { footswitch } = useStage()
  const key = useValue(footswitch.lastKey)
  const done = useValue(footswitch.lastDone)
  // There are three cases: no key heard yet shows a dash, a key without a result shows only its
  // name, and a key that set something off also shows the trigger and the action. The second case
  // tells a musician that the pedal is heard even though nothing came of it.
  if (!key) return t('Last input: —')
  const input = pedalKeyText(key)
  if (!done) return t('Last input: {input}', { input })
  return t('Last input: {input}  →  {trigger} · {action}', {
    input,
    trigger: triggerLabels[done.trigger](t),
    action: actionLabels[done.action](t),
  })
}
