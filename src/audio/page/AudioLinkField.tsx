/*
 * Takes a web address from the user and has the recording behind it downloaded. The typed text
 * lives in this component, while progress, error and recent links are observed from the edit, so
 * they outlast the field. Enter and the button run the same fetch, and `onDone` is called only
 * when it succeeds. A press on a recent link merely fills in the text; the download still has to
 * be started.
 */
import Download from 'lucide-react/icons/download'
import ExternalLink from 'lucide-react/icons/external-link'
import History from 'lucide-react/icons/history'
import X from 'lucide-react/icons/x'
import { useState } from 'react'
import { useValue } from '../../bridge/page/useValue.ts'
import { useMessages } from '../../l10n/page/useMessages.ts'
import { Banner } from '../../ui/page/Banner.tsx'
import { Button } from '../../ui/page/Button.tsx'
import { IconButton } from '../../ui/page/IconButton.tsx'
import { ListRow } from '../../ui/page/ListRow.tsx'
import { Section } from '../../ui/page/Section.tsx'
import { TextField } from '../../ui/page/TextField.tsx'
import { parseWebAddress } from '../model/audioLink.ts'
import type { AudioEdit } from './createAudioEdit.ts'
import { downloadErrorText } from './downloadErrorText.ts'

type Props = { readonly edit: AudioEdit; onDone(): void }

/** Fetches a recording from the address where somebody shared it. */
export function AudioLinkField({ edit, onDone }: Props) {
  const t = useMessages()
  const [text, setText] = useState('')
  const progress = useValue(edit.downloadProgress)
  const error = useValue(edit.downloadError)
  const recentLinks = useValue(edit.recentLinks)
  // Progress is null when nothing is downloading. A plain truth test would miss the 0 at the
  // beginning, when the banner already shows but without a percentage.
  const isDownloading = progress != null
  const fetchIt = async () => {
    // Enter reaches this even when the button is disabled, so the blank text is refused here too.
    // After a failure the field stays open with its text, ready to be corrected or tried again.
    if (text.trim() !== '' && (await edit.fetchLink(text))) onDone()
  }
  // Only a link that asks for a sign-in gets the button that opens it in the browser. Without a
  // parsed address there is no button, even if that error is set.
  const address = error === 'requiresSignIn' ? parseWebAddress(text) : undefined
  return (
    <>
      <TextField
        type="url"
        label={t('From a public link')}
        placeholder={t('Audio-file URL, or a Drive / Dropbox link')}
        autoFocus
        enterKeyHint="go"
        value={text}
        onChange={setText}
        disabled={isDownloading}
        error={error && downloadErrorText(t, error)}
        onKeyDown={(event) => {
          if (event.key !== 'Enter') return
          // Keeps Enter from also doing what the browser would do with it, such as submitting a
          // surrounding form.
          event.preventDefault()
          void fetchIt()
        }}
      />
      {isDownloading ? (
        <Banner tone="plain" busy>
          {t('Downloading…')} {progress > 0 && `${Math.round(100 * progress)} %`}
        </Banner>
      ) : (
        <Button icon={Download} disabled={text.trim() === ''} onClick={fetchIt}>
          {t('Download', 'audio')}
        </Button>
      )}
      {address && (
        <Button icon={ExternalLink} onClick={() => window.open(address.href, '_blank', 'noopener')}>
          {t('Open in browser')}
        </Button>
      )}
      {recentLinks.length > 0 && (
        <Section title={t('Recent links')}>
          {recentLinks.map((link) => (
            <ListRow
              key={link}
              icon={History}
              title={link}
              disabled={isDownloading}
              onPress={() => setText(link)}
              trailing={
                <IconButton icon={X} label={t('Forget this link')} onClick={() => edit.forgetLink(link)} />
              }
            />
          ))}
        </Section>
      )}
    </>
  )
}
