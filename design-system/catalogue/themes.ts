const sheets = import.meta.glob<string>('../../src/themes/*/customerTheme.css', {
  query: '?inline',
  import: 'default',
});

const loaders = new Map(Object.entries(sheets).map(([file, load]) => [file.split('/').at(-2)!, load]));
const style = document.head.appendChild(document.createElement('style'));

/** The elements' own look, and that of every customer. */
export const themes = ['default', ...loaders.keys()];

export const applyTheme = async (theme: string) => {
  style.textContent = (await loaders.get(theme)?.()) ?? '';
};
