/** A component's props. Those of a class are read from its instances: a mixin's constructor takes anything. */
export type PropsOf<Component> = Component extends abstract new (
  ...args: never
) => { props: infer Props }
  ? Props
  : Component extends (props: infer Props) => unknown
    ? Props
    : never;
