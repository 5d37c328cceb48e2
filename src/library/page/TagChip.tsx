/*
 * Shows a tag as a chip with its colour and, if allowed, a button that deletes it. The mark
 * decides two things at once: a chip with one counts as selected, and the mark takes the place of
 * the coloured dot. Pressing is left to the caller, whereas deleting goes straight to the song
 * actions.
 */
import X from 'lucide-react/icons/x'
import type { ComponentProps } from 'react'
import { useMessages } from '../../l10n/page/useMessages.ts'
import { cssColor, parseHexColor } from '../../ui/model/color.ts'
import { Chip } from '../../ui/page/Chip.tsx'
import { IconButton } from '../../ui/page/IconButton.tsx'
import css from './TagChip.module.css'
import { useSongActions } from './useSongActions.ts'

type Props = Pick<ComponentProps<typeof Chip>, 'mark' | 'disabled' | 'onPress'> & {
  tag: { readonly id: string; readonly name: string; readonly color: string | null }
  isDeletable: boolean
}

/** A tag in a dialog, where it can be deleted too. */
export function TagChip({ tag, mark, disabled, onPress, isDeletable }: Props) {
  const t = useMessages()
  const { deleteTag } = useSongActions()
  // A null here means no dot is drawn; the tag's name still shows.
  const color = parseHexColor(tag.color ?? '')
  return (
    <span className={css.tag}>
      <Chip selected={mark !== undefined} mark={mark} disabled={disabled} onPress={onPress}>
        {color !== null && !mark && <span className={css.dot} style={{ background: cssColor(color) }} />}
        <bdi>{tag.name}</bdi>
      </Chip>
      {isDeletable && (
        <IconButton
          icon={X}
          label={t('Delete tag “{name}”', { name: tag.name })}
          disabled={disabled}
          onClick={() => deleteTag(tag)}
        />
      )}
    </span>
  )
}
