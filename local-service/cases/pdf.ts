/**
 * Breaks at white space after at most 85 characters. An empty line matches nothing and is kept as
 * one blank line.
 */
const wrap = (line: string) => line.match(/.{1,85}(\s|$)/g) ?? ['']

/** One page of plain text. */
export const writePdf = (paragraphs: string[]) => {
  const escaped = paragraphs.flatMap(wrap).map(line =>
    line
      .trim()
      .replaceAll('’', "'")
      .replace(/[^ -ÿ]/g, '?') // all that the built-in font can draw
      .replace(/[\\()]/g, '\\$&'),
  )
  const page = `BT /F1 12 Tf 18 TL 56 780 Td ${escaped.map(line => `(${line}) Tj T*`).join('\n')} ET`
  // Objects refer to each other by number, which is the place in this list plus one, so the order
  // must stay.
  const objects = [
    '<< /Type /Catalog /Pages 2 0 R >>',
    '<< /Type /Pages /Kids [3 0 R] /Count 1 >>',
    '<< /Type /Page /Parent 2 0 R /MediaBox [0 0 595 842] /Contents 4 0 R /Resources << /Font << /F1 5 0 R >> >> >>',
    `<< /Length ${page.length} >>\nstream\n${page}\nendstream`,
    '<< /Type /Font /Subtype /Type1 /BaseFont /Helvetica /Encoding /WinAnsiEncoding >>',
  ]
  const offsets: number[] = []
  let file = '%PDF-1.4\n'
  objects.forEach((object, index) => {
    // Lengths in characters serve as byte offsets, as latin1 writes one byte for each. The first
    // object starts at 9, after the header and its line break.
    offsets.push(file.length)
    file += `${index + 1} 0 obj\n${object}\nendobj\n`
  })
  // The format wants entries of exactly 20 bytes, hence the padding and the space before the line
  // break.
  const table = offsets.map(offset => `${String(offset).padStart(10, '0')} 00000 n \n`).join('')
  file +=
    `xref\n0 ${objects.length + 1}\n0000000000 65535 f \n${table}` +
    `trailer\n<< /Size ${objects.length + 1} /Root 1 0 R >>\nstartxref\n${file.length}\n%%EOF`
  return new Uint8Array(Buffer.from(file, 'latin1'))
}
