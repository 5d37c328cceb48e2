import { type ComponentProps, useState } from 'react'
import { ActionCard } from '../../ui/page/ActionCard.tsx'

type CardProps = Omit<ComponentProps<typeof ActionCard>, 'onPress' | 'busy'> & { work(): Promise<unknown> }

/** Works on one thing at a time. */
export function WorkCard({ work, ...card }: CardProps) {
  const [isBusy, setBusy] = useState(false)
  const press = async () => {
    setBusy(true)
    await work()
    setBusy(false)
  }
  return <ActionCard {...card} busy={isBusy} onPress={press} />
}
