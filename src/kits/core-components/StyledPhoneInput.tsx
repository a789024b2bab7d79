/*
 * Shows a telephone field beside a list of countries and reports what is typed in international
 * form. The visible text, the country and the last reported number are state, but the parent's
 * value has the last word: when it differs from what was reported, the text is derived from it
 * again. Typing and choosing a country both go through one change function, which formats the
 * text, settles the country and reports the number.
 */
import {
  AsYouType,
  type CountryCode,
  getCountries,
  getCountryCallingCode,
  parsePhoneNumberFromString,
} from 'libphonenumber-js';
import { type InputHTMLAttributes, type Ref, useMemo, useState } from 'react';
import { VoxIcon } from 'vox-design-system/react';
import { selectLanguage } from '../core/customer';
import { useKitSelector } from '../core/kitStore';
import './phoneInput.css';

type InputProps = Omit<InputHTMLAttributes<HTMLInputElement>, 'value' | 'onChange' | 'type'>;

interface Props extends InputProps {
  /** In international form: "+31612345678". */
  value?: string;
  /**
   * Gets undefined when no digits are left.
   */
  onChange: (value: string | undefined) => void;
  defaultCountry?: CountryCode;
  ref?: Ref<HTMLInputElement>;
}

/** The letters of a country, as the characters that are drawn as its flag. */
const flagOf = (country: string) =>
  String.fromCodePoint(...[...country].map((letter) => letter.charCodeAt(0) + 127397));

const useCountryNames = () => {
  // "nl-formal" becomes "nl", the part by which countries are named and sorted.
  const language = useKitSelector(selectLanguage)?.slice(0, 2) ?? 'nl';
  return useMemo(() => {
    const names = new Intl.DisplayNames(language, { type: 'region' });
    return getCountries()
      .map((country) => ({ country, name: names.of(country) ?? country }))
      .sort((one, other) => one.name.localeCompare(other.name, language));
  }, [language]);
};

/** A phone number with the choice of its country. */
export const StyledPhoneInput = ({ value = '', onChange, defaultCountry = 'NL', ...input }: Props) => {
  const countries = useCountryNames();
  const given = parsePhoneNumberFromString(value);
  const [country, setCountry] = useState<CountryCode | undefined>(given?.country ?? defaultCountry);
  const [typed, setTyped] = useState(given?.formatNational() ?? value);
  const [reported, setReported] = useState(value);
  // A select has no read-only state, so it is disabled in both cases.
  const isLocked = input.disabled || input.readOnly;

  // Setting state while rendering makes React render again before the old text is shown. A number
  // reported from here comes back equal, so the text keeps the form in which it was typed.
  if (value !== reported) {
    // Another number than the one typed here.
    setReported(value);
    setTyped(given?.formatNational() ?? value);
    // A number that does not tell its country leaves the choice as it was.
    if (given?.country) setCountry(given.country);
  }

  // Choosing a country sends the same text through again: "0470123456" goes from +31470123456 to
  // +32470123456 when Belgium replaces the Netherlands.
  const change = (text: string, chosen = country, isCaretAtEnd = true) => {
    const formatter = new AsYouType(chosen);
    const formatted = formatter.input(text);
    // Deleting a bracket or blank must not bring it back, and another text would send the caret to its end.
    setTyped(text.length < typed.length || !isCaretAtEnd ? text : formatted);
    // A text that begins with "+32" moves the choice to Belgium by itself.
    setCountry(formatter.getCountry() ?? chosen);
    // An unfinished number gives a value too, so whoever receives it must still check that it is
    // valid.
    const number = formatter.getNumberValue();
    // No number is kept as an empty string, the default of value; otherwise the next render would
    // take it for a change from outside.
    setReported(number ?? '');
    onChange(number);
  };

  return (
    <div className="phone-input">
      <div className="phone-input__country">
        {country ? (
          <span className="phone-input__flag" aria-hidden="true">
            {flagOf(country)}
          </span>
        ) : (
          <VoxIcon name="language" size={5} />
        )}
        <span className="phone-input__arrow" aria-hidden="true" />
        <select
          className="phone-input__select"
          aria-label={countries.find((known) => known.country === country)?.name}
          value={country}
          disabled={isLocked}
          onChange={(event) => change(typed, event.target.value as CountryCode)}
        >
          {countries.map((known) => (
            <option key={known.country} value={known.country}>
              {known.name} +{getCountryCallingCode(known.country)}
            </option>
          ))}
        </select>
      </div>
      <input
        autoComplete="tel"
        {...input}
        type="tel"
        className="phone-input__number"
        value={typed}
        onChange={({ target }) => change(target.value, country, target.selectionEnd === target.value.length)}
      />
    </div>
  );
};
