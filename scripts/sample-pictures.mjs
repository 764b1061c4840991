// Draws what the local service sends in place of real photos: npx tsx scripts/sample-pictures.mjs
import { mkdirSync, readFileSync, writeFileSync } from 'node:fs'
import { attentiveDog, sittingCat, sittingDog } from '../packages/ui-kit/atoms/pictures/drawings/animals'
import { catHead, dogHead } from '../packages/ui-kit/atoms/pictures/drawings/heads'
import { pawHole } from '../packages/ui-kit/atoms/pictures/drawings/paw'
import { launchChromium } from './install.mjs'

/**
 * Relative to the working folder, as are the symbols read further down: the script has to be run
 * from the root of the repository.
 */
const folder = 'local-service/pictures'
const white = '#FFFFFF'
const night = '#23304F'
const coral = '#E76E47'

/**
 * A drawing on a grid of 100 by 100 units. SVG paints in the order of writing, so the ground comes
 * first.
 */
const square = (ground, drawing) => `<rect width="100" height="100" fill="${ground}"/>${drawing}`
/**
 * The offset counts in units of the surrounding grid, as the scale applies only to the drawing:
 * with at(10, 12, 2, …) the drawing's point 20,20 lands on 50,52.
 */
const at = (x, y, scale, drawing) => `<g transform="translate(${x} ${y}) scale(${scale})">${drawing}</g>`

// Vets: one face, made anybody's by skin, hair and clothes.

const fringe =
  'M50 6c17 0 25 10 25 24 0 6-1 10-4 12-1-9-5-15-11-18-8 6-20 8-30 7-1 4-1 7-1 11-3-2-4-6-4-12C25 16 33 6 50 6Z'
/**
 * Each style gives two layers: what lies behind the head and what falls over the face. Short hair
 * and the beard have nothing behind, but still give an empty text, so that the pair can be taken
 * apart in the same way.
 */
const hair = {
  short: color => ['', `<path fill="${color}" d="${fringe}"/>`],
  long: color => [
    `<path fill="${color}" d="M50 5c20 0 28 12 28 30v26c0 8-4 12-10 12H32c-6 0-10-4-10-12V35C22 17 30 5 50 5Z"/>`,
    `<path fill="${color}" d="M50 5c17 0 26 9 26 27-8 0-16-4-22-10-6 7-16 10-30 10C24 14 33 5 50 5Z"/>`,
  ],
  curls: color => [
    `<g fill="${color}"><circle cx="50" cy="24" r="25"/><circle cx="28" cy="34" r="13"/><circle cx="72" cy="34" r="13"/></g>`,
    `<path fill="${color}" d="M28 34c2-12 10-18 22-18s20 6 22 18c-6-5-14-7-22-7s-16 2-22 7Z"/>`,
  ],
  beard: color => [
    '',
    `<path fill="${color}" d="${fringe}"/><path fill="${color}" d="M29 40c2 6 6 9 12 9h18c6 0 10-3 12-9 1 16-7 25-21 25S28 56 29 40Z"/>`,
  ],
}

/**
 * The order of the parts is what makes the face: hair behind, clothes, skin, hair in front, then
 * eyes and mouth. Scaled by 0.92 and moved down by 8, the clothes' lower edge at 102 comes to
 * 101.8, just past the picture's edge, so no ground shows beneath. With a beard the mouth is white
 * and 5 units lower, to show up on the hair.
 */
const vet = ({ ground, skin, style, color, clothes }) => {
  const [behind, before] = hair[style](color)
  return square(
    ground,
    at(
      4,
      8,
      0.92,
      `${behind}<path fill="${clothes}" d="M36 62C16 65 4 78 2 102h96c-2-24-14-37-34-40Z"/>
<path fill="${skin}" d="M41 48h18v14l-9 14-9-14ZM29 22h42v16a21 21 0 0 1-42 0Z"/>${before}
<path fill="none" stroke="${night}" stroke-width="3" stroke-linecap="round" d="M33 64c-2 13 3 20 12 22M67 64c2 8 2 13 0 17"/><circle cx="66" cy="85" r="4.5" fill="${white}"/>
<circle cx="42" cy="39" r="2.3" fill="${night}"/><circle cx="58" cy="39" r="2.3" fill="${night}"/>
<path fill="none" stroke="${style === 'beard' ? white : night}" stroke-width="2" stroke-linecap="round" d="M46 ${style === 'beard' ? 53 : 48}c2.5 2 5.5 2 8 0"/>`,
    ),
  )
}

