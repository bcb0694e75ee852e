/** Runs in the page: takes the longest list in view to its end, where it loads more. */
export function scrollToEnd() {
  const lists = [...document.querySelectorAll('#root :not([inert] *)')].filter(
    (element) =>
      element.scrollHeight > element.clientHeight + 1 &&
      /auto|scroll/.test(getComputedStyle(element).overflowY),
  );
  const [longest] = lists.sort((one, other) => other.scrollHeight - one.scrollHeight);
  if (longest) longest.scrollTop = longest.scrollHeight;
}
