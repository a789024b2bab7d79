/*
 * Shows the text field and its relatives for codes and searches in the catalogue, each story being
 * a function that returns ready elements. The stories hold no state, so what changes while typing
 * is kept by the elements themselves.
 */
import type { ReactNode } from 'react';
import type { Stories } from '../../../catalogue/stories';
import {
  VoxButton,
  VoxForm,
  VoxIcon,
  VoxInputCode,
  VoxInputSearch,
  VoxInputText,
} from '../../../react/elements';

/**
 * Fills the available width up to 400 pixels, with 16 pixels between the examples.
 */
const Column = ({ children }: { children: ReactNode }) => (
  <div style={{ display: 'grid', gap: 16, width: '100%', maxWidth: 400 }}>{children}</div>
);

export const stories: Stories = {
  // Motivatie holds 17 characters, and half of its maximum of 20 is 10, so its value is past the
  // show threshold from the start.
  Texts: () => (
    <VoxForm>
      <Column>
        <VoxInputText label="Gebruikersnaam" required value="zoeker" clearable />
        <VoxInputText label="Wachtwoord" type="password" required>
          <VoxIcon slot="input-end" name="visibility" />
        </VoxInputText>
        <VoxInputText label="Motivatie" maxlength={20} counterShowThreshold="50%" value="Een rustige buurt" />
        <VoxInputText label="Zoeken op kaart" placeholder="Plaats of postcode">
          <VoxButton slot="content-end" fitHeight>
            Zoek
          </VoxButton>
        </VoxInputText>
        <div>
          <VoxButton type="submit">Versturen</VoxButton>
        </div>
      </Column>
    </VoxForm>
  ),
  States: () => (
    <Column>
      <VoxInputText label="Uitgeschakeld" disabled value="vast" />
      <VoxInputText label="Ongeldig" forceInvalid="WithStatusIcon" value="fout" />
      <VoxInputText label="Alleen lezen" readonly value="gelezen" />
      <VoxInputText label="Als tekst" plaintext value="Lindelaan 12" />
      <VoxInputText label="Direct bewaren" instantSave value="Pas mij aan" />
    </Column>
  ),
  Code: () => <VoxInputCode label="Code uit het sms-bericht" value="123" />,
  // Neither search has a label, so inputAria carries the name. The second has no value and
  // therefore starts folded.
  Search: () => (
    <Column>
      <VoxInputSearch placeholder="Zoek een plaats" inputAria={{ label: 'Zoek een plaats' }} />
      <VoxInputSearch collapsible placeholder="Zoeken" inputAria={{ label: 'Zoeken' }} />
    </Column>
  ),
};
