import { createContext, type ReactNode, use, useEffect, useState } from 'react'
import css from './DragArea.module.css'
import { type Carried, createDragLayer, type DragLayer } from './dragLayer.ts'

const Layer = createContext<DragLayer | null>(null)

type Shown = {
  readonly carried: Carried | null
  /** Where it would fall: for those who cannot see it. */
  readonly targetName: string
}

/** Stands once around the app: inside it, things can be dragged from anywhere to anywhere. */
export function DragArea({ children }: { children: ReactNode }) {
  const [{ carried, targetName }, setShown] = useState<Shown>({ carried: null, targetName: '' })
  const [layer] = useState(() => createDragLayer((carried, targetName) => setShown({ carried, targetName })))
  useEffect(() => layer.listen(), [layer])

  return (
    <Layer value={layer}>
      {children}
      <div role="status" className={css.spoken}>
        {targetName}
      </div>
      {carried && (
        <div ref={layer.setPreview} className={css.preview} inert>
          {carried.preview instanceof HTMLElement ? <Copy {...carried} /> : carried.preview}
        </div>
      )}
    </Layer>
  )
}

function Copy({ preview, size }: Carried) {
  return (
    <div
      ref={(element) => element?.replaceChildren(preview as HTMLElement)}
      className={css.copy}
      style={{ width: size.width, height: size.height }}
    />
  )
}

export function useDragLayer(): DragLayer {
  const layer = use(Layer)
  if (!layer) throw new Error('Nothing can be dragged outside a DragArea')
  return layer
}
