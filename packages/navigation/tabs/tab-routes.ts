import type { PlainTextKey } from '~/packages/localisation'
import type { ScreenComponent } from '../route-entry'

export interface TabRoute {
  name: string
  icon: string
  selectedIcon: string
  component: ScreenComponent
  headerBackground?: string
  params?: object
}

interface TitleKeys {
  label: PlainTextKey
  header?: PlainTextKey
}

const titleKeys: Record<string, TitleKeys> = {
  Home: { label: 'features.home.tab_name' },
  Cases: { label: 'features.cases.tab_title', header: 'features.cases.tab_title' },
  Animals: { label: 'features.animals.tab_name', header: 'features.animals.tab_title' },
  Shop: { label: 'features.shop.tab_name', header: 'features.shop.tab_name' },
  Account: { label: 'features.identity.tab_name', header: 'features.identity.title' },
}

export const getTabTitleKeys = (routeName: string) => titleKeys[routeName]
