/** Libraries ask of a view whether it is one of React Native's own lists. In this app none is. */
export default class NoList {}
