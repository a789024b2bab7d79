/*
 * Runs the textarea in a real browser, because these checks need true focus, key presses, native
 * validity and layout. Most checks mount markup, type through the inner field and compare what the
 * host, the field and the styles say afterwards. Whatever depends on an observer or on a style is
 * polled, since it arrives some time after the change that caused it.
 */
import { describe, expect, it } from 'vitest';
import { userEvent } from 'vitest/browser';
import { inside, listen, mount, settled } from '../../../test/mount';

type Textarea = HTMLVoxTextareaElement;

const fieldOf = (textarea: Element) => inside<HTMLTextAreaElement>(textarea, 'textarea');
/**
 * Reads the looks alone: a field that is exactly full has this class while validate still gives
 * true.
 */
const looksInvalid = (textarea: Element) => fieldOf(textarea).className.includes('--invalid');
const getError = (textarea: Element) => textarea.shadowRoot?.querySelector('vox-form-error')?.textContent;

/**
 * Types at the caret without clearing first, so calls in a row add to the same text: "ab" and then
 * "c" make "abc".
 */
const type = async (textarea: Element, text: string) => {
  fieldOf(textarea).focus();
  await userEvent.keyboard(text);
  await settled();
};

describe('vox-textarea', () => {
  it('has the new text when it tells, and keeps what the page makes of it', async () => {
    const submits = listen('voxFormDoSubmit');
    const textarea = await mount<Textarea>('<vox-textarea></vox-textarea>');
    textarea.addEventListener('voxInput', () => {
      textarea.value = textarea.value.toUpperCase();
    });
    // Enter has to give a new line and must not ask the form to submit. The listener changes the
    // value during the event, and both host and field keep the capitals.
    await type(textarea, 'ik{Enter}wil');
    expect([textarea.value, fieldOf(textarea).value, submits]).toEqual(['IK\nWIL', 'IK\nWIL', []]);
  });

  it('lets the user type past its limit and warns before it refuses', async () => {
    const textarea = await mount<Textarea>('<vox-textarea maxlength="3"></vox-textarea>');
    await type(textarea, 'ab');
    expect(looksInvalid(textarea)).toBe(false);
    // The third character fills the limit of 3: the field turns red, yet the text is still valid.
    // The fourth makes it invalid.
    await type(textarea, 'c');
    expect([looksInvalid(textarea), await textarea.validate(true)]).toEqual([true, true]);
    await type(textarea, 'd');
    expect(await textarea.validate()).toBe(false);
    await settled();
    expect(getError(textarea)).toBeTruthy();
  });

  it('stops at its limit when it has no counter to show', async () => {
    const textarea = await mount<Textarea>(
      '<vox-textarea maxlength="3" counter-show-threshold="-1"></vox-textarea>',
    );
    // A threshold of -1 turns counting off, so the native maxlength applies and the browser drops
    // the "d".
    await type(textarea, 'abcd');
    expect([textarea.value, looksInvalid(textarea)]).toEqual(['abc', false]);
  });

  // Spaces satisfy the browser's own required check, so that refusal comes from the component. An
  // empty optional text passes a minlength.
  it.each([
    ['required', '   ', false],
    ['required disabled', '', true],
    ['minlength="3"', 'ab', false],
    ['minlength="3"', '', true],
  ])('with %s judges "%s" as %s', async (attributes, value, isValid) => {
    const textarea = await mount<Textarea>(`<vox-textarea ${attributes} value="${value}"></vox-textarea>`);
    expect(await textarea.validate()).toBe(isValid);
  });

  it('grows with its text as far as its host has room, and shrinks again', async () => {
    const textarea = await mount<Textarea>(
      '<vox-textarea auto-resize rows="1" style="height: 150px"></vox-textarea>',
    );
    const small = fieldOf(textarea).offsetHeight;
    await type(textarea, 'a{Enter}b{Enter}c');
    const grown = fieldOf(textarea).offsetHeight;
    expect(grown).toBeGreaterThan(small);
    // Eight lines want more than the host has. Without a label or an error the field may take the
    // full 150 pixels, and no more.
    await type(textarea, '{Enter}d{Enter}e{Enter}f{Enter}g{Enter}h');
    expect(fieldOf(textarea).offsetHeight).toBe(150);
    await userEvent.clear(fieldOf(textarea));
    expect(fieldOf(textarea).offsetHeight).toBe(small);
  });

  it('takes the height of its text once its page is shown', async () => {
    const page = await mount('<div style="display: none"></div>');
    // Inside a hidden page nothing has a height yet, so the field can be fitted no sooner than
    // when the page shows.
    page.innerHTML = `<vox-textarea auto-resize style="height: 300px" value="${'regel\n'.repeat(6)}"></vox-textarea>`;
    await settled();
    page.style.display = 'block';
    const field = fieldOf(page.firstElementChild!);
    await expect.poll(() => field.offsetHeight).toBeGreaterThan(100);
    // Equal heights mean that no text is left to scroll to.
    expect(field.scrollHeight).toBe(field.clientHeight);
  });

  it('keeps its text in line when the page changes its looks', async () => {
    const textarea = await mount<Textarea>('<vox-textarea></vox-textarea>');
    const getPadding = () => getComputedStyle(fieldOf(textarea)).paddingLeft;
    expect(getPadding()).toBe('12px');
    textarea.setAttribute('size', 'lg');
    await expect.poll(getPadding).toBe('16px');
    textarea.plaintext = true;
    await expect.poll(getPadding).toBe('0px');
  });

  it('shows itself once its page is shown, also after it was moved', async () => {
    const page = await mount('<div style="display: none; --vox-textarea-border-radius: 32px"></div>');
    const textarea = await mount<Textarea>('<vox-textarea></vox-textarea>');
    const moved = document.createElement('vox-textarea');
    page.append(moved);
    await settled();
    // Appending again disconnects and reconnects the element that loaded while hidden, so it needs
    // a new observer to notice that the page appears.
    page.append(textarea, moved);
    page.style.display = 'block';
    await expect.poll(() => getComputedStyle(fieldOf(moved)).visibility).toBe('visible');
    // The 22 pixels are the usual 12 plus 10 for the corner radius of 32 pixels.
    expect(getComputedStyle(fieldOf(moved)).paddingLeft).toBe('22px');
  });
});
