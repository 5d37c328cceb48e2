/** What a new song starts with: something to write over, which shows how chords are written. */
export const simpleSong = `{t: Simple Song}
{a: Artist}

# This is a simple song template

{sov}
[C]This is a [G]simple [Am]song [F]
[C]This is a [G]simple [Am]song [F]
{eov}

{soc}
[C]Sing along [F]now
[G]Keep it [C]easy
{eoc}
`
