// What every JavaScript engine offers beyond the language itself. Model and core see these and nothing else
// of a browser or of Node.js.

declare class TextEncoder {
  encode(text?: string): Uint8Array<ArrayBuffer>
}

declare class TextDecoder {
  /**
   * With fatal, malformed bytes throw instead of turning into replacement characters. With
   * ignoreBOM, a leading byte order mark stays in the text.
   */
  constructor(label?: string, options?: { fatal?: boolean; ignoreBOM?: boolean })
  /**
   * With stream, a character cut off at the end of the bytes is held back for the next call, so
   * pieces may be split anywhere. A last call without it flushes the rest.
   */
  decode(bytes?: Uint8Array, options?: { stream?: boolean }): string
}

declare class URL {
  constructor(url: string, base?: string | URL)
  static canParse(url: string, base?: string): boolean
  /**
   * Returns null where the constructor would throw.
   */
  static parse(url: string, base?: string): URL | null
  readonly href: string
  readonly origin: string
  readonly protocol: string
  readonly host: string
  readonly hostname: string
  readonly port: string
  readonly pathname: string
  readonly search: string
  readonly hash: string
  readonly searchParams: URLSearchParams
}

declare class URLSearchParams {
  constructor(init?: string | Record<string, string>)
  get(name: string): string | null
  has(name: string): boolean
  set(name: string, value: string): void
  toString(): string
}

declare class AbortSignal {
  /**
   * Aborted as soon as one of the signals is, or at once if one already was.
   */
  static any(signals: readonly AbortSignal[]): AbortSignal
  readonly aborted: boolean
  throwIfAborted(): void
}

declare class AbortController {
  readonly signal: AbortSignal
  abort(): void
}

declare function structuredClone<T>(value: T): T
declare function queueMicrotask(callback: () => void): void
/**
 * Takes one character per byte and throws for codes above 255, so other text must be encoded to
 * bytes first.
 */
declare function btoa(binary: string): string
declare function atob(base64: string): string

/** A key that only the engine's own cryptography can use. */
interface CryptoKey {
  readonly type: string
}

interface CryptoAlgorithm {
  readonly name: string
  readonly [parameter: string]: unknown
}

/** The part of Web Cryptography that is used. */
declare const crypto: {
  readonly subtle: {
    importKey(
      format: 'raw' | 'pkcs8',
      key: Uint8Array<ArrayBuffer>,
      algorithm: CryptoAlgorithm | string,
      extractable: boolean,
      uses: readonly string[],
    ): Promise<CryptoKey>
    encrypt(algorithm: CryptoAlgorithm, key: CryptoKey, data: Uint8Array<ArrayBuffer>): Promise<ArrayBuffer>
    decrypt(algorithm: CryptoAlgorithm, key: CryptoKey, data: Uint8Array<ArrayBuffer>): Promise<ArrayBuffer>
    digest(algorithm: string, data: Uint8Array<ArrayBuffer>): Promise<ArrayBuffer>
    generateKey(
      algorithm: 'Ed25519',
      extractable: boolean,
      uses: readonly string[],
    ): Promise<{ readonly privateKey: CryptoKey; readonly publicKey: CryptoKey }>
    /**
     * For an Ed25519 pair, raw fits the public key alone; exporting the private one this way
     * rejects.
     */
    exportKey(format: 'raw', key: CryptoKey): Promise<ArrayBuffer>
    sign(algorithm: string, key: CryptoKey, data: Uint8Array<ArrayBuffer>): Promise<ArrayBuffer>
    /**
     * A signature that does not match resolves to false and does not reject, so the result must be
     * checked.
     */
    verify(
      algorithm: string,
      key: CryptoKey,
      signature: Uint8Array<ArrayBuffer>,
      data: Uint8Array<ArrayBuffer>,
    ): Promise<boolean>
    /**
     * The length counts bits: 256 gives 32 bytes.
     */
    deriveBits(algorithm: CryptoAlgorithm, key: CryptoKey, bits: number): Promise<ArrayBuffer>
  }
}
