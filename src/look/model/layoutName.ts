export const longestLayoutName = 30

/** As it is kept; empty for a name of blanks. */
export const layoutName = (text: string): string =>
  Array.from(text.trim()).slice(0, longestLayoutName).join('').trimEnd()

/** Names differ by more than capitals: saving under a name that is there replaces its layout. */
export const findLayoutByName = <Layout extends { readonly name: string }>(
  layouts: readonly Layout[],
  name: string,
): Layout | undefined => layouts.find((layout) => layout.name.toLowerCase() === name.toLowerCase())
