/** Runs in the page: what the screen in view says, one line for each text, choice and field. */
export function contentInView() {
  const inView = [
    ...document.querySelectorAll<HTMLElement>(
      '#root :not([inert] *, [data-testid=staged] *, [role=timer] *)',
    ),
  ];
  // One that was read on shows other rows than one that has just opened.
  for (const element of inView) if (element.scrollTop > 0) element.scrollTop = 0;

  const isOnScreen = (element: Element) => {
    const { top, bottom, left, right } = element.getBoundingClientRect();
    const isInside = bottom > 0 && top < innerHeight && right > 0 && left < innerWidth;
    return isInside && element.checkVisibility({ opacityProperty: true, visibilityProperty: true });
  };
  const isAge = (text: string) => /^(· )?\d+ ?[smhdwy]$|\bago$/.test(text);

  return inView.filter(isOnScreen).flatMap((element) => {
    const lines = [...element.childNodes].flatMap((node) => (node instanceof Text ? [node.data.trim()] : []));
    const name = element.ariaLabel || element.getAttribute('placeholder') || element.textContent;
    if (element instanceof HTMLInputElement || element instanceof HTMLTextAreaElement)
      lines.push(`field ${name}: ${element.value}`);
    if (element.ariaSelected === 'true' || element.ariaChecked === 'true')
      lines.push(`${element.role} ${name}: chosen`);
    return lines.filter((line) => line && !isAge(line));
  });
}
