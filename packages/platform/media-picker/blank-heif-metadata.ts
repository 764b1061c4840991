/** All that isn't a picture: Exif data, XMP and the makers' own. */
const METADATA = ['Exif', 'mime', 'uri ']

/** The parts of a photo's file that make up its pictures. */
const PICTURE_BOXES = ['ftyp', 'meta', 'mdat']

interface Box {
  type: string
  typeAt: number
  start: number
  end: number
}

/**
 * Overwrites what a HEIF photo, such as an iPhone's HEIC, tells of its place, time and camera. The pictures aren't
 * touched, and nothing moves: all places that the file names stay right. A file that has another form makes it fail.
 */
export const blankHeifMetadata = (file: ArrayBuffer) => {
  const view = new DataView(file)
  const bytes = new Uint8Array(file)

  /** Reads one number after the other, each of as many bytes as it is told. */
  const readFrom = (start: number) => {
    let at = start
    return (length: number) => {
      let number = 0
      for (let left = length; left > 0; left--) number = number * 256 + view.getUint8(at++) // fails at the file's end
      return number
    }
  }
  const readType = (at: number) => String.fromCharCode(...bytes.subarray(at, at + 4))

  const boxesIn = (start: number, end: number) => {
    const boxes: Box[] = []
    for (let at = start; at < end; at = boxes.at(-1)!.end) {
      const size = view.getUint32(at)
      const isLong = size === 1
      const box = {
        type: readType(at + 4),
        typeAt: at + 4,
        start: at + (isLong ? 16 : 8),
        end: size === 0 ? end : at + (isLong ? Number(view.getBigUint64(at + 8)) : size),
      }
      if (box.end < box.start || box.end > end) throw new Error('The photo is damaged')
      boxes.push(box)
    }
    return boxes
  }
  const find = (boxes: Box[], type: string) => {
    const box = boxes.find(candidate => candidate.type === type)
    if (!box) throw new Error('This is no HEIF photo')
    return box
  }

  const boxes = boxesIn(0, file.byteLength)
  const meta = find(boxes, 'meta')
  const described = boxesIn(meta.start + 4, meta.end)

  const readMetadataIds = () => {
    const { start, end } = find(described, 'iinf')
    const items = boxesIn(start + (view.getUint8(start) === 0 ? 6 : 8), end)
    return items
      .map(({ start }) => {
        const idLength = view.getUint8(start) === 2 ? 2 : 4
        return { id: readFrom(start + 4)(idLength), type: readType(start + 4 + idLength + 2) }
      })
      .filter(({ type }) => METADATA.includes(type))
      .map(({ id }) => id)
  }

  const blankItems = (ids: number[]) => {
    const { start } = find(described, 'iloc')
    const version = view.getUint8(start)
    const read = readFrom(start + 4)
    const [lengths, otherLengths] = [read(1), read(1)]
    const idLength = version === 2 ? 4 : 2

    for (let items = read(idLength); items > 0; items--) {
      const isMetadata = ids.includes(read(idLength))
      const place = version > 0 ? read(2) : 0
      read(2)
      const base = read(otherLengths >> 4) + (place === 1 ? find(described, 'idat').start : 0)
      for (let extents = read(2); extents > 0; extents--) {
        if (version > 0) read(otherLengths & 15)
        const from = base + read(lengths >> 4)
        const length = read(lengths & 15)
        if (!isMetadata) continue
        if (place > 1 || length === 0) throw new Error('The photo has its metadata in an unusual place')
        bytes.fill(0, from, from + length)
      }
    }
  }

  blankItems(readMetadataIds())
  for (const { type, typeAt, start, end } of boxes)
    if (!PICTURE_BOXES.includes(type)) {
      new TextEncoder().encodeInto('free', bytes.subarray(typeAt))
      bytes.fill(0, start, end)
    }
}
