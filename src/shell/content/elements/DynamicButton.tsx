/*
 * Maps an element's pi_flexform settings onto ButtonFn, with url as its link and a fixed primary
 * color. Without settings the type is undefined, which leaves an empty box.
 */
import { ButtonFn, type ButtonFnProps } from '../functionalities/ButtonFn';
import type { ElementFields } from './DynamicHeader';

interface ButtonSettings extends Pick<ButtonFnProps, 'text' | 'type' | 'loginRequired'> {
  url?: string;
}

export const DynamicButton = ({ fields }: { fields: ElementFields }) => {
  const { text, url, type, loginRequired } = (fields.pi_flexform ?? {}) as ButtonSettings;
  return <ButtonFn text={text} link={url} type={type} loginRequired={loginRequired} color="primary" />;
};
