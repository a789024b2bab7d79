import { IonLifeCycleContext, IonRouterOutlet } from '@ionic/react';
import { type ComponentType, memo, Suspense, useEffect, useRef, useState, useSyncExternalStore } from 'react';
import { PageIsHiddenContext, PageLocationContext } from '@/app/navigation/pageLocation';
import { useIsLocked } from '@/app/session/useIsLocked';
import type { PageStack, StackPage } from './pageStack';
import { findRoute, type RouteTable } from './routeTable';

/** In ms: how long a page may take to be drawn before its frame is shown all the same. */
const PATIENCE = 400;

const hasElements = (frame: HTMLElement) =>
  [...frame.getElementsByTagName('*')].every(
    (element) => !element.localName.startsWith('vox-') || element.hasAttribute('hydrated'),
  );

/** A page slides in better with its content in place: its code and that of its elements may still be on their way. */
const whenDrawn = (frame: HTMLElement, isFirst: boolean, show: () => void) => {
  const start = performance.now();
  let handle = 0;
  const stop = () => {
    arrivals.disconnect();
    cancelAnimationFrame(handle);
  };
  const look = () => {
    cancelAnimationFrame(handle);
    // Before the first page there is nothing else to see.
    const isDrawn = frame.hasChildNodes() && (isFirst || hasElements(frame));
    if (isDrawn || performance.now() - start > PATIENCE) {
      stop();
      show();
    } else handle = requestAnimationFrame(look);
  };
  // The next frame would be too late for the first page: the browser would draw it twice, once unseen.
  const arrivals = new MutationObserver(look);
  arrivals.observe(frame, { childList: true });
  look();
  return stop;
};

interface PageContentProps {
  path: string;
  routes: RouteTable;
  ErrorPage?: ComponentType;
}

const PageContent = memo(({ path, routes, ErrorPage }: PageContentProps) => {
  const found = findRoute(routes, path);
  if (!found) return ErrorPage ? <ErrorPage /> : null;
  const { component: Page, render } = found.route;
  return Page ? <Page match={found.match} /> : render?.({ match: found.match });
});

interface PageFrameProps extends Omit<PageContentProps, 'path'> {
  stack: PageStack;
  page: StackPage;
}

const PageFrame = ({ stack, page, ...content }: PageFrameProps) => {
  const ref = useRef<HTMLDivElement>(null);
  const { view } = page;
  // Back leads to private pages on a locked app too, for as long as the guard needs.
  const isLocked = useIsLocked();
  const isHidden = isLocked && Boolean(findRoute(content.routes, page.path)?.route.privateRoute);
  // One that was never seen waits for the user with its code and content: the keypad comes first.
  const [hasOpened, setOpened] = useState(!isHidden);
  if (!isHidden && !hasOpened) setOpened(true);
  useEffect(() => {
    const frame = ref.current!;
    return whenDrawn(frame, stack.isEmpty, () => stack.addFrame(view, frame));
  }, [stack, view]);
  return (
    <div
      ref={ref}
      className="ion-page ion-page-invisible"
      data-path={page.path}
      style={{ visibility: isHidden ? 'hidden' : undefined }}
    >
      <IonLifeCycleContext value={view.events}>
        <PageLocationContext value={page.location}>
          <PageIsHiddenContext value={isHidden}>
            <Suspense>{hasOpened && <PageContent path={page.path} {...content} />}</Suspense>
          </PageIsHiddenContext>
        </PageLocationContext>
      </IonLifeCycleContext>
    </div>
  );
};

interface PageOutletProps extends Omit<PageContentProps, 'path'> {
  stack: PageStack;
  swipeGesture: boolean;
}

export const PageOutlet = ({ stack, swipeGesture, ...content }: PageOutletProps) => {
  const pages = useSyncExternalStore(stack.subscribe, () => stack.pages);
  return (
    <IonRouterOutlet ref={stack.attach} swipeGesture={swipeGesture}>
      {pages.map((page) => (
        <PageFrame key={page.id} stack={stack} page={page} {...content} />
      ))}
    </IonRouterOutlet>
  );
};
