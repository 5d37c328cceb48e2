/** In the order of their stored numbers. */
export const lookPanelPages = ['format', 'playback', 'instrument'] as const
