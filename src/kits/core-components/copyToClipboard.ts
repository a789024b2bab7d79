/*
 * Copies text through the clipboard API, and falls back on the older copy command, which needs a
 * selected text field in the page, when that API is absent or refuses.
 */
import { LoggingService, LogLevel } from '@/app/logging/loggingService';

const copyByCommand = (text: string) => {
  if (!document.queryCommandSupported?.('copy')) {
    LoggingService.log(LogLevel.WARNING, 'Copy to clipboard not supported.');
    return false;
  }
  const area = document.createElement('textarea');
  area.value = text;
  area.readOnly = true;
  area.style.cssText = 'position:absolute;left:-9999px;top:-9999px;opacity:0;pointer-events:none;z-index:-1';
  document.body.append(area);
  // Read before the selection below, which can move the focus to the text field.
  const focused = document.activeElement;
  try {
    area.select();
    return document.execCommand('copy');
  } catch (error) {
    LoggingService.log(LogLevel.WARNING, 'Copy to clipboard failed.', LoggingService.formatError(error));
    return false;
  } finally {
    // Runs after success, refusal and error alike, so no field stays behind and the user's focus
    // returns.
    area.remove();
    if (focused instanceof HTMLElement) focused.focus();
  }
};

/** Says whether the text was copied. */
export const copyToClipboard = async (text: string) => {
  if (!navigator.clipboard) return copyByCommand(text);
  try {
    await navigator.clipboard.writeText(text);
    return true;
  } catch {
    // The web view may refuse the one way and allow the other.
    return copyByCommand(text);
  }
};
