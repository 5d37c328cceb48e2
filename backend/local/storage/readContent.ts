import { StorageFault } from './storageFault.ts'

/** The client sends a Blob as a form, and everything else as it is. */
export async function readContent(request: Request): Promise<{ content: Uint8Array; type: string }> {
  const type = request.headers.get('content-type') ?? 'application/octet-stream'
  if (!type.startsWith('multipart/form-data'))
    return { content: new Uint8Array(await request.arrayBuffer()), type }
  const file = [...(await request.formData()).values()].find((value) => typeof value !== 'string')
  if (!file) throw new StorageFault(400, 'InvalidRequest', 'No file was sent')
  return { content: new Uint8Array(await file.arrayBuffer()), type: file.type || 'application/octet-stream' }
}
