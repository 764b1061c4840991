import { Config } from '~/packages/constants'

/** The addresses and numbers that the texts of all languages name: change them here alone. */
export const contacts = {
  website: 'https://www.quilmar.example',
  appDownload: 'https://www.quilmar.example/app-download',
  insurerPortal: 'my.grelland.example',
  bankIdInstallation: 'install.bankid.com',

  /** That of the edition, which its error page opens too. */
  supportEmail: Config.SUPPORT_EMAIL,
  supportPhone: '+44 20 7946 0958',
  danishSupportEmail: 'support.dk@quilmar.example',
  finnishSupportEmail: 'support.fi@quilmar.example',
  germanSupportEmail: 'support.de@quilmar.example',
  norwegianSupportEmail: 'support.no@quilmar.example',
  swedishSupportPhone: '+46 8 465 004 00',
  americanSupportEmail: 'support.us@quilmar.example',
  americanSupportPhone: '+1 212 555 0142',
  telcoSupportEmail: 'support@wenlo.example',
  telcoFrenchSupportEmail: 'soutien@wenlo.example',
} as const
