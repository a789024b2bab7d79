/**
 * The standard texts about reactions, offers made and the profile, in English. Many keys share a text, so they are
 * listed by what they say.
 */
export const englishPhrases: Record<string, string> = {
  'U krijgt de woning aangeboden en kunt de woning bezichtigen': 'You are offered this home and can view it',
  'U heeft interesse in de woning. Wilt u de woning huren?':
    'You are interested in this home. Would you like to rent it?',
  'U bent uitgenodigd voor een groepsbezichtiging': 'You are invited to a group viewing',
  'U bent uitgenodigd voor een groepsbezichtiging van de woning':
    'You are invited to a group viewing of this home',
  'U heeft interesse in de woning': 'You are interested in this home',
  'Heeft u interesse in de woning?': 'Are you interested in this home?',
  "Reageer voor {{lastReactionDate, customdate(0: EEEE d MMMM yyyy HH:mm 'uur')}}":
    'Respond before {{lastReactionDate, customdate(0: EEEE d MMMM yyyy HH:mm)}}',
  'Mijn basisgegevens': 'My details',
  'Bekijk advertentie': 'View listing',
  Betaalgegevens: 'Payment details',
  Contactgegevens: 'Contact details',
  'Contact opnemen': 'Contact',
  'Doorlopende machtiging': 'Direct debit',
  Email: 'E-mail',
  Naam: 'Name',
  Opmerking: 'Remark',
  Telefoon: 'Telephone',
  Intakedatum: 'Intake date',
  'De woning is aan jou aangeboden': 'The home has been offered to you',
  'Je bent uitgenodigd voor een groepsbezichtiging': 'You are invited to a group viewing',
  'Je doet mee aan een interessepeiling': 'You take part in an interest poll',
  'Kandidaat {{reactiepositieHuidigeAanbieding}}': 'Candidate {{reactiepositieHuidigeAanbieding}}',
  'Kandidaten voor mij': 'Candidates before me',
  'Nu aangeboden aan': 'Now offered to',
  'Reden annulering': 'Reason for cancellation',
  Sluitingsdatum: 'Closing date',
  'U hebt geweigerd': 'You refused',
  'Verhuurd aan kandidaat': 'Let to candidate',
  Verhuurder: 'Landlord',
  'Wacht de bezichtiging af': 'Wait for the viewing',
  'Wacht de peiling af': 'Wait for the poll',
  'Ben je aanwezig bij de bezichtiging?': 'Will you come to the viewing?',
  'Ja, ik kom naar de bezichtiging': 'Yes, I will come to the viewing',
  'Nee, ik kan niet': 'No, I cannot come',
  "<p>De bezichtiging is op {{bezichtigingsdatum, customdate(0: EEEE d MMMM yyyy 'om' HH:mm 'uur')}}. Laat voor {{uitersteReactiedatumKomtNaarBezichtiging, customdate(0: EEEE d MMMM yyyy 'om' HH:mm 'uur')}} weten of je komt.</p>":
    '<p>The viewing is on {{bezichtigingsdatum, customdate(0: EEEE d MMMM yyyy, HH:mm)}}. Let us know before {{uitersteReactiedatumKomtNaarBezichtiging, customdate(0: EEEE d MMMM yyyy, HH:mm)}} whether you will come.</p>',
  'Als je verhinderd bent kun je na de bezichtigingsdatum alsnog aangeven dat je interesse hebt in de woning.':
    'If you cannot come, you can still tell us after the viewing that you are interested in the home.',
  'Je aan-/afwezigheid is opgeslagen.': 'Your answer has been saved.',
  'Het opslaan van je aan-/afwezigheid is niet gelukt.': 'Your answer could not be saved.',
  'Verder gaan zonder invullen van betaalgegevens': 'Continue without payment details',
  Rekeningnummer: 'Account number',
  'Rekeningnummer (IBAN) is niet geldig': 'This account number (IBAN) is not valid',
  'Naam rekeninghouder': 'Name of account holder',
  'Weet u het zeker dat u wilt accepteren?': 'Are you sure that you want to accept?',
  'Ja, ik accepteer': 'Yes, I accept',
  'Ja, ik heb interesse': 'Yes, I am interested',
  'Ja, ik heb interesse in de woning': 'Yes, I am interested in this home',
  'Nee, ik weiger': 'No, I refuse',
  'Nee, ik weiger de woning': 'No, I refuse this home',
  Weigeren: 'Refuse',
  'Reden dat u weigert': 'Why do you refuse?',
  'kies de reden': 'choose a reason',
  'Uw weigering is opgeslagen': 'Your refusal has been saved',
  'Het opslaan van uw weigering is niet gelukt': 'Your refusal could not be saved',
  'Reactie is verwerkt': 'Your answer has been saved',
  'Reactie niet verwerkt': 'Your answer could not be saved',
  'Weet u zeker dat u uw reactie wilt verwijderen?': 'Are you sure that you want to remove your response?',
  'Reactie behouden': 'Keep response',
  'Reactie verwijderen': 'Remove response',
  'Verwijder reactie': 'Remove response',
  'Uw reactie is verwijderd.': 'Your response has been removed.',
  'Bekijk het passend aanbod': 'See the homes that suit you',
  'Heb je een vraag over de verhuring van deze woning? Neem dan contact op met:':
    'Do you have a question about the letting of this home? Please contact:',
  'Deze advertenties staan nog online dus je positie kan nog veranderen.':
    'These listings are still online, so your position may still change.',
  'Waar ben ik geëindigd?': 'Where did I end?',
  '{{aantalReacties}} lopende reacties': '{{aantalReacties}} current responses',
  'Historische reacties': 'Past responses',
  '{{annuleerDatum}} - Geannuleerd': '{{annuleerDatum}} - Cancelled',
  'Verhuurd op {{datumHuurcontractGetekend}}, op basis van {{verantwoording}}':
    'Let on {{datumHuurcontractGetekend}}, based on {{verantwoording}}',
  'Deze woning is in behandeling': 'This home is being processed',
  'De woning is aangeboden aan kandidaat {{timelineItem.positieAangebodenKandidaat}}.':
    'The home has been offered to candidate {{timelineItem.positieAangebodenKandidaat}}.',
  'In behandeling genomen door {{object.corporation.name}}.':
    'Being processed by {{object.corporation.name}}.',
  'Reactie geplaatst': 'Response placed',
  'De reactietermijn is gesloten.': 'Responses are closed.',
  'Het verhuurproces is gestart.': 'The letting process has started.',
  'Toon meer gebeurtenissen': 'Show more events',
  'Volg de voortgang stap voor stap': 'Follow the progress step by step',
  Voortgang: 'Progress',
  Overzicht: 'Overview',
  Uitleg: 'Explanation',
  'Wacht rustig af. U ontvangt een e-mail zodra u kans maakt op de woning.':
    'Please wait. You will receive an e-mail as soon as you have a chance of getting this home.',
  'Wacht rustig af. Uw positie kan nog veranderen. Na het sluiten van de advertentie staat uw positie vast. U ontvangt een e-mail zodra u kans maakt op de woning.':
    'Please wait. Your position may still change; it is final once the listing has closed. You will receive an e-mail as soon as you have a chance of getting this home.',
  'Wacht rustig af. De volgorde wordt na het sluiten van de advertentie door loting bepaald. U ontvangt een e-mail zodra u kans maakt op de woning.':
    'Please wait. The order is drawn by lot once the listing has closed. You will receive an e-mail as soon as you have a chance of getting this home.',
  'U staat {{huidigePositie}}e in de wachtrij. Wacht rustig af. U ontvangt een e-mail zodra u kans maakt op de woning.':
    'You are number {{huidigePositie}} in the queue. Please wait. You will receive an e-mail as soon as you have a chance of getting this home.',
  'Uw positie is {{huidigePositie}}e. Er is een kandidaat voorgesteld. Wacht rustig af. Wij nemen contact met u op als u nog kans maakt op deze woning.':
    'Your position is {{huidigePositie}}. A candidate has been proposed. Please wait. We will contact you if you still have a chance of getting this home.',
  'Uw positie is {{huidigePositie}}e. Een andere kandidaat heeft de woning geaccepteerd. Wacht rustig af. Wij nemen contact met u op als u nog kans maakt op deze woning.':
    'Your position is {{huidigePositie}}. Another candidate has accepted the home. Please wait. We will contact you if you still have a chance of getting this home.',
  'Uw positie is {{huidigePositie}}e. Er is een groep kandidaten uitgenodigd voor een bezichtiging. Wacht rustig af. Wij nemen contact met u op als u nog kans maakt op deze woning.':
    'Your position is {{huidigePositie}}. A group of candidates has been invited to a viewing. Please wait. We will contact you if you still have a chance of getting this home.',
  'Inschrijving is geldig tot': 'Registration is valid until',
  'Uw inschrijfnummer is': 'Your registration number is',
  Inschrijfdatum: 'Registration date',
  'Extra inschrijfduur': 'Extra registration time',
  'Totale inschrijfduur': 'Total registration time',
  'Bijzondere woningtoewijzing:': 'Special allocation:',
  Kernbinding: 'Local connection',
  'Vermogen aanwezig': 'Assets',
  jaar: 'years',
  Jaar: 'years',
  maand: 'month',
  maanden: 'months',
  dag: 'day',
  dagen: 'days',
  en: 'and',
};

