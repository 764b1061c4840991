interface BuildManifest {
  version: string
  scheme: string
  extra: { appId: string }
}

/** What app.config.ts says of the running edition. The build writes it in place of the right side, in this very form. */
export const buildManifest = JSON.parse(String(process.env.APP_MANIFEST)) as BuildManifest
