interface SaveFileDialog {
  showSaveFilePicker?(options: { suggestedName: string }): Promise<FileSystemFileHandle>
}

/**
 * Lets the user keep a file where they like: one of this page, or one that the core offers at an address. Returns the
 * name that they gave it, or nothing when they did not want it; some browsers save it without asking.
 */
export async function saveFile(name: string, content: Blob | string): Promise<string | undefined> {
  const { showSaveFilePicker } = window as SaveFileDialog
  if (!showSaveFilePicker) {
    download(name, content)
    return name
  }
  try {
    const file = await showSaveFilePicker.call(window, { suggestedName: name })
    const stream = await streamOf(content)
    await stream.pipeTo(await file.createWritable())
    return file.name
  } catch (error) {
    const { name: reason } = error as Error
    if (reason === 'AbortError') return undefined
    // What took long to make comes too long after the press that asked for it.
    if (reason !== 'SecurityError') throw error
    download(name, content)
    return name
  }
}

async function streamOf(content: Blob | string): Promise<ReadableStream<Uint8Array>> {
  if (typeof content !== 'string') return content.stream()
  const response = await fetch(content)
  if (!response.ok) throw new Error(`The file is gone (${response.status})`)
  return response.body!
}

function download(name: string, content: Blob | string): void {
  const link = document.createElement('a')
  link.href = typeof content === 'string' ? content : URL.createObjectURL(content)
  link.download = name
  link.click()
  // The download has begun when the browser gets back to its own work, and needs the address no more.
  if (typeof content !== 'string') setTimeout(() => URL.revokeObjectURL(link.href), 60_000)
}
