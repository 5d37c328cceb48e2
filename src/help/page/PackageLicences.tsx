/// <reference path="./packageLicences.d.ts" />
import licences from 'virtual:package-licences'
import css from './PackageLicences.module.css'

/** The open source packages that came with the app. */
export const PackageLicences = () => (
  <div>
    {licences.map(({ name, version, license, text }) => (
      <details key={`${name} ${version}`} className={css.package}>
        <summary className={css.name}>
          {name} {version} <span className={css.license}>{license}</span>
        </summary>
        <pre className={css.text}>{text}</pre>
      </details>
    ))}
  </div>
)
