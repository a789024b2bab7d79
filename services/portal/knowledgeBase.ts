/** Texts in the order of the portal's language numbers: Dutch, English, German. */
type Texts = [string, string, string];

/**
 * A subject of the questions and answers, which can hold others to any depth. The answer is HTML
 * and goes out as it is written.
 */
interface Topic {
  /**
   * What findNodes searches by, so it must be unique in the whole tree: of two topics with the
   * same number, the index keeps just the last.
   */
  uid: number;
  title: Texts;
  answer: Texts;
  /**
   * A path that gets the outside address in front of it. A topic that has one still shows up among
   * the children of its parent, but cannot be asked for by its own id.
   */
  externalLink?: string;
  topics?: Topic[];
}

/**
 * The numbers follow the nesting, as in 2, 21 and 211, but that is only a habit for people:
 * parents and children are found through the topics lists. The answer under "Reageren" names five
 * homes at a time, which has to stay in step with maxAantalReacties in the portal configuration.
 */
const topics: Topic = {
  uid: 1,
  title: ['Veelgestelde vragen', 'Frequently asked questions', 'Häufige Fragen'],
  answer: [
    '<p>Kies een onderwerp. Staat uw vraag er niet bij? Neem dan contact met ons op.</p>',
    '<p>Choose a subject. Is your question not there? Then contact us.</p>',
    '<p>Wählen Sie ein Thema. Ist Ihre Frage nicht dabei? Dann nehmen Sie Kontakt auf.</p>',
  ],
  topics: [
    {
      uid: 2,
      title: ['Inschrijven', 'Registering', 'Registrierung'],
      answer: [
        '<p>Iedereen van 18 jaar of ouder kan zich inschrijven. Uw inschrijving is een jaar geldig.</p>',
        '<p>Everyone aged 18 or over can register. Your registration is valid for one year.</p>',
        '<p>Alle ab 18 Jahren können sich registrieren. Die Registrierung gilt ein Jahr.</p>',
      ],
      topics: [
        {
          uid: 21,
          title: ['Wat kost inschrijven?', 'What does registering cost?', 'Was kostet die Registrierung?'],
          answer: [
            '<p>U betaalt eenmalig € 30 en daarna € 10 per jaar.</p>',
            '<p>You pay € 30 once and € 10 a year after that.</p>',
            '<p>Sie zahlen einmalig 30 € und danach 10 € pro Jahr.</p>',
          ],
          topics: [
            {
              uid: 211,
              title: ['Hoe betaal ik?', 'How do I pay?', 'Wie bezahle ich?'],
              answer: [
                '<p>Betaal met iDEAL of geef ons een machtiging.</p>',
                '<p>Pay with iDEAL or give us a direct-debit mandate.</p>',
                '<p>Zahlen Sie mit iDEAL oder erteilen Sie uns ein Lastschriftmandat.</p>',
              ],
            },
            {
              uid: 212,
              title: [
                'Krijg ik mijn geld terug?',
                'Do I get my money back?',
                'Bekomme ich mein Geld zurück?',
              ],
              answer: [
                '<p>Nee, ook niet als u zich eerder uitschrijft.</p>',
                '<p>No, not even when you deregister earlier.</p>',
                '<p>Nein, auch nicht bei einer früheren Abmeldung.</p>',
              ],
            },
          ],
        },
        {
          uid: 22,
          title: ['Hoe verleng ik?', 'How do I renew?', 'Wie verlängere ich?'],
          answer: [
            '<p>Zes weken voor de einddatum krijgt u bericht. Verlengen doet u op uw <a href="/mijn-omgeving/">eigen pagina</a>.</p>',
            '<p>You get a message six weeks before the end date. You renew on your <a href="/mijn-omgeving/">own page</a>.</p>',
            '<p>Sechs Wochen vor Ablauf erhalten Sie eine Nachricht. Verlängern können Sie auf Ihrer <a href="/mijn-omgeving/">eigenen Seite</a>.</p>',
          ],
        },
      ],
    },
    {
      uid: 3,
      title: ['Reageren', 'Responding', 'Reagieren'],
      answer: [
        '<p>U kunt op vijf woningen tegelijk reageren.</p>',
        '<p>You can respond to five homes at a time.</p>',
        '<p>Sie können auf fünf Wohnungen gleichzeitig reagieren.</p>',
      ],
      topics: [
        {
          uid: 31,
          title: [
            'Hoe wordt de volgorde bepaald?',
            'How is the order decided?',
            'Wie wird die Reihenfolge bestimmt?',
          ],
          answer: [
            '<ul><li>Op inschrijftijd</li><li>Door loting</li><li>Op volgorde van reactie</li></ul>',
            '<ul><li>By time registered</li><li>By draw</li><li>By order of response</li></ul>',
            '<ul><li>Nach Registrierungsdauer</li><li>Durch Los</li><li>Nach Eingang der Reaktion</li></ul>',
          ],
        },
      ],
    },
    {
      uid: 4,
      title: ['Huurtoeslag', 'Rent benefit', 'Wohngeld'],
      answer: ['', '', ''],
      externalLink: '/huurtoeslag',
    },
  ],
};

/**
 * Puts a topic before what it holds, which gives 1, 2, 21, 211, 212, 22, 3, 31, 4 for the tree
 * above.
 */
const withDescendants = (topic: Topic): Topic[] => [topic, ...(topic.topics ?? []).flatMap(withDescendants)];

/**
 * Built once on loading, so that an id at any depth is found without walking the tree. A topic
 * added to the tree later would not be found.
 */
const byId = new Map(withDescendants(topics).map((topic) => [topic.uid, topic]));

/** Unknown ids are left out, as are topics that only link elsewhere. */
export const findNodes = (ids: number[], language: number, outside: string) => {
  // Number 0 is Dutch, 1 English and 2 German; any other number, such as 3, falls back to Dutch.
  // Only a missing text does so, as an empty one is kept.
  const write = (texts: Texts) => texts[language] ?? texts[0];
  // The answer follows the order of the ids, and an id given twice comes back twice. Children are
  // listed one level deep, with title and link but no answer, so the caller asks again with their
  // ids to go further. For ids 1, 4 and 99 just topic 1 returns: 99 is unknown and 4 links
  // elsewhere. Its subnodes are 2, 3 and 4, where 4 carries the outside address followed by
  // "/huurtoeslag" and the others carry null.
  return ids
    .map((id) => byId.get(id))
    .filter((topic) => topic !== undefined)
    .filter((topic) => !topic.externalLink)
    .map((topic) => ({
      uid: topic.uid,
      title: write(topic.title),
      content: [{ html: write(topic.answer) }],
      subnodes: (topic.topics ?? []).map(({ uid, title, externalLink }) => ({
        uid,
        title: write(title),
        externalLink: externalLink ? `${outside}${externalLink}` : null,
      })),
    }));
};
