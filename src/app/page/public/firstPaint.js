// The colours of last time, before anything else is drawn: on a dark stage the window must not flash white.
const { colorScheme, background } = JSON.parse(localStorage.getItem('firstPaint') ?? '{}')
Object.assign(document.documentElement.style, { colorScheme, background })
