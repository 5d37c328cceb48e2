import react from '@vitejs/plugin-react'
import { defineConfig } from 'vite'
import { packageLicences } from './scripts/packageLicences.ts'
import { sealModules } from './scripts/sealModules.ts'

export default defineConfig({
  root: 'src/app/page',
  base: '/',
  plugins: [react(), packageLicences(), sealModules()],
  // Workers too load some modules only when they need them.
  worker: { format: 'es' },
  build: {
    outDir: '../../../dist/page',
    emptyOutDir: true,
    target: 'chrome120',
    modulePreload: { polyfill: false },
    // The page takes fonts from its own server only, never from within a style sheet or a module.
    assetsInlineLimit: 0,
  },
})
