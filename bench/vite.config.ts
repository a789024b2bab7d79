import react from '@vitejs/plugin-react';
import { defineConfig } from 'vite';
import app from '../vite.config.ts';

/** The bare page that the app's start is measured against. */
export default defineConfig({
  root: new URL('.', import.meta.url).pathname,
  plugins: [react()],
  build: { ...app.build, outDir: 'build' },
});
