/** When the editor saves by itself. */
export const autosaveModes = ['immediate', 'debounced', 'off'] as const

export type AutosaveMode = (typeof autosaveModes)[number]
