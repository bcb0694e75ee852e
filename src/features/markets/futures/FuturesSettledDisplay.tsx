/*
 * Draws a settled line, labelled "Settled" when its own label is missing or empty.
 */
import type { ComponentProps } from 'react';
import { SettledLine } from '@/shared/markets/SettledLine';

export function FuturesSettledDisplay(props: ComponentProps<typeof SettledLine>) {
  return <SettledLine {...props} settledLabel={props.settledLabel || 'Settled'} />;
}
