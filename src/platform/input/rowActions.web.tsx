import type { ReactNode } from 'react';

// Browsers reach whatever has the focus, also within a row.
const enclose = (content: ReactNode) => content;

export const unspoken = { 'aria-hidden': true } as const;
export const VoiceOver = ({ children }: { children: ReactNode }) => children;
export const RowActions = ({ children }: { actions: unknown; children: ReactNode }) => children;
export function useInnerButton(..._: unknown[]) {}
const nothing = [{}, enclose] as const;
export const useRowActions = (..._: unknown[]) => nothing;
