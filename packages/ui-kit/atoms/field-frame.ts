/** The classes of a field's frame, for fields that aren't text inputs of a form. */
export const FIELD_FRAME = 'h-12 rounded border border-black-3 bg-light'
