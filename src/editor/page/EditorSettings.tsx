/*
 * Shows the preferences for saving and for what the editor writes into the text. The chosen saving
 * mode decides both the help under its select and whether a select for the delay appears.
 */
import type { Messages } from '../../l10n/model/messages.ts'
import { useMessages } from '../../l10n/page/useMessages.ts'
import { PreferenceSelect } from '../../state/page/PreferenceSelect.tsx'
import { PreferenceSwitch } from '../../state/page/PreferenceSwitch.tsx'
import { usePreference } from '../../state/page/usePreference.ts'
import type { AutosaveMode } from '../model/autosaveMode.ts'

/**
 * The delays on offer. The stored one is added if it is missing, so that the select can show it:
 * with 7 stored, the list is 1, 2, 5, 7, 10, 30. The Set drops it when it is here already, and the
 * numeric sort is needed because the default one compares as text and puts 10 before 2.
 */
const autosaveSeconds = [1, 2, 5, 10, 30]

/** When song texts are saved, and what the editor writes into them. */
export function EditorSettings() {
  const t = useMessages()
  // Read here as well as in the select, so that the help and the delay follow a new choice at
  // once.
  const mode = usePreference('autosaveMode')
  const seconds = usePreference('autoSaveSeconds')
  return (
    <div>
      <PreferenceSelect
        name="autosaveMode"
        label={t('Auto-save', 'full')}
        help={explainMode(t, mode)}
        options={[
          { value: 'immediate', label: t('Save instantly') },
          { value: 'debounced', label: t('Save after a pause') },
          { value: 'off', label: t("Don't save automatically") },
        ]}
      />
      {mode === 'debounced' && (
        <PreferenceSelect
          name="autoSaveSeconds"
          label={t('Auto-save interval')}
          options={[...new Set([...autosaveSeconds, seconds])]
            .sort((a, b) => a - b)
            .map((value) => ({ value, label: t('{seconds} seconds', { seconds: value }) }))}
        />
      )}
      <PreferenceSelect
        name="chordProDirectiveStyle"
        label={t('Section markers', 'full')}
        help={t(
          'What the insert menu writes for chorus, verse and the other section pairs. Versaloom reads both spellings everywhere — this only changes what gets inserted, so you can pick whichever is easier to read.',
        )}
        options={[
          { value: 'short', label: t('Short codes (soc … eoc)') },
          { value: 'long', label: t('Long directives (start_of_chorus … end_of_chorus)') },
        ]}
      />
      <PreferenceSwitch
        name="autoRemoveFieldDirectives"
        label={t('Key, capo, transpose & play time live in their fields')}
        help={t(
          'A key, capo, transpose or play time line you type into the song text is moved into its field — the Key field, the Capo slider, the sharp/flat buttons, the play-time setting — and the line leaves the text. Exports write the line back for you. Turn this off to keep those lines in the text; the fields then edit the lines in place.',
        )}
      />
    </div>
  )
}

/**
 * Gives the help for the current mode. It takes the messages as an argument because it is a plain
 * function, not a component or hook that could call useMessages itself.
 */
function explainMode(t: Messages, mode: AutosaveMode) {
  if (mode === 'immediate') return t('Every change is written to disk and queued for sync as you type.')
  // "Below" in this text counts on the delay select, which is rendered under the same condition;
  // change both together.
  if (mode === 'debounced') {
    return t('Changes are written a short while after you stop typing. Pick the delay below.')
  }
  // What remains is 'off'. There is no check for it, so a mode added later would get this text too
  // until it has a branch of its own.
  return t(
    "Changes stay in memory until you save them yourself with Cmd/Ctrl+S or the Save action. A dot marks songs with unsaved changes. When you close the app or switch to another song, you'll be asked to Save, Don't Save, or Cancel. On phones and tablets, unsaved changes are saved automatically when the app goes to the background — but a crash while you are editing can still lose them.",
  )
}
