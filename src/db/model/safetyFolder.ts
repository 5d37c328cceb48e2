/** In what the app keeps for itself: libraries from before a repair. */
export const safetyFolder = 'safety_copies'
