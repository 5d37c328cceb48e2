/*
 * Walks through connecting two musicians: picking a way, then either showing a fresh code or
 * entering somebody else's. The step decides what the dialog shows. Both requests go through
 * useLatestAnswer, which holds the busy and failure state and drops answers that are no longer
 * wanted.
 */
import Keyboard from 'lucide-react/icons/keyboard'
import QrCode from 'lucide-react/icons/qr-code'
import { useRef, useState } from 'react'
import { useCore } from '../../bridge/page/core.ts'
import { useValue } from '../../bridge/page/useValue.ts'
import { useMessages } from '../../l10n/page/useMessages.ts'
import { Button } from '../../ui/page/Button.tsx'
import { CopyableTextBlock } from '../../ui/page/CopyableTextBlock.tsx'
import { Dialog } from '../../ui/page/Dialog.tsx'
import { ListRow } from '../../ui/page/ListRow.tsx'
import { Spinner } from '../../ui/page/Spinner.tsx'
import { TextField } from '../../ui/page/TextField.tsx'
import { type ConnectCode, formatCodeExpiry, shortestCode, tidyCode } from '../model/connectCode.ts'
import css from './ConnectDialog.module.css'
import { usePeople } from './usePeople.ts'

/**
 * The object is the generated code itself, so the step that shows a code can't be reached without
 * one.
 */
type Step = 'pick' | 'enter' | ConnectCode

/** Two musicians find each other by a code that one of them makes and the other enters. */
export function ConnectDialog({ onConnected }: { onConnected(name: string): void }) {
  const t = useMessages()
  const { createConnectCode, redeemConnectCode } = usePeople()
  const isLocal = useValue(useCore().account.state)?.isLocal
  const [step, setStep] = useState<Step>('pick')
  const [code, setCode] = useState('')
  const { isBusy, failure, ask, abandon } = useLatestAnswer()

  // The answer goes straight into setStep, as a ConnectCode is a step of its own. After a failure
  // the step stays at 'pick', which shows the text.
  const generate = () => ask(createConnectCode, setStep)
  const redeem = async () => {
    // The dialog has this as its submit handler in each step, so the check keeps a submit from
    // asking the server before a long enough code is entered.
    if (step !== 'enter' || code.length < shortestCode) return
    await ask(() => redeemConnectCode(code), onConnected)
  }
  return (
    <Dialog
      title={t('Connect with a musician')}
      dismissible={isBusy ? false : 'escape'}
      onSubmit={redeem}
      leaveLabel={isBusy ? undefined : t('Close')}
      actions={
        <>
          {isBusy && (
            <Button look="quiet" onClick={abandon}>
              {t('Cancel')}
            </Button>
          )}
          {step === 'enter' && (
            <Button look="primary" type="submit" busy={isBusy} disabled={code.length < shortestCode}>
              {t('Connect')}
            </Button>
          )}
        </>
      }
    >
      {step === 'pick' && (
        <>
          <ListRow
            icon={QrCode}
            title={t('Generate a code to share')}
            disabled={isBusy}
            onPress={generate}
            trailing={isBusy && <Spinner />}
          />
          <ListRow
            icon={Keyboard}
            title={t("Enter someone's code")}
            disabled={isBusy}
            onPress={() => {
              // Clears a failure left over from generating, which the text field would otherwise
              // show as its own error.
              abandon()
              setStep('enter')
            }}
          />
          {failure && (
            <p role="alert" className={css.failure}>
              {failure}
            </p>
          )}
        </>
      )}
      {step === 'enter' && (
        <TextField
          label={t('6-char code (e.g. AB23YZ)')}
          autoFocus
          autoCapitalize="characters"
          spellCheck={false}
          disabled={isBusy}
          value={code}
          onChange={(typed) => setCode(tidyCode(typed))}
          error={failure}
        />
      )}
      {typeof step === 'object' && (
        <>
          <p>{t('Your connect code')}</p>
          <CopyableTextBlock text={step.code} copyLabel={t('Copy code')} large />
          <p className={css.note}>{t('Expires {when}', { when: formatCodeExpiry(step.expiresAt) })}</p>
          <p className={css.note}>
            {isLocal
              ? t(
                  'Your account lives on this computer: only other accounts of this computer can use the code.',
                )
              : t('The code connects you with one musician. For the next one, make another.')}
          </p>
        </>
      )}
    </Dialog>
  )
}

/** An answer that comes after "Cancel", or after a later question, changes nothing. */
function useLatestAnswer() {
  // A ref and not state: after its await, a question must read the number of that moment, not the
  // one of the render that began it.
  const latest = useRef(0)
  const [isBusy, setBusy] = useState(false)
  const [failure, setFailure] = useState<string>()
  const begin = (busy: boolean) => {
    // Starting and abandoning both take a new number. If a question begins as turn 1 and "Cancel"
    // raises the number to 2, the answer finds 1 !== 2 and is dropped.
    latest.current += 1
    setBusy(busy)
    setFailure(undefined)
    return latest.current
  }
  return {
    isBusy,
    failure,
    // The request itself is not stopped, only its answer ignored, so the server may still carry it
    // out.
    abandon: () => void begin(false),
    ask: async <Result,>(
      question: () => Promise<{ result: Result; failure?: undefined } | { failure: string } | undefined>,
      use: (result: Result) => void,
    ): Promise<void> => {
      const turn = begin(true)
      const answer = await question()
      // Returns before touching the busy and failure state, as these may already belong to a later
      // question.
      if (turn !== latest.current) return
      setBusy(false)
      setFailure(answer?.failure)
      // Without any answer the busy state ends, but nothing is used and no failure shows.
      if (answer && answer.failure === undefined) use(answer.result)
    },
  }
}
