import { StyleModule } from 'style-mod'

let isDone = false

/**
 * The text view writes its styles into an element of the page, which the page's security policy refuses. It can do
 * without one, but only knows so in a shadow root. So the document gets what such a root would have.
 */
export function adoptEditorStyles(): void {
  if (isDone) return
  isDone = true
  const root = {
    ownerDocument: document,
    get adoptedStyleSheets() {
      return document.adoptedStyleSheets
    },
    set adoptedStyleSheets(sheets) {
      document.adoptedStyleSheets = sheets
    },
  }
  StyleModule.mount(root as unknown as ShadowRoot, [])
  for (const key of Object.getOwnPropertySymbols(root))
    Object.defineProperty(document, key, { value: Reflect.get(root, key) })
}
