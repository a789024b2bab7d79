export type SelectItem = HTMLVoxAdvancedSelectItemElement;

/** Where the select puts the copies of the chosen options. */
export const CHIP_SLOT = 'internal--selected-items';

const getItems = (select: Element, slot: string) =>
  [...select.children].filter(
    (child): child is SelectItem => child.localName === 'vox-advanced-select-item' && child.slot === slot,
  );

export const getOptions = (select: Element) => getItems(select, '');
export const getChips = (select: Element) => getItems(select, CHIP_SLOT);

export const getItemId = (item: Element) => item.getAttribute('item-id') ?? '';

const hasId = (id: string) => (item: Element) => getItemId(item) === id;

/** What stands for a choice: the page may give an option another look for the input area. */
export const findItem = (select: Element, id: string) =>
  getItems(select, 'input-item').find(hasId(id)) ?? getOptions(select).find(hasId(id));

export const isMarkedSelected = (item: Element) =>
  item.hasAttribute('selected') && item.getAttribute('selected') !== 'false';

/** Sets attributes, and removes those without a value. */
export const writeAttributes = (element: Element, attributes: Record<string, string | false | undefined>) => {
  for (const [name, value] of Object.entries(attributes)) {
    if (!value) element.removeAttribute(name);
    else if (element.getAttribute(name) !== value) element.setAttribute(name, value);
  }
};

export const makeChip = (source: SelectItem, textType?: string) => {
  const chip = source.cloneNode(true) as SelectItem;
  writeAttributes(chip, { id: false, hidden: false, selectable: false, selected: false });
  writeAttributes(chip, { slot: CHIP_SLOT, embedded: 'true', 'hide-hover': 'true' });
  if (textType) chip.setAttribute('text-type', textType);
  return chip;
};
