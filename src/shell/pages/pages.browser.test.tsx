/*
 * Renders the page frames in a browser and checks what needs real layout, focus and animation:
 * titles that fit, the space for a footer, moves through a wizard, who gets the back button, and
 * swiped tabs. `show` mounts a page inside `TestApp`, `Step` is a wizard step with a footer
 * button, and the helpers look for what is visible in the whole document. Effects and animations
 * come after the render, so their results are polled for.
 */
import type { ReactElement, ReactNode } from 'react';
import { beforeEach, expect, onTestFinished, test, vi } from 'vitest';
import { page as tab } from 'vitest/browser';
import { render } from 'vitest-browser-react';
import { AppThemeProvider, useAppTheme } from '@/app/theme/themeContext';
import { TestApp } from '../testing/TestApp';
import { Drawer } from '../ui/Drawer';
import { DefaultPage } from './DefaultPage';
import { MainPage } from './MainPage';
import { PageStepper, type StepWizard } from './PageStepper';
import { StepGroup } from './StepGroup';
import { Tabs } from './Tabs';
import { useFooterContentButton } from './useFooterContentButton';
import { WizardPage, type WizardPageProps } from './WizardPage';

const show = async (page: ReactElement) => (await render(<TestApp>{page}</TestApp>)).container;

/** The phone's back button, as the framework announces it: the highest priority gets it. */
const pressHardwareBack = () => {
  // Dispatching is synchronous, so the listeners have registered by the time the list is sorted.
  // Only the first handler runs; with none registered, nothing happens.
  const handlers: { priority: number; handler: () => void }[] = [];
  const register = (priority: number, handler: () => void) => handlers.push({ priority, handler });
  document.dispatchEvent(new CustomEvent('ionBackButton', { detail: { register } }));
  handlers.sort((a, b) => b.priority - a.priority)[0]?.handler();
};

const Step = ({ title, onNext, ...step }: WizardPageProps & { title: string; onNext?: () => void }) => {
  const FooterContent = useFooterContentButton({
    title: `after ${title}`,
    // `nextStep` comes from `FocusPage`. `onNext` lets a test see the press apart from the move.
    onClick: (nextStep) => {
      onNext?.();
      nextStep();
    },
  });
  return <WizardPage {...step} secondaryTitle={title} FooterContent={FooterContent} />;
};

/**
 * Here `main` sets no more than a font size, so a title on the left must keep the capitals of
 * `default` while 10px becomes 30px. The red is there to lose against the colour of the bar.
 */
const TitlesInCapitals = ({ children }: { children: ReactNode }) => {
  const theme = useAppTheme();
  const appBar = {
    default: { textTransform: 'uppercase', color: 'red', fontSize: '10px' },
    main: { fontSize: '30px' },
  } as const;
  return (
    <AppThemeProvider value={{ ...theme, typography: { ...theme.typography, appBar } }}>
      {children}
    </AppThemeProvider>
  );
};

/**
 * Hidden steps stay in the document, titles included; `offsetParent` is null for what is not
 * displayed.
 */
const visibleTitle = () =>
  [...document.querySelectorAll<HTMLElement>('.wizard-title > :is(h1, h2)')].find(
    (title) => title.offsetParent,
  )?.textContent;
const pressNext = () =>
  [...document.querySelectorAll<HTMLElement>('vox-button.vox-block')]
    .find((button) => button.offsetParent)!
    .dispatchEvent(new CustomEvent('voxClick'));

// The property sits on the root element, where a value from an earlier test could pass for one of
// the next.
beforeEach(() => {
  document.documentElement.style.removeProperty('--footer-space');
});

test.each([
  ['left', 'Volg reacties'],
  ['left', 'Reaktionen verfolgen'],
  ['center', 'Korenbloemstraat 65, Lindeveld'],
] as const)('a title on the %s is shown whole on a small phone: %s', async (titlePosition, title) => {
  // A title on the left shares the 320px with a block of 150px and two margins of 8px, which
  // leaves it at most 154px.
  const page = await show(
    <div style={{ width: 320 }}>
      <DefaultPage
        appbarProps={{
          titlePosition,
          title,
          contentLeft: 'terug',
          contentRight: titlePosition === 'left' && <div style={{ width: 150 }} />,
        }}
      />
    </div>,
  );
  const heading = page.querySelector('h1')!;
  // Text that is cut off has a scroll size above its client size, so this looks at both
  // directions.
  const isWhole = () =>
    heading.scrollWidth <= heading.clientWidth && heading.scrollHeight <= heading.clientHeight;
  await expect.poll(isWhole).toBe(true);
  const rightOf = (element: Element) => element.getBoundingClientRect().right;
  // A heading could be whole and still run out of the bar.
  expect(rightOf(heading)).toBeLessThanOrEqual(rightOf(page.querySelector('header')!));
});

