/*
 * Hides and reveals marked navigation items by writing inline styles on whatever the root contains
 * at the time of the call. Hiding sets the starting look, and showing moves each item from there
 * to full opacity. Below 840 pixels the items also slide and come in one after another; on wider
 * windows they only fade, all at once.
 */
import { isTabletViewport } from './responsive';

const bodyItems = 'data-vox-navigation-body-animate';
const panelItems = 'data-vox-navigation-panel-animate';

const itemsOf = (root: ParentNode, attribute: string) =>
  Array.from(root.querySelectorAll<HTMLElement>(`[${attribute}]`));

const hide = (items: HTMLElement[], transform: string) => {
  // Nothing comes in one by one for whoever asks for calm.
  if (window.matchMedia('(prefers-reduced-motion: reduce)').matches) return;
  for (const { style } of items) {
    style.opacity = '0';
    if (isTabletViewport()) {
      // The offset is where the item starts its slide; showing it later sets the transform to
      // none.
      style.transform = transform;
      style.transition = 'opacity var(--vox-transition-md), transform var(--vox-transition-md)';
    } else {
      style.transition = 'opacity 300ms var(--vox-transition-type-ease-out)';
    }
  }
};

const show = (items: HTMLElement[], delay: number) => {
  items.forEach(({ style }, index) => {
    if (isTabletViewport()) {
      // Panel items begin at 100 ms, so the third one appears after 100 + 2 * 20 = 140 ms.
      setTimeout(
        () => {
          style.opacity = '1';
          style.transform = 'none';
        },
        delay + index * 20,
      );
    } else {
      style.opacity = '1';
      style.transition = 'opacity 300ms var(--vox-transition-type-ease-in)';
    }
  });
};

export const hideNavigationBodyItems = (root: ParentNode) =>
  hide(itemsOf(root, bodyItems), 'translateY(-8px)');
export const showNavigationBodyItems = (root: ParentNode) => show(itemsOf(root, bodyItems), 0);
export const hideNavigationPanelItems = (root: ParentNode) =>
  hide(itemsOf(root, panelItems), 'translateX(25px)');
export const showNavigationPanelItems = (root: ParentNode) => show(itemsOf(root, panelItems), 100);
