/*
 * Feeds one text with good, repeated and unusable lines to the parser and compares what is left,
 * in order.
 */
import { expect, test } from 'vitest'
import { parseChordShapeFile } from './parseChordShapeFile.ts'

test('reads the shapes of a file once, under the names that the library looks for', () => {
  const text = [
    '# Comments start with #',
    '{define Am7 |x:0:2:2:0:0#x:x:x:x:x#01}',
    '{define A#7 |x:1:3:1:3:1#0:1:3:1:4:1#1}D\r',
    '{define Bb7 |x:1:3:1:3:1#0:1:3:1:4:1#1}',
    '{define D |x:5:7:7:7:5#0:1:2:3:4:1#05}',
    '{title: no chord}',
    '{define C |0:0:0:3#0:0:0:3#1}',
    '{define C |x:99:2:0:1:0##1}',
    '{define C |x:3:two:0:1:0##1}',
    '{define Nonsense |x:3:2:0:1:0##1}',
  ].join('\n')
  const shapes = parseChordShapeFile(text)
  // D names base fret 5 but counts from the nut, so 5 and 7 become 1 and 3.
  expect(
    shapes.map(({ root, quality, positions, baseFret }) => [root, quality, positions.join(), baseFret]),
  ).toEqual([
    ['A', 'min7', '-1,0,2,2,0,0', 1],
    ['Bb', '7', '-1,1,3,1,3,1', 1],
    ['D', 'major', '-1,1,3,3,3,1', 5],
  ])
  // A#7 and Bb7 are one shape; the first is kept, and with it its favourite mark. Fingers written
  // as x become 0.
  expect(shapes.map(({ isFavorite, fingers }) => [isFavorite, fingers.join('')])).toEqual([
    [false, '000000'],
    [true, '013141'],
    [false, '012341'],
  ])
})
