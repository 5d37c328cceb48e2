/**
 * Computes the CIEDE2000 distance of two colours. Both are turned into lightness, chroma and hue,
 * whose differences are scaled by how well the eye tells them apart at that place, then combined
 * into one root. Angles are in degrees throughout; only the helpers here convert them.
 */
const radians = Math.PI / 180
const cosine = (degrees: number) => Math.cos(degrees * radians)
const sine = (degrees: number) => Math.sin(degrees * radians)

type Lab = readonly number[]

/**
 * How far apart two colours look, both given as L*a*b* (CIEDE2000): 1 is just noticeable, 20 is another
 * colour to anybody.
 */
export function colorDifference([l1 = 0, a1 = 0, b1 = 0]: Lab, [l2 = 0, a2 = 0, b2 = 0]: Lab): number {
  // Greys are stretched along a, so that small differences near the neutral axis count as they look.
  const stretch = 1.5 - 0.5 * chromaWeight((Math.hypot(a1, b1) + Math.hypot(a2, b2)) / 2)
  const chroma1 = Math.hypot(a1 * stretch, b1)
  const chroma2 = Math.hypot(a2 * stretch, b2)
  const hue1 = hueOf(a1 * stretch, b1)
  const hue2 = hueOf(a2 * stretch, b2)

  // A grey has no hue. Its angle comes out as 0, so the sum below is simply the hue of the other
  // colour.
  const hasHues = chroma1 * chroma2 !== 0
  // Hues 350 and 10 differ by -340, which becomes a step of 20; half of it added to 350 gives the
  // mean 0, not 180.
  const hueStep = hasHues ? shorterTurn(hue2 - hue1) : 0
  const hue = hasHues ? (hue1 + hueStep / 2 + 360) % 360 : hue1 + hue2
  const lightness = (l1 + l2) / 2
  const chroma = (chroma1 + chroma2) / 2

  const hueWeight =
    1 -
    0.17 * cosine(hue - 30) +
    0.24 * cosine(2 * hue) +
    0.32 * cosine(3 * hue + 6) -
    0.2 * cosine(4 * hue - 63)
  const lightnessScale = 1 + (0.015 * (lightness - 50) ** 2) / Math.sqrt(20 + (lightness - 50) ** 2)

  const lightnessTerm = (l2 - l1) / lightnessScale
  const chromaTerm = (chroma2 - chroma1) / (1 + 0.045 * chroma)
  const hueTerm = (2 * Math.sqrt(chroma1 * chroma2) * sine(hueStep / 2)) / (1 + 0.015 * chroma * hueWeight)
  // Links chroma and hue for strong blues: greatest at hue 275, it fades quickly on either side.
  const rotation = -2 * chromaWeight(chroma) * sine(60 * Math.exp(-(((hue - 275) / 25) ** 2)))

  return Math.sqrt(lightnessTerm ** 2 + chromaTerm ** 2 + hueTerm ** 2 + rotation * chromaTerm * hueTerm)
}

function shorterTurn(degrees: number): number {
  if (degrees > 180) return degrees - 360
  return degrees < -180 ? degrees + 360 : degrees
}

/**
 * Rises from 0 for grey towards 1 for vivid colours; at chroma 25 it is the root of one half,
 * about 0.71.
 */
function chromaWeight(chroma: number): number {
  return Math.sqrt(chroma ** 7 / (chroma ** 7 + 25 ** 7))
}

function hueOf(a: number, b: number): number {
  return (Math.atan2(b, a) / radians + 360) % 360
}
