/*
 * Asks which scene or chase should be bound, or none, with the present choice marked. Scenes and
 * chases come from `useLights` and go through the same row builder, and pressing a row hands the
 * answer to `onAnswer`; nothing is stored here.
 */
import CircleOff from 'lucide-react/icons/circle-off'
import ListVideo from 'lucide-react/icons/list-video'
import Sun from 'lucide-react/icons/sun'
import { useValue } from '../../bridge/page/useValue.ts'
import { useMessages } from '../../l10n/page/useMessages.ts'
import { Dialog } from '../../ui/page/Dialog.tsx'
import { ListRow } from '../../ui/page/ListRow.tsx'
import { Section } from '../../ui/page/Section.tsx'
import type { DmxCue, DmxCueKind } from '../model/dmxCue.ts'
import { useLights } from './useLights.ts'

/**
 * An answer of "none" is spoken out as a word, while `current` is undefined when no cue is bound.
 */
type Props = { current: DmxCue | undefined; onAnswer(cue: DmxCue | 'none'): void }

/** What the lights do when a song of a setlist begins. */
export function CuePicker({ current, onAnswer }: Props) {
  const t = useMessages()
  const { scenes, chases } = useLights()
  // A list without a value yet counts as empty and shows the same hint. The kind is compared along
  // with the id, since an id alone does not say which of the two lists it belongs to.
  const rows = (kind: DmxCueKind, all: readonly { readonly id: string; readonly name: string }[] = []) =>
    all.map(({ id, name }) => (
      <ListRow
        key={id}
        icon={kind === 'scene' ? Sun : ListVideo}
        title={name || t('(unnamed)')}
        selected={current?.kind === kind && current.id === id}
        onPress={() => onAnswer({ kind, id })}
      />
    ))
  const [shownScenes, shownChases] = [rows('scene', useValue(scenes)), rows('chase', useValue(chases))]
  return (
    <Dialog title={t('Bind DMX cue')} leaveLabel={t('Cancel')}>
      <ListRow
        icon={CircleOff}
        title={t('None — hold previous output')}
        selected={!current}
        onPress={() => onAnswer('none')}
      />
      <Section title={t('Scenes')}>
        {shownScenes.length > 0 ? shownScenes : t('No scenes yet — build one in the DMX tab.')}
      </Section>
      <Section title={t('Chases')}>
        {shownChases.length > 0 ? shownChases : t('No chases yet — build one in the DMX tab.')}
      </Section>
    </Dialog>
  )
}