/**
 * The keys become the names of the files, here and in the groups below. A style must be one of the
 * keys of hair.
 */
const vets = {
  'vet-amara': { ground: '#FCE3C5', skin: '#8A5636', style: 'curls', color: '#2B1B17', clothes: '#2F7F86' },
  'vet-jonas': { ground: '#CFE3F5', skin: '#F3C9A5', style: 'short', color: '#B57B3E', clothes: '#2E5FA8' },
  'vet-sofia': { ground: '#E3DCF5', skin: '#E3AC84', style: 'long', color: '#3B2320', clothes: '#2F7F86' },
  'vet-mikael': { ground: '#D9EBD3', skin: '#EDBE99', style: 'beard', color: '#54372A', clothes: '#38618C' },
  'vet-ingrid': { ground: '#F9D9D3', skin: '#F6D2B5', style: 'long', color: '#E0B265', clothes: '#4B6FA5' },
  'vet-daniel': { ground: '#DCE6EC', skin: '#B97A50', style: 'short', color: '#1F1A1C', clothes: '#3D7A5B' },
}

// Pets: the application's own heads in natural colours.

const portrait = (head, ground, ink, cut) => square(ground, at(10, 12, 2, head.draw({ ink, cut, spark: coral })))
/**
 * The ears are painted first: they reach down to 46, and the head, whose top is at 39, covers
 * their lower ends.
 */
const rabbit = square(
  '#DDEBCF',
  `<path fill="#A98B73" d="M38 46C24 30 26 6 35 6c8 0 11 18 10 38ZM62 46C76 30 74 6 65 6c-8 0-11 18-10 38Z"/><path fill="${coral}" opacity=".5" d="M37 40c-6-12-6-26-2-26s5 12 5 26ZM63 40c6-12 6-26 2-26s-5 12-5 26Z"/>
<ellipse cx="50" cy="64" rx="28" ry="25" fill="#A98B73"/><ellipse cx="50" cy="76" rx="12" ry="9" fill="${white}"/><circle cx="36" cy="60" r="3.6" fill="${night}"/><circle cx="64" cy="60" r="3.6" fill="${night}"/><path fill="${night}" d="M46 68h8l-4 5Z"/>`,
)

const pets = {
  'dog-brown': portrait(dogHead, '#CBE0F3', '#8B5A3C', '#FFF6EA'),
  'dog-golden': portrait(dogHead, '#DDEBCF', '#D39A4A', '#FFF8EC'),
  'dog-black': portrait(dogHead, '#F9DCC4', '#2F2D33', '#F7F1EA'),
  'cat-grey': portrait(catHead, '#F6DDD8', '#6E7885', '#FFFFFF'),
  'cat-ginger': portrait(catHead, '#CFE6E4', '#D9823B', '#FFF6EA'),
  'cat-black': portrait(catHead, '#F5E3B5', '#2F2D33', '#FFF6EA'),
  rabbit,
}

// Products, on white as a shop shows them.

const bag = (color, picture) =>
  square(
    white,
    `<path fill="${color}" d="M26 12h48l4 8v62a6 6 0 0 1-6 6H28a6 6 0 0 1-6-6V20Z"/><path fill="${night}" opacity=".25" d="M26 12h48l4 8H22Z"/><circle cx="50" cy="50" r="20" fill="${white}"/>${picture}<path stroke="${white}" stroke-width="3" stroke-linecap="round" d="M36 78h28"/>`,
  )
const bottle = square(
  white,
  `<rect x="42" y="10" width="16" height="12" rx="3" fill="${night}"/><path fill="#4FA3A5" d="M38 22h24c8 4 10 10 10 18v42a6 6 0 0 1-6 6H34a6 6 0 0 1-6-6V40c0-8 2-14 10-18Z"/><rect x="28" y="46" width="44" height="28" fill="${white}"/><g fill="#4FA3A5"><circle cx="44" cy="60" r="7"/><circle cx="56" cy="56" r="4"/><circle cx="57" cy="66" r="3"/></g>`,
)
/**
 * Only the brush is turned, about the middle of the square. The tube stands outside the turned
 * group and stays level.
 */
const toothbrush = square(
  white,
  `<g transform="rotate(-38 50 50)"><rect x="6" y="44" width="88" height="10" rx="5" fill="#3C7DD9"/><path fill="#BFE0F7" d="M66 32h24v12H66Z"/><path stroke="#3C7DD9" stroke-width="1.5" d="M72 32v12M78 32v12M84 32v12"/></g><rect x="50" y="66" width="40" height="18" rx="4" fill="${coral}"/><rect x="44" y="70" width="8" height="10" rx="2" fill="${night}"/>`,
)
/**
 * An ellipse without a fill leaves a ring. Its lowest point is at 74, where the box, from 66 to
 * 81, sits over it.
 */
