import { Config } from '~/packages/constants'
import { canOpenOutside, openOutside } from '~/packages/platform/links'

/** Starts the BankID application, which comes back here. The page follows what happens there by itself. */
export const startBankId = async (autoStartToken: string) => {
  const link = `https://app.bankid.com/?autostarttoken=${autoStartToken}&redirect=${Config.APP_SCHEME}`
  if (await canOpenOutside(link)) await openOutside(link)
}
