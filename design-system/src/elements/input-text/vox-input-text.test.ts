/*
 * Checks the text field in a real browser, through its own events and the native control in its
 * shadow root. The tests follow a text from typing to validation, formatting, accepting or
 * rejecting, and clearing. Several of them guard the timing between focus, key presses and
 * rendering, so whether a step waits for settled() or not is part of what is tested.
 */
import { describe, expect, it } from 'vitest';
import { userEvent } from 'vitest/browser';
import { inside, listen, mount, settled } from '../../../test/mount';

type TextInput = HTMLVoxInputTextElement;

const controlOf = (input: Element) => inside<HTMLInputElement>(input, 'input');
/**
 * Gives undefined when no error is drawn, which differs from an error with an empty text.
 */
const errorOf = (input: Element) => input.shadowRoot?.querySelector('vox-form-error')?.textContent?.trim();

describe('vox-input-text', () => {
  // The listener reads value from the element, which must hold the new text by then. Two
  // characters break the minimum of 3, yet validate() without an argument leaves touched alone, so
  // the error shows only after the blur.
  it('hands out the typed value, valid or not, before it tells', async () => {
    const input = await mount<TextInput>('<vox-input-text minlength="3"></vox-input-text>');
    const heard: string[] = [];
    input.addEventListener('voxInput', () => heard.push(input.value));
    controlOf(input).focus();
    await userEvent.keyboard('ab');
    expect(heard).toEqual(['a', 'ab']);
    expect(await input.validate()).toBe(false);
    await settled();
    expect(errorOf(input)).toBeUndefined();
    controlOf(input).blur();
    await settled();
    expect(errorOf(input)).toBeTruthy();
    expect(controlOf(input).getAttribute('aria-invalid')).toBe('true');
  });

  it('lets the page judge what passed its own rules, in the texts of the page', async () => {
    const input = await mount<TextInput>(
      '<vox-input-text value="NL00" required><b slot="validation-message" data-reason="invalidIban">Geen IBAN</b></vox-input-text>',
    );
    // The field uses the detail as soon as the event returns, so the answer has to be given
    // synchronously. The slotted text for invalidIban wins over the message x.
    input.addEventListener('voxValidate', ({ detail }) => {
      detail.validationState = { valid: false, reason: 'invalidIban', message: 'x' };
    });
    expect(await input.validate(true)).toBe(false);
    await settled();
    expect(errorOf(input)).toBe('Geen IBAN');
  });

  it('gives its control the name that the page wants', async () => {
    const input = await mount<TextInput>(`<vox-input-text input-aria='{"label":"Plaats"}'></vox-input-text>`);
    expect(controlOf(input).getAttribute('aria-label')).toBe('Plaats');
  });

  it('shows a formatted value until it gets the focus', async () => {
    const input = await mount<TextInput>('<vox-input-text value="1200"></vox-input-text>');
    await input.addViewValueFormatter((text: string) => `€ ${text}`);
    // The field writes to its control at once and not at the next render, so the checks below need
    // no settled().
    const control = controlOf(input);
    expect(control.value).toBe('€ 1200');
    control.focus();
    expect(control.value).toBe('1200');
    control.blur();
    expect([control.value, input.value]).toEqual(['€ 1200', '1200']);
  });

  it('lets the first key after Tab replace a formatted value, however soon it comes', async () => {
    const input = await mount<TextInput>('<vox-input-text value="1200"></vox-input-text>');
    await input.addViewValueFormatter((text: string) => `€ ${text}`);
    await userEvent.tab();
    await userEvent.keyboard('9');
    expect(input.value).toBe('9');
    const control = controlOf(input);
    control.blur();
    control.focus();
    control.select();
    // This types within the same task, before the render that the focus asked for; that render
    // must not bring 1200 back.
    document.execCommand('insertText', false, '7');
    await settled();
    expect([control.value, input.value]).toEqual(['7', '7']);
  });

  it.each([
    ['instant-save', '{Enter}', 'nieuw'],
    ['instant-save', '{Escape}', 'oud'],
    ['instant-save', '{Tab}', 'nieuw'],
    ['instant-save="always"', '{Escape}', 'oud'],
  ])('with %s %s gives "%s" and submits nothing', async (attribute, key, expected) => {
    const submits = listen('voxFormDoSubmit');
    const blurs = listen('voxBlur');
    const input = await mount<TextInput>(`<vox-input-text ${attribute} value="oud"></vox-input-text>`);
    controlOf(input).focus();
    controlOf(input).select();
    // The focus stored oud as the text to return to. Enter, Escape and Tab each leave the field,
    // hence the single voxBlur.
    await userEvent.keyboard(`nieuw${key}`);
    expect([input.value, blurs.length, submits.length]).toEqual([expected, 1, 0]);
  });

  it('is emptied by its button and keeps the focus', async () => {
    const input = await mount<TextInput>('<vox-input-text clearable value="weg"></vox-input-text>');
    const details: unknown[] = [];
    input.addEventListener('voxChange', ({ detail }) => details.push(detail));
    const frame = inside(input, 'vox-input-content-container');
    // A scripted click() moves no focus by itself, so the focus found below comes from the
    // clearing.
    inside(inside(frame, 'vox-button'), '.vox-button').click();
    await settled();
    expect([input.value, details, input.shadowRoot?.activeElement]).toEqual(['', [''], controlOf(input)]);
  });

  it('stays focused for a button inside it, but not for the Tab key', async () => {
    const blurs = listen('voxBlur');
    const focuses = listen('voxFocus');
    const input = await mount<TextInput>(
      '<vox-input-text><i slot="input-end">i</i><b slot="input-end"><button>toon</button></b></vox-input-text>',
    );
    controlOf(input).focus();
    // The click gives the button the focus, and the field takes it back without a second voxFocus.
    await userEvent.click(input.querySelector('button')!);
    expect([blurs.length, focuses.length, input.shadowRoot?.activeElement]).toEqual([0, 1, controlOf(input)]);
    await userEvent.tab();
    await expect.poll(() => blurs).toHaveLength(1);
  });

  it('lets the Tab key out on a page that is slow to answer', async () => {
    const blurs = listen('voxBlur');
    const input = await mount<TextInput>(
      '<vox-input-text><button slot="input-end">toon</button></vox-input-text>',
    );
    // Blocks the page until 50 ms after the key was pressed. Capturing at the document puts it
    // ahead of the field's own listener, which thus hears the key late and must still let the
    // focus go.
    const dawdle = ({ timeStamp }: Event) => {
      while (performance.now() < timeStamp + 50);
    };
    document.addEventListener('keydown', dawdle, { capture: true, once: true });
    controlOf(input).focus();
    await userEvent.tab();
    await expect.poll(() => blurs).toHaveLength(1);
    expect(document.activeElement?.textContent).toBe('toon');
  });

  it('counts characters near the limit, past which one can type', async () => {
    const input = await mount<TextInput>('<vox-input-text maxlength="5" value="123"></vox-input-text>');
    const counter = () => inside(inside(input, 'vox-input-counter'), '.vox-input-counter');
    expect(counter().className).not.toContain('--visible');
    controlOf(input).focus();
    // The field does not pass maxlength to its native control, so the browser lets all 7
    // characters in and only validation objects.
    await userEvent.keyboard('4567');
    await settled();
    expect([counter().textContent, counter().className]).toEqual([
      '7/5',
      expect.stringContaining('--exceeded'),
    ]);
    expect(await input.validate()).toBe(false);
  });

  it('appears once its page is shown', async () => {
    const page = await mount('<div style="display: none"><vox-input-text></vox-input-text></div>');
    const frame = inside(inside(page.firstElementChild!, 'vox-input-content-container'), 'div');
    expect(frame.className).not.toContain('--ready');
    page.style.display = '';
    // Being shown changes no property of the field, so there is no render to wait for and the
    // class is polled.
    await expect.poll(() => frame.className).toContain('--ready');
  });
});
