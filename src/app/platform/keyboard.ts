/*
 * Passes the phone's keyboard events on and hides the keyboard; without a browser substitute,
 * listening there gives a stop function that does nothing, and `hide` is left out.
 */
import type { KeyboardPlugin } from '@capacitor/keyboard';
import { nativePlugin } from './shell';

const plugin = nativePlugin<KeyboardPlugin>('Keyboard');

/** The on-screen keyboard; a browser reports nothing. */
export const keyboard = {
  onWillShow: (listener: () => void) => plugin.listen('keyboardWillShow', listener),
  onDidShow: (listener: () => void) => plugin.listen('keyboardDidShow', listener),
  onWillHide: (listener: () => void) => plugin.listen('keyboardWillHide', listener),
  hide: () => plugin.tell((phone) => phone.hide()),
};
