import type { AppActions, PageFeature } from './pageFeature.ts'

interface Composition<Made> {
  /** What every feature can ask for, and what those so far offer to the next ones by name. */
  readonly made: Made
  readonly features: readonly PageFeature[]
  add<Feature extends PageFeature>(
    create: (needs: Made) => Feature,
  ): Composition<Made & Omit<Feature, keyof PageFeature>>
}

/** Makes features in their order: `composeFeatures(needs).add(createViewerFeature).add(createLibraryFeature)`. */
export function composeFeatures<Made extends object>(
  made: Made,
  features: readonly PageFeature[] = [],
): Composition<Made> {
  return {
    made,
    features,
    add: (create) => {
      const feature = create(made)
      // What it adds to the window, such as its settings, takes nothing of that name from the next ones.
      return composeFeatures({ ...feature, ...made }, [...features, feature])
    },
  }
}

/** The actions of all features. A mapped pedal must not do something else because a new feature took the name. */
export function actionsOf(features: readonly PageFeature[]): AppActions {
  const actions: Record<string, () => void> = {}
  for (const [name, run] of features.flatMap(({ actions = {} }) => Object.entries(actions))) {
    if (name in actions) throw new Error(`Two features have an action "${name}"`)
    actions[name] = run
  }
  return actions
}
