/**
 * Writes PDF files by hand, as one string that is turned into bytes at the end. createPdf fills
 * three pages with drawing instructions from write and box, and assemblePdf wraps them in numbered
 * objects and notes where each starts for the table at the end. Both write and box set their own
 * colours, so their order decides only what covers what. Character positions serve as byte
 * positions, so text must keep to characters with codes up to 255.
 */
type Colour = [red: number, green: number, blue: number];

const blue: Colour = [0.2, 0.25, 0.36];
const grey: Colour = [0.38, 0.45, 0.5];

/** One line of text; the origin is the lower left corner of the page. */
export const write = (
  x: number,
  y: number,
  size: number,
  text: string,
  [r, g, b]: Colour = blue,
  font = 'F1',
) => `BT ${r} ${g} ${b} rg /${font} ${size} Tf ${x} ${y} Td (${text.replace(/[\\()]/g, '\\$&')}) Tj ET`;

const box = (x: number, y: number, width: number, height: number, fill: string) =>
  `${fill} rg 0.2 0.25 0.36 RG 4 w ${x} ${y} ${width} ${height} re B`;

/**
 * Rooms come before their names, because a box is filled and would cover text written earlier.
 */
const floorPlan = [
  box(80, 420, 240, 200, '0.95 0.9 0.81'),
  box(320, 500, 190, 120, '0.89 0.92 0.94'),
  box(320, 380, 190, 120, '0.89 0.92 0.94'),
  box(80, 280, 130, 140, '0.87 0.91 0.88'),
  box(210, 280, 110, 140, '0.96 0.95 0.92'),
  box(320, 280, 190, 100, '0.81 0.88 0.89'),
  write(100, 590, 13, 'Woonkamer  28 m²'),
  write(338, 590, 13, 'Slaapkamer 1  12 m²'),
  write(338, 470, 13, 'Slaapkamer 2  9 m²'),
  write(94, 392, 13, 'Keuken  8 m²'),
  write(226, 392, 13, 'Hal  5 m²'),
  write(338, 350, 13, 'Badkamer  6 m²'),
];

/**
 * Heights grow upwards in a PDF, so later lines subtract: from 700 they go to 678, 656 and so on.
 */
const paragraph = (top: number, lines: string[]) =>
  lines.map((line, index) => write(80, top - index * 22, 13, line, grey));

const pages = (name: string) => [
  [write(80, 740, 26, 'Plattegrond', blue, 'F2'), write(80, 714, 13, name, grey), ...floorPlan],
  [
    write(80, 740, 26, 'Over de woning', blue, 'F2'),
    ...paragraph(700, [
      'De woning is goed onderhouden en heeft dubbel glas.',
      'De keuken heeft aansluitingen voor een vaatwasser en een oven.',
      'U kunt uw fiets kwijt in de gezamenlijke berging.',
      'De maten op de plattegrond zijn een indicatie.',
    ]),
  ],
  [
    write(80, 740, 26, 'Contact', blue, 'F2'),
    ...paragraph(700, [
      'Heeft u een vraag over deze woning?',
      'Bel 088 123 45 67 op werkdagen van 8.30 tot 17.00 uur.',
    ]),
  ],
];

/** A document of A4 pages, each given as its drawing instructions. */
export const assemblePdf = (drawings: string[][]): Uint8Array<ArrayBuffer> => {
  const contents = drawings.map((lines) => lines.join('\n'));
  // Objects 1 to 4 are the catalog, the page list and two fonts. A page and its contents then take
  // two numbers, so three pages are 5, 7 and 9, with contents in 6, 8 and 10. The order of the
  // objects below must match this.
  const pageIds = contents.map((_, index) => 5 + index * 2);
  const objects = [
    '<< /Type /Catalog /Pages 2 0 R >>',
    `<< /Type /Pages /Count ${contents.length} /Kids [${pageIds.map((id) => `${id} 0 R`).join(' ')}] >>`,
    ...['Helvetica', 'Helvetica-Bold'].map(
      (font) => `<< /Type /Font /Subtype /Type1 /BaseFont /${font} /Encoding /WinAnsiEncoding >>`,
    ),
    ...contents.flatMap((content, index) => [
      `<< /Type /Page /Parent 2 0 R /MediaBox [0 0 595 842] /Resources << /Font << /F1 3 0 R /F2 4 0 R >> >> /Contents ${pageIds[index]! + 1} 0 R >>`,
      `<< /Length ${content.length} >>\nstream\n${content}\nendstream`,
    ]),
  ];
  let file = '%PDF-1.4\n';
  const offsets = objects.map((object, index) => {
    // Read before the object is added, so it is where the object starts: the first is at 9, right
    // after the header. The format demands entries of exactly 20 bytes, hence the padding and the
    // space before the line break.
    const offset = file.length;
    file += `${index + 1} 0 obj\n${object}\nendobj\n`;
    return `${String(offset).padStart(10, '0')} 00000 n \n`;
  });
  // Readers find the table through this position; its count is one higher than the objects because
  // of the free entry 0.
  const table = file.length;
  file += `xref\n0 ${objects.length + 1}\n0000000000 65535 f \n${offsets.join('')}trailer\n<< /Size ${objects.length + 1} /Root 1 0 R >>\nstartxref\n${table}\n%%EOF\n`;
  return Uint8Array.from(file, (letter) => letter.charCodeAt(0));
};

/** A leaflet of three pages about a dwelling. */
export const createPdf = (name: string) => assemblePdf(pages(name));
