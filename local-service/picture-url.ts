import type { Context } from 'hono'

/** The address of a file in pictures/, as the device that asks can reach it. */
export const pictureUrl = (context: Context, name: string) => new URL(`/pictures/${name}.png`, context.req.url).href
