/*
 * Draws two switches for how setlists are played, each bound directly to a stored preference, with
 * no local state and no separate save step.
 */
import { useMessages } from '../../l10n/page/useMessages.ts'
import { usePagePreferences, usePreference } from '../../state/page/usePreference.ts'
import { SwitchRow } from '../../ui/page/SwitchRow.tsx'

/** How setlists are played. */
export function SetlistsPage() {
  const t = useMessages()
  // Takes an object with just the preferences that change, so each switch passes its own key and
  // leaves the other alone. The new value comes back through `usePreference`, which is what moves
  // the switch.
  const { changePreferences } = usePagePreferences()
  return (
    <div>
      <SwitchRow
        label={t('Loop setlist', 'full')}
        help={t(
          'When on, stepping past the last song in a setlist wraps back to the first (and stepping before the first wraps to the last). When off, stepping stops at the ends.',
        )}
        checked={usePreference('loopSetlist')}
        onChange={(loopSetlist) => changePreferences({ loopSetlist })}
      />
      <SwitchRow
        label={t('Starting a setlist enters theater mode')}
        help={t(
          'Whether starting a set is one gesture or two. Only the Start Setlist gesture is affected — the theater button, the menu and the shortcut still work on their own.',
        )}
        checked={usePreference('startSetlistEntersTheater')}
        onChange={(startSetlistEntersTheater) => changePreferences({ startSetlistEntersTheater })}
      />
    </div>
  )
}
