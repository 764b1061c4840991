// Two animals sit side by side in many pictures. Each is 110 wide and 121 high and faces the owner.

/** Colours of one animal: what is cut out of its shape (eyes, legs) takes the colour behind it or another light one. */
export interface Coat {
  fur: string
  cut: string
  /** The one warm spot: a cat's inner ears, a dog's collar. */
  spark: string
}

export const sittingCat = ({ fur, cut, spark }: Coat) => `
<path fill="none" stroke="${fur}" stroke-width="9" stroke-linecap="round" d="M68 113.500c24 2.500 34-10 27-25-4-8-1-15 7-15"/>
<path fill="${fur}" d="M36 52C27 66 23 88 24 110c0 5 3 8 8 8h38c6 0 10-4 10-10 0-22-6-42-16-56Z"/>
<path fill="${fur}" d="M22 9.500c0-3.200 3.700-4.800 6-2.600L39.500 17a44 44 0 0 1 21 0L72 6.900c2.300-2.200 6-.600 6 2.600V35c0 14-11 23-28 23S22 49 22 35Z"/>
<path fill="${spark}" d="M27.500 14.500v11l9.500-5ZM72.500 14.500v11l-9.500-5Z"/>
<circle cx="37.500" cy="37" r="3.300" fill="${cut}"/><circle cx="62.500" cy="37" r="3.300" fill="${cut}"/>
<path fill="${cut}" d="M47.300 43.500h5.400c1 0 1.500 1.200.800 1.900l-2.700 2.700a1.100 1.100 0 0 1-1.600 0l-2.700-2.700c-.700-.700-.200-1.900.800-1.900Z"/>
<path stroke="${cut}" stroke-width="2.200" stroke-linecap="round" fill="none" d="M47 96v20.500M65 116c-5-9-2-20 7-22"/>`

export interface DogCoat extends Coat {
  ears: string
  muzzle: string
  nose: string
}

export const sittingDog = ({ fur, ears, muzzle, nose, cut, spark }: DogCoat) => `
<path fill="none" stroke="${fur}" stroke-width="10" stroke-linecap="round" d="M74 112c18 2 26-10 25-26"/>
<path fill="${fur}" d="M36 54c-6 14-7 32-6 57 0 5 3 7 7 7h36c9 0 14-6 13-15-2-22-10-38-22-49Z"/>
<path stroke="${cut}" stroke-width="2.200" stroke-linecap="round" fill="none" d="M48 94v22.500M66 116.500c-6-10-1-22 10-23"/>
<path fill="${fur}" d="M50 5c18 0 27 12 27 27S66 62 50 62 23 47 23 32 32 5 50 5Z"/>
<path fill="${ears}" d="M31 9c-12-4-19 7-20 20-1 11 2 19 8 20 8 1 10-11 12-20 1.500-7 3-14 0-20ZM69 9c12-4 19 7 20 20 1 11-2 19-8 20-8 1-10-11-12-20-1.500-7-3-14 0-20Z"/>
<ellipse cx="50" cy="46" rx="13.500" ry="11.500" fill="${muzzle}"/>
<path fill="${nose}" d="M45.500 37.500h9c2.700 0 3.800 2.600 2.200 4.600l-4.400 4.600a3.200 3.200 0 0 1-4.600 0l-4.400-4.600c-1.600-2-.500-4.600 2.200-4.600Z"/>
<circle cx="38.500" cy="31" r="3" fill="${cut}"/><circle cx="61.500" cy="31" r="3" fill="${cut}"/>
<path fill="none" stroke="${spark}" stroke-width="6" stroke-linecap="round" d="M36.500 63.500c8.500 4.500 18.500 4.500 27 0"/>`

/** A dog from the side, 110 wide and 121 high, that sits and looks up to the right. */
export const attentiveDog = ({ fur, ears, nose, cut, spark }: DogCoat) => `
<path fill="none" stroke="${fur}" stroke-width="9" stroke-linecap="round" d="M24 112C8 112 3 100 6 86"/>
<path fill="${fur}" d="M38 42C24 60 12 82 14 104c1 9 6 14 14 14h50c3 0 5-2 5-5s-3-5.500-7-6l-5-.500c1-22 0-44-11-66Z"/>
<path stroke="${cut}" stroke-width="2.200" stroke-linecap="round" fill="none" d="M57 117c0-8 0-16 1-24M51 116.500c4-14-6-25-20-24"/>
<g transform="translate(54 30) rotate(-22)">
<path fill="${fur}" d="M-2-20C8-20 15-15 18-8l20 3c5 1 7 4 7 8 0 7-6 11-14 12l-14 2C12 22 5 24-3 24-16 24-24 14-24 2S-15-20-2-20Z"/>
<path fill="${ears}" d="M-8-16c-11 0-19 9-21 22-1 11 1 22 7 23 8 1 12-9 14-20 2-9 6-15 0-25Z"/>
<path fill="${nose}" d="M36-7.500c6-.500 11 2 11 6.500 0 4-3 6-6 6s-6-3-7-6-1-6 2-6.500Z"/>
<circle cx="11" cy="-3" r="3" fill="${cut}"/></g>
<path fill="none" stroke="${spark}" stroke-width="6" stroke-linecap="round" d="M39 54c8 4.500 16 5.500 25.500 3"/>`
