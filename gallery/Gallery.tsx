/*
 * Shows the components from `sections/` under one another in a chosen theme and interface scale.
 * The address gives the starting values, and the two lists in the header change them from then on
 * through the state of `Gallery`. `Look` wraps the whole page, so the header changes its looks
 * along with the sections.
 */
import { type ComponentType, useState } from 'react'
import { darkColorPalettes, lightColorPalettes, paletteById } from '../src/ui/model/colorPalettes.ts'
import { interfaceScales } from '../src/ui/model/interfaceScale.ts'
import { Look } from '../src/ui/page/Look.tsx'
import css from './Gallery.module.css'

/** Each file in sections/ exports one component, named like the file. */
const modules = import.meta.glob<Record<string, ComponentType>>('./sections/*.tsx', { eager: true })
/**
 * Each entry pairs an export's name with its component. The name is the React key, the value that
 * `section` in the address must match exactly, and the source of the heading: `SnackBars` becomes
 * "Snack Bars".
 */
const sections = Object.values(modules).flatMap((module) => Object.entries(module))

const palettes = [...lightColorPalettes, ...darkColorPalettes]

/** The address holds what is shown, for screenshots: ?theme=draculaDark&scale=1.5&section=Buttons */
const address = new URLSearchParams(location.search)

/**
 * The address is read for the first render only, and choices in the lists are not written back to
 * it.
 */
export function Gallery() {
  const [themeId, setThemeId] = useState(address.get('theme') ?? 'vellarioDark')
  const [scale, setScale] = useState(Number(address.get('scale') ?? 1))
  const only = address.get('section')
  // The palette's own brightness sets the mode, and `Look` gets the same id for light and dark, so
  // the chosen theme shows whatever the system prefers.
  const palette = paletteById(palettes, themeId)

  return (
    <Look themeMode={palette.brightness} lightThemeId={themeId} darkThemeId={themeId} uiScale={scale}>
      <header className={css.bar}>
        <select aria-label="Theme" value={themeId} onChange={(event) => setThemeId(event.target.value)}>
          {palettes.map(({ id, label }) => (
            <option key={id} value={id}>
              {label}
            </option>
          ))}
        </select>
        <select
          aria-label="Interface scale"
          value={scale}
          onChange={(event) => setScale(Number(event.target.value))}
        >
          {interfaceScales.map((value) => (
            <option key={value}>{value}</option>
          ))}
        </select>
      </header>
      <main className={css.sections}>
        {sections
          .filter(([name]) => !only || name === only)
          .map(([name, Section]) => (
            <section key={name} className={css.section}>
              <h1 className={css.title}>{name.replace(/(?<=[a-z])(?=[A-Z])/g, ' ')}</h1>
              <Section />
            </section>
          ))}
      </main>
    </Look>
  )
}
