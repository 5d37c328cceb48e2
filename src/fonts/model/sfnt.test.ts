/*
 * Checks the extraction of fonts with real Lato files, which are joined into a collection by hand
 * and read back with fontkit. That shows the rebuilt file to be usable by an independent parser,
 * and not merely equal to what the code expects.
 */
import { readFileSync } from 'node:fs'
import { create } from 'fontkit'
import { expect, test } from 'vitest'
import { locatePackageFile } from '../../platform/node/packageFiles.ts'
import { extractFontFromCollection } from './sfnt.ts'

const lato = (style: string) =>
  new Uint8Array(readFileSync(locatePackageFile(`@expo-google-fonts/lato/${style}/Lato_${style}.ttf`)))

/** Fonts one behind the other, each with the places of its tables moved along. */
function collectionOf(fonts: readonly Uint8Array[]): Uint8Array {
  // Twelve bytes of header, then a four-byte offset for each font: with four fonts, the first
  // begins at byte 28.
  const start = 12 + 4 * fonts.length
  const bytes = new Uint8Array(start + fonts.reduce((sum, { length }) => sum + length, 0))
  const view = new DataView(bytes.buffer)
  bytes.set(new TextEncoder().encode('ttcf'))
  view.setUint32(8, fonts.length)
  let place = start
  for (const [index, font] of fonts.entries()) {
    view.setUint32(12 + 4 * index, place)
    bytes.set(font, place)
    // Table offsets count from the start of the whole file, so each one grows by the place where
    // its font now begins.
    for (let table = 0; table < view.getUint16(place + 4); table++) {
      const offset = place + 12 + 16 * table + 8
      view.setUint32(offset, view.getUint32(offset) + place)
    }
    place += font.length
  }
  return bytes
}

test('of a collection, the plainest face becomes a font of its own', () => {
  // The regular face is neither first nor last, so a choice by position would fail.
  const fonts = ['700Bold', '400Regular_Italic', '400Regular', '300Light'].map(lato)
  const font = create(extractFontFromCollection(collectionOf(fonts))!)!
  // The check for `layout` narrows the type, as fontkit can also return a collection.
  expect('layout' in font && font.postscriptName).toBe('Lato-Regular')
  expect('layout' in font && font.layout('Amber').advanceWidth).toBeGreaterThan(0)
})

test('a font comes back as it is, and what is none, or not whole, does not', () => {
  const font = lato('400Regular')
  expect(extractFontFromCollection(font)).toBe(font)
  const page = new TextEncoder().encode('<!doctype html><title>Try later</title>')
  // In turn: tables cut off, a directory cut off, nothing at all, a web page, and a collection
  // without faces.
  for (const bytes of [font.slice(0, 5000), font.slice(0, 7), new Uint8Array(), page, collectionOf([])])
    expect(extractFontFromCollection(bytes)).toBeUndefined()
})
