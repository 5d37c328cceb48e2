/*
 * Shows the cue bound to a song of a setlist as a button that opens the choice of another. The
 * stored reference is parsed, then looked up among the scenes or chases for its name. The row,
 * with its subscriptions to both lists, exists only while lights are offered.
 */
import CircleAlert from 'lucide-react/icons/circle-alert'
import Lightbulb from 'lucide-react/icons/lightbulb'
import { useValue } from '../../bridge/page/useValue.ts'
import type { Messages } from '../../l10n/model/messages.ts'
import { useMessages } from '../../l10n/page/useMessages.ts'
import { Button } from '../../ui/page/Button.tsx'
import { SettingRow } from '../../ui/page/SettingRow.tsx'
import { type DmxCue, parseDmxCue } from '../model/dmxCue.ts'
import { useLights } from './useLights.ts'

type Props = {
  entry: { readonly id: string; readonly dmxCueRef: string | null }
  mayEdit: boolean
}

/** Among the details of a setlist's song: what the lights do when it begins. */
export const EntryCue = (props: Props) => (useValue(useLights().isOffered) ? <CueRow {...props} /> : null)

function CueRow({ entry, mayEdit }: Props) {
  const t = useMessages()
  const { scenes, chases, pickEntryCue } = useLights()
  const cue = parseDmxCue(entry.dmxCueRef)
  const [allScenes, allChases] = [useValue(scenes), useValue(chases)]
  // Without a cue this falls to the chases, which does no harm: `name` stays undefined and the
  // button reads "(none)".
  const all = cue?.kind === 'scene' ? allScenes : allChases
  const name = cue && all?.find(({ id }) => id === cue.id)?.name
  // A cue is missing only once its list is there and lacks the id. A scene whose name is empty is
  // found, because '' is not undefined, and shows as "(unnamed)" instead.
  const isMissing = cue !== undefined && all !== undefined && name === undefined
  return (
    <SettingRow label={t('DMX cue')}>
      <Button
        icon={isMissing ? CircleAlert : Lightbulb}
        disabled={!mayEdit}
        onClick={() => pickEntryCue(entry.id, cue)}
      >
        {isMissing ? t('(missing cue)') : cueText(t, cue, name)}
      </Button>
    </SettingRow>
  )
}

/**
 * The caller deals with missing cues first, so this text covers only no cue, a named one and an
 * unnamed one.
 */
function cueText(t: Messages, cue: DmxCue | undefined, name = ''): string {
  if (!cue) return t('(none)')
  const shown = name || t('(unnamed)')
  return cue.kind === 'scene'
    ? t('Scene: {sceneName}', { sceneName: shown })
    : t('Chase: {chaseName}', { chaseName: shown })
}
