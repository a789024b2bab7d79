import type { ComponentType } from 'react';
import type { ContentElement, ContentItem } from '@/app/content/contentItem';
import { Placeholder } from '../Placeholder';
import { ListPlugin } from './ListPlugin';

export interface PluginProps {
  /** The page that holds the element. */
  content: ContentItem;
  element: ContentElement;
}

export type PluginMap = Record<string, ComponentType<PluginProps>>;

export const standardPlugins: PluginMap = { list: ListPlugin };

/** The component that shows a plugin by the portal's type; the custom map wins over the standard one. */
export const pluginFactory = (custom: PluginMap = {}) => {
  const plugins = { ...standardPlugins, ...custom };
  const renderPlugin = (props: PluginProps) => {
    const { contentType } = props.element;
    const Component = contentType && Object.hasOwn(plugins, contentType) ? plugins[contentType] : undefined;
    if (Component) return <Component {...props} />;
    return (
      <Placeholder>
        {contentType
          ? `Hier komt de plugin "${contentType}"`
          : `Er is geen plugin geselecteerd voor content ID ${props.content.id}`}
      </Placeholder>
    );
  };
  return renderPlugin;
};

let Registered: ComponentType<PluginProps> = pluginFactory();

/** Replaces the app's own plugins, for all content that is shown from now on. */
export const registerPlugins = (plugins: PluginMap) => {
  Registered = pluginFactory(plugins);
};

export const Plugin = (props: PluginProps) => <Registered {...props} />;
