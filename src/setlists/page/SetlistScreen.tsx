/*
 * Shows the selected setlist and, beside it or in its place, the library songs to add.
 * `SetlistAndPicker` measures the room and settles where the picker goes; `SetlistContent` is told
 * whether it is shown and asks for changes through a callback. Whether the picker is open has two
 * sources: a stored preference in the wide layout, and local state tied to one setlist in the
 * narrow one. The entry selection belongs to `SetlistContent`, where it swaps the actions for the
 * selection bar.
 */
import ListMusic from 'lucide-react/icons/list-music'
import ListPlus from 'lucide-react/icons/list-plus'
import Play from 'lucide-react/icons/play'
import Plus from 'lucide-react/icons/plus'
import { useRef, useState } from 'react'
import { useValue } from '../../bridge/page/useValue.ts'
import { useMessages } from '../../l10n/page/useMessages.ts'
import type { SongSelection } from '../../library/model/songSelection.ts'
import { usePagePreferences, usePreference } from '../../state/page/usePreference.ts'
import { AdaptiveActionBar } from '../../ui/page/AdaptiveActionBar.tsx'
import { Button } from '../../ui/page/Button.tsx'
import { EmptyStatePanel } from '../../ui/page/EmptyStatePanel.tsx'
import { ResizableSplitPane } from '../../ui/page/ResizableSplitPane.tsx'
import { useHasRoom } from '../../ui/page/useHasRoom.ts'
import { useLayer } from '../../ui/page/useLayer.ts'
import type { SetlistRow } from '../model/setlistRow.ts'
import { EntrySelectionBar } from './EntrySelectionBar.tsx'
import { SetlistEntries } from './SetlistEntries.tsx'
import { SetlistHeader } from './SetlistHeader.tsx'
import css from './SetlistScreen.module.css'
import { SongPicker } from './SongPicker.tsx'
import { useSetlists } from './useSetlists.ts'
import { useSetlistTools } from './useSetlistTools.ts'

/** Below this, in rem, the setlist and the songs to pick don't fit beside each other. */
const roomForBoth = 34

/** The selected setlist, and the songs that can be added to it. */
export function SetlistScreen() {
  const t = useMessages()
  const { currentSetlist, createSetlist } = useSetlists()
  // Undefined when nothing is chosen, and also when the chosen setlist goes to the trash or is no
  // longer in the list, so the empty state comes back by itself.
  const setlist = useValue(currentSetlist)
  return setlist ? (
    <SetlistAndPicker setlist={setlist} />
  ) : (
    <EmptyStatePanel icon={ListMusic} title={t('Select a setlist or create a new one.')}>
      <Button icon={Plus} onClick={createSetlist}>
        {t('New Setlist')}
      </Button>
    </EmptyStatePanel>
  )
}

function SetlistAndPicker({ setlist }: { setlist: SetlistRow }) {
  const t = useMessages()
  const { changePreferences } = usePagePreferences()
  const screen = useRef<HTMLDivElement>(null)
  const isNarrow = !useHasRoom(screen, roomForBoth)
  const pickerVisible = usePreference('setlistPickerVisible')
  const share = usePreference('setlistSplitFraction')
  // On a phone the songs take the place of the setlist, and only when they are asked for.
  const [pickingFor, setPickingFor] = useState<string>()
  // In the narrow layout this leaves the stored preference alone, so closing the picker on a small
  // screen doesn't close it in the wide layout too.
  const showPicker = (shown: boolean) =>
    isNarrow
      ? setPickingFor(shown ? setlist.id : undefined)
      : changePreferences({ setlistPickerVisible: shown })

  // `onDone` makes the picker draw its own title and Done button. It needs them only where it
  // covers the setlist, whose own button for hiding the songs is then out of reach.
  const picker = setlist.mayEdit && (
    <SongPicker setlist={setlist} onDone={isNarrow ? () => showPicker(false) : undefined} />
  )
  // Comparing ids closes the narrow picker on a switch without any reset: opened for setlist "a",
  // it isn't shown once "b" is selected.
  const isPickerShown = setlist.mayEdit && (isNarrow ? pickingFor === setlist.id : pickerVisible)
  // Counts as a layer only while it covers the setlist. Beside the setlist it is an ordinary pane,
  // with nothing to dismiss.
  useLayer(isNarrow && isPickerShown, () => setPickingFor(undefined), 'screen')
  // Not rendered while the narrow picker stands in its place, so an entry selection made before
  // opening the picker is gone afterwards.
  const content = <SetlistContent setlist={setlist} isPickerShown={isPickerShown} onShowPicker={showPicker} />
  return (
    <div ref={screen} className={css.screen}>
      <ResizableSplitPane
        label={t('Drag to give the setlist or the song library more room')}
        first={isNarrow && isPickerShown ? picker : content}
        second={!isNarrow && isPickerShown ? picker : null}
        share={share}
        onShareChange={(setlistSplitFraction) => changePreferences({ setlistSplitFraction })}
      />
    </div>
  )
}

type ContentProps = {
  setlist: SetlistRow
  isPickerShown: boolean
  onShowPicker(shown: boolean): void
}

function SetlistContent({ setlist, isPickerShown, onShowPicker }: ContentProps) {
  const t = useMessages()
  const { startSetlistPerformance, entries } = useSetlists()
  // Entries that haven't arrived yet count as an empty list for the selection bar.
  const list = useValue(entries) ?? []
  const { setlistTools } = useSetlistTools()
  const [selection, setSelection] = useState<SongSelection>()
  const [shownId, setShownId] = useState(setlist.id)
  // This component has no key, so its selection would outlive a switch to another setlist. Setting
  // state during render makes React start over before drawing the children, and the new setlist
  // never appears with the old selection. `shownId` has to change here too, or the condition would
  // stay true and render without end.
  if (shownId !== setlist.id) {
    setShownId(setlist.id)
    setSelection(undefined)
  }
  // While entries are selected, dismissing this layer clears the selection, which brings the usual
  // actions back.
  useLayer(selection !== undefined, () => setSelection(undefined), 'panel')
  // The header and the entries are keyed by the setlist id, so any state of their own starts
  // afresh with another setlist.
  return (
    <div className={css.setlist}>
      <SetlistHeader key={setlist.id} setlist={setlist} />
      <div className={css.songs}>
        <SetlistEntries
          key={setlist.id}
          setlist={setlist}
          selection={selection}
          onSelect={setSelection}
          onAddSongs={setlist.mayEdit && !isPickerShown ? () => onShowPicker(true) : undefined}
        />
      </div>
      <div className={css.actions}>
        {selection ? (
          <EntrySelectionBar
            setlistId={setlist.id}
            selection={selection}
            listed={list}
            onSelect={setSelection}
          />
        ) : (
          <>
            <AdaptiveActionBar
              actions={[
                ...(setlist.mayEdit
                  ? [
                      {
                        icon: ListPlus,
                        label: isPickerShown ? t('Hide songs') : t('Add songs'),
                        // Hands over the wanted state, not a toggle; the parent decides where to
                        // keep it.
                        onPress: () => onShowPicker(!isPickerShown),
                      },
                    ]
                  : []),
                ...setlistTools.map(({ icon, label, run }) => ({
                  icon,
                  label: label(t),
                  onPress: () => run(setlist),
                })),
              ]}
            />
            <Button look="primary" icon={Play} onClick={() => startSetlistPerformance(setlist.id)}>
              {t('Start Setlist')}
            </Button>
          </>
        )}
      </div>
    </div>
  )
}
