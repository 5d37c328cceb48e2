/** How ready a song is. */
export const workflowStatuses = ['red', 'yellow', 'green'] as const

export type WorkflowStatus = (typeof workflowStatuses)[number]

/** Rows hold 1, 2 and 3, and null while nobody has said. */
export function workflowStatusOf(stored: number | null): WorkflowStatus | null {
  return (stored !== null && workflowStatuses[stored - 1]) || null
}

export function storedWorkflowStatus(status: WorkflowStatus | null): number | null {
  return status && workflowStatuses.indexOf(status) + 1
}