test('a title in large text that is a little too long goes on in a second line', async () => {
  document.documentElement.style.fontSize = '200%';
  await tab.viewport(320, 568);
  // Registered before the first expectation, so that the text size and the viewport are put back
  // also when the test fails.
  onTestFinished(async () => {
    document.documentElement.style.removeProperty('font-size');
    await tab.viewport(390, 844);
  });
  const page = await show(<DefaultPage appbarProps={{ title: 'Toegangscode bevestigen' }} />);
  const heading = page.querySelector('h1')!;
  // Only the width counts here, since a second line may add to the height.
  await expect.poll(() => heading.scrollWidth <= heading.clientWidth).toBe(true);
});

test('the content starts below the app bar, and a footer tells its height', async () => {
  const page = await show(
    <DefaultPage appbarProps={{ title: 'Woning', contentLeft: 'terug' }} StickyFooter="Reageer">
      inhoud
    </DefaultPage>,
  );
  expect(page.querySelector('main')!.offsetTop).toBe(56);
  expect(page.querySelector('header')?.textContent).toBe('terugWoning');
  const footer = page.querySelector<HTMLElement>('.page-footer')!;
  // The height is written to the root element by a hook of the footer, so it may come after the
  // first drawing.
  await expect
    .poll(() => document.documentElement.style.getPropertyValue('--footer-space'))
    .toBe(`${footer.offsetHeight}px`);
});

test('a main page has its title on the left and nothing before it', async () => {
  const page = await show(<MainPage appbarProps={{ title: 'Aanbod', contentLeft: 'terug' }} />);
  expect(page.querySelector('main')!.offsetTop).toBe(70);
  // `contentLeft` is given on purpose: the bar leaves it out beside a title on the left.
  expect(page.querySelector('header')?.textContent).toBe('Aanbod');
});

test("a title on the left has the look of the others in its own size and the bar's colour", async () => {
  const page = await show(
    <TitlesInCapitals>
      <MainPage appbarProps={{ title: 'Aanbod' }} />
    </TitlesInCapitals>,
  );
  const heading = page.querySelector('h1')!;
  const { textTransform, fontSize, color } = getComputedStyle(heading);
  expect([textTransform, fontSize]).toEqual(['uppercase', '30px']);
  expect(color).toBe(getComputedStyle(heading.closest('header')!).color);
});

test('a wizard inside a page leaves it with one main part', async () => {
  const page = await show(
    <DefaultPage>
      <Step title="one" />
    </DefaultPage>,
  );
  expect(visibleTitle()).toBe('one');
  // Both frames use `ContentWrapper`; the inner one finds `InsideMainContext` set and becomes a
  // `div`.
  expect(page.querySelectorAll('main')).toHaveLength(1);
});

test('a stepper moves on, goes back with the hardware button and closes from its first step', async () => {
  const onClose = vi.fn();
  const onStepChange = vi.fn();
  const wizard = { current: null as StepWizard | null };
  // The `null` between the steps must not count: after one move the progress is 2 / 3, not 2 / 4.
  const page = await show(
    <PageStepper onClose={onClose} onStepChange={onStepChange} refCallback={wizard}>
      <Step title="one" />
      {null}
      <Step title="two" />
      <Step title="three" />
    </PageStepper>,
  );
  const progress = () => (page.querySelector('vox-progress-bar') as unknown as { progress: number }).progress;
  expect(visibleTitle()).toBe('one');
  pressNext();
  await expect.poll(visibleTitle).toBe('two');
  // The steps have no field to focus, so the title gets the focus, but not before the animation
  // has ended.
  await expect.poll(() => document.activeElement?.textContent).toBe('two');
  expect(progress()).toBeCloseTo(2 / 3);
  pressHardwareBack();
  await expect.poll(visibleTitle).toBe('one');
  expect(onClose).not.toHaveBeenCalled();
  // Now at step 1, where the same button closes in place of going back.
  pressHardwareBack();
  expect(onClose).toHaveBeenCalledOnce();
  // Neither the start at step 1 nor the closing is a change of step, which leaves the move to 2
  // and the one back to 1.
  expect(onStepChange.mock.calls).toEqual([[2], [1]]);
  // `current` is read anew for each call, as the stepper replaces the handle when it renders.
  wizard.current?.nextStep();
  await expect.poll(visibleTitle).toBe('two');
  wizard.current?.firstStep();
  await expect.poll(visibleTitle).toBe('one');
});

