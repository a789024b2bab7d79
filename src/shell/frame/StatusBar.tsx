import { getConfig } from '@/app/config/config';
import './StatusBar.css';

/** The ground for the phone's clock and battery: newer phones let the page show through there. */
export const StatusBar = () => (
  <div className="status-bar" style={{ background: getConfig().statusbar.backgroundColor }} />
);
