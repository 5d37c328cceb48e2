import { boundedMemo } from '../../ui/model/boundedMemo.ts'
import type { ChordProDocument } from './chordProDocument.ts'
import { parseChordProDocument } from './parseChordProDocument.ts'

type ParseListener = (text: string, document: ChordProDocument) => void

let listener: ParseListener | undefined

/** Tells of every text that was really parsed, not of those remembered. Songs are private: log sizes, no words. */
export function onChordProParsed(listen: ParseListener | undefined) {
  listener = listen
}

const parseRecent = (showHashComments: boolean) =>
  boundedMemo(128, (text) => {
    const document = parseChordProDocument(text, showHashComments)
    listener?.(text, document)
    return document
  })

const withoutHashComments = parseRecent(false)
const withHashComments = parseRecent(true)

/** The way to a song's structure for every screen. The same text gives the same object, so nobody may change it. */
export function parseChordProCached(text: string, showHashComments = false): ChordProDocument {
  return showHashComments ? withHashComments(text) : withoutHashComments(text)
}
