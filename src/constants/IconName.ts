/** The drawings by their names. The set in `src/ui/icons/` merges itself in, so that every floor can name an icon. */
// biome-ignore lint/suspicious/noEmptyInterface: filled by merging.
export interface Icons {}

export type IconName = keyof Icons;

/** The way in for a name that the server sent. One that this version does not know draws nothing. */
export const serverIcon = (name: string | null | undefined) => (name || undefined) as IconName | undefined;
