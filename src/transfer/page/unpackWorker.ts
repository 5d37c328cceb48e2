import { unpackArchive } from '../model/unpackArchive.ts'

// Whatever is reported here reaches the page as an error of the worker.
addEventListener('message', ({ data }: MessageEvent<ArrayBuffer>) =>
  unpackArchive(new Uint8Array(data)).then(postMessage, reportError),
)
