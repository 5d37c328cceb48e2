/** Opens the browser's file dialog; `undefined` when it is left. */
export function chooseBackup(): Promise<File | undefined> {
  const input = document.createElement('input')
  input.type = 'file'
  input.accept = '.vlbk,.db'
  const { promise, resolve } = Promise.withResolvers<File | undefined>()
  input.oncancel = () => resolve(undefined)
  input.onchange = () => resolve(input.files?.[0])
  input.click()
  return promise
}
