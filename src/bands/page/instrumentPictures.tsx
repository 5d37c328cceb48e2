/*
 * Supplies a finished picture for each instrument, as a React element and not as a component. Some
 * wrap an icon of lucide through `taken`, the others are drawn from path data through `drawn`, in
 * the same grid and stroke. The elements are created once, when the module loads, and shared by
 * all places that show them, so no props can be passed where they are used.
 */
import type { LucideIcon } from 'lucide-react'
import Drum from 'lucide-react/icons/drum'
import Guitar from 'lucide-react/icons/guitar'
import GuitarElectric from 'lucide-react/icons/guitar-electric'
import KeyboardMusic from 'lucide-react/icons/keyboard-music'
import MicVocal from 'lucide-react/icons/mic-vocal'
import Music from 'lucide-react/icons/music'
import Piano from 'lucide-react/icons/piano'
import type { ReactNode } from 'react'
import type { Instrument } from '../model/instrument.ts'

/** In the manner of the others: lines on a grid of 24. */
const drawn = (...lines: readonly string[]): ReactNode => (
  <svg
    className="lucide"
    viewBox="0 0 24 24"
    fill="none"
    stroke="currentColor"
    strokeWidth={2}
    strokeLinecap="round"
    strokeLinejoin="round"
    aria-hidden
  >
    {lines.map((line) => (
      <path key={line} d={line} />
    ))}
  </svg>
)
/**
 * The library's icon brings its own width and height, whereas `drawn` sets none and takes its size
 * from the styles around it.
 */
const taken = (Icon: LucideIcon): ReactNode => <Icon />

/**
 * The `Record` type demands an entry for every `Instrument`, so a new one does not compile until
 * it has a picture. Within one entry the path strings must differ, since each also serves as its
 * React key. A tiny stroke such as 'h.01' shows as a dot, because the round caps widen it to the
 * stroke width of 2.
 */
export const instrumentPictures: Readonly<Record<Instrument, ReactNode>> = {
  guitar: taken(Guitar),
  guitarElectric: taken(GuitarElectric),
  guitarLead: drawn('M14 10 3 13l5.5 2.500L11 21Z', 'm12.500 11.500 8-8', 'M18.500 3h2.500v2.500'),
  ukulele: drawn(
    'M12 9c-1.800 0-3 1-3 2.500 0 1.700-2.500 2-2.500 5.200C6.500 20 9 22 12 22s5.500-2 5.500-5.300c0-3.200-2.500-3.500-2.500-5.200C15 10 13.800 9 12 9Z',
    'M12 9V3',
    'M10 2h4',
    'M12 16.500h.01',
  ),
  bass: drawn(
    'M10.500 11C8 9.500 6 11 6.500 13.500 4 13 2 15 2 17.500S4 22 6.500 22 11 20 10.500 17.500c2.500.500 4-1.500 2.500-4',
    'm7.500 16.500 13-13',
    'm16 3.500 1.500 1.500',
    'm19 8-1.500-1.500',
    'm18.500 1.500 4 4',
  ),
  drums: taken(Drum),
  flute: drawn('M2.500 18.500 18.500 2.500l3 3-16 16Z', 'M9 15h.01', 'M12 12h.01', 'M15 9h.01'),
  panflute: drawn('M4 4v16', 'M8 4v13.500', 'M12 4v11', 'M16 4v8.500', 'M20 4v6', 'M2 7h20'),
  saxophone: drawn(
    'M3 3h3.500L9 6v8.500a2.500 2.500 0 0 0 5 0V11l7-3-1.500 7.500A6.500 6.500 0 0 1 13 21h-1.500A6.500 6.500 0 0 1 5 14.500V6',
    'M9 10h.01',
  ),
  trumpet: drawn(
    'M2 9.500v3',
    'M2 11h13c3 0 5-1.500 7-4v8c-2-2.500-4-4-7-4',
    'M6 11v2.500A2.500 2.500 0 0 0 8.500 16h5a2.500 2.500 0 0 0 2.500-2.500V11',
    'M8.500 7v9',
    'M11 7v9',
    'M13.500 7v9',
  ),
  horn: drawn(
    'M15.500 14.500A6.500 6.500 0 1 0 10 17.500h3c2.500 0 3.500 1 4.500 4.500l4.500-6.500c-3-1-4.500-2-4.500-4.500',
    'M12.500 11A2.500 2.500 0 1 0 10 13.500',
    'M5.500 6.500 2 3',
  ),
  synthesizer: taken(KeyboardMusic),
  piano: taken(Piano),
  vocals: taken(MicVocal),
  strings: taken(Music),
}
