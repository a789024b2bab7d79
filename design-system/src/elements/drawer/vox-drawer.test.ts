/*
 * Checks the drawer in a real browser and the judgement of swipes apart from it. The first group
 * mounts elements, presses real keys and reads the property, the events, the focus and the lock
 * class on the body. The second feeds DrawerSwipe made-up touch events in the order begin, move,
 * end, so that positions and times are exact and no layout is involved.
 */
import { afterEach, describe, expect, it } from 'vitest';
import { userEvent } from 'vitest/browser';
import { inside, listen, mount, settled } from '../../../test/mount';
import { type DrawerOrigin, DrawerSwipe } from './drawerSwipe';

const isPageLocked = () => document.body.classList.contains('vox-overflow-hidden');

// The lock class sits on the body, outside the drawer, and some tests end with the page still
// locked. Left there, it would decide the outcome of the next test.
afterEach(() => {
  for (const element of [document.documentElement, document.body]) element.className = '';
});

describe('vox-drawer', () => {
  it('opens and closes by its property, and tells each step', async () => {
    const heard: string[] = [];
    const names = ['Show', 'Shown', 'Hide', 'Hidden'];
    const drawer = await mount<HTMLVoxDrawerElement>('<vox-drawer>Inhoud</vox-drawer>');
    for (const name of names) drawer.addEventListener(`voxDrawer${name}`, () => heard.push(name));
    drawer.open = true;
    // Read without waiting: once the drawer has loaded, its watcher runs show() through to the
    // lock within the assignment. "Shown" comes only after a transition, hence the polling below.
    expect(isPageLocked()).toBe(true);
    await expect.poll(() => heard).toEqual(['Show', 'Shown']);
    await userEvent.keyboard('{Escape}');
    expect([drawer.open, isPageLocked()]).toEqual([false, false]);
    await expect.poll(() => heard).toEqual(names);
  });

  it.each([
    ['vox-modal', 'beforebegin'],
    ['vox-modal', 'afterend'],
    ['vox-modal', 'beforeend'],
    ['vox-drawer', 'beforebegin'],
    ['vox-drawer', 'afterend'],
    ['vox-drawer', 'beforeend'],
  ] as const)('Escape closes only the %s in front, which stands %s', async (tag, place) => {
    const behind = await mount<HTMLVoxDrawerElement | HTMLVoxModalElement>(
      tag === 'vox-modal' ? '<vox-drawer open>Achter</vox-drawer>' : '<vox-modal open></vox-modal>',
    );
    behind.insertAdjacentHTML(place, `<${tag}></${tag}>`);
    await settled();
    const front = document.querySelector<HTMLVoxDrawerElement | HTMLVoxModalElement>(`${tag}:not([open])`)!;
    await front.show();
    await userEvent.keyboard('{Escape}');
    expect([front.open, behind.open]).toEqual([false, true]);
    // The second press has to reach the one behind, so the first may not have been used up for
    // both.
    await userEvent.keyboard('{Escape}');
    expect(behind.open).toBe(false);
  });

  it('tells once of an opening asked for before it has loaded', async () => {
    const shows = listen('voxDrawerShow');
    document.body.insertAdjacentHTML('beforeend', '<vox-drawer>Inhoud</vox-drawer>');
    // show() waits for the load before it sets open. The drawer's own check on loading therefore
    // finds it closed and doesn't show it a second time.
    await (document.body.lastElementChild as HTMLVoxDrawerElement).show();
    await settled();
    expect(shows).toHaveLength(1);
  });

  it('keeps the page locked when it is moved while open', async () => {
    const drawer = await mount<HTMLVoxDrawerElement>('<vox-drawer open>Inhoud</vox-drawer>');
    document.body.append(document.createElement('main'));
    // Appending a connected element elsewhere disconnects and reconnects it, so the lock is
    // released and must be taken again.
    document.body.lastElementChild?.append(drawer);
    expect(isPageLocked()).toBe(true);
  });

  it('lets long content be scrolled by keyboard', async () => {
    const drawer = await mount<HTMLVoxDrawerElement>(
      '<vox-drawer open no-close-button><p style="height: 2000px">Lang</p></vox-drawer>',
    );
    // Without a close button nothing in this drawer takes the focus, so Tab can only land on the
    // body, which becomes focusable because it overflows.
    await userEvent.tab();
    expect(drawer.shadowRoot?.activeElement).toBe(inside(drawer, '.vox-drawer__body'));
  });

  it('holds the focus while it is open, gives it back, and frees the page when it goes', async () => {
    const button = document.createElement('button');
    button.textContent = 'Open';
    document.body.append(button);
    const drawer = await mount<HTMLVoxDrawerElement>(
      '<vox-drawer no-close-button><button>een</button><button>twee</button></vox-drawer>',
    );
    button.focus();
    await drawer.show();
    await settled();
    const seen: (string | null | undefined)[] = [];
    // One step more than there are buttons, to see the focus come round to the first.
    for (let step = 0; step < 3; step += 1) {
      await userEvent.tab();
      seen.push(document.activeElement?.textContent);
    }
    expect(seen).toEqual(['een', 'twee', 'een']);
    await drawer.hide();
    expect(document.activeElement).toBe(button);
    await drawer.show();
    drawer.remove();
    expect(isPageLocked()).toBe(false);
  });
});

