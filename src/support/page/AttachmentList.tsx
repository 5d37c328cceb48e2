/*
 * Shows the files attached to a report and lets the musician add or remove some. The list itself
 * belongs to the parent: adding and removing both hand a complete new list to onChange. Newly
 * chosen files first pass through takeAttachments, and only its notice about skipped files is kept
 * as state here.
 */
import FileText from 'lucide-react/icons/file-text'
import ImageIcon from 'lucide-react/icons/image'
import Paperclip from 'lucide-react/icons/paperclip'
import X from 'lucide-react/icons/x'
import { useState } from 'react'
import { maker } from '../../l10n/model/maker.ts'
import { useMessages } from '../../l10n/page/useMessages.ts'
import { openFileDialog } from '../../transfer/page/chooseFile.ts'
import { byteSize } from '../../ui/model/byteSize.ts'
import { Button } from '../../ui/page/Button.tsx'
import { IconButton } from '../../ui/page/IconButton.tsx'
import {
  attachmentEndings,
  attachmentLimit,
  mediaTypeOf,
  mostAttachments,
  takeAttachments,
} from '../model/supportAttachments.ts'
import css from './AttachmentList.module.css'
import type { ChosenFile } from './createSupportActions.tsx'

type Props = {
  files: readonly ChosenFile[]
  /**
   * Receives the whole list that replaces the present one, not just the difference.
   */
  onChange(files: readonly ChosenFile[]): void
  disabled: boolean
}

/** Pictures and documents that go with a report. */
export function AttachmentList({ files, onChange, disabled }: Props) {
  const t = useMessages()
  const [notice, setNotice] = useState<string>()

  const add = async () => {
    const chosen = await openFileDialog({ multiple: true, accept: attachmentEndings })
    const { taken, notice } = takeAttachments(t, chosen, files.length)
    // One above the highest number in use, so numbers stay distinct after a removal: files 0 and 2
    // are followed by 3. The -1 makes an empty list start at 0. The numbers also serve as React
    // keys, where the list's length could repeat one.
    const next = Math.max(-1, ...files.map(({ number }) => number)) + 1
    // The media type is certain to exist here, because takeAttachments has dropped the files for
    // which mediaTypeOf finds none.
    onChange([
      ...files,
      ...taken.map((file, index) => ({ number: next + index, file, type: mediaTypeOf(file.name)! })),
    ])
    // Set after every choice, so a choice with nothing skipped clears the earlier notice.
    setNotice(notice)
  }
  return (
    <section aria-label={t('Attachments')} className={css.section}>
      <header className={css.header}>
        <h3 className={css.title}>{t('Attachments')}</h3>
        <Button icon={Paperclip} disabled={disabled || files.length >= mostAttachments} onClick={add}>
          {t('Add file…')}
        </Button>
      </header>
      {notice && (
        <p role="alert" className={css.notice}>
          {notice}
        </p>
      )}
      <ul className={css.files}>
        {files.map((chosen) => {
          // The whole entry is kept at hand because removal compares by identity; two files of the
          // same name are thus removed separately.
          const { number, file, type } = chosen
          const Icon = type === 'application/pdf' ? FileText : ImageIcon
          return (
            <li key={number} className={css.file}>
              <Icon />
              <span className={css.name}>
                {file.name} · {byteSize(file.size)}
              </span>
              <IconButton
                icon={X}
                label={t('Remove {name}', { name: file.name })}
                disabled={disabled}
                onClick={() => onChange(files.filter((other) => other !== chosen))}
              />
            </li>
          )
        })}
      </ul>
      <p className={css.hint}>
        {files.length
          ? t('For videos, email {supportEmail}.', maker)
          : t(
              'Optional — attach a screenshot, photo, or PDF (up to {size} each). For videos, email {supportEmail}.',
              { ...maker, size: attachmentLimit },
            )}
      </p>
    </section>
  )
}
