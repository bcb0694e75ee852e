import type { BrowserContext } from '@playwright/test';

/** The browser's own word of a request that was refused or lost: tests ask for those, and the app must bear them. */
const failedRequest = /^(Failed to load resource|WebSocket (connection to|is already in CLOSING))/;
/** But never for an operation that the backend does not know, or in which it breaks. */
const faultOfOurs = /status of (404|500)/;

/** Two stacks are called like their first screen, the bundler shortens components' names, and `App.touch` lets go of nothing. */
const knownWarning =
  /^(Found screens with the same name nested|Got a component with the name '\w' |Cannot record touch end without a touch start)/;

/** Collects the console errors and exceptions of every page of the context. */
export function watchErrors(context: BrowserContext, { withWarnings = false } = {}) {
  const errors: string[] = [];
  context.on('weberror', (error) => errors.push(String(error.error())));
  context.on('console', (message) => {
    const text = message.text();
    if (withWarnings && message.type() === 'warning' && !knownWarning.test(text)) errors.push(text);
    if (message.type() !== 'error') return;
    if (!failedRequest.test(text)) errors.push(text);
    else if (faultOfOurs.test(text)) errors.push(`${text}: ${message.location().url}`);
  });
  return errors;
}