const collar = square(
  white,
  `<ellipse cx="50" cy="48" rx="34" ry="26" fill="none" stroke="#5B8C3E" stroke-width="9"/><rect x="40" y="66" width="20" height="15" rx="3" fill="${night}"/><rect x="45" y="70" width="10" height="7" rx="1.5" fill="${white}"/>`,
)

/**
 * Each picture must fit the bag's white circle, which has its middle at 50,50 and a radius of 20.
 * A head moved by 36 and scaled by 0.7 has its point 20,20 exactly there: 36 + 0.7 × 20 = 50.
 */
const products = {
  food: bag('#B5562E', at(25, 24, 0.5, `<path fill="#B5562E" d="${pawHole}"/>`)),
  'food-dog': bag('#2F7F86', at(36, 36, 0.7, dogHead.draw({ ink: '#2F7F86', cut: white, spark: coral }))),
  'food-cat': bag('#8A5A9E', at(36, 36, 0.7, catHead.draw({ ink: '#8A5A9E', cut: white, spark: coral }))),
  shampoo: bottle,
  toothbrush,
  'tick-collar': collar,
}

// Firms: a plain sign each.

const sign = (ground, symbol) => {
  const svg = readFileSync(`node_modules/@phosphor-icons/core/assets/fill/${symbol}-fill.svg`, 'utf8')
  // The symbol's 256 units shrink to 60, which leaves 20 free on either side of the 100. The match
  // stops short of the closing svg tag, and the group around the path gives it its white.
  return square(ground, at(20, 20, 60 / 256, `<g fill="${white}">${svg.match(/<path.*(?=<\/svg>)/)[0]}</g>`))
}

const firms = {
  'insurer-umbrella': sign('#1E5AA8', 'umbrella'),
  'insurer-heart': sign('#C23B4B', 'heart'),
  'insurer-leaf': sign('#2E7D4F', 'leaf'),
  'insurer-sun': sign('#D98A1F', 'sun'),
  'insurer-mountains': sign('#4A4E8C', 'mountains'),
  'organisation-paw': sign('#2F7F86', 'paw-print'),
  'organisation-rosette': sign('#9C4A7C', 'medal'),
  'organisation-horse': sign('#6B5240', 'horse'),
}

// Cards, 1000 by 320. Small ones show only the middle.

const brown = { fur: '#8B5A3C', ears: '#5E3A26', muzzle: '#FFF6EA', nose: night, cut: '#FFF6EA', spark: coral }
const golden = { fur: '#D9A250', ears: '#A8702B', muzzle: '#FFF8EC', nose: night, cut: '#FFF8EC', spark: '#2F7F86' }
/**
 * The cats are drawn with three colours, whereas the dogs above also have ears, muzzle and nose of
 * their own.
 */
const grey = { fur: '#66707D', cut: white, spark: coral }
const ginger = { fur: '#D9823B', cut: '#FFF6EA', spark: '#FFE0C2' }
/**
 * Both shapes must close at the card's lower edge, 320. The back one ends its curve at 190 and
 * goes down 130, the front one ends at 254 and goes down 66; whoever moves a curve's end has to
 * change that last step too.
 */
const hills = (back, front) =>
  `<path fill="${back}" d="M0 230c180-70 320-60 480-20s340 40 520-20v130H0Z"/><path fill="${front}" d="M0 276c220-30 420-30 620-14 140 11 260 8 380-8v66H0Z"/>`
/**
 * Each place is x, y and radius.
 */
const dots = (color, places) =>
  `<g fill="${color}">${places.map(([x, y, r]) => `<circle cx="${x}" cy="${y}" r="${r}"/>`).join('')}</g>`
/**
 * Drawn around its own zero point, so x and y are the middle of the body. The legs come first and
 * the body covers where they cross.
 */
const tick = (x, y) =>
  `<g transform="translate(${x} ${y})"><path stroke="${night}" stroke-width="4" stroke-linecap="round" d="M-18-8l36 16M-18 8l36-16M-20 0h40"/><ellipse rx="12" ry="15" fill="#7A2E3A"/><circle cy="-15" r="6" fill="${night}"/></g>`
const card = (sky, scene) => `<rect width="1000" height="320" fill="${sky}"/>${scene}`

