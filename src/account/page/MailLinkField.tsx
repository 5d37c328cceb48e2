/*
 * Takes a pasted link and gives it to the account's openAuthLink. Submitting the form starts the
 * run, which keeps the button busy until the answer is there.
 */
import { type FormEvent, useState } from 'react'
import { useMessages } from '../../l10n/page/useMessages.ts'
import { Button } from '../../ui/page/Button.tsx'
import { TextField } from '../../ui/page/TextField.tsx'
import { useRunning } from '../../ui/page/useRunning.ts'
import css from './AccountPage.module.css'
import { useAccount } from './useAccount.ts'

/** For a link that did not open the app by itself. */
export function MailLinkField({ onOpened }: { onOpened?(): void }) {
  const t = useMessages()
  const { openAuthLink } = useAccount()
  const [link, setLink] = useState('')
  const [isOpening, open] = useRunning(async () => {
    // When the link was not accepted, the text stays in the field to be corrected, and onOpened is
    // not called.
    if (!(await openAuthLink(link))) return
    setLink('')
    onOpened?.()
  })
  const submit = (event: FormEvent) => {
    // Without this the browser would send the form itself and load the page anew.
    event.preventDefault()
    if (link.trim()) void open()
  }
  return (
    <form className={css.form} onSubmit={submit}>
      <TextField
        label={t('Link from an email')}
        help={t('If the link in an email does not open Versaloom, copy it and paste it here.')}
        value={link}
        onChange={setLink}
        spellCheck={false}
        autoCapitalize="none"
      />
      <div className={css.buttons}>
        <Button type="submit" busy={isOpening} disabled={!link.trim()}>
          {t('Open link')}
        </Button>
      </div>
    </form>
  )
}
