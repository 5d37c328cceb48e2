/*
 * Shows the settings of the Art-Net output and the two buttons that act on it at once. The values
 * are read from the shared output signal, and a commit passes on just the one property that was
 * altered. Text is checked by entry rules before it gets that far, so the commit handlers do no
 * checking of their own.
 */
import Lightbulb from 'lucide-react/icons/lightbulb-off'
import Network from 'lucide-react/icons/network'
import { useValue } from '../../bridge/page/useValue.ts'
import { useMessages } from '../../l10n/page/useMessages.ts'
import type { EntryRules } from '../../ui/model/entry.ts'
import { wholeNumberEntry } from '../../ui/model/wholeNumber.ts'
import { Button } from '../../ui/page/Button.tsx'
import { EntryField } from '../../ui/page/EntryField.tsx'
import { Section } from '../../ui/page/Section.tsx'
import { SwitchRow } from '../../ui/page/SwitchRow.tsx'
import { broadcastAddress, isIpAddress } from '../model/dmxOutput.ts'
import css from './LightsOutput.module.css'
import { fadeEntry, NumberRow } from './NumberRow.tsx'
import { useLights } from './useLights.ts'

/** An address that is none is said to be so, and the lights go on where they went. */
const addressEntry: EntryRules<string> = {
  write: (address) => address,
  read: (text) => (isIpAddress(text.trim()) ? text.trim() : undefined),
  keepsUnreadable: true,
}
/**
 * Port numbers have 16 bits, which makes 65,535 the highest; 0 is left out, as it is no port to
 * send to.
 */
const portEntry = wholeNumberEntry({ minimum: 1, maximum: 65_535 })

/** Where the levels go, and whether they arrive. */
export function LightsOutput() {
  const t = useMessages()
  // The two actions are handed to the buttons as they are, so they must work without their object
  // as "this" and ignore the click event they are called with.
  const { output, changeOutput, testConnection, blackout } = useLights()
  // The value is taken apart at once, with no fallback, so the output signal has to hold settings
  // from the first render on.
  const { destinationIp, port, outputEnabled, defaultFadeMs } = useValue(output)
  return (
    <Section title={t('Output')}>
      <SwitchRow
        label={t('Output enabled')}
        checked={outputEnabled}
        onChange={(outputEnabled) => changeOutput({ outputEnabled })}
      />
      <EntryField
        label={t('Art-Net IP')}
        help={t("Default broadcast covers most flat LANs. Use the node's IP for unicast.")}
        placeholder={broadcastAddress}
        inputMode="decimal"
        value={destinationIp}
        rules={addressEntry}
        refusal={t('This is no IP address, such as 192.168.0.20.')}
        onCommit={(destinationIp) => changeOutput({ destinationIp })}
      />
      <NumberRow
        label={t('Art-Net port')}
        rules={portEntry}
        value={port}
        onCommit={(port) => changeOutput({ port })}
      />
      <NumberRow
        label={`${t('Default fade')} (ms)`}
        rules={fadeEntry}
        value={defaultFadeMs}
        onCommit={(defaultFadeMs) => changeOutput({ defaultFadeMs })}
      />
      <div className={css.buttons}>
        <Button icon={Network} onClick={testConnection}>
          {t('Test connection')}
        </Button>
        <Button icon={Lightbulb} onClick={blackout}>
          {t('Blackout')}
        </Button>
      </div>
    </Section>
  )
}
