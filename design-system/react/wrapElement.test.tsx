/*
 * Runs the wrapper against a bare custom element first and then against the design system's own
 * elements. A test hands JSX to `show`, which renders it into the root made by `beforeEach`, and
 * then compares the element's properties with its attributes. The root is shared within a test, so
 * a second `show` updates the same element instead of making a new one. Several tests depend on
 * that to tell a changed prop from an unchanged one.
 */
import { act, type ComponentType, createRef, type ReactNode, StrictMode } from 'react';
import { createRoot, type Root } from 'react-dom/client';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { nextFrame, settled } from '../test/mount';
import { VoxBadge, VoxConfig, VoxIcon } from './elements';
import { wrapElement } from './wrapElement';

// An element that is in nobody's way: its properties are plain fields.
class PlainElement extends HTMLElement {
  value?: string;
  checked?: boolean;
  open?: boolean;
}
customElements.define('vox-plain', PlainElement);
/**
 * The cast lets tags and props through that the typed element maps don't know, such as
 * `vox-plain`.
 */
const wrapPlain = wrapElement as unknown as (
  ...args: [tag: string, options?: object]
) => ComponentType<Record<string, unknown>>;
const Plain = wrapPlain('vox-plain');
const Layer = wrapPlain('vox-layer', { portal: true });

let root: Root;
const show = async (children: ReactNode) => {
  // Strict mode runs the effects of a new component, cleans them up and runs them again, so a
  // listener added twice would show here. `act` waits until the effects are done.
  await act(async () => root.render(<StrictMode>{children}</StrictMode>));
  return document.querySelector('vox-plain') as PlainElement;
};

beforeEach(() => {
  vi.stubGlobal('IS_REACT_ACT_ENVIRONMENT', true);
  root = createRoot(document.body.appendChild(document.createElement('div')));
});
afterEach(async () => {
  // Unmounting goes first, while the global that tells React about `act` is still set.
  await act(async () => root.unmount());
  vi.unstubAllGlobals();
});

test('properties stand on the element and in its attributes, whichever way they are written', async () => {
  const plain = await show(
    <Plain
      offsetX={-8}
      open-text="Meer"
      no-asterisk
      required={false}
      inputAria={{ label: 'a' }}
      class="wide"
    />,
  );
  // `offsetX` keeps its number on the element and becomes the text "-8" in `offset-x`. An object
  // has no attribute form, and `false` leaves its attribute out.
  expect(plain).toMatchObject({ offsetX: -8, openText: 'Meer', noAsterisk: true, inputAria: { label: 'a' } });
  expect(Object.fromEntries([...plain.attributes].map(({ name, value }) => [name, value]))).toEqual({
    'offset-x': '-8',
    'open-text': 'Meer',
    'no-asterisk': '',
    class: 'wide',
  });
  await show(<Plain />);
  expect(plain.getAttributeNames().filter((name) => name !== 'class')).toEqual([]);
});

test('what the element changed itself stays, except its checked state', async () => {
  const render = () => show(<Plain open value="first" checked={false} />);
  const plain = await render();
  // Plays the part of a user who closes, types and ticks between two renders with equal props.
  Object.assign(plain, { open: false, value: 'typed', checked: true });
  await render();
  expect(plain).toMatchObject({ open: false, value: 'typed', checked: false });

  await show(<Plain open value="second" checked={false} />);
  expect(plain.value).toBe('second');
  // A new value prop replaces what was typed, but reaches the property alone: the attribute keeps
  // the value of the first render.
  expect(plain.getAttribute('value')).toBe('first');
});

test('calls the latest handler, once, and none after the element is gone', async () => {
  const [first, second] = [vi.fn(), vi.fn()];
  await show(<Plain onVoxClick={first} />);
  const plain = await show(<Plain onVoxClick={second} />);
  plain.dispatchEvent(new CustomEvent('voxClick'));
  // Unmounting empties the handlers the listener looks in, so the second event on the detached
  // element finds none.
  await show(null);
  plain.dispatchEvent(new CustomEvent('voxClick'));
  expect(first).not.toHaveBeenCalled();
  expect(second).toHaveBeenCalledOnce();
});

test('a layer lies outside the page that shows it', async () => {
  const ref = createRef<HTMLElement>();
  await show(<Layer ref={ref}>Hallo</Layer>);
  expect(ref.current?.parentElement).toBe(document.body);
  expect(ref.current?.textContent).toBe('Hallo');
});

test('carries the elements themselves, with changing children', async () => {
  const config = createRef<HTMLVoxConfigElement>();
  const page = (count: number) => (
    <VoxConfig ref={config}>
      <VoxBadge pill color="danger">
        <VoxIcon slot="overlayed" name="home" size={5} />
        {count}
      </VoxBadge>
    </VoxConfig>
  );
  await show(page(1));
  // The second render changes only the text beside the icon, from 1 to 250, within elements that
  // have already started.
  await show(page(250));
  await settled();
  await nextFrame();
  expect(document.querySelector('vox-badge')!.textContent).toBe('250');
  expect(document.querySelector('vox-icon')!.getBoundingClientRect().width).toBe(20);
  expect(await config.current!.getInstance()).toHaveProperty('locale');
});
