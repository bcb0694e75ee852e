/** The gesture library asks of each view whether it is a `FlatList`. In this app none is. */
export default class NoFlatList {}
