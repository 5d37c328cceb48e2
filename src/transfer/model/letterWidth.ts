/** From the space to "~", in thousandths of the font's size. */
const widths = {
  sans:
    '278 278 355 556 556 889 667 191 333 333 389 584 278 333 278 278 556 556 556 556 556 556 556 556 556 556 278 278 584 584 584 556 ' +
    '1015 667 667 722 722 667 611 778 722 278 500 667 556 833 722 778 667 778 722 667 611 722 667 944 667 667 611 278 278 278 469 556 ' +
    '333 556 556 500 556 556 278 556 556 222 222 500 222 833 556 556 556 556 333 500 278 556 500 722 500 500 500 334 260 334 584',
  serif:
    '250 333 408 500 500 833 778 180 333 333 500 564 250 333 250 278 500 500 500 500 500 500 500 500 500 500 278 278 564 564 564 444 ' +
    '921 722 667 667 722 611 556 722 722 333 389 722 611 889 722 722 556 722 667 556 611 722 722 944 722 722 611 333 278 333 469 500 ' +
    '333 444 500 444 500 444 333 500 500 278 278 500 278 778 500 500 500 500 333 389 278 500 500 722 500 500 444 480 200 480 541',
  narrow:
    '226 326 401 498 507 715 682 221 303 303 498 498 250 306 252 386 507 507 507 507 507 507 507 507 507 507 268 268 498 498 498 463 ' +
    '894 579 544 533 615 488 459 631 623 252 319 520 420 855 646 662 517 673 543 459 487 642 567 890 519 487 468 307 386 307 498 498 ' +
    '291 479 525 423 525 498 305 471 525 229 239 455 229 799 525 527 525 525 349 391 335 525 452 715 433 453 395 314 460 314 498',
}

const tables = new Map(Object.entries(widths).map(([kind, list]) => [kind, list.split(' ').map(Number)]))

const usualWidth = 550

/**
 * How wide a character is, measured by the size of its font. Word processors do not store where letters stand; the fonts
 * in which most songs are written share the widths of these.
 */
export function letterWidth(character: string, font: string): number {
  if (/mono|courier|consolas|menlo|typewriter|lucida console|fixed/i.test(font)) return 0.6
  const kind = /times|serif|georgia|garamond|cambria|roman|book/i.test(font.replace(/sans[- ]?serif/i, ''))
    ? 'serif'
    : /calibri|carlito|^$/i.test(font)
      ? 'narrow'
      : 'sans'
  const code = character === '\u00a0' ? 32 : character.normalize('NFD').charCodeAt(0)
  return (tables.get(kind)![code - 32] ?? usualWidth) / 1000
}
