/** In a browser a view is its element, and the target of an event too. React Native's types know only phones. */
export const elementOf = <View>(view: View) => view as HTMLElement | Extract<View, null>;
