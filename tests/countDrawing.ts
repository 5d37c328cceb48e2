import type { Page } from 'playwright-core'

/** What React keeps of an element or a component. */
interface Fiber {
  readonly type: unknown
  readonly flags: number
  readonly child: Fiber | null
  readonly sibling: Fiber | null
  readonly alternate: Fiber | null
}

declare global {
  /** By the element in which they stand: components that were drawn together with the latest change of the chart. */
  var drawnWithChart: Readonly<Record<string, number>>
}

/** From the next page load on, React tells which components it draws, as it tells its developer tools. */
export const countDrawing = (page: Page) =>
  page.addInitScript(() => {
    const performedWork = 1
    const onCommitFiberRoot = (_: unknown, root: { readonly current: Fiber }) => {
      const counts: Record<string, number> = { header: 0, article: 0, footer: 0 }
      const count = (parent: Fiber, place: string) => {
        // What React did not look at has kept its children.
        if (parent.alternate?.child === parent.child) return
        for (let fiber = parent.child; fiber; fiber = fiber.sibling) {
          const { type, flags } = fiber
          const isElement = typeof type === 'string'
          if (!isElement && type && flags & performedWork) counts[place] = (counts[place] ?? 0) + 1
          count(fiber, isElement && type in counts ? type : place)
        }
      }
      count(root.current, 'elsewhere')
      if (counts.article) globalThis.drawnWithChart = counts
    }
    Object.assign(globalThis, {
      __REACT_DEVTOOLS_GLOBAL_HOOK__: { supportsFiber: true, inject: () => 1, onCommitFiberRoot },
    })
  })
