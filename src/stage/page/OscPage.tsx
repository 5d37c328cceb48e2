/*
 * Shows the OSC mappings in both directions, with the listening and sending settings below them.
 * The osc control from useStage holds the state: rows read from it and hand changes back by row
 * id, so nothing is kept on the page itself. MessageMappings lays out the rows and asks for two
 * things per row, a one-line description and the OscDetails with its fields. An inbound row with
 * address /go and match 1 is described as both, two spaces apart; an empty match is dropped, and
 * an empty address gives way to the prompt to learn.
 */
import { useValue } from '../../bridge/page/useValue.ts'
import { useMessages } from '../../l10n/page/useMessages.ts'
import type { EntryRules } from '../../ui/model/entry.ts'
import { exactTextEntry } from '../../ui/model/textEntry.ts'
import { EntryField } from '../../ui/page/EntryField.tsx'
import { SettingRow } from '../../ui/page/SettingRow.tsx'
import { formatOscArguments, type OscMapping, oscMessageOf, parseOscArguments } from '../model/oscMapping.ts'
import { oscMessageText } from '../model/oscMessage.ts'
import { DevicePage } from './DevicePage.tsx'
import { LastInbound } from './LastInbound.tsx'
import { MatchChoice } from './MatchChoice.tsx'
import { MessageMappings } from './MessageMappings.tsx'
import { OffBanner } from './OffBanner.tsx'
import { OscSettings } from './OscSettings.tsx'
import { PortSelect } from './PortSelect.tsx'
import { useStage } from './useStage.ts'

/** What surfaces and programs on the network start, and what they hear. */
export function OscPage() {
  const t = useMessages()
  const { osc } = useStage()
  return (
    <DevicePage title={t('OSC')} latest={<LastInbound control={osc} textOf={oscMessageText} />}>
      <OffBanner preference="oscControlEnabled" onTurnOn={() => osc.switchOsc(true)}>
        {t('Enable OSC in the sidebar to edit mappings and receive messages.')}
      </OffBanner>
      <MessageMappings
        control={osc}
        texts={{
          inbound: t('Inbound — OSC triggers app actions'),
          noInbound: t(
            'No inbound mappings yet. Press +Add, then use Learn on the row to capture an incoming OSC message.',
          ),
          outbound: t('Outbound — app events emit OSC'),
          learn: t('Learn from next OSC message'),
          waiting: t('Waiting for OSC…'),
        }}
        describe={(row) =>
          row.direction === 'outbound'
            ? oscMessageText(oscMessageOf(row)) || '—'
            : [row.address || t('— press Learn —'), row.argMatch].filter(Boolean).join('  ')
        }
        details={(row) => <OscDetails row={row} />}
      />
      <OscSettings />
    </DevicePage>
  )
}

/**
 * The field edits text while the row stores parsed arguments, so both directions are needed: write
 * fills the field from the row, read turns what was typed back into arguments. The two must stay
 * in step, or an entry would change by being opened and committed.
 */
const argumentsEntry: EntryRules<OscMapping['outboundArgs']> = {
  write: formatOscArguments,
  read: parseOscArguments,
}

/**
 * Edits one row in place. Each field commits just its own property through osc.change, so the
 * other properties are not written again from a row that may be older.
 */
function OscDetails({ row }: { row: OscMapping }) {
  const t = useMessages()
  const { osc } = useStage()
  // The ports are read for both directions, and the direction of the row picks the list below. The
  // list and the ticked set must be picked alike: PortSelect matches them by id.
  const { inputs, outputs } = useValue(osc.ports)
  const { id, address, argMatch, outboundArgs, deviceId } = row
  // Direction decides more than the help texts: an inbound row has an argument to match, an
  // outbound one has arguments to send, and the device is a listen port for the one and a target
  // for the other.
  const isInbound = row.direction === 'inbound'
  return (
    <>
      <SettingRow
        label={t('Address')}
        help={
          isInbound
            ? t('OSC address this row reacts to, e.g. /transport/play.')
            : t('OSC address to send, e.g. /song/select.')
        }
      >
        <EntryField
          label={t('Address')}
          labelHidden
          rules={exactTextEntry}
          value={address}
          onCommit={(address) => osc.change(id, { address })}
        />
      </SettingRow>
      {isInbound ? (
        <SettingRow
          label={t('Argument match')}
          help={t('First argument that fires this row. Tap to switch between any argument and 1.')}
        >
          <MatchChoice
            label={t('Argument match')}
            usual="1"
            value={argMatch}
            onChange={(argMatch) => osc.change(id, { argMatch })}
          />
        </SettingRow>
      ) : (
        <SettingRow
          label={t('Arguments (t:value, …)')}
          help={t('Arguments to send, separated by commas: i:1, f:0.5, s:text, or T, F, N, I.')}
        >
          <EntryField
            label={t('Arguments (t:value, …)')}
            labelHidden
            rules={argumentsEntry}
            value={outboundArgs}
            onCommit={(outboundArgs) => osc.change(id, { outboundArgs })}
          />
        </SettingRow>
      )}
      <SettingRow
        label={t('Device')}
        help={
          isInbound
            ? t('The listen port this row reacts to. Any matches every enabled port.')
            : t('The target this row sends to. Any sends to every enabled target.')
        }
      >
        <PortSelect
          ports={isInbound ? inputs : outputs}
          ticked={isInbound ? osc.inputs : osc.outputs}
          any={t('Any')}
          value={deviceId}
          onChange={(deviceId) => osc.change(id, { deviceId })}
        />
      </SettingRow>
    </>
  )
}
