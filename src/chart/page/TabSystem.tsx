import type { TabSystem as System } from '../model/tabSystems.ts'
import { inOrder } from './inOrder.ts'
import css from './TabSystem.module.css'

/** Measures and slices stand side by side like words; where the screen ends, all strings go on below together. */
export function TabSystem({ measures }: { measures: System }) {
  return <div className={css.system}>{inOrder(measures, drawMeasure)}</div>
}

const drawMeasure = (slices: readonly string[]) => (
  <span className={css.measure} data-line="">
    {inOrder(slices, drawSlice)}
  </span>
)

const drawSlice = (slice: string) => <span className={css.slice}>{slice}</span>
