/*
 * Offers the two preferences that decide where sticky notes are pinned and whether they show
 * outside theater mode.
 */
import { useMessages } from '../../l10n/page/useMessages.ts'
import { PreferenceSelect } from '../../state/page/PreferenceSelect.tsx'
import { PreferenceSwitch } from '../../state/page/PreferenceSwitch.tsx'
import { usePreference } from '../../state/page/usePreference.ts'

/** Where all sticky notes show. */
export function NotePreferences() {
  const t = useMessages()
  // Read here just to choose the help text, which therefore follows the selection. The select
  // itself is given the preference's name and neither a value nor a handler. Any mode other than
  // 'songSheet' gets the text for the screen.
  const isOnSong = usePreference('stickyNotePinMode') === 'songSheet'
  return (
    <>
      <PreferenceSelect
        name="stickyNotePinMode"
        label={t('Pin sticky notes to')}
        help={
          isOnSong
            ? t(
                'Notes are attached to the song sheet and scroll with it, disappearing off the top once you scroll past them. Setlist notes always stay pinned to the screen.',
              )
            : t(
                'Notes stay fixed at the same spot on screen while the song scrolls underneath them (default).',
              )
        }
        options={[
          { value: 'screen', label: t('Screen') },
          { value: 'songSheet', label: t('Song sheet') },
        ]}
      />
      <PreferenceSwitch name="showStickyNotesOutsideTheater" label={t('Show sticky notes in normal view')} />
    </>
  )
}
