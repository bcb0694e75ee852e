/**
 * Runs in the page, and treats it as a browser's translation does: each text gives way to elements with a text of their
 * own, also after a change. Whatever is written into one that has gone is an error, as nobody would see it.
 */
export function translatePage() {
  const lost = new MutationObserver((changes) => {
    for (const { target } of changes) console.error(`Changed after its translation: "${target.textContent}"`);
  });
  const translate = (text: Text) => {
    if (!text.data.trim() || text.parentElement?.closest('font, head, script, style, textarea')) return;
    const translated = document.createElement('font');
    translated.append(document.createElement('font'));
    translated.children[0].append(text.data);
    text.replaceWith(translated);
    lost.observe(text, { characterData: true });
  };
  new MutationObserver(() => {
    const texts: Text[] = [];
    const walker = document.createTreeWalker(document, NodeFilter.SHOW_TEXT);
    while (walker.nextNode()) texts.push(walker.currentNode as Text);
    texts.forEach(translate);
  }).observe(document, { childList: true, characterData: true, subtree: true });
}
