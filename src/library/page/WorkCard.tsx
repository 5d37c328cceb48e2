/*
 * Joins an action card to `useRunning`, which supplies both its busy state and its press handler,
 * so callers pass just `work`.
 */
import type { ComponentProps } from 'react'
import { ActionCard } from '../../ui/page/ActionCard.tsx'
import { useRunning } from '../../ui/page/useRunning.ts'

type CardProps = Omit<ComponentProps<typeof ActionCard>, 'onPress' | 'busy'> & { work(): Promise<unknown> }

/** Works on one thing at a time. */
export function WorkCard({ work, ...card }: CardProps) {
  const [isBusy, press] = useRunning(work)
  return <ActionCard {...card} busy={isBusy} onPress={press} />
}