test('the hardware button closes a drawer before it moves the stepper beneath', async () => {
  const onClose = vi.fn();
  const onCloseDrawer = vi.fn();
  await show(
    <>
      <Drawer open onClose={onCloseDrawer} />
      <PageStepper onClose={onClose}>
        <Step title="one" />
      </PageStepper>
    </>,
  );
  // Both the drawer and the stepper listen. At step 1 the stepper would close, so a wrong order
  // shows up in `onClose`.
  pressHardwareBack();
  expect(onCloseDrawer).toHaveBeenCalledOnce();
  expect(onClose).not.toHaveBeenCalled();
});

test('a step without a footer leaves no room for the one before it', async () => {
  const footerSpace = () => document.documentElement.style.getPropertyValue('--footer-space');
  await show(
    <PageStepper>
      <Step title="one" />
      <WizardPage secondaryTitle="two" />
    </PageStepper>,
  );
  // Waits until step one has claimed its space; otherwise the last check could pass without any
  // change.
  await expect.poll(footerSpace).not.toBe('');
  pressNext();
  // Step one is hidden but still mounted, so its footer has to give up the space without being
  // removed.
  await expect.poll(footerSpace).toBe('');
});

test('the last step of a group moves the group around it on', async () => {
  const nextStep = vi.fn();
  const onNext = vi.fn();
  const onStepChange = vi.fn();
  // Step 2 of 2 is the last, so a press must call the group's own `nextStep` and not
  // `onStepChange(3)`.
  await show(
    <StepGroup activeStep={2} onStepChange={onStepChange} nextStep={nextStep}>
      <Step title="one" />
      <Step title="two" onNext={onNext} />
    </StepGroup>,
  );
  pressNext();
  expect(onNext).toHaveBeenCalledOnce();
  expect(nextStep).toHaveBeenCalledOnce();
  expect(onStepChange).not.toHaveBeenCalled();
});

test('a chosen tab is told, one that was swiped to is not', async () => {
  const onChange = vi.fn();
  const tabs = ['a', 'b'].map((id) => ({ id, element: id }));
  const page = await show(
    <div style={{ height: 600 }}>
      <Tabs tabLabels={tabs} tabPanels={tabs} onChange={onChange} />
    </div>,
  );
  // Once they are drawn, they tell of the tab that is open.
  await expect.poll(() => page.querySelectorAll('vox-tabs > vox-tab[hydrated]').length).toBe(2);
  const pager = page.querySelector('.swipeable-views')!;
  const shown = () => page.querySelector('.swipeable-views__view:not([inert])')?.textContent;
  // Stands in for a swipe: no other tab was chosen, so the pager reports the view it stops at
  // through `onSwipe`.
  pager.scrollTo({ left: pager.clientWidth, behavior: 'instant' });
  await expect.poll(shown).toBe('b');
  expect(onChange).not.toHaveBeenCalled();
  // A busy phone is late with each step of the way.
  const beLate = () => vi.runAllTimers();
  // Faked only now, because the swipe above needed the real wait of 100 ms after scrolling.
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] });
  // Added after the pager's own listener, so it runs second and ends the wait that one has just
  // begun. The pager then looks at its view while still on the way, and must not take that for a
  // swipe.
  pager.addEventListener('scroll', beLate);
  onTestFinished(() => {
    pager.removeEventListener('scroll', beLate);
    vi.useRealTimers();
  });
  // The part of the tab that takes the click lies in its shadow root.
  page.querySelector('vox-tab')!.shadowRoot!.querySelector<HTMLElement>('.vox-tab')!.click();
  await expect.poll(shown).toBe('a');
  await expect.poll(() => pager.scrollLeft).toBe(0);
  // Checked again at rest: a view reported on the way would have brought "b" back.
  expect(shown()).toBe('a');
  expect(onChange.mock.calls).toEqual([[0]]);
});
