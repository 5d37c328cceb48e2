/*
 * Lists the recording's loop regions in their stored order, each in a row of its own, with a
 * button to add another. Rows are keyed by region id, so what is being typed in one stays with its
 * region when others are added or removed.
 */
import Plus from 'lucide-react/icons/plus'
import { useValue } from '../../bridge/page/useValue.ts'
import { useMessages } from '../../l10n/page/useMessages.ts'
import type { MediaLink } from '../../song/model/mediaLink.ts'
import { Button } from '../../ui/page/Button.tsx'
import { Section } from '../../ui/page/Section.tsx'
import type { AudioEdit } from './createAudioEdit.ts'
import { LoopRegionRow } from './LoopRegionRow.tsx'

/** The parts of a recording that a musician repeats until they sit. */
export function LoopRegions({ edit, link }: { readonly edit: AudioEdit; readonly link: MediaLink }) {
  const t = useMessages()
  // Compared with each row's id, so at most one region shows as looped as long as ids are unique;
  // null marks none.
  const loopedRegionId = useValue(edit.loopedRegionId)
  return (
    <Section
      title={t('Loop regions')}
      actions={
        <Button look="quiet" icon={Plus} onClick={edit.addRegion}>
          {t('Add region')}
        </Button>
      }
    >
      {link.regions.map((region, index) => (
        <LoopRegionRow
          key={region.id}
          number={index + 1}
          region={region}
          longest={link.sourceDuration}
          isLooped={region.id === loopedRegionId}
          onChange={edit.changeRegion}
          onRemove={() => edit.removeRegion(region.id)}
          onToggleLoop={() => edit.toggleLoop(region)}
        />
      ))}
    </Section>
  )
}
