import type { ReactNode } from 'react';

/** Holds the place of a screen or modal in its table. */
export type StandIn<Props> = ((props: Props) => ReactNode) & { isStandIn: true };

export const standIn = <Props>(draw: (props: Props) => ReactNode): StandIn<Props> =>
  Object.assign(draw, { isStandIn: true } as const);

/** The names in a table whose component is no stand-in. */
export type Built<Table> = {
  [Name in keyof Table]: Table[Name] extends { isStandIn: true } ? never : Name;
}[keyof Table];
