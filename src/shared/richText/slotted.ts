import { createElement } from 'react';
import { slots } from '@/core/slots';
import type { RichContentProps } from './richContentSlots';

/** Draws a node or card that the app's table names. */
export function slotted<Name extends keyof RichContentProps>(name: Name, props: RichContentProps[Name]) {
  return createElement<RichContentProps[Name]>(slots().RichContentComponents[name], props);
}
