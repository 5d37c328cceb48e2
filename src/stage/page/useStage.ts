/*
 * Makes the context and the hook through which screens reach the footswitch, MIDI and OSC controls
 * and the pages of the devices area.
 */
import type { ReadonlySignal, Signal } from '@preact/signals-core'
import { createPart } from '../../bridge/page/createPart.ts'
import type { AreaPage } from '../../shell/page/pageFeature.ts'
import type { DevicesSubTab } from '../../state/model/devicesSubTab.ts'
import type { AppAction } from '../model/appAction.ts'
import type { Footswitch } from './createFootswitch.ts'
import type { MidiControl } from './createMidiControl.ts'
import type { OscControl } from './createOscControl.ts'

export const [StageContext, useStage] = createPart<{
  readonly footswitch: Footswitch
  readonly midi: MidiControl
  readonly osc: OscControl
  /** What the features of this window can do. */
  readonly offeredActions: () => readonly AppAction[]
  /** Those whose features are not hidden. */
  readonly devicePages: ReadonlySignal<Readonly<Partial<Record<DevicesSubTab, AreaPage>>>>
  /**
   * Writable, unlike devicePages, so that a screen can choose the sub-tab.
   */
  readonly devicesSubTab: Signal<DevicesSubTab>
}>('stage')
