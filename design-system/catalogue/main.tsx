/*
 * Registers the custom elements, then mounts the catalogue in strict mode, where React runs
 * effects twice during development.
 */
import { StrictMode } from 'react';
import { createRoot } from 'react-dom/client';
import '../dist/vox-design-system/vox-design-system.css';
import { defineCustomElements } from '../react/elements';
import { Catalogue } from './Catalogue';
import './catalogue.css';

defineCustomElements();
createRoot(document.getElementById('root')!).render(
  <StrictMode>
    <Catalogue />
  </StrictMode>,
);
