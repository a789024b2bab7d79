import type { AnchorHTMLAttributes, ButtonHTMLAttributes, MouseEvent, ReactNode, Ref } from 'react';
import { useActiveLink } from './useActiveLink';
import './ButtonBase.css';

/** Whether an address leads to a web page outside the app's routes. */
export const isExternalLink = (address: string) => /^https?:/i.test(address);

const hasScheme = (address: string) => /^[a-z][a-z0-9+.-]*:/i.test(address.trim());
const isContactLink = (address: string) => /^(mailto|tel):/i.test(address);

type Attributes = Omit<
  ButtonHTMLAttributes<HTMLElement> & Pick<AnchorHTMLAttributes<HTMLElement>, 'title'>,
  'onClick' | 'type'
>;

export interface ButtonBaseProps extends Attributes {
  children?: ReactNode;
  /** A path of the app, or an outside address, which opens in a new window. */
  href?: string;
  onClick?: (event: MouseEvent<HTMLElement>) => void;
  /** For a link to the current page or to a page above it. */
  activeClassName?: string;
  ref?: Ref<HTMLElement>;
}

const RouteLink = ({ href = '', onClick, activeClassName, className, ...rest }: ButtonBaseProps) => {
  const { isActive, follow } = useActiveLink(href);
  return (
    <a
      {...(rest as AnchorHTMLAttributes<HTMLAnchorElement>)}
      href={href}
      aria-current={isActive ? 'page' : undefined}
      className={[className, isActive && activeClassName].filter(Boolean).join(' ')}
      onClick={(event) => {
        onClick?.(event);
        follow(event);
      }}
    />
  );
};

/** What can be pressed, without a look of its own: a link with an `href`, else a button. */
export const ButtonBase = ({ href, className = '', activeClassName, ...props }: ButtonBaseProps) => {
  const classes = `button-base ${className}`.trimEnd();
  if (href && isExternalLink(href)) {
    return (
      <a
        {...(props as AnchorHTMLAttributes<HTMLAnchorElement>)}
        className={classes}
        href={href}
        target="_blank"
        rel="noopener"
      />
    );
  }
  if (href && isContactLink(href)) {
    return <a {...(props as AnchorHTMLAttributes<HTMLAnchorElement>)} className={classes} href={href} />;
  }
  // Any other scheme, such as that of a script, is no link for the app.
  if (href && !hasScheme(href)) {
    return <RouteLink {...props} href={href} className={classes} activeClassName={activeClassName} />;
  }
  return <button type="button" {...(props as ButtonHTMLAttributes<HTMLButtonElement>)} className={classes} />;
};
