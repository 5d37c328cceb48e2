export type Point = { readonly x: number; readonly y: number }

/** A finger, a mouse or the keyboard, which carries things from place to place as if it were a third hand. */
export type Hand = { readonly id: number; readonly kind: 'touch' | 'mouse' | 'keyboard' }

/** `cancelled` is no answer of a place: a call came in, Escape was pressed. Nothing may be deleted for it. */
export type DragEnd = 'accepted' | 'refused' | 'cancelled'

/** What a gesture moves and asks. In the app it is the page, in a test a few lines. */
export type DragWorld<Source, Target> = {
  /** Calls back later, unless the returned function is called before. */
  readonly after: (milliseconds: number, run: () => void) => () => void
  /** How long a finger must rest on the source before it comes loose; 0 for a handle that only drags. */
  readonly holdTime: (source: Source) => number
  readonly pickUp: (source: Source, grabbedAt: Point, hand: Hand) => void
  readonly carry: (at: Point) => void
  /** The innermost place under the point that takes the source. */
  readonly targetAt: (source: Source, at: Point) => Target | null
  readonly hover: (target: Target, source: Source, at: Point) => void
  readonly leave: (target: Target) => void
  readonly drop: (target: Target, source: Source, at: Point) => void
  readonly putDown: (source: Source, end: DragEnd) => void
}

type StepName = 'resting' | 'pressing' | 'dragging'

/** One step of the gesture: for each event it returns the step that follows. */
type Step = {
  readonly name: StepName
  readonly move: (at: Point) => Step
  readonly release: () => Step
  readonly cancel: () => Step
}

// A finger trembles more than a mouse. Beyond this it scrolls, and a mouse drags.
const slop = { touch: 10, mouse: 5, keyboard: 0 } as const

export type DragGesture<Source> = {
  readonly step: () => StepName
  readonly press: (source: Source, hand: Hand, at: Point) => void
  readonly move: (hand: Hand, at: Point) => void
  readonly release: (hand: Hand) => void
  /** A second finger came down: it means a pinch, unless the first one already carries something. */
  readonly disturb: () => void
  readonly cancel: () => void
}

export function createDragGesture<Source, Target>(world: DragWorld<Source, Target>): DragGesture<Source> {
  const resting: Step = {
    name: 'resting',
    move: () => resting,
    release: () => resting,
    cancel: () => resting,
  }
  let step = resting
  let holding: number | null = null

  function pressing(source: Source, hand: Hand, start: Point): Step {
    let last = start
    const stopWaiting = world.after(world.holdTime(source), () => {
      step = dragging(source, hand, start, last)
    })
    const giveUp = () => {
      stopWaiting()
      return resting
    }
    const waiting: Step = {
      name: 'pressing',
      move: (at) => {
        last = at
        if (Math.hypot(at.x - start.x, at.y - start.y) <= slop[hand.kind]) return waiting
        giveUp()
        return hand.kind === 'touch' ? resting : dragging(source, hand, start, at)
      },
      release: giveUp,
      cancel: giveUp,
    }
    return waiting
  }

  function dragging(source: Source, hand: Hand, grabbedAt: Point, start: Point): Step {
    let at = start
    let target: Target | null = null
    const look = () => {
      const next = world.targetAt(source, at)
      if (target !== null && target !== next) world.leave(target)
      target = next
      if (target !== null) world.hover(target, source, at)
    }
    const end = (result: DragEnd) => {
      // Whoever hears of the end may open a dialog, and the blur that it causes must not end this once more.
      step = resting
      if (target !== null) world.leave(target)
      if (target !== null && result === 'accepted') world.drop(target, source, at)
      world.putDown(source, result)
      return resting
    }
    const carrying: Step = {
      name: 'dragging',
      move: (next) => {
        at = next
        world.carry(at)
        look()
        return carrying
      },
      release: () => {
        look()
        return end(target === null ? 'refused' : 'accepted')
      },
      cancel: () => end('cancelled'),
    }
    world.pickUp(source, grabbedAt, hand)
    return carrying.move(at)
  }

  return {
    step: () => step.name,
    press(source, hand, at) {
      if (step.name === 'dragging') return
      step.cancel()
      holding = hand.id
      const loose = hand.kind === 'keyboard' || world.holdTime(source) === 0
      step = loose ? dragging(source, hand, at, at) : pressing(source, hand, at)
    },
    move(hand, at) {
      if (hand.id === holding) step = step.move(at)
    },
    release(hand) {
      if (hand.id === holding) step = step.release()
    },
    disturb() {
      if (step.name === 'pressing') step = step.cancel()
    },
    cancel() {
      step = step.cancel()
    },
  }
}
