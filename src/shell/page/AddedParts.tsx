import type { ComponentType } from 'react'

/** What features have added to one place of the window. */
export const AddedParts = ({ parts }: { parts: readonly ComponentType[] }) =>
  parts.map((Part, index) => <Part key={String(index)} />)
