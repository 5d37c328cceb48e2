interface SaveFileDialog {
  showSaveFilePicker?(options: { suggestedName: string }): Promise<FileSystemFileHandle>
}

/**
 * Lets the user keep a file where they like. Returns the name that they gave it, or nothing when they did not want it;
 * some browsers save it without asking.
 */
export async function saveFile(name: string, content: Blob): Promise<string | undefined> {
  const { showSaveFilePicker } = window as SaveFileDialog
  if (!showSaveFilePicker) {
    download(name, content)
    return name
  }
  try {
    const file = await showSaveFilePicker.call(window, { suggestedName: name })
    const writer = await file.createWritable()
    await writer.write(content)
    await writer.close()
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

function download(name: string, content: Blob): void {
  const link = document.createElement('a')
  link.href = URL.createObjectURL(content)
  link.download = name
  link.click()
  // The download has begun when the browser gets back to its own work, and needs the address no more.
  setTimeout(() => URL.revokeObjectURL(link.href), 60_000)
}
