/*
 * Shows the stories of the design system's elements, with selects for element, theme and language.
 * The address only gives the first values of element and theme; after that the component's state
 * decides. A new theme goes to the document's stylesheet through an effect, while the language
 * reaches the elements through `VoxConfig`.
 */
import { useEffect, useState } from 'react';
import { VoxConfig } from '../react/elements';
import { ElementStories } from './ElementStories';
import { storiesByElement } from './stories';
import { applyTheme, themes } from './themes';

const languages = { nl: 'Nederlands', en: 'English' };

/**
 * Lets a name serve as both value and text: ['default'] becomes { default: 'default' }.
 */
const toOptions = (names: string[]) => Object.fromEntries(names.map((name) => [name, name]));

/**
 * A controlled select: it shows `value`, so a choice only holds once `onChange` has changed the
 * parent's state.
 */
const Choice = (props: {
  label: string;
  value: string;
  options: Record<string, string>;
  onChange: (value: string) => void;
}) => (
  <label>
    {props.label}{' '}
    <select value={props.value} onChange={({ target }) => props.onChange(target.value)}>
      {Object.entries(props.options).map(([value, text]) => (
        <option key={value} value={value}>
          {text}
        </option>
      ))}
    </select>
  </label>
);

/** Every element in its variants. `?element=vox-badge&theme=highcontrast` shows one, in one theme. */
export const Catalogue = () => {
  const query = new URLSearchParams(location.search);
  // Read on the first render only; a later choice leaves the address as it is.
  const [only, setOnly] = useState(query.get('element') ?? '');
  const [theme, setTheme] = useState(query.get('theme') ?? 'default');
  const [language, setLanguage] = useState('nl');

  useEffect(() => {
    void applyTheme(theme);
  }, [theme]);

  // An empty choice, the option "All", lets every element through; a tag without stories leaves
  // the list empty.
  const shown = [...storiesByElement].filter(([tag]) => !only || tag === only);
  const tags = toOptions([...storiesByElement.keys()]);
  return (
    <VoxConfig locale={language}>
      <header className="bar">
        <h1>Elements</h1>
        <Choice label="Element" value={only} options={{ '': 'All', ...tags }} onChange={setOnly} />
        <Choice label="Theme" value={theme} options={toOptions(themes)} onChange={setTheme} />
        <Choice label="Language" value={language} options={languages} onChange={setLanguage} />
      </header>
      <main>
        {shown.map(([tag, stories]) => (
          <ElementStories key={tag} tag={tag} stories={stories} />
        ))}
      </main>
    </VoxConfig>
  );
};
