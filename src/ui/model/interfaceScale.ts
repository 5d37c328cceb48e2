/** The sizes of the whole interface that can be chosen, smallest first. */
export const interfaceScales = [0.85, 1, 1.15, 1.3, 1.5] as const
