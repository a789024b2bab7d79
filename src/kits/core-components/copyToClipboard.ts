/** For browsers without a clipboard of their own, or one that refuses. */
const copyByCommand = (text: string): boolean => {
  if (!document.queryCommandSupported?.('copy')) {
    console.warn('Copy to clipboard not supported.');
    return false;
  }
  const area = document.createElement('textarea');
  area.readOnly = true;
  area.value = text;
  area.style.cssText = 'position:absolute;top:-9999px;left:-9999px;opacity:0;pointer-events:none;z-index:-1';
  document.body.append(area);
  area.select();
  try {
    return document.execCommand('copy');
  } catch (error) {
    console.warn('Copy to clipboard failed.', error);
    return false;
  } finally {
    area.remove();
  }
};

/** Gives whether the text was copied. */
export const copyToClipboard = async (text: string): Promise<boolean> => {
  try {
    if (navigator.clipboard) {
      await navigator.clipboard.writeText(text);
      return true;
    }
  } catch (error) {
    console.warn('Copy to clipboard failed.', error);
  }
  return copyByCommand(text);
};
