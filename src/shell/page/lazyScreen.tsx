import { type ComponentType, lazy, type ReactNode } from 'react'

/**
 * A screen that loads when it is drawn first. One that did not arrive is asked for again when it is tried again.
 *
 *     const SetlistsPanel = lazyScreen(async () => (await import('./SetlistsPanel.tsx')).SetlistsPanel)
 */
export function lazyScreen<Props extends object>(
  load: () => Promise<ComponentType<Props>>,
): (props: Props) => ReactNode {
  const begin = () =>
    lazy(async () => {
      try {
        return { default: await load() }
      } catch (error) {
        Loaded = begin()
        throw error
      }
    })
  let Loaded = begin() as ComponentType<Props>
  return (props) => <Loaded {...props} />
}
