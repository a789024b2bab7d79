import type { Stories } from '../../../catalogue/stories';
import {
  VoxButton,
  VoxForm,
  VoxIcon,
  VoxInputCode,
  VoxInputSearch,
  VoxInputText,
} from '../../../react/elements';

export const stories: Stories = {
  Texts: () => (
    <VoxForm>
      <VoxInputText label="Gebruikersnaam" required value="zoeker" clearable />
      <VoxInputText label="Wachtwoord" type="password" required>
        <VoxIcon slot="input-end" name="visibility" />
      </VoxInputText>
      <VoxInputText label="Motivatie" maxlength={20} counterShowThreshold="50%" value="Een rustige buurt" />
      <VoxInputText label="Zoeken op kaart" placeholder="Plaats of postcode">
        <VoxButton slot="content-end">Zoek</VoxButton>
      </VoxInputText>
      <VoxButton type="submit">Versturen</VoxButton>
    </VoxForm>
  ),
  States: () => (
    <>
      <VoxInputText label="Uitgeschakeld" disabled value="vast" />
      <VoxInputText label="Ongeldig" forceInvalid="WithStatusIcon" value="fout" />
      <VoxInputText label="Alleen lezen" readonly value="gelezen" />
      <VoxInputText label="Als tekst" plaintext value="Lindelaan 12" />
      <VoxInputText label="Direct bewaren" instantSave value="Pas mij aan" />
    </>
  ),
  Code: () => <VoxInputCode label="Code uit het sms-bericht" value="123" />,
  Search: () => (
    <>
      <VoxInputSearch placeholder="Zoek een plaats" inputAria={{ label: 'Zoek een plaats' }} />
      <VoxInputSearch collapsible label="Zoeken" />
    </>
  ),
};
