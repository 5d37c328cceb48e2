/*
 * Offers four switches for what a song sheet shows: verse labels, numbered sections, comments and
 * spacing. Each is tied by name to one preference, and the page passes on no values itself. The
 * drawing of the sheet happens elsewhere.
 */
import { useMessages } from '../../l10n/page/useMessages.ts'
import { PreferenceSwitch } from '../../state/page/PreferenceSwitch.tsx'

/** What every song shows, on the screen and on paper. */
export function SongSheetPage() {
  // The defaults that the help texts mention are not set on this page, so a changed default needs
  // its text changed as well. By its help text, numbering applies to verses only while their label
  // is shown too, but the two switches are independent here: neither disables the other or alters
  // its value.
  const t = useMessages()
  return (
    <>
      <PreferenceSwitch
        name="showVerseLabel"
        label={t('Show "Verse" section label')}
        help={t(
          'Off (default): verse sections have no label — the most common section type stays visually quiet. On: shows a VERSE label above each verse, matching the CHORUS and BRIDGE labels.',
        )}
      />
      <PreferenceSwitch
        name="numberSectionLabels"
        label={t('Number repeated sections')}
        help={t(
          'Off (default): every verse just reads "VERSE", every chorus "CHORUS". On: when a section type appears more than once it is numbered — VERSE 1, VERSE 2, CHORUS 1, CHORUS 2. A section type that appears only once stays unnumbered. (Verses are only numbered when "Show Verse label" is also on.)',
        )}
      />
      <PreferenceSwitch
        name="showHashComments"
        label={t('Show #comments in render view and PDF')}
        help={t(
          'Off (default): lines that start with # are editor comments — visible only while editing, never in the render view or exported PDF. On: show them as comments in the render view and PDF.',
        )}
      />
      <PreferenceSwitch
        name="sourceDrivenSpacing"
        label={t('Spacing follows the song source')}
        help={t(
          'On (default): the vertical space between verses, choruses, bridges and other sections comes only from the blank lines in the song — render view and PDF match exactly. Off: the app adds its own automatic spacing between sections (the previous behaviour).',
        )}
      />
    </>
  )
}
