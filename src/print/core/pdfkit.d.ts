/** What this feature uses of the writer. Its full types need those of Node.js, which the core must not see. */
declare module 'pdfkit' {
  interface Options {
    /**
     * Passed as false here, since each printed page is added with its own size.
     */
    readonly autoFirstPage: boolean
    readonly compress?: boolean
    /**
     * Null starts without a font, so a face must be registered and set before any text.
     */
    readonly font?: string | null
    readonly info?: { readonly Title?: string; readonly Creator?: string; readonly CreationDate?: Date }
  }
  interface TextOptions {
    /**
     * Fixed to false: the layout has broken the lines already.
     */
    readonly lineBreak: false
    readonly baseline: 'alphabetic'
    /**
     * An empty list is not the same as none: `paint` passes one for runs that read from the right.
     */
    readonly features?: readonly string[]
  }
  type Rgb = readonly [red: number, green: number, blue: number]

  export default class PDFDocument {
    constructor(options: Options)
    /**
     * Null until the first page is added.
     */
    readonly page: { write(content: string): void } | null
    /**
     * Declared, like `flushPages` and `widthOfString`, because `PdfWriter` overrides it.
     */
    addContent(step: string): this
    flushPages(): void
    addPage(options: { readonly size: [width: number, height: number]; readonly margin: number }): this
    registerFont(name: string, source: Uint8Array): this
    font(name: string): this
    fontSize(size: number): this
    text(text: string, x: number, y: number, options: TextOptions): this
    widthOfString(text: string): number
    fillColor(color: Rgb): this
    strokeColor(color: Rgb): this
    lineWidth(width: number): this
    lineCap(cap: 'butt' | 'round'): this
    moveTo(x: number, y: number): this
    lineTo(x: number, y: number): this
    circle(x: number, y: number, radius: number): this
    rect(x: number, y: number, width: number, height: number): this
    roundedRect(x: number, y: number, width: number, height: number, radius: number): this
    fill(): this
    stroke(): this
    fillAndStroke(): this
    /**
     * Anything with a width and height will do as the size, so an image mark is passed whole.
     */
    image(source: Uint8Array, x: number, y: number, size: { width: number; height: number }): this
    /**
     * Pictures without an orientation leave it undefined; `imageSize` then takes 1.
     */
    openImage(source: Uint8Array): { width: number; height: number; orientation?: number }
    addNamedDestination(name: string, kind: 'Fit'): this
    goTo(x: number, y: number, width: number, height: number, name: string): this
    /**
     * Listen before calling `end`, and wait for the `end` event before using the parts.
     */
    on(event: 'data', listen: (part: Uint8Array) => void): this
    on(event: 'end', listen: () => void): this
    on(event: 'error', listen: (error: Error) => void): this
    end(): void
  }
}
