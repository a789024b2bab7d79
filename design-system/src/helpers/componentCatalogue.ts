/** The catalogue shows open overlays side by side: there they neither cover nor lock the page. */
export const isInComponentCatalogue = () => document.body.classList.contains('sb-show-main');

export const isInComponentCatalogueStory = (element: Element) => element.closest('.sb-story') !== null;
