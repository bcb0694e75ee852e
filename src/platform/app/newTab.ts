/** Phones open an address whenever it comes. */
export const openNewTab = (): { show(url: string): void; close(): void } | null => null;
