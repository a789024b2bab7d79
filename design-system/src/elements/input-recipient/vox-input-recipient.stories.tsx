/*
 * Examples of the recipient field for the catalogue: a working search, chips that can be dragged
 * between two fields, the error and print states, and the results by themselves. `Search` plays
 * the part of the page: it keeps the typed text, filters the people by it and hands the chosen
 * address to `appendRecipient`.
 */
import { useState } from 'react';
import type { Stories } from '../../../catalogue/stories';
import {
  VoxInputRecipient,
  VoxInputRecipientPreview,
  VoxInputRecipientResult,
  VoxInputRecipientResults,
} from '../../../react/elements';

const people = [
  ['Sanne de Wit', 'sanne.dewit@voorbeeld.nl'],
  ['Sam van den Heuvel', 'sam@voorbeeld.nl'],
  ['Noor Bakker', 'noor.bakker@voorbeeld.nl'],
] as const;
const wide = { width: '100%', maxWidth: 500 };

const Search = () => {
  // The field sends no search event when it empties its own text, so the change event sets this
  // back to '' too, which closes the popout.
  const [text, setText] = useState('');
  // The pressed result is a child of the field in the page, so `closest` finds the right field
  // without a ref.
  const field = (event: { currentTarget: EventTarget | null }) =>
    (event.currentTarget as HTMLElement).closest('vox-input-recipient');
  // Typing 'sa' finds the first two entries and 'sam' only the second; '' finds all of them, but
  // the popout is closed then.
  const found = people.filter(([name]) => name.toLowerCase().includes(text.toLowerCase()));
  return (
    <VoxInputRecipient
      style={wide}
      label="Aan"
      placeholder="Zoek op naam, zoals Sam"
      actions="Cc,Bcc"
      popoutOpen={text !== ''}
      onVoxInputRecipientSearchChange={({ detail }) => setText(detail)}
      onVoxInputRecipientChange={() => setText('')}
    >
      <VoxInputRecipientResults
        slot="results"
        email={text}
        isValid={text.includes('@')}
        buttonLabel={`Gebruik ${text}`}
        notFoundLabel="Niemand gevonden"
      >
        {found.map(([name, email]) => (
          <VoxInputRecipientResult
            key={email}
            name={name}
            email={email}
            variant="multiline"
            onVoxClick={(event) => void field(event)?.appendRecipient(email)}
          />
        ))}
      </VoxInputRecipientResults>
    </VoxInputRecipient>
  );
};

export const stories: Stories = {
  'With a search': Search,
  'Chips to drag and press': () => (
    <>
      <VoxInputRecipient style={wide} label="Aan" value={people.map(([, email]) => email).join(',')}>
        <VoxInputRecipientPreview
          slot={people[0][1]}
          name={people[0][0]}
          email={people[0][1]}
          avatarInitials="SW"
        />
      </VoxInputRecipient>
      <VoxInputRecipient style={wide} label="Cc" value="huurzaken@voorbeeld.nl" />
    </>
  ),
  States: () => (
    <>
      <VoxInputRecipient
        style={wide}
        label="Verplicht"
        required
        ref={(field) => void field?.validate(true)}
      />
      <VoxInputRecipient style={wide} label="Aan" print value={people.map(([, email]) => email).join(',')} />
    </>
  ),
  Results: () => (
    <>
      <VoxInputRecipientResults>
        {people.map(([name, email]) => (
          <VoxInputRecipientResult key={email} name={name} email={email} />
        ))}
      </VoxInputRecipientResults>
      <VoxInputRecipientResults isValid email="sam@voorbeeld.nl" />
    </>
  ),
};
