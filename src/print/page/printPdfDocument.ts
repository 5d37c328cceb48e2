/** Hands a finished document to the browser's print dialog. */
export async function printPdfDocument(pdf: Blob): Promise<void> {
  const frame = document.createElement('iframe')
  frame.style.cssText = 'position: fixed; inset: auto 100% 100% auto; border: 0'
  frame.src = URL.createObjectURL(pdf)
  const shown = new Promise((resolve) => frame.addEventListener('load', resolve, { once: true }))
  // The dialog may stay open for long, and it needs the document until then: the next print takes its place.
  document.querySelector('iframe[data-printed]')?.remove()
  frame.dataset.printed = ''
  document.body.append(frame)
  await shown
  frame.contentWindow!.focus()
  frame.contentWindow!.print()
}
