/*
 * Shows the editor for whatever light is chosen, or an invitation to add one, above a bar of stage
 * buttons. The choice is shared through useLights, so a selection made elsewhere in the app
 * appears here without a prop. Preview depends on a chosen scene, Run and Stop on a chosen chase,
 * while Blackout is there in every state.
 */
import Lightbulb from 'lucide-react/icons/lightbulb'
import LightbulbOff from 'lucide-react/icons/lightbulb-off'
import Play from 'lucide-react/icons/play'
import Square from 'lucide-react/icons/square'
import { useValue } from '../../bridge/page/useValue.ts'
import { useMessages } from '../../l10n/page/useMessages.ts'
import { Button } from '../../ui/page/Button.tsx'
import { EmptyStatePanel } from '../../ui/page/EmptyStatePanel.tsx'
import { TitledScreen } from '../../ui/page/TitledScreen.tsx'
import { ChaseEditor } from './ChaseEditor.tsx'
import { FixtureEditor } from './FixtureEditor.tsx'
import css from './LightsPage.module.css'
import { SceneEditor } from './SceneEditor.tsx'
import { useLights } from './useLights.ts'

/** What was chosen of the lights. What is pressed on stage lies at the lower edge, where a thumb is. */
export function LightsPage() {
  const t = useMessages()
  const lights = useLights()
  const chosen = useValue(lights.chosen)
  // The chosen id is looked up in all three lists without regard to its kind, so ids must differ
  // across fixtures, scenes and chases, or two editors would appear together. A list that has no
  // value yet, or no longer holds the id, yields undefined, and the page falls back to the empty
  // panel.
  const fixture = useValue(lights.fixtures)?.find(({ id }) => id === chosen?.id)
  const scene = useValue(lights.scenes)?.find(({ id }) => id === chosen?.id)
  const chase = useValue(lights.chases)?.find(({ id }) => id === chosen?.id)
  // The editors are keyed by id, so choosing another light of the same kind mounts a fresh editor
  // and no half-typed entry is carried over from the previous one. A chase with no steps cannot be
  // run, yet its Stop button stays usable.
  return (
    <TitledScreen
      title={fixture ? t('Fixture') : scene ? t('Scene') : chase ? t('Chase') : t('DMX lighting')}
    >
      <div className={css.body}>
        {fixture && <FixtureEditor key={fixture.id} fixture={fixture} />}
        {scene && <SceneEditor key={scene.id} scene={scene} />}
        {chase && <ChaseEditor key={chase.id} chase={chase} />}
        {!fixture && !scene && !chase && (
          <EmptyStatePanel
            icon={Lightbulb}
            title={t('Build your rig')}
            message={t('Add a fixture, scene, or chase from the sidebar to start editing.')}
          />
        )}
      </div>
      <footer className={css.bar}>
        {scene && (
          <Button look="primary" icon={Play} onClick={() => lights.showScene(scene.id)}>
            {t('Preview', 'lighting')}
          </Button>
        )}
        {chase && (
          <>
            <Button
              look="primary"
              icon={Play}
              disabled={chase.steps.length === 0}
              onClick={() => lights.playChase(chase.id)}
            >
              {t('Run')}
            </Button>
            <Button icon={Square} onClick={lights.stopChase}>
              {t('Stop', 'general')}
            </Button>
          </>
        )}
        <Button icon={LightbulbOff} onClick={lights.blackout}>
          {t('Blackout')}
        </Button>
      </footer>
    </TitledScreen>
  )
}
