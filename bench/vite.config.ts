import react from '@vitejs/plugin-react';
import { defineConfig } from 'vite';
import { unusedParts } from '../scripts/unusedParts.ts';
import app from '../vite.config.ts';

/** The bare page that the app's start is measured against. */
export default defineConfig({
  root: new URL('.', import.meta.url).pathname,
  plugins: [react(), unusedParts()],
  build: { ...app.build, outDir: 'build' },
});
