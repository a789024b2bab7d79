import type { ComponentType } from 'react';
import type { ContentElement, ContentItem } from '@/app/content/contentItem';
import { Placeholder } from '../Placeholder';
import { standardFunctionalities } from './standardFunctionalities';

export interface FunctionalityData {
  key?: string;
  /** The portal's settings for it. */
  options?: object;
}

export interface FunctionalityProps {
  functionality: FunctionalityData;
  /** The page that holds the element. */
  content: ContentItem;
  element: ContentElement;
}

export type FunctionalityMap = Record<string, ComponentType<FunctionalityProps>>;

/** The component that shows a functionality by its key; keys of the custom map win over the standard ones. */
export const functionalityFactory = (custom: FunctionalityMap = {}, withStandard = true) => {
  const functionalities = withStandard ? { ...standardFunctionalities, ...custom } : custom;
  const renderFunctionality = (props: FunctionalityProps) => {
    const { key } = props.functionality;
    const Component = key && Object.hasOwn(functionalities, key) ? functionalities[key] : undefined;
    if (Component) return <Component {...props} />;
    return (
      <Placeholder className="functionality">
        {key
          ? `Hier komt de functionaliteit "${key}"`
          : `Er is geen functionality geselecteerd voor content ID ${props.content.id}`}
      </Placeholder>
    );
  };
  return renderFunctionality;
};

let registered: FunctionalityMap = {};
let Registered: ComponentType<FunctionalityProps> = functionalityFactory();

/** Replaces the app's own functionalities, for all content that is shown from now on. */
export const registerFunctionalities = (functionalities: FunctionalityMap) => {
  registered = functionalities;
  Registered = functionalityFactory(functionalities);
};

export const getFunctionalities = () => registered;

export const Functionality = (props: FunctionalityProps) => <Registered {...props} />;
