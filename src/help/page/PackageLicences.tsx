/// <reference path="./packageLicences.d.ts" />
import licences from 'virtual:package-licences'
import css from './PackageLicences.module.css'

/**
 * Goes by the licence name alone, in exact case and anywhere in it: "OFL-1.1" makes a package a
 * font, "MIT" a program. Each package therefore falls into exactly one of the two kinds.
 */
const isFont = ({ license }: { license: string }) => /OFL|Vera/.test(license)

/** The open source packages that came with the app. */
export const PackageLicences = ({ kind }: { kind: 'fonts' | 'programs' }) => (
  <div>
    {licences
      .filter((licence) => isFont(licence) === (kind === 'fonts'))
      .map(({ name, version, license, text }) => (
        <details key={`${name} ${version}`} className={css.package}>
          <summary className={css.name}>
            {name} {version} <span className={css.license}>{license}</span>
          </summary>
          <pre className={css.text}>{text}</pre>
        </details>
      ))}
  </div>
)
