/** Reads design tokens as they stand now at the document's root; one that is not set reads as ''. */
export const designTokens = () => {
  const style = getComputedStyle(document.documentElement);
  return (name: `--vox-${string}`) => style.getPropertyValue(name).trim();
};
