/*
 * Edits one scene: its texts, its fade and the levels of the fixtures in the rig. The scene comes
 * in as a prop and changes go out by its id through useLights. Faders are drawn for the fixtures
 * of the rig, not for the entries in levels, so a fixture without stored levels gets an empty set,
 * and levels of a fixture that is gone are not shown.
 */
import { useValue } from '../../bridge/page/useValue.ts'
import { useMessages } from '../../l10n/page/useMessages.ts'
import { exactTextEntry } from '../../ui/model/textEntry.ts'
import { CheckboxRow } from '../../ui/page/CheckboxRow.tsx'
import { EntryField } from '../../ui/page/EntryField.tsx'
import { Section } from '../../ui/page/Section.tsx'
import type { Scene } from '../core/storedRig.ts'
import { FixtureFaders } from './FixtureFaders.tsx'
import { fadeEntry, NumberRow } from './NumberRow.tsx'
import { useLights } from './useLights.ts'

/**
 * In milliseconds; the starting value once a scene stops inheriting its fade.
 */
const usualFade = 500

/** What each lamp shows. */
export function SceneEditor({ scene }: { scene: Scene }) {
  const t = useMessages()
  const { fixtures, changeScene, changeLevels } = useLights()
  const all = useValue(fixtures) ?? []
  // A fadeInMs of null means that the default is inherited, while 0 is a fade of its own, so the
  // checks below compare with null. Ticking the box stores null and drops the old number: a fade
  // of 2000 comes back as 500 after ticking and unticking.
  const { id, name, description, fadeInMs, levels, isReadable } = scene
  return (
    <>
      <EntryField
        label={t('Name')}
        value={name}
        rules={exactTextEntry}
        onCommit={(name) => changeScene(id, { name })}
      />
      <EntryField
        label={t('Description', 'lighting')}
        value={description}
        rules={exactTextEntry}
        onCommit={(description) => changeScene(id, { description })}
      />
      <CheckboxRow
        label={`${t('Fade in')}: ${t('Inherit default')}`}
        checked={fadeInMs === null}
        onChange={(inherits) => changeScene(id, { fadeInMs: inherits ? null : usualFade })}
      />
      {fadeInMs !== null && (
        <NumberRow
          label={`${t('Fade in')} (ms)`}
          rules={fadeEntry}
          value={fadeInMs}
          onCommit={(fadeInMs) => changeScene(id, { fadeInMs })}
        />
      )}
      <Section title={t('Channel values')}>
        {all.length === 0 &&
          t('Add a fixture first — scenes set channel values on the fixtures in your rig.')}
        {all.map((fixture) => (
          <FixtureFaders
            key={fixture.id}
            fixture={fixture}
            levels={levels[fixture.id] ?? {}}
            disabled={!isReadable}
            onChange={(channel, level) => changeLevels(id, fixture.id, { [channel]: level })}
          />
        ))}
      </Section>
    </>
  )
}
