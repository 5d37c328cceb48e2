/*
 * Holds the colour palettes of the app and picks the one to show. Each row of the tables is a
 * string of hex colours, which `palette` parses once at load and assigns to the roles by position.
 * A theme choice first decides between light and dark, then its id for that brightness is looked
 * up in the matching table.
 */
import { type Color, parseHexColor } from './color.ts'

export type Brightness = 'light' | 'dark'

/**
 * The order is a contract with the tables below: a role added in the middle needs a colour at the
 * same place in every row. The names also become the colour fields of `AppColorPalette`.
 */
const roles = [
  'background',
  'foreground',
  'accent',
  'onAccent',
  'accentContainer',
  'onAccentContainer',
  'mutedText',
  'surface',
  'surfaceVariant',
  'border',
  'divider',
  'secondaryText',
  'faintText',
] as const

/** The preferences store the `id`. It often differs from the `label`, which is the same in every language. */
export type AppColorPalette = Readonly<
  { id: string; label: string; brightness: Brightness } & Record<(typeof roles)[number], Color>
>

/** The colours follow the order of `roles`. */
function palette(brightness: Brightness, id: string, label: string, colors: string): AppColorPalette {
  // Each entry must be valid hex with a single space between entries, as the `!` hides a null from
  // the compiler. Six digits become opaque, eight bring their own alpha first: "3DFFFFFF" is a
  // faint white.
  const values = colors.split(' ').map((color) => parseHexColor(color)!)
  // The third colour belongs to the third role: 2D6A4E in the first light row becomes `accent`
  // 0xff2d6a4e.
  const byRole = Object.fromEntries(roles.map((role, index) => [role, values[index]!]))
  return { id, label, brightness, ...byRole } as AppColorPalette
}

// biome-ignore format: a table reads best as a table
export const lightColorPalettes: readonly AppColorPalette[] = [
  palette('light', 'vellarioLight', 'Versaloom-light', 'FFF9F2 1E201C 2D6A4E FFFFFF BFE8D2 054530 7A756D F5F0E9 F0EBE3 E0D9CF E0D9CF 8A8580 B0ABA5'),
  palette('light', 'solarizedLight', 'solarized-light', 'FDF6E3 586E75 268BD2 FFFFFF EEE8D5 000000 93A1A1 F6F1DF F1ECDB DCDBCD CCCDC2 9DA7A3 BEC2B9'),
  palette('light', 'gruvboxLight', 'terra-light', 'FBF1C7 3C3836 AF3A03 FFFFFF EBDBB2 000000 A89984 F3EAC1 EEE4BD D5CCAA C2BA9C 8C8673 B2AB90'),
  palette('light', 'draculaLight', 'dracula-light', 'FFFBEB 1F1F1F 644AC9 FFFFFF CFCFDE 000000 6C664B F6F2E3 EFECDD D2CFC2 BCB9AE 7D7B75 AAA79D'),
  palette('light', 'oneLight', 'one-light', 'FAFAFA 383A42 50535A FFFFFF ECEEF1 000000 A0A1A7 F2F2F3 ECEDED D3D4D5 C0C0C3 898B8F B0B1B4'),
  palette('light', 'catppuccinLight', 'optimistique-light', 'EFF1F5 4C4F69 1E66F5 FFFFFF CCD0DA 000000 9CA0B0 E8EBEF E4E6EB CED1D9 BEC0CB 9093A4 B1B3C0'),
  palette('light', 'everforestLight', 'everforest-light', 'FDF6E3 5C6A72 8DA101 FFFFFF EFEBD4 000000 A6B0A0 F7F0DE F2ECDB DDDACC CDCCC1 A0A5A1 C0C1B8'),
  palette('light', 'githubLight', 'ocean-light', 'FFFFFF 1F2328 0969DA FFFFFF F6F8FA 000000 D1D9E0 F6F6F6 EFF0F0 D2D3D4 BCBDBE 7D7F82 AAABAD'),
]

// biome-ignore format: a table reads best as a table
export const darkColorPalettes: readonly AppColorPalette[] = [
  palette('dark', 'vellarioDark', 'Versaloom-dark', '121510 E2E8E3 8DD5B2 003826 0D4A32 B8F0D4 8A938C 1C1C1E 2C2C2E 3DFFFFFF 4DFFFFFF B3FFFFFF 62FFFFFF'),
  palette('dark', 'solarizedDark', 'solarized-dark', '002B36 93A1A1 268BD2 FFFFFF 073642 FFFFFF 586E75 06303A 0A333D 1D434B 2C4E56 556F74 38585F'),
  palette('dark', 'gruvboxDark', 'terra-dark', '282828 EBDBB2 FE8019 000000 3C3836 FFFFFF 665C54 302F2E 363532 4F4C44 625E51 999078 726C5C'),
  palette('dark', 'draculaDark', 'dracula-dark', '282A36 F8F8F2 BD93F9 000000 44475A FFFFFF 6272A4 30323E 373843 52535C 66686E A1A1A3 77787D'),
  palette('dark', 'oneDark', 'one-dark', '282C34 ABB2BF 61AFEF 000000 2C313C FFFFFF 5C6370 2D313A 31353E 424750 4F545E 747A85 5A5F69'),
  palette('dark', 'catppuccinDark', 'optimistique-dark', '1E1E2E CDD6F4 89B4FA 000000 313244 FFFFFF 6C7086 252536 2A2B3C 414356 525569 8489A1 606479'),
  palette('dark', 'everforestDark', 'everforest-dark', '2D353B D3C6AA A7C080 000000 3D484D FFFFFF 859289 343B3F 393F43 4E5251 5F605C 8D897B 6C6C65'),
  palette('dark', 'githubDark', 'deepsea-dark', '0D1117 E6EDF3 58A6FF 000000 161B22 FFFFFF 30363D 161A20 1C2026 383D43 4E5359 8B9197 5F656B'),
]

/** An id that is not among them, as one of the other brightness, gives the first palette. */
export function paletteById(palettes: readonly AppColorPalette[], id: string): AppColorPalette {
  // The list must not be empty. Its first entry is the fallback, so reordering a table changes
  // what an unknown id shows.
  return palettes.find((palette) => palette.id === id) ?? palettes[0]!
}

export const themeModes = ['system', 'light', 'dark'] as const
type ThemeMode = (typeof themeModes)[number]

/**
 * Both ids are kept side by side, so a change of brightness does not lose the palette chosen for
 * the other one.
 */
export type ThemeChoice = Readonly<{ themeMode: ThemeMode; lightThemeId: string; darkThemeId: string }>

export function activeColorPalette(choice: ThemeChoice, systemIsDark: boolean): AppColorPalette {
  // The system counts only in the mode "system": with "light" chosen, a dark system still gets a
  // light palette.
  const dark = choice.themeMode === 'dark' || (choice.themeMode === 'system' && systemIsDark)
  return dark
    ? paletteById(darkColorPalettes, choice.darkThemeId)
    : paletteById(lightColorPalettes, choice.lightThemeId)
}
