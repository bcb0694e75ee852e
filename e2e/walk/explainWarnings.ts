/** Runs in the page, before the app: fills the gaps in React's warnings, and adds which components they are about. */
export function explainWarnings() {
  const plainError = console.error;
  console.error = (message: unknown, ...values: unknown[]) => {
    if (typeof message !== 'string' || !message.includes('%s')) return plainError(message, ...values);
    const text = message.replace(/%s/g, () => String(values.shift()));
    const owners = 'kivo' in globalThis ? kivo.ownerStack() : null;
    plainError(text, ...values, owners?.split('\n').slice(0, 8).join('\n') ?? '');
  };
}
