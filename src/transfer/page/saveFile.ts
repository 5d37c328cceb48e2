interface SaveFileDialog {
  showSaveFilePicker?(options: { suggestedName: string }): Promise<FileSystemFileHandle>
}

/** Lets the user keep a file where they like. Answers whether they did; some browsers save it without asking. */
export async function saveFile(name: string, content: Blob): Promise<boolean> {
  const { showSaveFilePicker } = window as SaveFileDialog
  if (!showSaveFilePicker) {
    download(name, content)
    return true
  }
  try {
    const file = await showSaveFilePicker.call(window, { suggestedName: name })
    const writer = await file.createWritable()
    await writer.write(content)
    await writer.close()
    return true
  } catch (error) {
    if ((error as Error).name === 'AbortError') return false
    throw error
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
