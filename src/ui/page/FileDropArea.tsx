import { type DragEvent, type ReactNode, useState } from 'react'
import css from './FileDropArea.module.css'

type Props = {
  onDrop(files: readonly File[]): void
  children: ReactNode
}

/** Outlines itself while files from elsewhere on the machine are dragged over it, and takes them. */
export function FileDropArea({ onDrop, children }: Props) {
  const [over, setOver] = useState(false)
  const accept = (event: DragEvent) => {
    if (!event.dataTransfer.types.includes('Files')) return
    // Otherwise the browser opens the file in place of the app.
    event.preventDefault()
    setOver(true)
  }
  return (
    // biome-ignore lint/a11y/noStaticElementInteractions: whoever has no pointer chooses files with a button
    <div
      className={css.area}
      data-drop-over={over || undefined}
      onDragEnter={accept}
      onDragOver={accept}
      onDragLeave={(event) => {
        if (!event.currentTarget.contains(event.relatedTarget as Node | null)) setOver(false)
      }}
      onDrop={(event) => {
        if (!over) return
        event.preventDefault()
        setOver(false)
        onDrop([...event.dataTransfer.files])
      }}
    >
      {children}
    </div>
  )
}
