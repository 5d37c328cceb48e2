import type { PageNeeds } from '../../shell/page/pageFeature.ts'

type Needs = Pick<PageNeeds, 'browser' | 'dialogs' | 'snackBars'>

const step = 250
/** How long an "Undo" on the screen can hold the question back. */
const patience = 15_000
/**
 * For questions that come by themselves. Whoever is at work is left to it, other questions come first, and what can be
 * taken back stays in sight. Of several windows the one in front asks.
 *
 * `rest` is for how long nobody must have touched anything.
 */
export async function untilQuiet(
  { browser, dialogs, snackBars }: Needs,
  owner: AbortSignal,
  rest: number,
): Promise<void> {
  let left = patience
  const isBusy = () =>
    !browser.isInFront.peek() ||
    browser.isTyping() ||
    browser.restingFor() < rest ||
    dialogs.shown.peek().some(({ open }) => open)
  while (!owner.aborted && (isBusy() || (left > 0 && snackBars.anyActionSnackBarShown()))) {
    if (!isBusy()) left -= step
    await new Promise((resolve) => setTimeout(resolve, step))
  }
}
