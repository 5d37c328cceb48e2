/** What the types of the PDF library expect to find; the compiler that made it has more. */
interface EmscriptenModule {
  readonly HEAPU8: Uint8Array
  readonly wasmBinary: ArrayBuffer
}
