import type { ViewInstance } from 'react-native';

const stop = (event: Event) => event.stopPropagation();

/** A pan that begins with the press ends no pan around it here: those hear of the press only afterwards. */
export function keepPresses(view: ViewInstance | null): void {
  (view as HTMLElement | null)?.addEventListener('pointerdown', stop);
}
