/*
 * Wraps the dynamic content page so that its code is imported on demand.
 */
import { lazyPage } from '@/shell/routing/lazyPage';

export const DynamicContentPage = lazyPage(
  () => import('@/shell/content/pages/DynamicContentPage'),
  'DynamicContentPage',
);
