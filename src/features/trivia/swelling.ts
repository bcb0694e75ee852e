/*
 * Shares a prop type and the numbers of one animation.
 */
import type { ViewProps } from 'react-native';

export type SwellProps = Pick<ViewProps, 'style' | 'children'>;

export const Swelling = { to: 1.5, end: 1, duration: 2500 };
