/** Tells what is dragged by a field that nothing else has: `const isDraggedSong = payloadWith<DraggedSong>('songId')`. */
export const payloadWith =
  <Payload>(field: keyof Payload) =>
  (payload: unknown): payload is Payload =>
    typeof payload === 'object' && payload !== null && field in payload
