/*
 * Edits where OSC messages are received and the list of targets they are sent to. Everything shown
 * comes from the one osc.settings value, and each control sends its change straight to the osc
 * control, which makes the new value come back through useValue. Listen ports go through
 * changePort with their protocol, switches through changeSettings, and targets through
 * changeTarget by their id.
 */
import Plus from 'lucide-react/icons/plus'
import Trash from 'lucide-react/icons/trash-2'
import { useValue } from '../../bridge/page/useValue.ts'
import { useMessages } from '../../l10n/page/useMessages.ts'
import { neededTextEntry } from '../../ui/model/textEntry.ts'
import { wholeNumberEntry } from '../../ui/model/wholeNumber.ts'
import { Button } from '../../ui/page/Button.tsx'
import { EntryField } from '../../ui/page/EntryField.tsx'
import { IconButton } from '../../ui/page/IconButton.tsx'
import { Section } from '../../ui/page/Section.tsx'
import { SegmentedChoice } from '../../ui/page/SegmentedChoice.tsx'
import { SwitchRow } from '../../ui/page/SwitchRow.tsx'
import type { OscTarget } from '../model/oscSettings.ts'
import { NumberRow } from './NumberRow.tsx'
import css from './OscSettings.module.css'
import { useStage } from './useStage.ts'

/**
 * Port numbers have 16 bits, hence 65535 as the highest. Both listeners share these limits, which
 * let 0 through; a target needs a real port to send to and starts at 1.
 */
const listenPortEntry = wholeNumberEntry({ minimum: 0, maximum: 65535 })
/**
 * The const assertion keeps the two literal values, so that the choice below yields 'udp' or 'tcp'
 * as its type and not any string.
 */
const protocols = ['udp', 'tcp'] as const
const targetPortEntry = wholeNumberEntry({ minimum: 1, maximum: 65535 })

/** Where the app listens for OSC, and whom it can send to. */
export function OscSettings() {
  const t = useMessages()
  const { osc } = useStage()
  // tcpListenEnabled also decides whether the TCP port is shown at all. Switching the listener off
  // sends only that flag, not a new port.
  const { listenPort, tcpListenPort, tcpListenEnabled, targets, outputEnabled } = useValue(osc.settings)
  return (
    <>
      <Section title={`${t('OSC Settings')} · ${t('Inbound')}`}>
        <NumberRow
          label={t('UDP listen port')}
          rules={listenPortEntry}
          value={listenPort}
          onCommit={(port) => osc.changePort('udp', port)}
        />
        <SwitchRow
          label={t('TCP/SLIP listener')}
          checked={tcpListenEnabled}
          onChange={(tcpListenEnabled) => osc.changeSettings({ tcpListenEnabled })}
        />
        {tcpListenEnabled && (
          <NumberRow
            label={t('TCP listen port')}
            rules={listenPortEntry}
            value={tcpListenPort}
            onCommit={(port) => osc.changePort('tcp', port)}
          />
        )}
      </Section>
      <Section title={`${t('OSC Settings')} · ${t('Outbound')}`}>
        <SwitchRow
          label={t('Output enabled')}
          checked={outputEnabled}
          onChange={(outputEnabled) => osc.changeSettings({ outputEnabled })}
        />
        <ul className={css.targets}>
          {targets.map((target) => (
            <Target key={target.id} target={target} />
          ))}
        </ul>
        <Button icon={Plus} onClick={osc.addTarget}>
          {t('Add target')}
        </Button>
      </Section>
    </>
  )
}

/**
 * One target of the list. It is keyed by id in the list above, so renaming it or removing a
 * neighbour does not mix up the fields of two targets.
 */
function Target({ target }: { target: OscTarget }) {
  const t = useMessages()
  const { osc } = useStage()
  const { id, name, host, port, protocol } = target
  // Sends only the property that was edited, together with the id. Changing the port from 9000 to
  // 9001 passes { port: 9001 } and leaves name, host and protocol out.
  const change = (change: Partial<OscTarget>) => osc.changeTarget(id, change)
  return (
    <li className={css.target}>
      <EntryField
        label={t('name')}
        rules={neededTextEntry}
        value={name}
        onCommit={(name) => change({ name })}
      />
      <EntryField
        label={t('host')}
        rules={neededTextEntry}
        value={host}
        onCommit={(host) => change({ host })}
      />
      <EntryField
        label={t('port')}
        inputMode="numeric"
        rules={targetPortEntry}
        value={port}
        onCommit={(port) => change({ port })}
      />
      <SegmentedChoice
        label={`${name}: UDP, TCP`}
        options={protocols.map((value) => ({ value, label: value.toUpperCase() }))}
        value={protocol}
        onChange={(protocol) => change({ protocol })}
      />
      <IconButton icon={Trash} label={t('Remove', 'device')} onClick={() => osc.removeTarget(id)} />
    </li>
  )
}
