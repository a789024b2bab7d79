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
  'U hebt geweigerd': 'You declined',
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
  'Nee, ik weiger': 'No, I decline',
  'Nee, ik weiger de woning': 'No, I decline this home',
  Weigeren: 'Decline',
  'Reden dat u weigert': 'Why do you decline?',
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
  'De corporatie controleert uw gegevens. U ontvangt bericht zodra de controle klaar is.':
    'The landlord is checking your details. You will receive a message when this is done.',
  'De corporatie neemt contact met u op om het huurcontract te tekenen.':
    'The landlord will contact you to sign the tenancy agreement.',
  'U bent {{position}}e kandidaat van de {{nrIPCandidates}} geselecteerde kandidaten voor deze woonruimte.':
    'You are number {{position}} of the {{nrIPCandidates}} candidates selected for this home.',
  Status: 'Status',
  'Extra informatie': 'More information',
  'U ontvangt bericht als u aan de beurt bent.': 'You will receive a message when it is your turn.',
  'U heeft de woning geaccepteerd': 'You have accepted this home',
  'Gefeliciteerd! U kunt de woning huren': 'Congratulations! You can rent this home',
  '<p>Je hebt gezien je situatie geen recht op huurtoeslag voor deze woonruimte.</p><p>Weet je zeker dat je op deze advertentie wil reageren?</p>':
    '<p>In your situation you are not entitled to rent benefit for this home.</p><p>Are you sure that you want to respond to this listing?</p>',
  '<p>De huurprijs van deze woonruimte is hoger dan de grens voor huurtoeslag. Je krijgt daarom geen huurtoeslag.</p><p>Weet je zeker dat je op deze advertentie wil reageren?</p>':
    '<p>The rent of this home is above the limit for rent benefit, so you will not get it.</p><p>Are you sure that you want to respond to this listing?</p>',
  'Je hebt niet aangegeven of je naar de bezichtiging komt.':
    'You have not said whether you will come to the viewing.',
  'Je hebt eerder niet aangegeven of je naar de bezichtiging zou komen.':
    'You did not say whether you would come to the viewing.',
  'Je hebt eerder aangegeven dat je naar de bezichtiging zou komen.':
    'You said that you would come to the viewing.',
  'Je hebt eerder aangegeven dat je niet naar de bezichtiging zou komen.':
    'You said that you would not come to the viewing.',
  "De bezichtiging vond plaats op {{bezichtigingsdatum, customdate(0: EEEE d MMMM yyyy 'om' HH:mm 'uur')}}.":
    'The viewing was on {{bezichtigingsdatum, customdate(0: EEEE d MMMM yyyy, HH:mm)}}.',
  'U hebt vermogen. Dit betekent dat u mag reageren op woningen met een huurprijs tot aan de vrije sector grens.':
    'You have assets. This means that you may respond to homes with a rent up to the limit of the private sector.',
  'U kunt contact opnemen met {{corporatie}} voor meer informatie over het vervolg van het proces.':
    'You can contact {{corporatie}} for more information about the next steps.',
  "Intakedatum is {{intakedatum, customdate(0: EEEE d MMMM yyyy 'om' HH:mm 'uur')}}":
    'The intake is on {{intakedatum, customdate(0: EEEE d MMMM yyyy, HH:mm)}}',
  'De door u ingevoerde combinatie van gebruikersnaam en wachtwoord is niet bekend in ons systeem. Controleer de door u ingevoerde gegevens en probeer het opnieuw.':
    'We do not know this combination of username and password. Please check what you entered and try again.',
  'De gebruikersnaam of het wachtwoord is niet juist. Na tien mislukte pogingen is inloggen een dag lang niet mogelijk.':
    'The username or password is not correct. After ten failed attempts you cannot log in for a day.',
  'Voeg hier je motivatie toe:': 'Add your motivation here:',
  'Motiveer je reactie': 'Explain your response',
  'Bekijk motivatie': 'View motivation',
  'Interesse is vastgelegd. De corporatie zal de woningruil verder opzetten en contact opnemen.':
    'Your interest has been saved. The landlord will arrange the home exchange and contact you.',
  'Het huurcontract is getekend.': 'The tenancy agreement has been signed.',
  'Kandidaat {{timelineItem.positieAangebodenKandidaat}} is geaccepteerd door {{object.corporation.name}}.':
    'Candidate {{timelineItem.positieAangebodenKandidaat}} has been accepted by {{object.corporation.name}}.',
  'Kandidaat {{timelineItem.positieAangebodenKandidaat}} heeft de woning geaccepteerd.':
    'Candidate {{timelineItem.positieAangebodenKandidaat}} has accepted the home.',
  'Kandidaat {{timelineItem.positieAangebodenKandidaat}} heeft geweigerd.':
    'Candidate {{timelineItem.positieAangebodenKandidaat}} has declined.',
  'Groepsbezichtiging gepland voor {{timelineItem.aantalPeilingKandidaten}} kandidaten.':
    'A group viewing has been planned for {{timelineItem.aantalPeilingKandidaten}} candidates.',
  'Interessepeiling gestart onder {{timelineItem.aantalPeilingKandidaten}} kandidaten.':
    'An interest poll has started among {{timelineItem.aantalPeilingKandidaten}} candidates.',
  'Kandidaat {{timelineItem.positieAangebodenKandidaat}} heeft interesse in de woning.':
    'Candidate {{timelineItem.positieAangebodenKandidaat}} is interested in the home.',
  'De corporatie controleert eerst uw gegevens, zijn deze volledig en akkoord, dan ontvangt u bericht om deze woonruimte te accepteren.':
    'The landlord checks your details first. If they are complete and correct, you will receive a message to accept this home.',
  '<p>U kunt deze aanbieding niet online accepteren of weigeren. {{corporatienaam}} neemt contact met u op.</p>':
    '<p>You cannot accept or decline this offer online. {{corporatienaam}} will contact you.</p>',
  'Vervolg proces': 'Next steps',
  '<p>Met deze woonlasten houd je voldoende geld over voor alle gebruikelijke uitgaven. Kijk voor advies op <a href="https://www.nibud.nl" target="_blank">nibud.nl</a>.</p>':
    '<p>With these housing costs you keep enough money for all usual expenses. You find advice on <a href="https://www.nibud.nl" target="_blank">nibud.nl</a>.</p>',
  '<p>Met deze woonlasten kun je de meeste gebruikelijke uitgaven blijven doen. Houd rekening met onverwachte kosten. Kijk voor advies op <a href="https://www.nibud.nl" target="_blank">nibud.nl</a>.</p>':
    '<p>With these housing costs you can pay most usual expenses. Allow for unexpected costs. You find advice on <a href="https://www.nibud.nl" target="_blank">nibud.nl</a>.</p>',
  '<p>Met deze woonlasten kun je de noodzakelijke uitgaven betalen, maar blijft er weinig over voor andere uitgaven. Kijk voor advies op <a href="https://www.nibud.nl" target="_blank">nibud.nl</a>.</p>':
    '<p>With these housing costs you can pay what is necessary, but little is left for other expenses. You find advice on <a href="https://www.nibud.nl" target="_blank">nibud.nl</a>.</p>',
  '<p>Met deze woonlasten wordt het lastig om alle noodzakelijke uitgaven te betalen. Je moet waarschijnlijk op andere uitgaven besparen. Kijk voor advies op <a href="https://www.nibud.nl" target="_blank">nibud.nl</a>.</p>':
    '<p>With these housing costs it will be hard to pay all that is necessary. You will probably have to save on other expenses. You find advice on <a href="https://www.nibud.nl" target="_blank">nibud.nl</a>.</p>',
  '<p>Met deze woonlasten kun je andere noodzakelijke uitgaven nauwelijks betalen. Kijk voor advies op <a href="https://www.nibud.nl" target="_blank">nibud.nl</a>.</p>':
    '<p>With these housing costs you can hardly pay other necessary expenses. You find advice on <a href="https://www.nibud.nl" target="_blank">nibud.nl</a>.</p>',
  'Ga naar de aangeboden woning om te reageren op uw aanbieding.':
    'Go to the home that is offered to you to answer the offer.',
  'Ga naar de aangeboden woning om te laten weten of u interesse heeft.':
    'Go to the home that is offered to you to say whether you are interested.',
  '<p>U heeft de woning geaccepteerd. De corporatie controleert nu uw gegevens.</p>':
    '<p>You have accepted this home. The landlord is checking your details now.</p>',
  'Laat voor {{uitersteReactiedatum}} weten of u de woning accepteert anders vervalt de aanbieding':
    'Say before {{uitersteReactiedatum}} whether you accept the home, otherwise the offer expires',
  'Laat voor {{uitersteReactiedatum}} weten of u interesse heeft in de woning.':
    'Say before {{uitersteReactiedatum}} whether you are interested in this home.',
  'U heeft interesse getoond, maar de woning is nu aangeboden aan een andere kandidaat.':
    'You showed interest, but the home has now been offered to another candidate.',
  'Uw positie is {{huidigePositie}}e. Wacht rustig af. Wij nemen contact met u op als u nog kans maakt op deze woning.':
    'Your position is {{huidigePositie}}. Please wait. We will contact you if you still have a chance of getting this home.',
  'Uw positie is {{huidigePositie}}e. Een andere kandidaat heeft interesse in de woning. Wacht rustig af. Wij nemen contact met u op als u nog kans maakt op deze woning.':
    'Your position is {{huidigePositie}}. Another candidate is interested in the home. Please wait. We will contact you if you still have a chance of getting this home.',
  'Wacht rustig af. De volgorde hangt af van het moment van reageren. U ontvangt een e-mail zodra u kans maakt op de woning.':
    'Please wait. The order depends on when people responded. You will receive an e-mail as soon as you have a chance of getting this home.',
  'Onze eigen huurders hebben voorrang. Wacht rustig af. U ontvangt een e-mail zodra u kans maakt op de parkeerruimte.':
    'Our own tenants have priority. Please wait. You will receive an e-mail as soon as you have a chance of getting this parking space.',
  '<p>Bedankt voor het tonen van uw interesse. U hoeft nu niets te doen. De corporatie neemt contact met u op zodra er meer bekend is.</p>':
    '<p>Thank you for showing your interest. You do not need to do anything now. The landlord will contact you as soon as there is news.</p>',
  Energielasten: 'Energy costs',
  'Indicatie huurtoeslag': 'Expected rent benefit',
  'Aange&shy;boden': 'Offered',
  'Eindcon&shy;trole': 'Final check',
  'Alleen voor starters': 'Only for first-time tenants',
  'Alleen voor {{gender}}.': 'Only for {{gender}}.',
  'Voorrang jongeren': 'Priority for young people',
  bedrijfsruimte: 'business premises',
  parkeerruimte: 'parking space',
  woning: 'home',
  'De blokkade geldt alleen voor de woningen van {{corporatienaam}}.':
    'The block only holds for the homes of {{corporatienaam}}.',
  'U heeft een blokkade': 'You are blocked',
  'Inschrijving is geblokkeerd tot en met {{blockadeEndDate, customdate(0: d MMMM yyyy)}}':
    'Your registration is blocked until {{blockadeEndDate, customdate(0: d MMMM yyyy)}}',
  'Inschrijving is geblokkeerd tot en met {{blockadeEndDate, customdate(0: d MMMM yyyy)}} met de reden: {{blockedReason.name}}':
    'Your registration is blocked until {{blockadeEndDate, customdate(0: d MMMM yyyy)}} for this reason: {{blockedReason.name}}',
  'U betaalt per doorlopende machtiging': 'You pay by direct debit',
  'Uw inschrijving is al uitgeschreven.': 'Your registration has already ended.',
  'Er is al een woning aan u aangeboden. Laat eerst weten of u die accepteert of weigert.':
    'A home has already been offered to you. First say whether you accept or decline it.',
  'Er is een onverwachte fout opgetreden.': 'An unexpected error has occurred.',
  'Uw reactie kan niet worden verwerkt. De sluitingstermijn van deze advertentie is inmiddels verstreken.':
    'Your response cannot be processed. This listing has closed.',
  'Uw reactie is niet verwerkt. U kunt niet twee keer op dezelfde advertentie reageren.':
    'Your response has not been processed. You cannot respond to the same listing twice.',
  'Het aantal personen in uw inschrijving is te groot voor deze woning':
    'Your household is too large for this home',
  'Het aantal personen in uw inschrijving is te klein voor deze woning':
    'Your household is too small for this home',
  'Uw inkomen is te hoog voor deze woning': 'Your income is too high for this home',
  'Uw inkomen is te laag voor deze woning': 'Your income is too low for this home',
  'Deze woning is bestemd voor jongere woningzoekenden': 'This home is meant for younger home seekers',
  'Deze woning is bestemd voor oudere woningzoekenden': 'This home is meant for older home seekers',
  '<p>Uw inschrijving is geblokkeerd. U kunt daarom niet reageren.</p>':
    '<p>Your registration is blocked, so you cannot respond.</p>',
  'Het is niet mogelijk te reageren met een uitstaande betaling.':
    'You cannot respond while a payment is outstanding.',
  'U kunt niet meer reageren op deze woning.': 'You can no longer respond to this home.',
  'Uw reactie kan niet meer verwijderd worden.': 'Your response can no longer be removed.',
  'Je voldoet niet aan de gestelde voorwaarden': 'You do not meet the conditions',
  'De toegekende extra inschrijfduur telt niet mee voor deze advertentie':
    'Your extra registration time does not count for this listing',
  'Je extra inschrijfduur geldt alleen voor woningen met de volgende voorwaarden:':
    'Your extra registration time only counts for homes with these conditions:',
  'U heeft extra inschrijftijd toegekend gekregen voor de periode t/m {{einddatum}} . U kunt deze extra tijd gebruiken als u op een woning reageert.':
    'You have been given extra registration time until {{einddatum}}. You can use it when you respond to a home.',
  'Je hebt deze periode nog geen reacties geplaatst in de haastrij.':
    'You have not placed any fast-track responses in this period yet.',
  'Je hebt deze periode {{aantalReactiesLaatsteReactiePeriode}} reactie geplaatst in de haastrij.':
    'You have placed {{aantalReactiesLaatsteReactiePeriode}} fast-track response in this period.',
  'Je hebt deze periode {{aantalReactiesLaatsteReactiePeriode}} reacties geplaatst in de haastrij.':
    'You have placed {{aantalReactiesLaatsteReactiePeriode}} fast-track responses in this period.',
  'Je hebt deze periode voldoende reacties in de haastrij geplaatst.':
    'You have placed enough fast-track responses in this period.',
  '<p>Om in de haastrij te blijven, moet je uiterlijk {{eindPeriodeDatum}} minimaal {{minimaalAantalReactiesLaatsteReactiePeriode}} keer reageren.</p>':
    '<p>To stay on the fast track you must respond at least {{minimaalAantalReactiesLaatsteReactiePeriode}} times by {{eindPeriodeDatum}}.</p>',
  '<p>Om in de haastrij te blijven, moet je uiterlijk {{eindPeriodeDatum}} minimaal {{minimaalAantalReactiesLaatsteReactiePeriode}} keer reageren. Dat is nog {{aantalReactiesVereist}} keer.</p>':
    '<p>To stay on the fast track you must respond at least {{minimaalAantalReactiesLaatsteReactiePeriode}} times by {{eindPeriodeDatum}}. Still to go: {{aantalReactiesVereist}}.</p>',
  '<p>Voor deze woning gelden de voorwaarden van passend toewijzen. Uw inkomen moet passen bij de huurprijs.</p>':
    '<p>The rules of suitable allocation hold for this home. Your income must suit the rent.</p>',
  'Wie het langst staat ingeschreven, staat bovenaan de kandidatenlijst.':
    'Whoever has been registered longest comes first.',
  'De volgorde van de kandidaten wordt door loting bepaald.': 'A draw decides the order of the candidates.',
  'Wie het eerst reageert, staat bovenaan de kandidatenlijst.': 'Whoever responds first comes first.',
  'Je hebt een urgentie toegekend gekregen voor de periode <strong>{{voorrangstartdatum}} t/m {{voorrangeinddatum}}</strong>. Je krijgt hiermee in veel gevallen voorrang op andere woningzoekenden.':
    'You have been declared an urgent case from <strong>{{voorrangstartdatum}} to {{voorrangeinddatum}}</strong>. In many cases this gives you priority over other home seekers.',
  'Je hebt een urgentie toegekend gekregen. Je krijgt hiermee in veel gevallen voorrang op andere woningzoekenden.':
    'You have been declared an urgent case. In many cases this gives you priority over other home seekers.',
  'Je urgentie geldt alleen voor woningen met de volgende voorwaarden: ':
    'Your urgency only counts for homes with these conditions: ',
  'Uw urgentie geldt alleen voor woningen die liggen in de volgende woonplaatsen:':
    'Your urgency only counts for homes in these places:',
  'Je hebt kernbinding voor de plaats(en)': 'You have a local connection with',
  'Uw inschrijving is geldig tot {{geldigTot}}': 'Your registration is valid until {{geldigTot}}',
  'Uw inschrijving is geldig tot deze datum. Ongeveer een maand van te voren krijgt u een verzoek om uw inschrijving te verlengen.':
    'Your registration is valid until this date. About a month before, we ask you to renew it.',
  'Je hebt de woning geaccepteerd': 'You have accepted this home',
  'Je bent geaccepteerd voor de woning': 'You have been accepted for this home',
  'Je hebt interesse in de woning': 'You are interested in this home',
  'Heb je een vraag over de verhuring van deze parkeerruimte? Neem dan contact op met:':
    'Do you have a question about the letting of this parking space? Please contact:',
  'Heb je een vraag over de verhuring van deze bedrijfsruimte? Neem dan contact op met:':
    'Do you have a question about the letting of these premises? Please contact:',
  'De advertentie voor deze woning is gesloten': 'The listing of this home has closed',
  'Deze woning is verhuurd aan kandidaat {{reactiepositieHuidigeAanbieding}}':
    'This home has been let to candidate {{reactiepositieHuidigeAanbieding}}',
  'U bent ge&euml;indigd op positie {{huidigePositie}} van {{aantalReacties}}':
    'You ended in position {{huidigePositie}} of {{aantalReacties}}',
  'Nog niet verhuurd': 'Not let yet',
  'Uw reactie is geplaatst.': 'Your response has been placed.',
  '<p>Uw reactie is geplaatst.</p><p>Controleer of uw inkomen en de gegevens van uw huishouden nog kloppen. Zo voorkomt u vertraging als u de woning krijgt aangeboden.</p>':
    '<p>Your response has been placed.</p><p>Check whether your income and household details are still correct. This avoids delay when the home is offered to you.</p>',
  'Ik heb interesse': 'I am interested',
  'Ja, ik accepteer de woning': 'Yes, I accept this home',
  'Toelichting voor de woningruil.': 'Explanation of the home exchange.',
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
  '<p>Wil je op de hoogte blijven van dit project? Meld je dan aan voor de nieuwsbrief. Je krijgt een e-mail zodra er nieuws is, bijvoorbeeld als de woningen online komen.</p>':
    '<p>Wilt u op de hoogte blijven van dit project? Meld u dan aan voor de nieuwsbrief. U krijgt een e-mail zodra er nieuws is, bijvoorbeeld als de woningen online komen.</p>',
  'Je bent aangemeld voor dit project.': 'U bent aangemeld voor dit project.',
  'Weet je zeker dat je je wil afmelden voor dit project?':
    'Weet u zeker dat u zich wilt afmelden voor dit project?',
  'In verhouding tot jouw inkomenssituatie is deze woning:':
    'In verhouding tot uw inkomenssituatie is deze woning:',
  'Verwachting van jouw persoonlijke woonlasten': 'Verwachting van uw persoonlijke woonlasten',
  'Verwachting van je huurtoeslag:': 'Verwachting van uw huurtoeslag:',
  'Er is geen gas in de woning. De verwarming is elektrisch en je kookt elektrisch.':
    'Er is geen gas in de woning. De verwarming is elektrisch en u kookt elektrisch.',
  '<p>Met deze woonlasten houd je voldoende geld over voor alle gebruikelijke uitgaven. Kijk voor advies op <a href="https://www.nibud.nl" target="_blank">nibud.nl</a>.</p>':
    '<p>Met deze woonlasten houdt u voldoende geld over voor alle gebruikelijke uitgaven. Kijk voor advies op <a href="https://www.nibud.nl" target="_blank">nibud.nl</a>.</p>',
  '<p>Met deze woonlasten kun je de meeste gebruikelijke uitgaven blijven doen. Houd rekening met onverwachte kosten. Kijk voor advies op <a href="https://www.nibud.nl" target="_blank">nibud.nl</a>.</p>':
    '<p>Met deze woonlasten kunt u de meeste gebruikelijke uitgaven blijven doen. Houd rekening met onverwachte kosten. Kijk voor advies op <a href="https://www.nibud.nl" target="_blank">nibud.nl</a>.</p>',
  '<p>Met deze woonlasten kun je de noodzakelijke uitgaven betalen, maar blijft er weinig over voor andere uitgaven. Kijk voor advies op <a href="https://www.nibud.nl" target="_blank">nibud.nl</a>.</p>':
    '<p>Met deze woonlasten kunt u de noodzakelijke uitgaven betalen, maar blijft er weinig over voor andere uitgaven. Kijk voor advies op <a href="https://www.nibud.nl" target="_blank">nibud.nl</a>.</p>',
  '<p>Met deze woonlasten wordt het lastig om alle noodzakelijke uitgaven te betalen. Je moet waarschijnlijk op andere uitgaven besparen. Kijk voor advies op <a href="https://www.nibud.nl" target="_blank">nibud.nl</a>.</p>':
    '<p>Met deze woonlasten wordt het lastig om alle noodzakelijke uitgaven te betalen. U moet waarschijnlijk op andere uitgaven besparen. Kijk voor advies op <a href="https://www.nibud.nl" target="_blank">nibud.nl</a>.</p>',
  '<p>Met deze woonlasten kun je andere noodzakelijke uitgaven nauwelijks betalen. Kijk voor advies op <a href="https://www.nibud.nl" target="_blank">nibud.nl</a>.</p>':
    '<p>Met deze woonlasten kunt u andere noodzakelijke uitgaven nauwelijks betalen. Kijk voor advies op <a href="https://www.nibud.nl" target="_blank">nibud.nl</a>.</p>',
  '<p>Om in de haastrij te blijven, moet je uiterlijk {{eindPeriodeDatum}} minimaal {{minimaalAantalReactiesLaatsteReactiePeriode}} keer reageren. Dat is nog {{aantalReactiesVereist}} keer.</p>':
    '<p>Om in de haastrij te blijven, moet u uiterlijk {{eindPeriodeDatum}} minimaal {{minimaalAantalReactiesLaatsteReactiePeriode}} keer reageren. Dat is nog {{aantalReactiesVereist}} keer.</p>',
  '<p>Om in de haastrij te blijven, moet je uiterlijk {{eindPeriodeDatum}} minimaal {{minimaalAantalReactiesLaatsteReactiePeriode}} keer reageren.</p>':
    '<p>Om in de haastrij te blijven, moet u uiterlijk {{eindPeriodeDatum}} minimaal {{minimaalAantalReactiesLaatsteReactiePeriode}} keer reageren.</p>',
  'Je hebt deze periode nog geen reacties geplaatst in de haastrij.':
    'U hebt deze periode nog geen reacties geplaatst in de haastrij.',
  'Je hebt deze periode voldoende reacties in de haastrij geplaatst.':
    'U hebt deze periode voldoende reacties in de haastrij geplaatst.',
  '<p>Je hebt deze periode voldoende reacties in de haastrij geplaatst. Je hoeft verder niets te doen.</p>':
    '<p>U hebt deze periode voldoende reacties in de haastrij geplaatst. U hoeft verder niets te doen.</p>',
  'Je hebt deze periode {{aantalReactiesLaatsteReactiePeriode}} reactie geplaatst in de haastrij.':
    'U hebt deze periode {{aantalReactiesLaatsteReactiePeriode}} reactie geplaatst in de haastrij.',
  'Je hebt deze periode {{aantalReactiesLaatsteReactiePeriode}} reacties geplaatst in de haastrij.':
    'U hebt deze periode {{aantalReactiesLaatsteReactiePeriode}} reacties geplaatst in de haastrij.',
  'Heb je een vraag over de verhuring van deze bedrijfsruimte? Neem dan contact op met:':
    'Hebt u een vraag over de verhuring van deze bedrijfsruimte? Neem dan contact op met:',
  'Heb je een vraag over de verhuring van deze parkeerruimte? Neem dan contact op met:':
    'Hebt u een vraag over de verhuring van deze parkeerruimte? Neem dan contact op met:',
  'Je bent geaccepteerd voor de woning': 'U bent geaccepteerd voor de woning',
  'Je hebt de woning geaccepteerd': 'U hebt de woning geaccepteerd',
  'Je hebt interesse in de woning': 'U hebt interesse in de woning',
  'Je hebt belangstelling voor de groepsbezichtiging.': 'U hebt belangstelling voor de groepsbezichtiging.',
  'Je hebt nog steeds belangstelling.': 'U hebt nog steeds belangstelling.',
  'Je hebt een herstructureringsurgentie ({{voorrangherstructureringsproject}}).':
    'U hebt een herstructureringsurgentie ({{voorrangherstructureringsproject}}).',
  'Je hebt een urgentie toegekend gekregen voor de periode t/m <strong>{{voorrangeinddatum}}</strong>. Je krijgt hiermee in veel gevallen voorrang op andere woningzoekenden.':
    'U hebt een urgentie toegekend gekregen voor de periode t/m <strong>{{voorrangeinddatum}}</strong>. U krijgt hiermee in veel gevallen voorrang op andere woningzoekenden.',
  'Je hebt een urgentie toegekend gekregen voor de periode vanaf <strong>{{voorrangstartdatum}}</strong>. Je krijgt hiermee in veel gevallen voorrang op andere woningzoekenden.':
    'U hebt een urgentie toegekend gekregen voor de periode vanaf <strong>{{voorrangstartdatum}}</strong>. U krijgt hiermee in veel gevallen voorrang op andere woningzoekenden.',
  'Je hebt een urgentie toegekend gekregen. Je krijgt hiermee in veel gevallen voorrang op andere woningzoekenden.':
    'U hebt een urgentie toegekend gekregen. U krijgt hiermee in veel gevallen voorrang op andere woningzoekenden.',
  'Je hebt een zorgindicatie of een bewindvoerder. Daardoor kun je in aanmerking komen voor woningen die hiervoor bestemd zijn.':
    'U hebt een zorgindicatie of een bewindvoerder. Daardoor kunt u in aanmerking komen voor woningen die hiervoor bestemd zijn.',
  'Je hebt eerder aangegeven dat je naar de bezichtiging zou komen.':
    'U hebt eerder aangegeven dat u naar de bezichtiging zou komen.',
  'Je hebt eerder aangegeven dat je niet naar de bezichtiging zou komen.':
    'U hebt eerder aangegeven dat u niet naar de bezichtiging zou komen.',
  'Je hebt eerder niet aangegeven of je naar de bezichtiging zou komen.':
    'U hebt eerder niet aangegeven of u naar de bezichtiging zou komen.',
  'Je hebt niet aangegeven of je naar de bezichtiging komt.':
    'U hebt niet aangegeven of u naar de bezichtiging komt.',
  'Je kunt niet reageren op deze advertentie. Enkel starters kunnen reageren.':
    'U kunt niet reageren op deze advertentie. Enkel starters kunnen reageren.',
  'Je kunt niet reageren op deze advertentie. Enkel studenten en stagiairs in de regio kunnen reageren.':
    'U kunt niet reageren op deze advertentie. Enkel studenten en stagiairs in de regio kunnen reageren.',
  'Je leeftijd voldoet niet aan de gestelde voorwaarden van deze advertentie.':
    'Uw leeftijd voldoet niet aan de gestelde voorwaarden van deze advertentie.',
  'Je voldoet niet aan de gestelde voorwaarden': 'U voldoet niet aan de gestelde voorwaarden',
  'Je voldoet niet aan de gestelde voorwaarden voor het aantal inwonende kinderen.':
    'U voldoet niet aan de gestelde voorwaarden voor het aantal inwonende kinderen.',
  'Jouw woningruilprofiel en het profiel van de huidige huurder zijn niet passend':
    'Uw woningruilprofiel en het profiel van de huidige huurder zijn niet passend',
};
