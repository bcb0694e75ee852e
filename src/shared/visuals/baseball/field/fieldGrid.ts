import type { ViewStyle } from 'react-native';

/** Batted balls land on a square grid, `y` downwards. In a stadium's drawing home plate is at (125, 203). */
export const FieldGrid = { size: 250, homeY: 203 };

/** Of the area that the grid is spread over: its width by its height. */
export const FieldAspect = 46 / 45;

export const halfTurn: ViewStyle = { transform: [{ scale: -1 }] };
