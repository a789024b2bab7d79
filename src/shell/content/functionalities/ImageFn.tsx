import { Icon } from '@/shell/ui/Icon';
import './ImageFn.css';

/** A picture of the customer's theme. */
export const ImageFn = ({ name = '' }: { name?: string }) => (
  <div className="content-image">
    <Icon name={name} />
  </div>
);
