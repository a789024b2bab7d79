import react from '@vitejs/plugin-react';
import { defineConfig } from 'vite';

export default defineConfig({
  root: import.meta.dirname,
  // The icons, as the app serves them.
  publicDir: new URL('../../public', import.meta.url).pathname,
  plugins: [react()],
  optimizeDeps: { exclude: ['vox-design-system'] },
  server: { port: Number(process.env.PORT) || 5174 },
});
