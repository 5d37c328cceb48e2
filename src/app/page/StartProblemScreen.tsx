/*
 * Fills the window after a failed start, says what went wrong and offers another attempt. The name
 * of the problem picks the title and the details, and `attempt` follows the button. A successful
 * attempt loads the whole page again, so nothing here has to lead on to the normal screens.
 */
import Unplug from 'lucide-react/icons/unplug'
import { useState } from 'react'
import { useMessages } from '../../l10n/page/useMessages.ts'
import { Button } from '../../ui/page/Button.tsx'
import { EmptyStatePanel } from '../../ui/page/EmptyStatePanel.tsx'
import type { StartProblem } from '../core/startProblem.ts'
import { describeUnreachableLibrary } from '../model/describeUnreachableLibrary.ts'
import css from './StartProblemScreen.module.css'

type Props = {
  problem: StartProblem
  /** Tells whether the core runs now. */
  startAgain(): Promise<boolean>
}

/** In the place of everything else, when the core could not start. */
export function StartProblemScreen({ problem, startAgain }: Props) {
  const t = useMessages()
  const [attempt, setAttempt] = useState<'none' | 'running' | 'failed'>('none')
  // Any problem with another name gets the general title, and its `message` where these two show
  // the path of the library.
  const isUnreachable = problem.name === 'LibraryUnreachableError'
  const isNewer = problem.name === 'NewerLibraryError'
  const title = isUnreachable
    ? t("Your library isn't reachable")
    : isNewer
      ? t('A newer version of Versaloom made this library')
      : t('Something went wrong. Please try again.')

  const tryAgain = async () => {
    // This also clears an earlier `failed`, so the alert goes away during the attempt and is
    // inserted anew if that fails too.
    setAttempt('running')
    // A rejected call counts like `false`. Without the `catch`, the state would stay at `running`
    // and the button busy.
    if (await startAgain().catch(() => false)) location.reload()
    else setAttempt('failed')
  }

  return (
    <main className={css.screen}>
      <EmptyStatePanel
        icon={Unplug}
        title={title}
        message={
          <>
            {isUnreachable && (
              <>
                {describeUnreachableLibrary(t, problem)}
                <span className={css.calm}>{t("Versaloom hasn't changed anything in it.")}</span>
              </>
            )}
            {isNewer && t('Install that version here to open it. Nothing in it was changed.')}
            <span className={css.place}>{isUnreachable || isNewer ? problem.path : problem.message}</span>
          </>
        }
      >
        <Button look="primary" busy={attempt === 'running'} onClick={tryAgain}>
          {t('Try again', 'start-up')}
        </Button>
        {attempt === 'failed' && isUnreachable && <p role="alert">{t('Still not reachable.')}</p>}
      </EmptyStatePanel>
    </main>
  )
}
