/*
 * Plays drag gestures against a small made-up world and compares what it was told. `songList`
 * supplies the hands, a hold timer that runs only when a test calls `wait`, and a story that
 * records picking up, leaving, dropping and putting down. No real time passes, so a test decides
 * whether the hold ends before or after a movement.
 */
import { expect, test } from 'vitest'
import { createDragGesture, type DragWorld, type Hand, type Point } from './dragGesture.ts'

/** Rows of 50 px in a list; "locked" rows take nothing, so that the list around them answers. */
function songList(holdTime = 300) {
  const story: string[] = []
  let timer: (() => void) | null = null
  const world: DragWorld<string, string> = {
    after(milliseconds, run) {
      expect(milliseconds).toBe(holdTime)
      timer = run
      // Once a press is given up, `wait` finds no timer and does nothing.
      return () => {
        timer = null
      }
    },
    holdTime: () => holdTime,
    pickUp: (song, at) => story.push(`pick up ${song} at ${at.y}`),
    carry: () => {},
    // Right of 300 lies nothing, below 200 only the list, and above that the rows: y 110 is row 2.
    targetAt: (_, at) => (at.x > 300 ? null : at.y > 200 ? 'list' : `row ${Math.floor(at.y / 50)}`),
    hover: () => {},
    leave: (place) => story.push(`leave ${place}`),
    drop: (place, song) => story.push(`drop ${song} on ${place}`),
    putDown: (song, end) => story.push(`${song} ${end}`),
  }
  const gesture = createDragGesture(world)
  const hand = (kind: Hand['kind'], id: number) => ({
    press: (y: number) => gesture.press(`song ${Math.floor(y / 50)}`, { kind, id }, { x: 20, y }),
    move: (at: Partial<Point>) => gesture.move({ kind, id }, { x: 20, y: 0, ...at }),
    release: () => gesture.release({ kind, id }),
  })
  const wait = () => timer?.()
  return {
    story,
    gesture,
    wait,
    finger: hand('touch', 1),
    mouse: hand('mouse', 2),
  }
}

test('a finger that rests picks up, carries and drops', () => {
  const { finger, wait, story } = songList()
  finger.press(20)
  // 4 px are within the 10 that a finger may tremble, so the hold goes on.
  finger.move({ y: 24 })
  wait()
  finger.move({ y: 110 })
  finger.release()
  // Picked up at 20, where the finger came down, not at 24. A place is left before it gets the
  // drop.
  expect(story).toEqual([
    'pick up song 0 at 20',
    'leave row 0',
    'leave row 2',
    'drop song 0 on row 2',
    'song 0 accepted',
  ])
})

test('a finger that moves at once scrolls, a mouse drags', () => {
  const { finger, mouse, wait, story } = songList()
  finger.press(20)
  // 20 px are too far: the hold is given up, and the later `wait` must not revive it.
  finger.move({ y: 40 })
  wait()
  finger.release()
  expect(story).toEqual([])
  mouse.press(20)
  // Beyond 5 px a mouse drags at once, without the timer.
  mouse.move({ y: 260 })
  mouse.release()
  expect(story).toContain('drop song 0 on list')
})

test('a tap picks nothing up', () => {
  const { finger, wait, story } = songList()
  finger.press(20)
  finger.release()
  wait()
  expect(story).toEqual([])
})

test('dropping outside is refused, an interruption is not', () => {
  const { mouse, gesture, story } = songList()
  mouse.press(20)
  mouse.move({ x: 400 })
  mouse.release()
  mouse.press(70)
  mouse.move({ x: 400 })
  gesture.cancel()
  // The cancelled gesture is already at rest, so this release must not report a second end.
  mouse.release()
  expect(story.filter((line) => line.startsWith('song'))).toEqual(['song 0 refused', 'song 1 cancelled'])
})

test('a second finger stops the waiting but not the carrying', () => {
  const { finger, gesture, wait, story } = songList()
  finger.press(20)
  gesture.disturb()
  wait()
  finger.release()
  expect(story).toEqual([])

  finger.press(20)
  wait()
  gesture.disturb()
  finger.release()
  expect(story.at(-1)).toBe('song 0 accepted')
})

test('a handle needs no waiting', () => {
  const { finger, gesture } = songList(0)
  finger.press(20)
  // A hold time of 0 skips the timer: pressing alone starts the drag.
  expect(gesture.step()).toBe('dragging')
})
