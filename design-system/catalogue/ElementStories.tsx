/*
 * Renders one element's stories under its tag name, each as a component of its own, so that a
 * story can use hooks.
 */
import type { Stories } from './stories';

export const ElementStories = ({ tag, stories }: { tag: string; stories: Stories }) => (
  <section className="element" id={tag} aria-labelledby={`${tag}-title`}>
    <h2 id={`${tag}-title`}>{tag}</h2>
    {Object.entries(stories).map(([title, Story]) => (
      <article key={title} className="sb-story" aria-label={`${tag}: ${title}`}>
        <h3>{title}</h3>
        <div className="stage">
          <Story />
        </div>
      </article>
    ))}
  </section>
);
