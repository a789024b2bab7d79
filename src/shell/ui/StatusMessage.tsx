import { useEffect, useState } from 'react';
import './visuallyHidden.css';

/** In ms: a screen reader tells only what changes in a place that it knows already. */
const NOTICED_AFTER = 100;

/** Tells a screen reader what others see happen, such as "12 homes found"; nothing while there is no text. */
export const StatusMessage = ({ children = '' }: { children?: string }) => {
  const [told, setTold] = useState('');
  useEffect(() => {
    const timer = setTimeout(() => setTold(children), NOTICED_AFTER);
    return () => clearTimeout(timer);
  }, [children]);
  return (
    <div role="status" className="visually-hidden">
      {told}
    </div>
  );
};
