/** The code behind the pages that users open from the first ones, and of the elements on them, the nearest first. */
const code = [
  () => import('@/offers/pages/OffersPage'),
  () => import('@/offer-details/offer/OfferPage'),
  () => import('@/offers/filters/pages/OffersFiltersPage'),
  () => import('@/reactions/lists/TrackReactionsPage'),
  () => import('@/reactions/reaction/ReactionPage'),
  ...Object.values(
    import.meta.glob(
      '/design-system/dist/esm/vox-{accordion,button-group,carousel,checkbox,collapsible,content-reveal,form,form-error*,input-content*,modal,pane,progress-arrow,progress-arrow-group,radio,radio-group,select,spinner*,switch,textarea}.entry.js',
    ),
  ),
  () => import('@/shell/content/pages/DynamicContentPage'),
  () => import('@/shell/content/menus/DynamicListMenu'),
  () => import('@/shell/content/pages/SubpageTabs'),
  () => import('@/reactions/profile/ProfileDetails'),
  () => import('@/reactions/offers-made/AanbiedingPage'),
  () => import('@/offers/filters/pages/OffersFilterPage'),
  () => import('@/offers/pages/OffersSortingPage'),
  () => import('@/offer-details/collective/VerzamelAdvertentiePage'),
  () => import('@/offer-details/project/ProjectOfferPage'),
  // Opens in an empty app, after a logout.
  () => import('@/access/login/LoginPage'),
];

/** In ms without scrolling, which loading would hold up. */
const REST = 500;

/** Not every phone tells when it has nothing to do. */
const whenIdle = () =>
  new Promise<unknown>((resolve) => {
    if ('requestIdleCallback' in window) requestIdleCallback(resolve);
    else setTimeout(resolve, 50);
  });

export const loadAhead = async () => {
  let lastScroll = 0;
  const noteScroll = () => {
    lastScroll = performance.now();
  };
  document.addEventListener('scroll', noteScroll, { capture: true, passive: true });
  for (const load of code.splice(0)) {
    while (performance.now() - lastScroll < REST) await new Promise((resolve) => setTimeout(resolve, REST));
    await whenIdle();
    // A page that misses its code asks for it itself.
    await load().catch(() => {});
  }
  document.removeEventListener('scroll', noteScroll, { capture: true });
};
