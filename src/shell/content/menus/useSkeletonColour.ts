/*
 * Picks a placeholder colour that shows up against the element with a given class. Computed styles
 * exist only once the DOM is there, so the first render uses white and a layout effect corrects it
 * before the browser paints.
 */
import { getContrastRatio } from '@mui/material/styles';
import { useLayoutEffect, useState } from 'react';

const white = 'var(--vox-color-white)';

const stylesOf = (element: Element) => window.getComputedStyle(element);

/** The usual colour of placeholders, unless nobody would see it on the background of that class. */
const getSkeletonColour = (backgroundClass: string) => {
  const element = backgroundClass && document.getElementsByClassName(backgroundClass)[0];
  if (!element) return white;
  try {
    const usual = stylesOf(document.documentElement).getPropertyValue('--vox-skeleton-background').trim();
    // A ratio of 1 means equal luminance, where the placeholder would vanish.
    return getContrastRatio(usual, stylesOf(element).backgroundColor) > 1 ? usual : white;
  } catch {
    // Reached when a colour cannot be parsed, such as the empty string of an unset variable.
    return white;
  }
};

export const useSkeletonColour = (backgroundClass = '') => {
  const [colour, setColour] = useState(white);
  useLayoutEffect(() => setColour(getSkeletonColour(backgroundClass)), [backgroundClass]);
  return colour;
};
