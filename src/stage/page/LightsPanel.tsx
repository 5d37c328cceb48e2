/*
 * Lists the fixtures, scenes and chases with their output settings below, and warns while packets
 * fail to leave. The three lists are turned into plain rows of id, name and detail, so that a
 * single component can draw them. Choosing and deleting go through the shared store with the kind
 * and the id, and the parent is told through onChosen when a row was pressed or a light was added.
 */
import Plus from 'lucide-react/icons/plus'
import Trash2 from 'lucide-react/icons/trash-2'
import { useValue } from '../../bridge/page/useValue.ts'
import { useMessages } from '../../l10n/page/useMessages.ts'
import { Banner } from '../../ui/page/Banner.tsx'
import { IconButton } from '../../ui/page/IconButton.tsx'
import { ListRow } from '../../ui/page/ListRow.tsx'
import { Section } from '../../ui/page/Section.tsx'
import type { LightKind } from '../core/storedRig.ts'
import { endOf } from '../model/dmxAddress.ts'
import css from './DevicesPanels.module.css'
import { LightsOutput } from './LightsOutput.tsx'
import { useLights } from './useLights.ts'

/** The lamps, what they show, and where it goes. */
export function LightsPanel({ onChosen }: { onChosen: () => void }) {
  const t = useMessages()
  const lights = useLights()
  // A list without a value yet counts as empty, so its "none yet" text shows until the value is
  // there.
  const lists = {
    fixtures: useValue(lights.fixtures) ?? [],
    scenes: useValue(lights.scenes) ?? [],
    chases: useValue(lights.chases) ?? [],
  }
  // Wraps a create function into a click handler. The parent is told only after the creation has
  // finished; if it fails, onChosen is not called.
  const add = (create: () => Promise<unknown>) => async () => {
    await create()
    onChosen()
  }
  // Names left empty get a placeholder here, so the rows below receive a text that can be shown
  // and spoken. For a fixture at address 1 with 4 channels, endOf is 5 and the detail reads 1–4. A
  // scene's fade of null gives no detail, whereas a fade of 0 does read "0 ms fade". A chase of 4
  // steps at 500 ms reads "4 × 500 ms", and one without steps has no detail.
  return (
    <div className={css.panel}>
      {useValue(lights.isBroken) && (
        <Banner tone="warning">
          {t('DMX output is not reaching the network — the system is refusing every packet.')}
        </Banner>
      )}
      <Lights
        kind="fixture"
        title={t('Fixtures')}
        none={t('No fixtures yet — tap + to add one.')}
        rows={lists.fixtures.map((fixture) => ({
          id: fixture.id,
          name: fixture.name || t('(unnamed fixture)'),
          detail: t('U{universe} · Ch {firstChannel}–{lastChannel}', {
            universe: fixture.universe,
            firstChannel: fixture.baseAddress,
            lastChannel: endOf(fixture) - 1,
          }),
        }))}
        onAdd={add(lights.addFixture)}
        onChosen={onChosen}
      />
      <Lights
        kind="scene"
        title={t('Scenes')}
        none={t('No scenes yet — tap + to add one.')}
        rows={lists.scenes.map(({ id, name, fadeInMs }) => ({
          id,
          name: name || t('(unnamed scene)'),
          detail: fadeInMs === null ? undefined : t('{milliseconds} ms fade', { milliseconds: fadeInMs }),
        }))}
        onAdd={add(lights.addScene)}
        onChosen={onChosen}
      />
      <Lights
        kind="chase"
        title={t('Chases')}
        none={t('No chases yet — tap + to add one.')}
        rows={lists.chases.map(({ id, name, steps, stepTimeMs }) => ({
          id,
          name: name || t('(unnamed chase)'),
          detail: steps.length > 0 ? `${steps.length} × ${stepTimeMs} ms` : undefined,
        }))}
        onAdd={add(lights.addChase)}
        onChosen={onChosen}
      />
      <LightsOutput />
    </div>
  )
}

type LightsProps = {
  kind: LightKind
  title: string
  none: string
  /**
   * The name is the one to display, with any placeholder already filled in; detail is undefined
   * where there is nothing to add.
   */
  rows: readonly { readonly id: string; readonly name: string; readonly detail: string | undefined }[]
  onAdd(): void
  onChosen(): void
}

function Lights({ kind, title, none, rows, onAdd, onChosen }: LightsProps) {
  const t = useMessages()
  const { chosen, choose, deleteLight } = useLights()
  // The selection is one signal for all three lists, so choosing a scene clears the mark on a
  // fixture.
  const shown = useValue(chosen)
  return (
    <Section
      title={title}
      actions={<IconButton icon={Plus} label={`${t('Add')}: ${title}`} onClick={onAdd} />}
    >
      {rows.length === 0 && <p className={css.none}>{none}</p>}
      {rows.map(({ id, name, detail }) => (
        <ListRow
          key={id}
          title={name}
          detail={detail}
          selected={shown?.id === id}
          onPress={() => {
            // The choice is stored first, so that whatever the parent does in onChosen already
            // finds the new light chosen.
            choose(kind, id)
            onChosen()
          }}
          trailing={
            <IconButton
              icon={Trash2}
              label={`${t('Delete', 'general')}: ${name}`}
              onClick={() => deleteLight(kind, id, name)}
            />
          }
        />
      ))}
    </Section>
  )
}
