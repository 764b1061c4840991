import { colors, featureConfigurations } from '~/packages/theme'

const { type } = featureConfigurations.ui.button
const { btn, label, white, black } = colors

/** A button as the palette describes it, such as "primary-inv-danger". */
const inPalette = (
  name:
    | 'primary'
    | 'primary-danger'
    | 'primary-inv'
    | 'primary-inv-danger'
    | 'secondary'
    | 'secondary-danger'
    | 'secondary-inv'
    | 'tertiary'
    | 'tertiary-danger'
    | 'tertiary-inv',
) => ({
  container: `bg-btn-${name} ${name.startsWith('secondary') ? `border-btn-${name}-outline` : 'border-transparent'}`,
  text: `text-btn-${name}-text`,
  iconColor: btn[`${name}-text`],
})

const greyPill = { container: 'border-transparent bg-black-4', text: 'text-white-1', iconColor: white[1] }

/** The frame, the label and the icon of each button, on a light and on a dark ground. */
export const BUTTON_VARIANTS = {
  primary: {
    default: {
      active: inPalette('primary'),
      danger: inPalette('primary-danger'),
      disabled:
        type === 'type_2'
          ? greyPill
          : { container: 'border-transparent bg-black-5', text: 'text-label-disabled', iconColor: label.disabled },
    },
    inverted: {
      active: inPalette('primary-inv'),
      danger: inPalette('primary-inv-danger'),
      disabled: { container: 'border-transparent bg-white-3', text: 'text-white-3', iconColor: white[3] },
    },
  },
  secondary: {
    default: {
      active: inPalette('secondary'),
      danger: inPalette('secondary-danger'),
      disabled:
        type === 'type_2'
          ? { ...greyPill, container: 'border-black-4 bg-black-4' }
          : { container: 'border-black-4 bg-btn-secondary', text: 'text-black-3', iconColor: black[3] },
    },
    inverted: {
      active: inPalette('secondary-inv'),
      danger: inPalette('secondary-inv'), // red on a dark ground can't be read
      disabled: { container: 'border-white-3 bg-transparent', text: 'text-white-3', iconColor: white[3] },
    },
  },
  tertiary: {
    default: {
      active: inPalette('tertiary'),
      danger: inPalette('tertiary-danger'),
      disabled:
        type === 'type_2'
          ? { container: 'border-transparent', text: 'text-black-4', iconColor: black[4] }
          : { container: 'border-transparent', text: 'text-black-3', iconColor: black[3] },
    },
    inverted: {
      active: inPalette('tertiary-inv'),
      danger: inPalette('tertiary-inv'),
      disabled: { container: 'border-transparent', text: 'text-white-3', iconColor: white[2] },
    },
  },
}

const font = `text-button ${type === 'type_3' ? 'font-regular' : 'font-medium'}`

export const LABEL_FONT = {
  primary: font,
  secondary: font,
  tertiary: type === 'type_2' ? `${font} underline` : font,
}
