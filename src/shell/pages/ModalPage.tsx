import { useIonViewWillEnter } from '@ionic/react';
import type { ReactNode } from 'react';
import { VoxDivider } from 'vox-design-system/react';
import { GoBackButton, isGoBackButtonIconName } from '../ui/GoBackButton';
import { useFooterSpace } from './useFooterSpace';
import './pages.css';
import '../ui/visuallyHidden.css';

interface ModalPageProps {
  title?: ReactNode;
  /** Names a page that shows no title. */
  label?: string;
  /** The icon of a button that goes back, "arrow_back" or "close", or any content. */
  navButton?: ReactNode;
  children?: ReactNode;
  bodyClassName?: string;
  /** Called each time the page is about to be shown. */
  onShown?: () => void;
  footerContent?: ReactNode;
  headerEndContent?: ReactNode;
}

const NavButton = ({ content }: { content: ReactNode }) =>
  isGoBackButtonIconName(content) ? (
    <GoBackButton iconName={content} color="var(--vox-color-grey-600)" style={{ margin: -6 }} />
  ) : (
    content
  );

const ModalPageFooter = ({ children }: { children: ReactNode }) => (
  <footer ref={useFooterSpace()} className="modal-page__bar">
    {children}
  </footer>
);

/** A page that looks like a dialog over the whole screen. */
export const ModalPage = ({
  title,
  label,
  navButton,
  children,
  bodyClassName = '',
  onShown,
  footerContent,
  headerEndContent,
}: ModalPageProps) => {
  useIonViewWillEnter(() => onShown?.(), [onShown]);
  return (
    <div className="modal-page">
      <header className="modal-page__bar modal-page__header">
        <div className="modal-page__start">
          <NavButton content={navButton} />
        </div>
        <div className="modal-page__title">
          {title ? <h1>{title}</h1> : label && <h1 className="visually-hidden">{label}</h1>}
        </div>
        <div className="modal-page__end">{headerEndContent}</div>
      </header>
      <VoxDivider className="vox-margin-0" />
      <main className={`modal-page__body ${bodyClassName}`.trimEnd()}>
        <div className="vox-height-full">{children}</div>
      </main>
      <VoxDivider className="vox-margin-0" />
      {footerContent && <ModalPageFooter>{footerContent}</ModalPageFooter>}
    </div>
  );
};
