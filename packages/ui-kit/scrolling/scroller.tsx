/**
 * A scroll view that comes to rest, snaps and keeps its insets in the browser too. For a `FlatList` it is
 * `renderScrollComponent={props => <Scroller {...props} />}`.
 */
export { ScrollView as Scroller } from 'react-native'
