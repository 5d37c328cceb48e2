import type { MeasureText } from './chooseFittedCandidate.ts'

type ActionBarLayout = 'labels' | 'icons' | 'menu'

type Sizes = Readonly<{
  gap: number
  /** An icon button. */
  icon: number
  /** What a button with a label needs besides the label. */
  aroundLabel: number
}>

/** The fullest form in which all actions fit on one line. A single action always keeps its label. */
export function chooseActionBarLayout(
  labels: readonly string[],
  width: number,
  measure: MeasureText,
  { gap, icon, aroundLabel }: Sizes,
): ActionBarLayout {
  const gaps = (labels.length - 1) * gap
  const labelled = labels.reduce((sum, label) => sum + measure(label) + aroundLabel, gaps)
  if (labels.length <= 1 || labelled <= width) return 'labels'
  return labels.length * icon + gaps <= width ? 'icons' : 'menu'
}
