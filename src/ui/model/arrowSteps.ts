export type ArrowStep = readonly [x: number, y: number]

/** Where the arrow keys lead, by the names of the keys: to the right and down count as more. */
export const arrowSteps: Readonly<Record<string, ArrowStep>> = {
  ArrowLeft: [-1, 0],
  ArrowRight: [1, 0],
  ArrowUp: [0, -1],
  ArrowDown: [0, 1],
}
