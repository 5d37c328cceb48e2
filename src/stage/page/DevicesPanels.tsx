/*
 * Builds the side panels for MIDI, pedals and OSC. Each starts with its switch and a row that
 * leads to the mappings; MIDI and OSC add ports to tick and a panic button while they are on. The
 * panels hold no state: they watch values of the stage and call its functions, and `Ports` and
 * `Panic` are shared because both kinds offer the same shape of ports and ticks.
 */
import ListChecks from 'lucide-react/icons/list-checks'
import RefreshCw from 'lucide-react/icons/refresh-cw'
import TriangleAlert from 'lucide-react/icons/triangle-alert'
import { useValue } from '../../bridge/page/useValue.ts'
import { useMessages } from '../../l10n/page/useMessages.ts'
import { Button } from '../../ui/page/Button.tsx'
import { CheckboxRow } from '../../ui/page/CheckboxRow.tsx'
import { IconButton } from '../../ui/page/IconButton.tsx'
import { ListRow } from '../../ui/page/ListRow.tsx'
import { Section } from '../../ui/page/Section.tsx'
import { Tooltip } from '../../ui/page/Tooltip.tsx'
import type { ControlPort } from '../model/oscSettings.ts'
import { ControlSwitch } from './ControlSwitch.tsx'
import type { TickedPorts } from './createTickedPorts.ts'
import css from './DevicesPanels.module.css'
import { useStage } from './useStage.ts'

/**
 * `onChosen` goes to the mappings row alone; ticking a port or pressing Panic does not leave the
 * panel.
 */
type PanelProps = { onChosen: () => void }

export function MidiPanel({ onChosen }: PanelProps) {
  const t = useMessages()
  const { midi } = useStage()
  const { inputs, outputs } = useValue(midi.devices)
  // The ports depend on this value of the stage, whereas the switch above shows the stored
  // preference. The two are read from different places, so do not take one for the other.
  const isOn = useValue(midi.isOn)
  return (
    <div className={css.panel}>
      <ControlSwitch kind="midi" />
      <MappingsRow onOpen={onChosen} />
      {isOn && (
        <>
          <Ports
            title={t('Inputs')}
            none={t('No ports detected')}
            ports={inputs}
            ticked={midi.inputs}
            actions={
              <IconButton
                icon={RefreshCw}
                label={t('Rescan available MIDI input and output ports')}
                onClick={midi.lookForDevices}
              />
            }
          />
          <Ports title={t('Outputs')} none={t('No ports detected')} ports={outputs} ticked={midi.outputs} />
          <Panic
            help={t(
              'Sends All Notes Off and All Sound Off on every channel to every enabled output — for when a note hangs.',
            )}
            onPress={midi.sendMidiPanic}
          />
        </>
      )}
    </div>
  )
}

/**
 * Pedals have no ports to tick, so nothing here depends on the switch, and the mappings can be
 * reached while it is off.
 */
export function ControlsPanel({ onChosen }: PanelProps) {
  return (
    <div className={css.panel}>
      <ControlSwitch kind="controls" />
      <MappingsRow onOpen={onChosen} />
    </div>
  )
}

export function OscPanel({ onChosen }: PanelProps) {
  const t = useMessages()
  const { osc } = useStage()
  const { inputs, outputs } = useValue(osc.ports)
  // No value counts as no faults. A fault carries only the id of a port, and its label is looked
  // up among the inputs, which is why the messages stand right below them. `isTaken` tells a port
  // held by another program, which the user can free, from any other failure to open.
  const faults = useValue(osc.faults) ?? []
  const isOn = useValue(osc.isOn)
  return (
    <div className={css.panel}>
      <ControlSwitch kind="osc" />
      <MappingsRow onOpen={onChosen} />
      {isOn && (
        <>
          <Ports title={t('Inputs')} none={t('No ports configured')} ports={inputs} ticked={osc.inputs} />
          {faults.map(({ id, isTaken }) => (
            <p key={id} role="alert" className={css.fault}>
              {inputs.find((port) => port.id === id)?.label}:{' '}
              {isTaken
                ? t('Another program uses this port. Close it, or choose another port below.')
                : t('This port could not be opened.')}
            </p>
          ))}
          <Ports title={t('Outputs')} none={t('No ports configured')} ports={outputs} ticked={osc.outputs} />
          <Panic
            help={t(
              'Sends a /vellario/panic message to every enabled target — many hosts bind it to “stop everything”.',
            )}
            onPress={osc.sendOscPanic}
          />
        </>
      )}
    </div>
  )
}

/** On a phone the mappings lie behind the list. */
function MappingsRow({ onOpen }: { onOpen: () => void }) {
  const t = useMessages()
  return (
    <div className={css.alone}>
      <ListRow icon={ListChecks} title={t('Mappings')} onPress={onOpen} />
    </div>
  )
}

type PortsProps = {
  title: string
  none: string
  ports: readonly ControlPort[]
  /**
   * Which ports are ticked is kept apart from which ports exist. `ticked.ticked` is watched and
   * `ticked.tick` changes it, so each list must be given the object of its own direction: inputs
   * with inputs, outputs with outputs.
   */
  ticked: TickedPorts
  actions?: React.ReactNode
}

function Ports({ title, none, ports, ticked, actions }: PortsProps) {
  // Rows come from `ports`, and these ids only decide which are checked. With ports A and B and
  // ids [B, C], two rows appear, B checked, and C has no row.
  const ids = useValue(ticked.ticked)
  return (
    <Section title={title} actions={actions}>
      {ports.length === 0 && <p className={css.none}>{none}</p>}
      {ports.map(({ id, label }) => (
        <CheckboxRow
          key={id}
          label={label}
          checked={ids.includes(id)}
          onChange={(isWanted) => ticked.tick(id, isWanted)}
        />
      ))}
    </Section>
  )
}

/**
 * Acts on the first press without asking, as a hanging note cannot wait for a dialog. The tooltip
 * is the only place that says what will be sent, so the help must fit the function passed with it.
 */
function Panic({ help, onPress }: { help: string; onPress(): void }) {
  const t = useMessages()
  return (
    <Tooltip text={help}>
      <Button look="danger" icon={TriangleAlert} onClick={onPress}>
        {t('Panic')}
      </Button>
    </Tooltip>
  )
}
