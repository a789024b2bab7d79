/*
 * Runs vox-form in a browser with inputs inside it, using key presses, property changes and calls
 * to its methods. The checks look at three things: the events that the form emits, the data that
 * its inner native form would post, and the messages that the inputs show. Since inputs report to
 * the form by events and the hidden fields follow on a render, many steps wait with settled or
 * poll before they look.
 */
import { afterEach, describe, expect, it, vi } from 'vitest';
import { userEvent } from 'vitest/browser';
import { inside, listen, mount, settled } from '../../../test/mount';

afterEach(() => {
  // Fake timers left on would keep setTimeout from firing in the tests that follow.
  vi.useRealTimers();
});

const controlOf = (input: Element) => inside<HTMLInputElement>(input, 'input');
/**
 * Undefined as long as the input renders no vox-form-error, which is how a test sees that no
 * message is shown.
 */
const errorOf = (input: Element) => input.shadowRoot?.querySelector('vox-form-error')?.textContent;

const form = (content: string, attributes = '') =>
  mount<HTMLVoxFormElement>(`<vox-form ${attributes}>${content}</vox-form>`);

describe('vox-form', () => {
  it('submits once for two quick presses of Enter, and again after a second', async () => {
    const submits = listen('voxSubmit');
    const element = await form('<vox-input-text name="naam" value="Jan"></vox-input-text>');
    controlOf(element.firstElementChild!).focus();
    // Only setTimeout is replaced, the timer that lifts the form's block; promises and animation
    // frames go on as usual, so validation can finish.
    vi.useFakeTimers({ toFake: ['setTimeout'] });
    await userEvent.keyboard('{Enter}{Enter}');
    expect(submits).toHaveLength(1);
    // Exactly the length of the block, so its timer fires in this step.
    vi.advanceTimersByTime(1000);
    await userEvent.keyboard('{Enter}');
    expect(submits).toHaveLength(2);
  });

  it('refuses as often as it is asked while something is missing, and says what', async () => {
    const refusals = listen('voxSubmitRefused');
    const element = await form('<vox-input-text required></vox-input-text>');
    const input = element.firstElementChild!;
    // Asking isValid does not mark the input as touched, so the message must still be absent
    // afterwards.
    expect(await element.isValid()).toBe(false);
    await settled();
    expect(errorOf(input)).toBeUndefined();
    controlOf(input).focus();
    // A refusal lifts the block at once, so the second Enter counts too.
    await userEvent.keyboard('{Enter}{Enter}');
    await settled();
    expect(refusals).toHaveLength(2);
    expect(errorOf(input)).toBeTruthy();
  });

  it('posts what its inputs hold, and forgets inputs that went away', async () => {
    const element = await form(`
      <vox-input-text name="naam" value="Jan"></vox-input-text>
      <vox-checkbox-group><vox-checkbox name="kamer" value="2" checked></vox-checkbox>
        <vox-checkbox name="kamer" value="3"></vox-checkbox></vox-checkbox-group>
      <vox-input-code name="code" length="2" value="12"></vox-input-code>`);
    // They stand in the order in which their code arrived.
    const posted = () => [...new FormData(inside<HTMLFormElement>(element, 'form'))].map(String).sort();
    // The unticked box with value 3 leaves no entry.
    expect(posted()).toEqual(['code,12', 'kamer,2', 'naam,Jan']);
    element.firstElementChild!.remove();
    await settled();
    expect(posted()).toEqual(['code,12', 'kamer,2']);
  });

  it('posts what was typed last', async () => {
    const posts: string[] = [];
    vi.spyOn(HTMLFormElement.prototype, 'submit').mockImplementation(function (this: HTMLFormElement) {
      posts.push(String([...new FormData(this)]));
    });
    const element = await form(
      '<vox-input-text name="naam" value="Ja"></vox-input-text><vox-input-code name="code" length="2"></vox-input-code>',
      'action="/naam"',
    );
    const [text, code] = element.children as unknown as [HTMLVoxInputTextElement, HTMLVoxInputCodeElement];
    text.value = 'Jan';
    code.value = '12';
    expect(await element.submit()).toBe(true);
    // The promise of submit resolves two frames before the posting, hence the poll. String
    // flattens the pairs naam=Jan and code=12 into one text.
    await expect.poll(() => posts).toEqual(['naam,Jan,code,12']);
  });

  it('takes any box of a required group for an answer, also one that the page ticked', async () => {
    const element = await form(`<vox-checkbox-group>
      <vox-checkbox required value="a">A</vox-checkbox><vox-checkbox value="b">B</vox-checkbox></vox-checkbox-group>`);
    expect(await element.submit()).toBe(false);
    // Required stands on box A, yet ticking B is enough.
    element.querySelectorAll('vox-checkbox')[1]!.checked = true;
    expect(await element.submit()).toBe(true);
  });

  it('resets its inputs to what they began with', async () => {
    const element = await form(
      '<vox-input-text value="begin"></vox-input-text><vox-checkbox checked></vox-checkbox><vox-button type="reset">x</vox-button>',
    );
    const [text, box, button] = element.children as unknown as [
      HTMLVoxInputTextElement,
      HTMLVoxCheckboxElement,
      Element,
    ];
    text.value = 'anders';
    inside(button, '.vox-button').click();
    await settled();
    expect([text.value, box.checked]).toEqual(['begin', false]);
  });
});
