import react from '@vitejs/plugin-react';
import { defineConfig } from 'vite';

/** The bare page that the app's start is measured against. */
export default defineConfig({
  root: new URL('.', import.meta.url).pathname,
  plugins: [react()],
  build: { outDir: 'build', target: 'es2022' },
});
