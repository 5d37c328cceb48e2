/*
 * Shows ratings, workflow states, chips and a sort picker, each in live and fixed samples or in
 * several looks. The live ones report a press, and the handlers here decide what it means, such as
 * clearing a mark that is pressed again. The sort picker gets its order and its direction from two
 * separate states.
 */
import Tag from 'lucide-react/icons/tag'
import { useState } from 'react'
import type { WorkflowStatus } from '../../src/song/model/workflowStatus.ts'
import { StatusDot } from '../../src/song/page/StatusDot.tsx'
import { WorkflowStatusPicker } from '../../src/song/page/WorkflowStatusPicker.tsx'
import { Chip } from '../../src/ui/page/Chip.tsx'
import { CompactSortPicker } from '../../src/ui/page/CompactSortPicker.tsx'
import { StarRating } from '../../src/ui/page/StarRating.tsx'
import { Row } from '../Row.tsx'

const orders = [
  { value: 'title', label: 'Title' },
  { value: 'artist', label: 'Artist' },
]

export function Marks() {
  // Pressing the current rating clears it: at 3, another 3 gives 0, while a 5 gives 5.
  const [rating, setRating] = useState(3)
  // Works like the rating, but no status is null and not 0.
  const [status, setStatus] = useState<WorkflowStatus | null>('yellow')
  // The first two chips share this with opposite senses, so pressing either one swaps them.
  const [slow, setSlow] = useState(true)
  const [order, setOrder] = useState('artist')
  // The picker only reports that the direction should change, so the new value is derived here.
  // Choosing another order leaves it as it is.
  const [ascending, setAscending] = useState(true)
  return (
    <>
      <Row>
        <StarRating rating={rating} onChange={(next) => setRating(next === rating ? 0 : next)} />
        <StarRating rating={4} />
      </Row>
      <Row>
        <WorkflowStatusPicker status={status} onChange={(next) => setStatus(next === status ? null : next)} />
        <StatusDot status="green" />
        <StatusDot status={null} />
      </Row>
      <Row>
        <Chip icon={Tag} selected={slow} onPress={() => setSlow(!slow)}>
          Slow
        </Chip>
        <Chip selected={!slow} onPress={() => setSlow(!slow)}>
          Christmas
        </Chip>
        <Chip selected mark="include" onPress={() => {}}>
          Wedding
        </Chip>
        <Chip selected mark="exclude" onPress={() => {}}>
          Loud
        </Chip>
        <Chip selected={false} disabled onPress={() => {}}>
          Archived
        </Chip>
      </Row>
      <CompactSortPicker
        options={orders}
        order={order}
        ascending={ascending}
        onOrderChange={setOrder}
        onDirectionChange={() => setAscending(!ascending)}
      />
    </>
  )
}
