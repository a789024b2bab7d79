import { createPortal } from 'react-dom';
import { getConfig } from '@/app/config/config';
import './StatusBar.css';

/**
 * The ground for the phone's clock and battery: newer phones let the page show through there. Beside the app, which
 * takes no taps behind a window.
 */
export const StatusBar = () =>
  createPortal(
    <div className="status-bar" style={{ background: getConfig().statusbar.backgroundColor }} />,
    document.body,
  );
