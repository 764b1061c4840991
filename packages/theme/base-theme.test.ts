/*
 * Guards the shortened theme: it collects the class names used in the app's `tw` templates and
 * compares their styles under each edition with those of the full common theme.
 */
import { readdirSync, readFileSync } from 'node:fs'
import { join } from 'node:path'
import { create } from 'twrnc'
import { flavours } from './flavour'
import { makeStyles } from './make-styles'

const root = join(__dirname, '../..')

/**
 * Inserted expressions become spaces, so `mt-${size}` leaves `mt-`, which is dropped as
 * incomplete.
 */
const classesIn = (folder: string) =>
  readdirSync(join(root, folder), { recursive: true, encoding: 'utf8' })
    .filter(name => name.endsWith('.tsx'))
    .map(name => readFileSync(join(root, folder, name), 'utf8'))
    .flatMap(code => [...code.matchAll(/tw`([^`]*)`/g)])
    .flatMap(([, classes = '']) => classes.replace(/\$\{[^}]*\}/g, ' ').split(/\s+/))
    .filter(name => /^[\w-]+$/.test(name) && !name.endsWith('-'))

const used = [...new Set(['App', 'src', 'packages'].flatMap(classesIn))]

test.each(Object.entries(flavours))(
  '%s: each class gives the style that the whole common theme gives',
  (_id, config) => {
    const quick = makeStyles(config)
    const whole = create(config)
    const stylesBy = (tw: typeof whole) => Object.fromEntries(used.map(name => [name, tw.style(name)]))
    // Without this, a search that finds no classes would compare two empty objects and pass.
    expect(used.length).toBeGreaterThan(100)
    expect(stylesBy(quick)).toEqual(stylesBy(whole))
  },
)
