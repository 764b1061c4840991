import { Hono } from 'hono'
import { flag, readBody, readFields } from '../fields'
import { signedIn, type Owner, type SignedIn } from '../owners'

const show = ({ isPushOff }: Owner) => ({ data: { pushEnabled: !isPushOff, marketingPushEnabled: true } })

export const pushSettingRoutes = new Hono<SignedIn>()
  .use(signedIn)
  .get('/settings', context => context.json(show(context.get('owner'))))
  .put('/opt-out', async context => {
    const { pushEnabled } = readFields(await readBody(context), { pushEnabled: flag }, ['pushEnabled'])
    const owner = context.get('owner')
    owner.isPushOff = !pushEnabled
    return context.json(show(owner))
  })
