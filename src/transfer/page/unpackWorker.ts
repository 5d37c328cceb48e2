import { unpackArchive } from '../model/unpackArchive.ts'

// Whatever throws here reaches the page as an error of the worker, as long as nothing waits.
addEventListener('message', ({ data }: MessageEvent<ArrayBuffer>) =>
  postMessage(unpackArchive(new Uint8Array(data))),
)