describe('DrawerSwipe', () => {
  // Only the sizes are read, so a plain object will do. Half is 200 for a drawer from below and
  // 150 for one from the side.
  const panel = { offsetHeight: 400, offsetWidth: 300 } as HTMLElement;
  // The position counts on both axes unless pageX is given, so the same helper serves each origin.
  // Equal distances never count as going across.
  const touch = (position: number, timeStamp: number, scrollTop = 0, pageX = position) => {
    const content = Object.assign(document.createElement('div'), { textContent: 'x' });
    // Defined as a property because a div without layout keeps its scrollTop at 0. It is
    // configurable so that a test can change it halfway through a swipe.
    Object.defineProperty(content, 'scrollTop', { value: scrollTop, configurable: true });
    return {
      touches: [{ pageX, pageY: position }],
      timeStamp,
      composedPath: () => [content, panel],
    } as unknown as TouchEvent;
  };

  // The flick covers 40 pixels in 100 ms, which is 0.4 and above the 0.25 needed. The slow one is
  // measured from the move 200 ms before the last: 20 pixels in 200 ms, or 0.1. With a single move
  // the speed is 0 and only the distance counts: 201 passes 200, 150 doesn't, and 160 to the left
  // passes 150.
  it.each<[string, DrawerOrigin, [position: number, time: number][], number, boolean]>([
    ['over half its height', 'bottom', [[201, 100]], 400, true],
    ['less, and rested', 'bottom', [[150, 100]], 400, false],
    [
      'a quick flick',
      'bottom',
      [
        [0, 0],
        [40, 100],
      ],
      100,
      true,
    ],
    [
      'the same slowly',
      'bottom',
      [
        [0, 0],
        [20, 200],
        [40, 400],
      ],
      400,
      false,
    ],
    ['upwards', 'bottom', [[-300, 100]], 110, false],
    ['a left one to the left', 'left', [[-160, 100]], 400, true],
    ['a left one to the right', 'left', [[160, 100]], 110, false],
  ])('judges a release after %s', (_, origin, moves, release, closes) => {
    const swipe = new DrawerSwipe(origin, panel);
    swipe.begin(touch(0, 0));
    for (const [position, time] of moves) swipe.move(touch(position, time));
    expect(swipe.end(release)).toBe(closes);
  });

  it('leaves a finger alone that scrolls down and part of the way back', () => {
    const swipe = new DrawerSwipe('bottom', panel);
    const start = touch(300, 0);
    swipe.begin(start);
    swipe.move(touch(0, 100));
    swipe.move(touch(100, 200));
    // The last stretch runs 100 pixels down in 100 ms, fast enough to close. Only the content,
    // scrolled by now, prevents it.
    Object.defineProperty(start.composedPath()[0], 'scrollTop', { value: 200 });
    expect(swipe.end(210)).toBe(false);
  });

  it.each([
    ['sideways', [5, 40], false],
    ['downwards', [40, 5], true],
  ])('judges a finger that drifts by where it set out: %s', (_, [y, x], closes) => {
    const swipe = new DrawerSwipe('bottom', panel);
    swipe.begin(touch(0, 0));
    // Two pixels at most is under the aiming distance of 8, so nothing is decided yet. The next
    // move decides, and the last one, 250 down, closes the drawer only if the swipe still stands.
    swipe.move(touch(1, 10, 0, 2));
    swipe.move(touch(y!, 50, 0, x));
    swipe.move(touch(250, 100, 0, 60));
    expect(swipe.end(110)).toBe(closes);
  });

  it('leaves a finger alone that scrolls the content back up', () => {
    const swipe = new DrawerSwipe('bottom', panel);
    expect(swipe.begin(touch(0, 0, 50))).toBe(false);
    expect([swipe.move(touch(300, 50)), swipe.end(60)]).toEqual([undefined, false]);
  });
});