/** What the demo customer, who addresses people formally, has changed in the standard texts. */
export const formalPhrases: Record<string, string> = {
  'De woning is aan jou aangeboden': 'De woning is aan u aangeboden',
  'Je bent uitgenodigd voor een groepsbezichtiging': 'U bent uitgenodigd voor een groepsbezichtiging',
  'Je doet mee aan een interessepeiling': 'U doet mee aan een interessepeiling',
  'Ben je aanwezig bij de bezichtiging?': 'Bent u aanwezig bij de bezichtiging?',
  "<p>De bezichtiging is op {{bezichtigingsdatum, customdate(0: EEEE d MMMM yyyy 'om' HH:mm 'uur')}}. Laat voor {{uitersteReactiedatumKomtNaarBezichtiging, customdate(0: EEEE d MMMM yyyy 'om' HH:mm 'uur')}} weten of je komt.</p>":
    "<p>De bezichtiging is op {{bezichtigingsdatum, customdate(0: EEEE d MMMM yyyy 'om' HH:mm 'uur')}}. Laat voor {{uitersteReactiedatumKomtNaarBezichtiging, customdate(0: EEEE d MMMM yyyy 'om' HH:mm 'uur')}} weten of u komt.</p>",
  'Als je verhinderd bent kun je na de bezichtigingsdatum alsnog aangeven dat je interesse hebt in de woning.':
    'Als u verhinderd bent, kunt u na de bezichtigingsdatum alsnog aangeven dat u interesse hebt in de woning.',
  'Je aan-/afwezigheid is opgeslagen.': 'Uw aan- of afwezigheid is opgeslagen.',
  'Het opslaan van je aan-/afwezigheid is niet gelukt.':
    'Het opslaan van uw aan- of afwezigheid is niet gelukt.',
  'Heb je een vraag over de verhuring van deze woning? Neem dan contact op met:':
    'Hebt u een vraag over de verhuring van deze woning? Neem dan contact op met:',
  'Deze advertenties staan nog online dus je positie kan nog veranderen.':
    'Deze advertenties staan nog online, dus uw positie kan nog veranderen.',
  '<p>Je maandelijkse woonlasten bestaan uit de huur en je energieverbruik, min de huurtoeslag waar je recht op hebt. Hieronder zie je een indicatie.</p>':
    '<p>Uw maandelijkse woonlasten bestaan uit de huur en uw energieverbruik, min de huurtoeslag waar u recht op hebt. Hieronder ziet u een indicatie.</p>',
  '<p>De huurprijs van deze woonruimte is hoger dan de grens voor huurtoeslag. Je krijgt daarom geen huurtoeslag.</p><p>Weet je zeker dat je op deze advertentie wil reageren?</p>':
    '<p>De huurprijs van deze woonruimte is hoger dan de grens voor huurtoeslag. U krijgt daarom geen huurtoeslag.</p><p>Weet u zeker dat u op deze advertentie wilt reageren?</p>',
  '<p>Je hebt gezien je situatie geen recht op huurtoeslag voor deze woonruimte.</p><p>Weet je zeker dat je op deze advertentie wil reageren?</p>':
    '<p>U hebt gezien uw situatie geen recht op huurtoeslag voor deze woonruimte.</p><p>Weet u zeker dat u op deze advertentie wilt reageren?</p>',
  'Je extra inschrijfduur geldt alleen voor woningen met de volgende voorwaarden:':
    'Uw extra inschrijfduur geldt alleen voor woningen met de volgende voorwaarden:',
  'Je hebt kernbinding voor de plaats(en)': 'U hebt kernbinding voor de plaats(en)',
  'Voeg hier je motivatie toe:': 'Voeg hier uw motivatie toe:',
  'Motiveer je reactie': 'Motiveer uw reactie',
  'Je hebt een urgentie toegekend gekregen voor de periode <strong>{{voorrangstartdatum}} t/m {{voorrangeinddatum}}</strong>. Je krijgt hiermee in veel gevallen voorrang op andere woningzoekenden.':
    'U hebt een urgentie toegekend gekregen voor de periode <strong>{{voorrangstartdatum}} t/m {{voorrangeinddatum}}</strong>. U krijgt hiermee in veel gevallen voorrang op andere woningzoekenden.',
  'Je urgentie geldt alleen voor woningen met de volgende voorwaarden: ':
    'Uw urgentie geldt alleen voor woningen met de volgende voorwaarden: ',
};
