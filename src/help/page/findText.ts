/** The places of a text below an element, in their order. Upper and lower case are the same. */
export function findText(root: Element, query: string): readonly Range[] {
  const wanted = query.trim().replace(/[\\^$.*+?()[\]{}|]/g, '\\$&')
  if (!wanted) return []
  const pattern = new RegExp(wanted, 'gi')
  const found: Range[] = []
  const texts = document.createTreeWalker(root, NodeFilter.SHOW_TEXT)
  while (texts.nextNode()) {
    const node = texts.currentNode as Text
    for (const { 0: match, index } of node.data.matchAll(pattern)) {
      const range = new Range()
      range.setStart(node, index)
      range.setEnd(node, index + match.length)
      found.push(range)
    }
  }
  return found
}
