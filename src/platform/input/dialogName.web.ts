import { lowerCase, upperFirst } from 'es-toolkit';
import { type RefObject, useLayoutEffect } from 'react';
import type { ViewInstance } from 'react-native';
import { elementOf } from '@/platform/views/elementOf';

/** Calls a dialog by its title, which may come later than the dialog. One without is called by its modal's name. */
export function useDialogName(ref: RefObject<ViewInstance | null>, name?: string) {
  useLayoutEffect(() => {
    const dialog = elementOf(ref.current);
    if (!name || !dialog) return;
    const followTitle = () => {
      const title = dialog.querySelector('h1')?.textContent;
      dialog.setAttribute('aria-label', title || upperFirst(lowerCase(name.replace(/Modal$/, ''))));
    };
    followTitle();
    const observer = new MutationObserver(followTitle);
    observer.observe(dialog, { childList: true, characterData: true, subtree: true });
    return () => observer.disconnect();
  }, [ref, name]);
}
