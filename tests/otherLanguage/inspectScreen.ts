/**
 * Finds, inside the page, the texts that are shown and those among them that can't be read in
 * full. inspectScreen first collects labels and placeholders, then walks the text nodes, then
 * compares the controls in pairs, and returns plain data because the result has to leave the
 * browser. A text gets at most one fault from the walk, in the order cut, outside, covered; one
 * that can be scrolled into view gets none. The helpers have to stay inside inspectScreen, since
 * page.evaluate sends only that function's own source.
 */
export interface ScreenFault {
  readonly kind: 'cut' | 'outside' | 'covered' | 'overlap'
  readonly text: string
  /** The element that cuts or covers it. */
  readonly by: string
  /**
   * In CSS pixels, measured from the corner of the viewport and not of the document.
   */
  readonly box: readonly [x: number, y: number, width: number, height: number]
}

export interface SeenScreen {
  /** The one that is shown: some journeys choose another on their way. */
  readonly language: string
  readonly texts: readonly string[]
  /** Heights of what can be pressed, by its text. */
  readonly heights: Readonly<Record<string, number>>
  readonly faults: readonly ScreenFault[]
}

/** Runs in the page: what can be read there, and what of it cannot be read in full. */
export function inspectScreen(): SeenScreen {
  const texts = new Set<string>()
  const faults: ScreenFault[] = []
  const heights: Record<string, number> = {}

  for (const element of document.querySelectorAll('[aria-label], [placeholder], [title]'))
    for (const name of ['aria-label', 'placeholder', 'title']) {
      const text = element.getAttribute(name)
      if (text && element.checkVisibility()) texts.add(text)
    }

  const pen = document.createElement('canvas').getContext('2d')!
  for (const field of document.querySelectorAll<HTMLInputElement>('input[placeholder]')) {
    const { font, paddingLeft, paddingRight } = getComputedStyle(field)
    // clientWidth includes the padding, so that is taken off. A field of 200 with 12 on either
    // side leaves 176, and a placeholder is cut when it is wider than 177.
    const room = field.clientWidth - Number.parseFloat(paddingLeft) - Number.parseFloat(paddingRight)
    pen.font = font
    const { x, y, width, height } = field.getBoundingClientRect()
    // A placeholder shows only while the field is empty. It is no text node either, so the walk
    // below would miss it and its width is measured on a canvas.
    if (field.checkVisibility() && field.value === '' && pen.measureText(field.placeholder).width > room + 1)
      faults.push({ kind: 'cut', text: field.placeholder, by: nameOf(field), box: [x, y, width, height] })
  }

  const nodes = document.createTreeWalker(document.body, NodeFilter.SHOW_TEXT)
  while (nodes.nextNode()) {
    const node = nodes.currentNode
    const text = node.textContent!.trim()
    const element = node.parentElement!
    if (text === '' || !element.checkVisibility({ opacityProperty: true, visibilityProperty: true })) continue
    // A range measures the text itself. The box of its element could be wider, or narrower than a
    // text that runs out of it.
    const range = document.createRange()
    range.selectNodeContents(node)
    // One box for each line of the text. Empty ones say nothing about where it can be seen.
    const boxes = [...range.getClientRects()].filter(({ width }) => width > 0)
    if (boxes.length === 0 || isForReadersAloud(element)) continue
    texts.add(text)
    const box = range.getBoundingClientRect()
    const tell = (kind: ScreenFault['kind'], by: Element) =>
      faults.push({ kind, text, by: nameOf(by), box: [box.x, box.y, box.width, box.height] })
    // Songs and editable text count as seen, but aren't judged. This has to come after the text
    // was added above.
    if (element.closest('article, [contenteditable], [data-line]')) continue

    const cutter = findCutter(element, box)
    if (cutter === 'scrolls') continue
    if (cutter) tell('cut', cutter)
    else if (box.right > innerWidth + 1 || box.left < -1) tell('outside', element)
    else {
      // Only the middle of the first line is probed, so something that covers just a later line
      // isn't told.
      const coverer = findCoverer(element, boxes[0]!)
      if (coverer) tell('covered', coverer)
    }
  }

  const controls = [...document.querySelectorAll('button, [role=tab], [role=menuitem], [role=radio], select')]
    .filter((control) => control.checkVisibility({ opacityProperty: true, visibilityProperty: true }))
    .map((control) => ({ control, box: visibleBox(control) }))
    .filter(({ box }) => box.width > 2 && box.height > 2)
  for (const [index, { control, box }] of controls.entries()) {
    const text = control.textContent!.trim()
    // When several controls have the same text, the height of the last one stays.
    if (text) heights[text] = Math.round(box.height)
    // Looks at the next eleven controls only, which keeps the number of pairs small on long lists.
    // Each pair comes up once.
    for (const other of controls.slice(index + 1, index + 12)) {
      // The controls are in document order, so a later one can lie inside an earlier one but never
      // the other way round.
      if (control.contains(other.control) || layerOf(control) !== layerOf(other.control)) continue
      // Negative when they lie apart. One from 100 to 180 and another from 170 to 250 share 180 -
      // 170 = 10, more than the 6 allowed, and count if they share as much in height.
      const width = Math.min(box.right, other.box.right) - Math.max(box.left, other.box.left)
      const height = Math.min(box.bottom, other.box.bottom) - Math.max(box.top, other.box.top)
      if (width > 6 && height > 6 && text && isOnTop(control, box) && isOnTop(other.control, other.box))
        faults.push({
          kind: 'overlap',
          text,
          by: nameOf(other.control),
          box: [box.x, box.y, box.width, box.height],
        })
    }
  }
  return { language: document.documentElement.lang, texts: [...texts], heights, faults }

  // Walks outwards from the element itself to the first box that the text leaves. Scrolling is
  // asked before hiding, as a text that can be scrolled to isn't lost.
  function findCutter(element: Element, box: DOMRect): Element | 'scrolls' | undefined {
    for (let above: Element | null = element; above && above !== document.body; above = above.parentElement) {
      const { overflowX, overflowY, position } = getComputedStyle(above)
      const frame = above.getBoundingClientRect()
      // Sideways 1.5 pixels are forgiven, but 4 in height, because the box of a line is often
      // taller than its letters.
      const isWide = box.right > frame.right + 1.5 || box.left < frame.left - 1.5
      const isHigh = box.bottom > frame.bottom + 4 || box.top < frame.top - 4
      if ((isWide && /auto|scroll/.test(overflowX)) || (isHigh && /auto|scroll/.test(overflowY)))
        return 'scrolls'
      if ((isWide && /hidden|clip/.test(overflowX)) || (isHigh && /hidden|clip/.test(overflowY))) return above
      // A fixed element is normally placed against the viewport, so the boxes further out don't
      // cut it.
      if (position === 'fixed') return undefined
    }
    return undefined
  }

  /** What scrolled away below a bar lies on nobody. */
  function visibleBox(element: Element): DOMRect {
    let { left, top, right, bottom } = element.getBoundingClientRect()
    for (let above = element.parentElement; above; above = above.parentElement) {
      if (getComputedStyle(above).overflow === 'visible') continue
      const frame = above.getBoundingClientRect()
      left = Math.max(left, frame.left)
      top = Math.max(top, frame.top)
      right = Math.min(right, frame.right)
      bottom = Math.min(bottom, frame.bottom)
    }
    // Without the zeros, an element that scrolled away entirely would get a negative size. With
    // them it is empty, and the caller drops it.
    return new DOMRect(left, top, Math.max(0, right - left), Math.max(0, bottom - top))
  }

  function findCoverer(element: Element, { x, y, width, height }: DOMRect): Element | undefined {
    // elementFromPoint passes over what takes no pointer, so it would name whatever lies behind
    // such a text as its cover.
    if (getComputedStyle(element).pointerEvents === 'none' || element.closest('[inert], [disabled]'))
      return undefined
    // Gives null for a point outside the viewport, and then nothing is said to cover the text.
    const top = document.elementFromPoint(x + width / 2, y + height / 2)
    if (!top || top.contains(element) || element.contains(top)) return undefined
    // Parts of one label or button may lie on each other, such as a field above its own caption.
    const isLabelled = top.closest('label, button, [role]')?.contains(element)
    return isLabelled || layerOf(top) !== layerOf(element) ? undefined : top
  }

  function isOnTop(element: Element, { x, y, width, height }: DOMRect): boolean {
    const top = document.elementFromPoint(x + width / 2, y + height / 2)
    return top !== null && (element.contains(top) || top.contains(element))
  }

  /** Dialogs, menus and messages cover what is below them, and may. */
  function layerOf(element: Element): Element | null {
    // Null for everything on the page itself, so two such elements count as being in the same
    // layer.
    return element.closest(
      '[role=dialog], [role=alertdialog], [role=menu], [role=listbox], [role=status], [role=alert], [role=tooltip], [data-base-ui-portal]',
    )
  }

  function isForReadersAloud(element: Element): boolean {
    for (let above: Element | null = element; above; above = above.parentElement) {
      const { width, height } = above.getBoundingClientRect()
      const { position, clipPath } = getComputedStyle(above)
      // The usual ways to hide a text from the eye but not from a screen reader: a box of at most
      // 2 by 2 pixels, or a clip path, on something taken out of the flow.
      if (/absolute|fixed/.test(position) && ((width <= 2 && height <= 2) || clipPath !== 'none')) return true
    }
    return false
  }

  function nameOf(element: Element): string {
    // Read as an attribute, because className of an SVG element is an object and not a string.
    return `${element.tagName.toLowerCase()}.${element.getAttribute('class') ?? ''}`
  }
}
