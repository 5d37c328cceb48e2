import { memo, useEffect, useRef } from 'react'
import { useValue } from '../../bridge/page/useValue.ts'
import { useMessages } from '../../l10n/page/useMessages.ts'
import { useHasRoom } from '../../ui/page/useHasRoom.ts'
import { EditSongButton } from './EditSongButton.tsx'
import { KeyControls } from './KeyControls.tsx'
import css from './SongHeader.module.css'
import { SongToolButtons } from './SongToolButtons.tsx'
import { useSongEditing } from './useSongEditing.ts'
import { useSongScreen } from './useSongScreen.ts'
import { useSongTools } from './useSongTools.ts'

/** In rem: a title that can be read, with the key and the pencil; and what each further button takes. */
const roomForTitle = 22
const roomForButton = 2.75

type Props = {
  /** The song can be read, but not changed. */
  isInTrash: boolean
}

/** The name of the open song, and what can be done with it. Of another song only the name is drawn at once. */
export const SongHeader = memo(function SongHeader({ isInTrash }: Props) {
  const header = useRef<HTMLElement>(null)
  const editing = useSongEditing()
  const { length } = useValue(useSongTools().songTools).filter(({ onlyInMenu }) => !onlyInMenu)
  const isNarrow = !useHasRoom(header, roomForTitle + length * roomForButton)
  // A button that opens a panel beside the song may lose its own room to it, and the keyboard its place.
  const hasKeyboard = useRef(false)
  useEffect(() => {
    if (isNarrow && hasKeyboard.current && document.activeElement === document.body)
      header.current!.querySelector<HTMLElement>(':scope > :last-child')!.focus()
  }, [isNarrow])
  return (
    // biome-ignore lint/a11y/noStaticElementInteractions: it listens for its buttons
    <header
      ref={header}
      className={css.header}
      onFocus={({ target }) => {
        hasKeyboard.current = target.matches(':focus-visible')
      }}
      onBlur={() => {
        hasKeyboard.current = false
      }}
    >
      <SongTitle isInTrash={isInTrash} />
      {!isInTrash && <KeyControls isNarrow={isNarrow} />}
      {!isInTrash && editing && <EditSongButton editing={editing} />}
      <SongToolButtons isNarrow={isNarrow} />
    </header>
  )
})

function SongTitle({ isInTrash }: Props) {
  const t = useMessages()
  const title = useValue(useSongScreen().openSong)?.title ?? ''
  return (
    <h1 className={css.title} dir="auto">
      {isInTrash ? t('In trash: {title}', { title }) : title}
    </h1>
  )
}
