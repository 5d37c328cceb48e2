import FileDown from 'lucide-react/icons/file-down'
import { useEffect, useEffectEvent, useState } from 'react'
import { useMessages } from '../../l10n/page/useMessages.ts'
import css from './DropArea.module.css'

/** The whole window takes files that are dragged in from elsewhere. */
export function DropArea({ onDrop }: { onDrop(dropped: DataTransfer): void }) {
  const t = useMessages()
  const [isOver, setIsOver] = useState(false)
  const drop = useEffectEvent(onDrop)

  useEffect(() => {
    const listening = new AbortController()
    const listen = (
      type: 'dragover' | 'dragleave' | 'drop',
      handle: (event: DragEvent, files: DataTransfer) => void,
    ) =>
      addEventListener(
        type,
        (event) => {
          if (!event.dataTransfer?.types.includes('Files')) return
          // A field that takes files itself. No file is over the window any more then.
          if ((event.target as Element).closest?.('[data-takes-files]')) return setIsOver(false)
          // An editor below would write what is in the files into the open song.
          event.stopPropagation()
          handle(event, event.dataTransfer)
        },
        { capture: true, signal: listening.signal },
      )

    listen('dragover', (event, files) => {
      // Without this the browser would open the file in place of the app.
      event.preventDefault()
      files.dropEffect = 'copy'
      setIsOver(true)
    })
    // It leaves the window when there is nothing that it enters.
    listen('dragleave', (event) => event.relatedTarget === null && setIsOver(false))
    listen('drop', (event, files) => {
      event.preventDefault()
      setIsOver(false)
      drop(files)
    })
    return () => listening.abort()
  }, [])

  return (
    isOver && (
      <div className={css.area}>
        <FileDown />
        {t('Drop to import')}
      </div>
    )
  )
}
