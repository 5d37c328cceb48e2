/**
 * Names the tours, and the states that a tour can be in.
 */
export type TourId = 'beginner' | 'pro'

export const tourStatuses = ['inProgress', 'paused', 'completed', 'dismissed'] as const

export type TourStatus = (typeof tourStatuses)[number]
