/*
 * Shows the attached recording with its problem, if any, and offers two ways to another one: a
 * file from the device or a link. The link and its state are observed from the edit, and choosing,
 * downloading and attaching go through it as well. Removal is left to the caller by `onRemove`.
 * While a download runs, both ways are disabled, so no second source can be started and the link
 * field can't be folded away under it.
 */
import AudioLines from 'lucide-react/icons/audio-lines'
import CircleAlert from 'lucide-react/icons/circle-alert'
import Trash2 from 'lucide-react/icons/trash-2'
import Wifi from 'lucide-react/icons/wifi'
import { useState } from 'react'
import { useValue } from '../../bridge/page/useValue.ts'
import { useMessages } from '../../l10n/page/useMessages.ts'
import { useFileFetch } from '../../shell/page/useFileFetch.ts'
import { chooseFile } from '../../transfer/page/chooseFile.ts'
import { Banner } from '../../ui/page/Banner.tsx'
import { Button } from '../../ui/page/Button.tsx'
import { IconButton } from '../../ui/page/IconButton.tsx'
import { ListRow } from '../../ui/page/ListRow.tsx'
import { useRunning } from '../../ui/page/useRunning.ts'
import { audioExtensions } from '../model/audioFileName.ts'
import { audioName } from '../model/audioName.ts'
import { AudioLinkField } from './AudioLinkField.tsx'
import css from './AudioSource.module.css'
import type { AudioEdit } from './createAudioEdit.ts'
import { recordingProblemText } from './recordingProblemText.ts'

/** Which recording it is, and where another one comes from. */
export function AudioSource({ edit, onRemove }: { readonly edit: AudioEdit; onRemove(): void }) {
  const t = useMessages()
  const link = useValue(edit.link)
  const { mayFetchFiles, fetchSongFile } = useFileFetch()
  const mayFetch = useValue(mayFetchFiles)
  const recording = useValue(edit.recording)
  // Rendered only together with a link, so a song without a recording shows no warning, whatever
  // this text says.
  const problem = recordingProblemText(t, recording, mayFetch)
  // Offered only for the problem 'missing', and only while files may be fetched; the other
  // problems show their text without a button.
  const [isFetching, fetch] = useRunning(() => fetchSongFile(edit.songId, 'audio'))
  // Compared with null because a download that has just begun stands at 0.
  const isDownloading = useValue(edit.downloadProgress) != null
  const [isLinkOpen, setLinkOpen] = useState(false)
  const [isCopying, choose] = useRunning(async () => {
    // Puts a dot before each extension and joins them with commas, so that `a` and `b` become
    // `.a,.b`.
    const file = await chooseFile(audioExtensions.map((extension) => `.${extension}`).join(','))
    // Whoever chooses no file keeps everything as it was, including an open link field.
    if (!file) return
    setLinkOpen(false)
    // Awaited so that the promise handed to `useRunning` settles only when attaching has ended,
    // not as soon as a file is chosen.
    await edit.attachFile(file)
  })
  return (
    <div className={css.source}>
      <ListRow
        icon={AudioLines}
        title={link ? audioName(link) : t('No audio added yet.')}
        trailing={link && <IconButton icon={Trash2} label={t('Remove audio')} onClick={onRemove} />}
      />
      {link && problem && (
        <Banner
          tone="warning"
          icon={CircleAlert}
          actions={
            recording.problem === 'missing' &&
            mayFetch && (
              <Button icon={Wifi} busy={isFetching} onClick={fetch}>
                {t('Sync over Wi-Fi now')}
              </Button>
            )
          }
        >
          {problem}
        </Banner>
      )}
      <div className={css.choices}>
        <Button busy={isCopying} disabled={isDownloading} onClick={choose}>
          {t('Choose file…', 'audio')}
        </Button>
        <Button aria-expanded={isLinkOpen} disabled={isDownloading} onClick={() => setLinkOpen(!isLinkOpen)}>
          {t('Paste link…')}
        </Button>
      </div>
      {isLinkOpen && <AudioLinkField edit={edit} onDone={() => setLinkOpen(false)} />}
    </div>
  )
}
