import { useValue } from '../../bridge/page/useValue.ts'
import { useMessages } from '../../l10n/page/useMessages.ts'
import type { EntryRules } from '../../ui/model/entry.ts'
import { exactTextEntry } from '../../ui/model/textEntry.ts'
import { EntryField } from '../../ui/page/EntryField.tsx'
import { SettingRow } from '../../ui/page/SettingRow.tsx'
import { formatOscArguments, type OscMapping, oscMessageOf, parseOscArguments } from '../model/oscMapping.ts'
import { oscMessageText } from '../model/oscMessage.ts'
import { ActionSelect } from './ActionSelect.tsx'
import css from './DevicePage.module.css'
import { DevicePage } from './DevicePage.tsx'
import { EventSelect } from './EventSelect.tsx'
import { LastInbound } from './LastInbound.tsx'
import { MappingItem } from './MappingItem.tsx'
import { MappingList } from './MappingList.tsx'
import { MatchChoice } from './MatchChoice.tsx'
import { OffBanner } from './OffBanner.tsx'
import { OscSettings } from './OscSettings.tsx'
import { PortSelect } from './PortSelect.tsx'
import { useStage } from './useStage.ts'

/** What surfaces and programs on the network start, and what they hear. */
export function OscPage() {
  const t = useMessages()
  const { osc } = useStage()
  const rows = useValue(osc.rows)
  const isOn = useValue(osc.isOn)
  const learningId = useValue(osc.learningId)
  return (
    <DevicePage title={t('OSC')} latest={<LastInbound control={osc} textOf={oscMessageText} />}>
      <OffBanner preference="oscControlEnabled" onTurnOn={() => osc.switchOsc(true)}>
        {t('Enable OSC in the sidebar to edit mappings and receive messages.')}
      </OffBanner>
      <MappingList
        title={t('Inbound — OSC triggers app actions')}
        hint={t(
          'No inbound mappings yet. Press +Add, then use Learn on the row to capture an incoming OSC message.',
        )}
        rows={rows.filter(({ direction }) => direction === 'inbound')}
        isOff={!isOn}
        onAdd={osc.addInbound}
      >
        {(row, ids) => (
          <MappingItem
            key={row.id}
            id={row.id}
            ids={ids}
            rows={osc}
            what={[row.address || t('— press Learn —'), row.argMatch].filter(Boolean).join('  ')}
            learn={{
              isOn: row.id === learningId,
              label: row.id === learningId ? t('Waiting for OSC…') : t('Learn from next OSC message'),
              toggle: () => osc.learn(row.id === learningId ? undefined : row.id),
            }}
            details={<OscDetails row={row} />}
          >
            <ActionSelect value={row.action} onChange={(action) => osc.change(row.id, { action })} />
          </MappingItem>
        )}
      </MappingList>
      <MappingList
        title={t('Outbound — app events emit OSC')}
        hint={t('No outbound mappings yet.')}
        rows={rows.filter(({ direction }) => direction === 'outbound')}
        isOff={!isOn}
        onAdd={osc.addOutbound}
      >
        {(row, ids) => (
          <MappingItem
            key={row.id}
            id={row.id}
            ids={ids}
            rows={osc}
            what={oscMessageText(oscMessageOf(row)) || '—'}
            details={<OscDetails row={row} />}
          >
            <EventSelect value={row.event} onChange={(event) => osc.change(row.id, { event })} />
          </MappingItem>
        )}
      </MappingList>
      <p className={css.note}>{t('Tip: messages sent only to outputs enabled in the sidebar.')}</p>
      <OscSettings />
    </DevicePage>
  )
}

const argumentsEntry: EntryRules<OscMapping['outboundArgs']> = {
  write: formatOscArguments,
  read: parseOscArguments,
}

function OscDetails({ row }: { row: OscMapping }) {
  const t = useMessages()
  const { osc } = useStage()
  const { inputs, outputs } = useValue(osc.ports)
  const { id, address, argMatch, outboundArgs, deviceId } = row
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
