/*
 * Puts together the ways to report a problem, the sharing switches, the log level and the button
 * that clears the log. The level decides whether LogAreas is shown: it appears at "advanced" and
 * is absent at "none" and "basic".
 */
import Trash2 from 'lucide-react/icons/trash-2'
import { useMessages } from '../../l10n/page/useMessages.ts'
import { PreferenceSelect } from '../../state/page/PreferenceSelect.tsx'
import { usePreference } from '../../state/page/usePreference.ts'
import { ReportProblemButton } from '../../support/page/ReportProblemButton.tsx'
import { SharingSwitches } from '../../support/page/SharingSwitches.tsx'
import { Button } from '../../ui/page/Button.tsx'
import { LogAreas } from './LogAreas.tsx'
import { useAppMaintenance } from './useAppMaintenance.ts'

/** For when something goes wrong: how to tell it, and what the app writes down for those who help. */
export function LogPage() {
  // The second argument of t tells apart equal words with different uses: "None" is a log level
  // here and a choice of areas in LogAreas, and the two can be translated differently.
  const t = useMessages()
  const { clearLog } = useAppMaintenance()
  return (
    <>
      <ReportProblemButton />
      <SharingSwitches />
      <PreferenceSelect
        name="syncDebugLogLevel"
        label={t('App debug log level')}
        help={t(
          'Technical notes for those who help when something goes wrong. They hold no lyrics and nothing else that is private. Leave it at None unless support asks for more.',
        )}
        options={[
          { value: 'none', label: t('None', 'log level') },
          { value: 'basic', label: t('Basic', 'log level') },
          { value: 'advanced', label: t('Advanced', 'log level') },
        ]}
      />
      {usePreference('syncDebugLogLevel') === 'advanced' && <LogAreas />}
      <Button icon={Trash2} onClick={clearLog}>
        {t('Clear log')}
      </Button>
    </>
  )
}
