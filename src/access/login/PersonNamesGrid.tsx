import { usePersonNames } from '@/housing/hooks/usePersonNames';

/** Greets the people of the registration by name. */
export const PersonNamesGrid = () =>
  usePersonNames().map((name) => (
    <h2 key={name} className="vox-headline-md vox-color-inherit vox-margin-0 vox-text-center">
      {name}
    </h2>
  ));
