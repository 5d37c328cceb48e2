/*
 * Lets the musician choose how a song moves on in theater mode. Each mode has a pair of texts, a
 * label and an explanation. The select lists the labels in the order of `theaterAdvanceModes` and
 * shows the explanation of the mode now set, so the help changes with the choice.
 */
import { useMessages } from '../../l10n/page/useMessages.ts'
import { PreferenceSelect } from '../../state/page/PreferenceSelect.tsx'
import { usePreference } from '../../state/page/usePreference.ts'
import { theaterAdvanceModes } from '../model/theaterAdvanceMode.ts'

/** How songs move on while they play. */
export function AdvanceModeChoice() {
  const t = useMessages()
  // Each mode in `theaterAdvanceModes` needs a key here, since the options look up their labels by
  // it. `as const` keeps the pairs as tuples, label first.
  const modes = {
    autoscroll: [
      t('Continuous autoscroll'),
      t('During playback the song scrolls smoothly from top to bottom over its playback duration.'),
    ],
    autoPageTurn: [
      t('Automatic page-turn'),
      t(
        'During playback the song holds still and turns a full page at a time, splitting the playback duration evenly across pages.',
      ),
    ],
    manualPageTurn: [
      t('Manual page-turn'),
      t(
        'The song turns a full page at a time, only on your input — keyboard, on-screen arrows, screen double-tap, footswitch, or MIDI.',
      ),
    ],
    manualHalfPageTurn: [
      t('Manual 1/2 page-turn'),
      t(
        'The song turns half a page at a time, only on your input — keyboard, on-screen arrows, screen double-tap, footswitch, or MIDI. The bottom half of the previous view stays in sight after each turn.',
      ),
    ],
  } as const
  return (
    <PreferenceSelect
      name="theaterAdvanceMode"
      label={t('Advance mode')}
      help={modes[usePreference('theaterAdvanceMode')][1]}
      options={theaterAdvanceModes.map((value) => ({ value, label: modes[value][0] }))}
    />
  )
}
