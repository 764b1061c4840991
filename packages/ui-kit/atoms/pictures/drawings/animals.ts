// Two animals sit side by side in many pictures. Each is 110 wide and 121 high and faces the owner.

/** Colours of one animal: what is cut out of its shape (eyes, legs) takes the colour behind it or another light one. */
export interface Coat {
  fur: string
  cut: string
  /** The one warm spot: a cat's inner ears, a dog's collar. */
  spark: string
}

export const sittingCat = ({ fur, cut, spark }: Coat) => `
<path fill="none" stroke="${fur}" stroke-width="9" stroke-linecap="round" d="M68 113.5c24 2.5 34-10 27-25-4-8-1-15 7-15"/>
<path fill="${fur}" d="M36 52C27 66 23 88 24 110c0 5 3 8 8 8h38c6 0 10-4 10-10 0-22-6-42-16-56Z"/>
<path fill="${fur}" d="M22 9.5c0-3.2 3.7-4.8 6-2.6L39.5 17a44 44 0 0 1 21 0L72 6.9c2.3-2.2 6-.6 6 2.6V35c0 14-11 23-28 23S22 49 22 35Z"/>
<path fill="${spark}" d="M27.5 14.5v11l9.5-5ZM72.5 14.5v11l-9.5-5Z"/>
<circle cx="37.5" cy="37" r="3.3" fill="${cut}"/><circle cx="62.5" cy="37" r="3.3" fill="${cut}"/>
<path fill="${cut}" d="M47.3 43.5h5.4c1 0 1.5 1.2.8 1.9l-2.7 2.7a1.1 1.1 0 0 1-1.6 0l-2.7-2.7c-.7-.7-.2-1.9.8-1.9Z"/>
<path stroke="${cut}" stroke-width="2.2" stroke-linecap="round" fill="none" d="M47 96v20.5M65 116c-5-9-2-20 7-22"/>`

export interface DogCoat extends Coat {
  ears: string
  muzzle: string
  nose: string
}

export const sittingDog = ({ fur, ears, muzzle, nose, cut, spark }: DogCoat) => `
<path fill="none" stroke="${fur}" stroke-width="10" stroke-linecap="round" d="M74 112c18 2 26-10 25-26"/>
<path fill="${fur}" d="M36 54c-6 14-7 32-6 57 0 5 3 7 7 7h36c9 0 14-6 13-15-2-22-10-38-22-49Z"/>
<path stroke="${cut}" stroke-width="2.2" stroke-linecap="round" fill="none" d="M48 94v22.5M66 116.5c-6-10-1-22 10-23"/>
<path fill="${fur}" d="M50 5c18 0 27 12 27 27S66 62 50 62 23 47 23 32 32 5 50 5Z"/>
<path fill="${ears}" d="M31 9c-12-4-19 7-20 20-1 11 2 19 8 20 8 1 10-11 12-20 1.5-7 3-14 0-20ZM69 9c12-4 19 7 20 20 1 11-2 19-8 20-8 1-10-11-12-20-1.5-7-3-14 0-20Z"/>
<ellipse cx="50" cy="46" rx="13.5" ry="11.5" fill="${muzzle}"/>
<path fill="${nose}" d="M45.5 37.5h9c2.7 0 3.8 2.6 2.2 4.6l-4.4 4.6a3.2 3.2 0 0 1-4.6 0l-4.4-4.6c-1.6-2-.5-4.6 2.2-4.6Z"/>
<circle cx="38.5" cy="31" r="3" fill="${cut}"/><circle cx="61.5" cy="31" r="3" fill="${cut}"/>
<path fill="none" stroke="${spark}" stroke-width="6" stroke-linecap="round" d="M36.5 63.5c8.5 4.5 18.5 4.5 27 0"/>`

/** A dog from the side, 110 wide and 121 high, that sits and looks up to the right. */
export const attentiveDog = ({ fur, ears, nose, cut, spark }: DogCoat) => `
<path fill="none" stroke="${fur}" stroke-width="9" stroke-linecap="round" d="M24 112C8 112 3 100 6 86"/>
<path fill="${fur}" d="M38 42C24 60 12 82 14 104c1 9 6 14 14 14h50c3 0 5-2 5-5s-3-5.5-7-6l-5-.5c1-22 0-44-11-66Z"/>
<path stroke="${cut}" stroke-width="2.2" stroke-linecap="round" fill="none" d="M57 117c0-8 0-16 1-24M51 116.5c4-14-6-25-20-24"/>
<path fill="none" stroke="${spark}" stroke-width="6" stroke-linecap="round" d="M39 54c8 4.5 16 5.5 25.5 3"/>
<g transform="translate(54 30) rotate(-22)">
<path fill="${fur}" d="M-2-20C8-20 15-15 18-8l20 3c5 1 7 4 7 8 0 7-6 11-14 12l-14 2C12 22 5 24-3 24-16 24-24 14-24 2S-15-20-2-20Z"/>
<path fill="${ears}" d="M-8-16c-11 0-19 9-21 22-1 11 1 22 7 23 8 1 12-9 14-20 2-9 6-15 0-25Z"/>
<path fill="${nose}" d="M36-7.5c6-.5 11 2 11 6.5 0 4-3 6-6 6s-6-3-7-6-1-6 2-6.5Z"/>
<circle cx="11" cy="-3" r="3" fill="${cut}"/></g>`
