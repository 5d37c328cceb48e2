/**
 * Gives the virtual module its types, so that its package list can be imported.
 */
declare module 'virtual:package-licences' {
  const licences: readonly {
    readonly name: string
    readonly version: string
    /** As "MIT". */
    readonly license: string
    readonly text: string
  }[]
  export default licences
}
