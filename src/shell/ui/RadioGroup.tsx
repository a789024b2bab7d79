/*
 * Radio buttons that are controlled by their group. The group shares its name, value and change
 * handler through a context, and each button reads them to know whether it is checked and whom to
 * tell. The parent holds the selected value: a click only reports, and the mark moves once the new
 * value comes back down.
 */
import {
  type ChangeEvent,
  createContext,
  type HTMLAttributes,
  type InputHTMLAttributes,
  type LabelHTMLAttributes,
  type ReactNode,
  useContext,
  useId,
} from 'react';
import './RadioGroup.css';
import { useTextStyle } from './useTextStyle';

interface RadioGroupProps extends Omit<HTMLAttributes<HTMLDivElement>, 'onChange'> {
  name?: string;
  value?: string;
  onChange?: (event: ChangeEvent<HTMLInputElement>, value: string) => void;
}

/**
 * The empty default lets a button render outside a group: it then has no name, is unchecked and
 * tells nobody.
 */
const GroupContext = createContext<Pick<RadioGroupProps, 'name' | 'value' | 'onChange'>>({});

export const RadioGroup = ({ name, value, onChange, className = '', ...group }: RadioGroupProps) => {
  // The browser ties radio inputs together by name, so a group without one gets an id of its own
  // and does not mix with another.
  const id = useId();
  return (
    <GroupContext value={{ name: name ?? id, value, onChange }}>
      <div role="radiogroup" className={`radio-group ${className}`.trimEnd()} {...group} />
    </GroupContext>
  );
};

interface RadioButtonProps extends Omit<LabelHTMLAttributes<HTMLLabelElement>, 'onChange'> {
  label: ReactNode;
  value: string;
  disabled?: boolean;
  /**
   * Spread last onto the input, so these win over what comes from the group, `checked` and
   * `onChange` included.
   */
  RadioProps?: InputHTMLAttributes<HTMLInputElement>;
}

export const RadioButton = ({ label, value, disabled, RadioProps, ...rest }: RadioButtonProps) => {
  const group = useContext(GroupContext);
  const text = useTextStyle('body2');
  return (
    <label {...rest} className={`radio-button ${rest.className ?? ''}`.trimEnd()} style={text}>
      <input
        type="radio"
        name={group.name}
        value={value}
        checked={group.value === value}
        disabled={disabled}
        onChange={(event) => group.onChange?.(event, value)}
        {...RadioProps}
      />
      {label}
    </label>
  );
};

RadioGroup.RadioButton = RadioButton;
