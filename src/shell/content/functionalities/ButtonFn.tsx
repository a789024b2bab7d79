import { useOnExternalLinkClick } from '@/app/browser/useOnExternalLinkClick';
import { Icon } from '@/shell/ui/Icon';
import { openAppPath } from '../openAppPath';
import { type ButtonLook, ContentButton } from './ContentButton';

export interface ButtonFnProps extends ButtonLook {
  text?: string;
  type?: string;
  /** An address, a path of the app or, for an internal link, the id of a page. */
  link?: string | number;
  loginRequired?: boolean;
  /** Whether the in-app browser arrives logged in. */
  useMagicLink?: boolean;
}

/** A button of the portal; of a type that it does not know only the room remains. */
export const ButtonFn = ({
  text,
  type,
  link = '',
  loginRequired,
  useMagicLink = true,
  ...look
}: ButtonFnProps) => {
  const openLink = useOnExternalLinkClick();
  const url = String(link);

  switch (type) {
    case 'external':
      return (
        <ContentButton
          {...look}
          onClick={(event) => openLink({ url, login: loginRequired, from: text, event })}
        >
          {text}
          <Icon name="externalLinkBold" className="content-button__icon" />
        </ContentButton>
      );
    case 'inAppBrowser':
      return (
        <ContentButton
          {...look}
          onClick={(event) => openLink({ url, from: text, useMagicLink, showInAppBrowser: true, event })}
        >
          {text}
        </ContentButton>
      );
    case 'internal':
    case 'app':
      return (
        <ContentButton {...look} onClick={() => openAppPath(type === 'app' ? url : `/content/${url}`)}>
          {text}
        </ContentButton>
      );
    default:
      return <div className="content-button" />;
  }
};
