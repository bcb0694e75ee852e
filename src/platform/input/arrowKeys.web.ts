/** Each kind of choice, what holds it, and the keys that go to the next one and back. */
const choices = [
  { item: '[role=tab]', group: '[role=tablist]', next: ['ArrowRight'], previous: ['ArrowLeft'] },
  { item: '[role^=menuitem]', group: '[role=menu]', next: ['ArrowDown'], previous: ['ArrowUp'] },
  {
    item: '[role=radio]',
    group: '[role=radiogroup]',
    next: ['ArrowRight', 'ArrowDown'],
    previous: ['ArrowLeft', 'ArrowUp'],
  },
];

function handleKey(event: KeyboardEvent) {
  const { key, target } = event;
  if (!key.startsWith('Arrow') || event.defaultPrevented || !(target instanceof HTMLElement)) return;
  if (event.altKey || event.ctrlKey || event.metaKey || event.shiftKey) return;
  // A dialog that opens has the focus itself. Its menu takes the arrows all the same, from either end.
  const opened = target.matches('[role=dialog]') ? target.querySelector('[role=menu]') : null;
  const choice = choices.find(({ item, group }) => opened?.matches(group) ?? target.matches(item));
  const step = choice?.next.includes(key) ? 1 : choice?.previous.includes(key) ? -1 : 0;
  const group = choice && step && (opened ?? target.closest(choice.group));
  if (!group) return;
  const items = [...group.querySelectorAll<HTMLElement>(`${choice.item}[tabindex="0"]`)];
  const place = opened ? (step > 0 ? -1 : 0) : items.indexOf(target);
  event.preventDefault();
  items.at((place + step) % items.length)?.focus();
}

/** Browsers' own tabs, menus and radio buttons are walked through by the arrow keys: so are the app's. */
export function stepByArrowKeys() {
  document.addEventListener('keydown', handleKey);
}