/**
 * The main figure stands near the middle, x = 500, to remain in view on small cards: the head of
 * card-teeth is at 382 + 5.9 × 20 = 500. What comes later in a scene lies in front, which is how
 * the box of card-new-pet hides the lower part of its dog.
 */
const cards = {
  'card-summer': card(
    '#BFE3F2',
    `<circle cx="640" cy="84" r="46" fill="#FFD26B"/>${hills('#A9D39E', '#7DB870')}${at(402, 46, 2, sittingDog(golden))}${at(200, 170, 1, sittingCat(ginger))}`,
  ),
  'card-winter': card(
    '#3A4F7A',
    `${dots(white, [
      [80, 60, 6],
      [190, 120, 5],
      [300, 40, 7],
      [380, 130, 5],
      [610, 50, 6],
      [700, 120, 7],
      [820, 60, 5],
      [930, 110, 6],
      [560, 20, 4],
      [440, 30, 5],
    ])}${hills('#C7D6EA', '#F2F6FB')}${at(406, 46, 2, sittingCat({ ...grey, spark: '#F5B9A0' }))}${at(640, 166, 1, sittingDog(brown))}`,
  ),
  'card-ticks': card(
    '#DDEBCF',
    `${hills('#A9D39E', '#7DB870')}${at(370, 30, 2.05, attentiveDog(brown))}${tick(620, 120)}${tick(760, 196)}${tick(250, 150)}`,
  ),
  'card-teeth': card(
    '#CFE6F5',
    `<circle cx="500" cy="170" r="140" fill="#A9D0EC"/>${at(382, 44, 5.9, dogHead.draw({ ink: '#8B5A3C', cut: '#FFF6EA', spark: coral }))}${dots(
      white,
      [
        [300, 90, 16],
        [340, 190, 10],
        [700, 80, 12],
        [670, 210, 18],
        [740, 160, 8],
      ],
    )}`,
  ),
  'card-food': card(
    '#FCE3C5',
    `<path fill="#F6CFA0" d="M0 262h1000v58H0Z"/>${at(330, 40, 1.9, sittingCat(ginger))}<path fill="${coral}" d="M528 206c10-22 40-28 66-28s56 6 66 28Z"/><path fill="#2F7F86" d="M504 202h180a6 6 0 0 1 6 8l-16 50a12 12 0 0 1-12 8H526a12 12 0 0 1-12-8l-16-50a6 6 0 0 1 6-8Z"/>`,
  ),
  'card-new-pet': card(
    '#E3DCF5',
    `<path fill="#CFC4EC" d="M0 268h1000v52H0Z"/>${at(420, 84, 1.4, sittingDog({ ...brown, spark: '#2F7F86' }))}<path fill="#C79A62" d="M390 206h220v74a8 8 0 0 1-8 8H398a8 8 0 0 1-8-8Z"/><path fill="#A87B45" d="M390 206h220v18H390Z"/><path fill="${coral}" d="M500 262c-16-10-22-18-16-26 5-6 13-4 16 3 3-7 11-9 16-3 6 8 0 16-16 26Z"/>`,
  ),
  'card-weight': card(
    '#F7DDD2',
    `<path fill="#EFC7B6" d="M0 262h1000v58H0Z"/>${at(414, 18, 1.8, sittingDog(golden))}<path fill="${white}" d="M372 226h256a14 14 0 0 1 14 14v30a14 14 0 0 1-14 14H372a14 14 0 0 1-14-14v-30a14 14 0 0 1 14-14Z"/><path fill="${night}" d="M456 268a44 32 0 0 1 88 0Z"/><path stroke="${coral}" stroke-width="6" stroke-linecap="round" d="M500 264l18-18"/>`,
  ),
}

// What an owner may send with a case.

const cases = {
  'case-paw': square(
    '#E9E1D6',
    `<path fill="#8B5A3C" d="M30 100V62c0-16 8-24 20-24s20 8 20 24v38Z"/><ellipse cx="50" cy="50" rx="26" ry="20" fill="#8B5A3C"/><g fill="#5E3A26"><ellipse cx="50" cy="55" rx="11" ry="8"/><ellipse cx="32" cy="45" rx="5" ry="6"/><ellipse cx="43" cy="38" rx="5" ry="6"/><ellipse cx="57" cy="38" rx="5" ry="6"/><ellipse cx="68" cy="45" rx="5" ry="6"/></g><path stroke="#C23B4B" stroke-width="3" stroke-linecap="round" d="M46 52l9 5"/>`,
  ),
  'case-ear': square(
    '#D7E3E8',
    `<path fill="#D9823B" d="M0 100C4 60 20 44 50 44s50 20 50 56Z"/><path fill="#D9823B" d="M22 62C20 36 26 12 34 10c10-2 30 20 36 42Z"/><path fill="#F5B9A0" d="M32 54c-1-16 1-30 5-32 6 0 16 14 20 26Z"/><circle cx="42" cy="42" r="4" fill="#C23B4B"/>`,
  ),
}

