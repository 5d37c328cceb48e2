/*
 * Edits one lamp of the rig: its texts, its place in the DMX universe and what its channels do.
 * The fixture comes in as a prop, and a committed entry goes straight to the store behind
 * useLights under the fixture's id, so no draft of the whole lamp is held here. The address checks
 * are worked out again on each render from the current fixture list, and a warning offers a move
 * to a free address.
 */
import WandSparkles from 'lucide-react/icons/wand-sparkles'
import { useValue } from '../../bridge/page/useValue.ts'
import { useMessages } from '../../l10n/page/useMessages.ts'
import { exactTextEntry, textEntry } from '../../ui/model/textEntry.ts'
import { wholeNumberEntry } from '../../ui/model/wholeNumber.ts'
import { Banner } from '../../ui/page/Banner.tsx'
import { Button } from '../../ui/page/Button.tsx'
import { EntryField } from '../../ui/page/EntryField.tsx'
import { FieldPair } from '../../ui/page/FieldPair.tsx'
import { Section } from '../../ui/page/Section.tsx'
import { Select } from '../../ui/page/Select.tsx'
import type { Fixture } from '../core/storedRig.ts'
import { endOf, lastAddress, overlappingFixture } from '../model/dmxAddress.ts'
import { dmxChannelRoles } from '../model/dmxChannelRole.ts'
import { channelsOf } from '../model/storedLights.ts'
import { roleLabels } from './channelRoles.ts'
import css from './FixtureEditor.module.css'
import { NumberRow } from './NumberRow.tsx'
import { useLights } from './useLights.ts'

/**
 * These rules are built once at module level, as they depend on nothing that changes between
 * renders.
 */
const universeEntry = wholeNumberEntry({ minimum: 1, maximum: 2 })
const addressEntry = wholeNumberEntry({ minimum: 1, maximum: lastAddress })
const countEntry = wholeNumberEntry({ minimum: 1, maximum: 64 })
const levelEntry = wholeNumberEntry({ minimum: 0, maximum: 255, whenEmpty: 0 })

/** Where a lamp listens, and what each of its channels does. */
export function FixtureEditor({ fixture }: { fixture: Fixture }) {
  const t = useMessages()
  const { fixtures, changeFixture, changeChannelCount, changeChannel, moveToFreeAddress } = useLights()
  const { id, channels, channelCount } = fixture
  // Until the list of fixtures has a value, the lamp is compared with an empty list, so no overlap
  // is reported.
  const overlapping = overlappingFixture(fixture, useValue(fixtures) ?? [])
  // endOf gives the address just after the lamp's last channel, hence the minus one. A lamp at 510
  // with 4 channels fills 510 to 513, so endOf is 514, and 513 lies beyond the 512 that the
  // warning names.
  const isTooLong = endOf(fixture) - 1 > lastAddress
  // Builds the field for one text property; the same name picks the current value and, as a
  // computed key, the property that is changed. The name alone is read by exactTextEntry, and the
  // notes alone get several lines.
  const text = (name: 'name' | 'manufacturer' | 'model' | 'notes', label: string) => (
    <EntryField
      label={label}
      value={fixture[name]}
      rules={name === 'name' ? exactTextEntry : textEntry}
      multiline={name === 'notes'}
      onCommit={(value) => changeFixture(id, { [name]: value })}
    />
  )
  // An overflow is named before an overlap when both hold. The overlap text may therefore assert
  // that overlapping is there: the banner shows only if one of the two holds, and that branch is
  // reached only without an overflow. Channel rows are keyed and changed by their offset from zero
  // but numbered from one, so offset 0 is shown as #1. Without stored channels the rows that
  // channelsOf yields can be seen, but their role, label and level are locked.
  return (
    <>
      {text('name', t('Name'))}
      <FieldPair>
        {text('manufacturer', t('Manufacturer'))}
        {text('model', t('Model'))}
      </FieldPair>
      <div>
        <NumberRow
          label={t('Universe')}
          rules={universeEntry}
          value={fixture.universe}
          onCommit={(universe) => changeFixture(id, { universe })}
        />
        <NumberRow
          label={t('Base address')}
          rules={addressEntry}
          value={fixture.baseAddress}
          onCommit={(baseAddress) => changeFixture(id, { baseAddress })}
        />
        <NumberRow
          label={t('Channels')}
          rules={countEntry}
          value={channelCount}
          onCommit={(count) => changeChannelCount(id, count)}
        />
      </div>
      {(isTooLong || overlapping) && (
        <Banner
          tone="warning"
          actions={
            <Button icon={WandSparkles} onClick={() => moveToFreeAddress(id)}>
              {t('Next free address')}
            </Button>
          }
        >
          {isTooLong
            ? t('Channels overflow universe (max 512).')
            : t('Address overlaps with "{fixtureName}" on the same universe.', {
                fixtureName: overlapping!.name,
              })}
        </Banner>
      )}
      <Section title={t('Channel map')}>
        <ul className={css.channels}>
          {channelsOf(channels, channelCount).map(({ offset, role, label, defaultLevel }) => (
            <li key={offset} className={css.channel}>
              <span>#{offset + 1}</span>
              <div className={css.role}>
                <Select
                  label={`#${offset + 1}: ${t('Channel map')}`}
                  options={dmxChannelRoles.map((value) => ({ value, label: roleLabels[value](t) }))}
                  value={role}
                  disabled={!channels}
                  onChange={(role) => changeChannel(id, offset, { role })}
                />
              </div>
              <div className={css.label}>
                <EntryField
                  label={t('Label (optional)')}
                  labelHidden
                  placeholder={t('Label (optional)')}
                  value={label}
                  rules={textEntry}
                  disabled={!channels}
                  onCommit={(label) => changeChannel(id, offset, { label })}
                />
              </div>
              <EntryField
                label={t('Starting level, 0–255, this channel gets in a new scene.')}
                labelHidden
                value={defaultLevel}
                rules={levelEntry}
                digits={3}
                inputMode="numeric"
                disabled={!channels}
                onCommit={(defaultLevel) => changeChannel(id, offset, { defaultLevel })}
              />
            </li>
          ))}
        </ul>
      </Section>
      {text('notes', t('Notes', 'lighting'))}
    </>
  )
}
