/*
 * Puts together the MIDI page: the last message received, a banner for when MIDI is off, and the
 * mappings in both directions. The general list does the adding, moving and learning, and this
 * code adds what is particular to MIDI, namely how a message reads and which details a row has. A
 * detail that is changed goes to midi.change as a single property, and the row comes back updated
 * through the shared stage.
 */
import { useValue } from '../../bridge/page/useValue.ts'
import type { Messages } from '../../l10n/model/messages.ts'
import { useMessages } from '../../l10n/page/useMessages.ts'
import { wholeNumberEntry } from '../../ui/model/wholeNumber.ts'
import { Select } from '../../ui/page/Select.tsx'
import { SettingRow } from '../../ui/page/SettingRow.tsx'
import { type MidiMapping, midiMessageOf } from '../model/midiMapping.ts'
import { isForAll, type MidiMessage, type MidiMessageType } from '../model/midiMessage.ts'
import { DevicePage } from './DevicePage.tsx'
import { LastInbound } from './LastInbound.tsx'
import { MatchChoice } from './MatchChoice.tsx'
import { MessageMappings } from './MessageMappings.tsx'
import { NumberRow } from './NumberRow.tsx'
import { OffBanner } from './OffBanner.tsx'
import { PortSelect } from './PortSelect.tsx'
import { useStage } from './useStage.ts'

// biome-ignore format: a list reads best in one piece
const offeredTypes = [
  'other', 'noteOn', 'noteOff', 'controlChange', 'programChange', 'start', 'continueMsg', 'stop',
] as const

/**
 * The table must name every message type, or the lookup no longer type-checks; a type added to the
 * model needs an entry here. Just "other" is translated, the rest are set terms.
 */
const typeName = (t: Messages, type: MidiMessageType): string =>
  ({
    noteOff: 'NoteOff',
    noteOn: 'NoteOn',
    controlChange: 'CC',
    programChange: 'PC',
    clock: 'Clock',
    start: 'Start',
    continueMsg: 'Continue',
    stop: 'Stop',
    other: t('Other'),
  })[type]

/** "NoteOn  ch=1  d1=60 v=87" */
function midiText(t: Messages, { type, channel, data1, data2 }: MidiMessage): string {
  // Messages meant for all channels have no channel or data worth showing, so the name alone is
  // returned, as it is for "other".
  if (isForAll(type) || type === 'other') return typeName(t, type)
  // A missing second value drops the "v=" part: a control change on channel 2 with data1 of 7
  // reads "CC  ch=2  d1=7". The check is against undefined, so a value of 0 is still shown as
  // "v=0".
  return `${typeName(t, type)}  ch=${channel}  d1=${data1}${data2 === undefined ? '' : ` v=${data2}`}`
}

/** What MIDI devices start, and what they hear. */
export function MidiPage() {
  const t = useMessages()
  const { midi } = useStage()
  return (
    <DevicePage
      title={t('MIDI')}
      latest={<LastInbound control={midi} textOf={(message) => midiText(t, message)} />}
    >
      <OffBanner preference="midiControlEnabled" onTurnOn={() => midi.switchMidi(true)}>
        {t('Enable MIDI in the sidebar to edit mappings and receive messages.')}
      </OffBanner>
      <MessageMappings
        control={midi}
        texts={{
          inbound: t('Inbound — MIDI triggers app actions'),
          noInbound: t(
            'No inbound mappings yet. Press +Add, then use Learn on the row to capture a message.',
          ),
          outbound: t('Outbound — app events emit MIDI'),
          learn: t('Learn from next MIDI message'),
          waiting: t('Waiting for MIDI…'),
        }}
        describe={(row) => {
          // An outbound row is described by the very message that midiMessageOf makes of it.
          if (row.direction === 'outbound') return midiText(t, midiMessageOf(row))
          // An inbound row of type "other" has no message to describe and asks to be taught
          // instead. For the rest, the row is shaped like a message, with data2Match as its second
          // value. A row that takes any value has undefined there, so it reads "CC  ch=1  d1=64",
          // and one that wants 127 ends in "v=127".
          return row.messageType === 'other'
            ? t('— press Learn —')
            : midiText(t, { ...row, type: row.messageType, data2: row.data2Match })
        }}
        details={(row) => <MidiDetails row={row} />}
      />
    </DevicePage>
  )
}

/**
 * Channels are counted from 1 to 16 here, as musicians and devices label them.
 */
const channelEntry = wholeNumberEntry({ minimum: 1, maximum: 16 })
/**
 * MIDI data bytes carry 7 bits, so 127 is the highest. The rule serves both the note or controller
 * number and the value sent.
 */
const dataEntry = wholeNumberEntry({ minimum: 0, maximum: 127 })

function MidiDetails({ row }: { row: MidiMapping }) {
  const t = useMessages()
  const { midi } = useStage()
  const { inputs, outputs } = useValue(midi.devices)
  // The two values belong to different directions: data2Match is what an inbound message is
  // compared with and may be undefined, and data2Value is what an outbound row sends.
  const { id, messageType, channel, data1, data2Match, data2Value, deviceId } = row
  const isInbound = row.direction === 'inbound'
  // The direction decides which ports are listed and whether "other" is offered, which is for
  // inbound rows alone. A stored type that is not among those offered, such as "clock", is
  // displayed as a control change, but the row keeps its type until another is picked. The value
  // is hidden for program changes, which have a single data byte. Inbound rows choose between any
  // value and a certain one, while outbound rows need an exact number.
  return (
    <>
      <SettingRow
        label={t('Device')}
        help={
          isInbound
            ? t('The MIDI input this row listens to. Any device matches every enabled input.')
            : t('The MIDI output this row sends to. Any device sends to every enabled output.')
        }
      >
        <PortSelect
          ports={isInbound ? inputs : outputs}
          ticked={isInbound ? midi.inputs : midi.outputs}
          any={t('Any device')}
          value={deviceId}
          onChange={(deviceId) => midi.change(id, { deviceId })}
        />
      </SettingRow>
      <SettingRow
        label={t('Type')}
        help={t('Kind of MIDI message: note, controller (CC), program change (PC) or transport.')}
      >
        <Select
          label={t('Type')}
          options={offeredTypes
            .filter((type) => isInbound || type !== 'other')
            .map((value) => ({ value, label: typeName(t, value) }))}
          value={offeredTypes.find((type) => type === messageType) ?? 'controlChange'}
          onChange={(messageType) => midi.change(id, { messageType })}
        />
      </SettingRow>
      <NumberRow
        label={t('Channel')}
        help={t('MIDI channel, 1–16. Start, Continue and Stop ignore it.')}
        rules={channelEntry}
        value={channel}
        onCommit={(channel) => midi.change(id, { channel })}
      />
      <NumberRow
        label={t('Note / CC')}
        help={t('Note, controller or program number (0–127), depending on the type.')}
        rules={dataEntry}
        value={data1}
        onCommit={(data1) => midi.change(id, { data1 })}
      />
      {messageType !== 'programChange' &&
        (isInbound ? (
          <SettingRow
            label={t('Value')}
            help={t(
              'Velocity or controller value that fires this row. Tap to switch between any value and 127.',
            )}
          >
            <MatchChoice
              label={t('Value')}
              usual={127}
              value={data2Match}
              onChange={(data2Match) => midi.change(id, { data2Match })}
            />
          </SettingRow>
        ) : (
          <NumberRow
            label={t('Value')}
            help={t('Velocity or controller value to send, 0–127.')}
            rules={dataEntry}
            value={data2Value}
            onCommit={(data2Value) => midi.change(id, { data2Value })}
          />
        ))}
    </>
  )
}
