/*
 * Tests the rich text editor in a real browser, from typing and leaving to validation, cleaning of
 * HTML, start and removal, and its place in a form. The editor builds its field some time after
 * mounting, so most checks poll until it is there.
 */
import { describe, expect, it, vi } from 'vitest';
import { userEvent } from 'vitest/browser';
import { mount, settled } from '../../../test/mount';

type Editor = HTMLVoxRichTextEditorElement;

const editor = async (attributes = 'auto-initialize') => {
  const element = await mount<Editor>(`<vox-rich-text-editor ${attributes}></vox-rich-text-editor>`);
  const changes: string[] = [];
  element.addEventListener('voxChange', ({ detail }) => changes.push(detail));
  // Searched anew at each call, because the field appears after the start and is gone after
  // destroy. Until then this gives null, in spite of its type.
  const text = () => element.querySelector<HTMLElement>('[contenteditable=true]')!;
  return { element, changes, text, error: () => element.querySelector('vox-form-error')?.textContent };
};

describe('vox-rich-text-editor', () => {
  it('opens with its value and tells of what is typed by the time it is left', async () => {
    const { element, changes, text } = await editor('auto-initialize label="Tekst" value="<p>Een tuin</p>"');
    await expect.poll(() => text().innerHTML).toBe('<p>Een tuin</p>');
    expect([changes, text().ariaLabel]).toEqual([[], 'Tekst']);
    await userEvent.click(text());
    // Puts the caret behind the last word, so that the mark lands at the end of the paragraph.
    await userEvent.keyboard('{Control>}{End}{/Control}!');
    text().blur();
    await expect.poll(() => changes).toEqual(['<p>Een tuin!</p>']);
    expect(element.value).toBe('<p>Een tuin!</p>');
  });

  it('keeps the label that the page gave it, and lets the Tab key out', async () => {
    const element = await mount<Editor>(
      '<vox-rich-text-editor auto-initialize><i slot="label">Tekst</i></vox-rich-text-editor>',
    );
    const text = () => element.querySelector<HTMLElement>('[contenteditable=true]');
    await expect.poll(() => text()?.ariaLabel).toBe('Tekst');
    // Both ways, because each change renders the label again and must add or remove the asterisk
    // without losing the slotted text.
    for (const required of [true, false]) {
      element.required = required;
      await settled();
      expect(element.querySelector('vox-form-label')?.textContent).toBe(required ? '*Tekst' : 'Tekst');
    }
    await userEvent.click(text()!);
    await userEvent.tab();
    expect([document.activeElement === text(), text()!.textContent]).toEqual([false, '']);
  });

  it('takes no scripts from outside', async () => {
    const { element, text } = await editor();
    element.value = '<p>Hoi<img src="x" onerror="alert(1)"><a href="javascript:alert(1)">x</a></p>';
    await expect.poll(() => text().textContent).toContain('Hoi');
    expect(text().innerHTML).not.toMatch(/onerror|javascript/);
  });

  it('is not left empty when it is required', async () => {
    const { element, error, text } = await editor('auto-initialize required');
    await expect.poll(text).toBeTruthy();
    await settled();
    // Empty and required, but not yet left: the error waits for the first blur.
    expect(error()).toBeUndefined();
    await userEvent.click(text());
    text().blur();
    await expect.poll(error).toBeTruthy();
    element.value = '<p>Tekst</p>';
    await expect.poll(() => element.validate()).toBe(true);
  });

  it('starts when asked, with the handlers of the page after its own', async () => {
    const warn = vi.spyOn(console, 'warn').mockImplementation(() => {});
    const { element, text } = await editor('value="<p>a</p>"');
    // Without auto-initialize there is no editor yet, so asking for it gives a warning and
    // undefined.
    expect(await element.getEditorInstance()).toBeUndefined();
    expect(warn).toHaveBeenCalledWith('Rich Text Editor not mounted!');
    const order: string[] = [];
    element.addEventListener('voxBlur', () => order.push('element'));
    await element.initialize({ events: { onBlur: () => order.push('page') } });
    await expect.poll(() => text().textContent).toBe('a');
    await userEvent.click(text());
    text().blur();
    // The element emits voxBlur before it calls the onBlur from the given options.
    await expect.poll(() => order).toEqual(['element', 'page']);
    // Gives the editor work for its next frame, just before it is destroyed.
    text().dispatchEvent(new MouseEvent('mousemove', { bubbles: true }));
    await element.destroy();
    // The field is gone at once, though the editor itself is destroyed a frame later.
    expect(text()).toBeNull();
  });

  it('goes into its form', async () => {
    const form = await mount(
      '<vox-form><vox-rich-text-editor name="tekst" auto-initialize value="<p>a</p>"></vox-rich-text-editor></vox-form>',
    );
    // The form keeps the text in an input in its shadow root, under the name of the element.
    const hidden = () => form.shadowRoot?.querySelector<HTMLInputElement>('input[name=tekst]')?.value;
    await expect.poll(hidden).toBe('<p>a</p>');
  });
});
