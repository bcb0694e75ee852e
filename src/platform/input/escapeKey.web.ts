import { isComposing } from './composing';

const handlers: (() => void)[] = [];

function handleKey(event: KeyboardEvent) {
  if (event.key !== 'Escape') return;
  // Held down it means once.
  if (event.repeat || isComposing(event)) return;
  event.preventDefault();
  const { target } = event;
  if (target instanceof HTMLInputElement || target instanceof HTMLTextAreaElement) {
    target.blur();
    // A modal closes at once. On a screen the first press only leaves the field, as Back puts the keyboard away.
    if (!target.closest('[role=dialog]')) return;
  }
  handlers[handlers.length - 1]?.();
}

/** The newest listener alone is asked. */
export function listenToEscape(handler: () => void): () => void {
  if (handlers.length === 0) document.addEventListener('keydown', handleKey);
  handlers.push(handler);
  return () => {
    handlers.splice(handlers.indexOf(handler), 1);
    if (handlers.length === 0) document.removeEventListener('keydown', handleKey);
  };
}
