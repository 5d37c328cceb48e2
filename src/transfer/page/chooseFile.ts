/** How the browser's file dialog is set up. */
type Choice = Partial<Pick<HTMLInputElement, 'accept' | 'multiple' | 'webkitdirectory'>>

/**
 * Opens the browser's file dialog; nothing is chosen when it is left. Call it while a press is handled: only then it
 * opens.
 */
export function openFileDialog(choice: Choice): Promise<readonly File[]> {
  const input = Object.assign(document.createElement('input'), { type: 'file' }, choice)
  const { promise, resolve } = Promise.withResolvers<readonly File[]>()
  input.oncancel = () => resolve([])
  input.onchange = () => resolve([...(input.files ?? [])])
  input.click()
  return promise
}

/** `accept` lists the endings, as in ".vlbk,.db". */
export const chooseFile = async (accept: string): Promise<File | undefined> =>
  (await openFileDialog({ accept }))[0]
