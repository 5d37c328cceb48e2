import react from '@vitejs/plugin-react'
import { defineConfig } from 'vite'

export default defineConfig({
  plugins: [react()],
  // Its own, so that it can run beside the app.
  cacheDir: '../node_modules/.vite-gallery',
  server: { port: 5311, strictPort: true, fs: { allow: ['..'] } },
})
