/**
 * Opens the browser's file dialog for one file; `undefined` when it is left. Call it while a press is handled: only then
 * it opens. `accept` lists the endings, as in ".vlbk,.db".
 */
export function chooseFile(accept: string): Promise<File | undefined> {
  const input = document.createElement('input')
  input.type = 'file'
  input.accept = accept
  const { promise, resolve } = Promise.withResolvers<File | undefined>()
  input.oncancel = () => resolve(undefined)
  input.onchange = () => resolve(input.files?.[0])
  input.click()
  return promise
}
