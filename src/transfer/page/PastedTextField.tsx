import { type ClipboardEvent, type DragEvent, type Ref, useRef, useState } from 'react'
import { useValue } from '../../bridge/page/useValue.ts'
import { useMessages } from '../../l10n/page/useMessages.ts'
import { TextField } from '../../ui/page/TextField.tsx'
import { decodeText } from '../model/decodeText.ts'
import type { TextImportForm } from './createTextImportForm.ts'
import css from './TextImportDialog.module.css'

/** Takes text from the clipboard, and text files that are dropped on it. */
export function PastedTextField({ form, ref }: { form: TextImportForm; ref: Ref<HTMLInputElement> }) {
  const t = useMessages()
  const [isOver, setIsOver] = useState(false)
  const drop = async (event: DragEvent) => {
    event.preventDefault()
    setIsOver(false)
    const files = Array.from(event.dataTransfer.files, async (file) =>
      decodeText(new Uint8Array(await file.arrayBuffer())),
    )
    // Whatever is no text is left out.
    const texts = (await Promise.all(files)).map((text) => text?.trim()).filter(Boolean)
    const before = form.pastedText.peek()
    if (texts.length > 0) form.paste([...(before.trim() ? [before] : []), ...texts].join('\n'))
  }

  // With links it is a whole page, menu and all. The text of the page comes right after it.
  const copiedPage = useRef('')
  const takePage = ({ clipboardData }: ClipboardEvent) => {
    const page = form.pastedText.peek().trim() ? '' : clipboardData.getData('text/html')
    copiedPage.current = /<a\s/i.test(page) ? page : ''
  }
  const change = (text: string) => {
    form.paste(text, copiedPage.current)
    copiedPage.current = ''
  }

  return (
    // biome-ignore lint/a11y/noStaticElementInteractions: files can also be chosen with "From file"
    <div
      className={css.text}
      data-takes-files=""
      data-over={isOver || undefined}
      onDragOver={(event) => {
        event.preventDefault()
        setIsOver(true)
      }}
      onDragLeave={() => setIsOver(false)}
      onDrop={(event) => void drop(event)}
      onPaste={takePage}
    >
      <TextField
        ref={ref}
        label={t('Song text')}
        multiline
        value={useValue(form.pastedText)}
        onChange={change}
      />
    </div>
  )
}
