/**
 * Random bytes over a plain `ArrayBuffer`, and UUIDs as text.
 */
export interface Random {
  bytes(count: number): Uint8Array<ArrayBuffer>
  uuid(): string
}
