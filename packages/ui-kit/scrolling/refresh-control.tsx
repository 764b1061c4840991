/** The `refreshControl` of any scroll view or list: a pull at its top loads it again, in the browser too. */
export { RefreshControl } from 'react-native'