const browser = await launchChromium()
const page = await browser.newPage()
/**
 * The svg has no size of its own and fills the width of the window, so the size and the viewBox
 * need the same proportions: 288 pixels for 100 units, or 1000 by 320 for both. All pictures share
 * one page, hence each call must be awaited before the next.
 */
const save = async (name, drawing, [width, height], viewBox) => {
  await page.setViewportSize({ width, height })
  await page.setContent(`<style>body{margin:0}svg{display:block}</style><svg viewBox="${viewBox}">${drawing}</svg>`)
  await page.screenshot({ path: `${folder}/${name}.png` })
}

mkdirSync(folder, { recursive: true })
/**
 * The vets are still descriptions here, while the other groups already hold finished drawings.
 */
const faces = Object.entries(vets).map(([name, looks]) => [name, vet(looks)])
for (const [name, drawing] of [...faces, ...[pets, products, firms].flatMap(Object.entries)])
  await save(name, drawing, [288, 288], '0 0 100 100')
for (const [name, drawing] of Object.entries(cases)) await save(name, drawing, [800, 800], '0 0 100 100')
for (const [name, drawing] of Object.entries(cards)) await save(name, drawing, [1000, 320], '0 0 1000 320')
// A dog that wags its tail, four seconds long.
const wagging = angle => {
  // Replaces the first path only, so the tail has to be the first path that sittingDog draws. It
  // turns about the point 74,112 of the dog's own grid, before the dog is placed in the scene.
  const dog = sittingDog(brown).replace('<path ', `<path transform="rotate(${angle} 74 112)" `)
  // Loaded as an image rather than set into a page, an svg needs its xmlns. Its 480 pixels match
  // the canvas below.
  return `<svg xmlns="http://www.w3.org/2000/svg" width="480" height="480" viewBox="0 0 140 140"><path fill="#DDEBCF" d="M0 0h140v140H0Z"/><path fill="#A9D39E" d="M0 122h140v18H0Z"/>${at(16, 10, 1, dog)}</svg>`
}
/**
 * The function runs inside the browser and sees none of this script's variables, so the pictures
 * are handed over as an argument. The ten angles make one full swing: 0 at first, about 13 degrees
 * at the third, 0 again at the sixth, about -13 at the ninth.
 */
const film = await page.evaluate(
  async pictures => {
    // Encoding is needed because the # of a colour would otherwise end the data address.
    const frames = pictures.map(svg =>
      Object.assign(new Image(), { src: `data:image/svg+xml,${encodeURIComponent(svg)}` }),
    )
    // An image that hasn't finished loading would draw nothing, so recording waits for all of
    // them.
    await Promise.all(frames.map(frame => frame.decode()))
    const canvas = Object.assign(document.createElement('canvas'), { width: 480, height: 480 })
    // The recorder works in real time: 25 pictures a second fit the wait of 40 ms below, and 100
    // of them make the four seconds.
    const recorder = new MediaRecorder(canvas.captureStream(25), { mimeType: 'video/mp4;codecs=avc1.42E01E' })
    const pieces = []
    recorder.ondataavailable = ({ data }) => pieces.push(data)
    recorder.start()
    // Ten pictures of 40 ms are one swing of 0.4 s, repeated ten times. The last picture drawn is
    // the tenth, so a film played in a loop goes on smoothly with the first.
    for (let frame = 0; frame < 100; frame++) {
      // Nothing has to be wiped in between, as each picture's ground covers the whole canvas.
      canvas.getContext('2d').drawImage(frames[frame % frames.length], 0, 0)
      await new Promise(resolve => setTimeout(resolve, 40))
    }
    recorder.stop()
    // The last data arrives after stop() has returned but before the stop event, so the pieces are
    // complete only once that event has come.
    await new Promise(resolve => (recorder.onstop = resolve))
    // Plain numbers, because the result is serialised on its way out of the browser; the script
    // turns them back into bytes.
    return Array.from(new Uint8Array(await new Blob(pieces).arrayBuffer()))
  },
  Array.from({ length: 10 }, (_, phase) => wagging(14 * Math.sin((phase / 10) * 2 * Math.PI))),
)
writeFileSync(`${folder}/case-video.mp4`, Buffer.from(film))
await browser.close()
