const StorageKey = 'outdatedBuild';

/** The scripts that the page came with: their names change with every build. */
const build = () =>
  [...document.querySelectorAll<HTMLScriptElement>('body > script')].map(({ src }) => src).join();

/** What an earlier page was restarted to get rid of. */
let formerBuild: string | undefined;

export const restartApp = () => window.location.reload();

/**
 * For a page that can't load one of its files, as the host may have deleted them with a former build. False while the
 * host does not answer, and after a restart that has brought the same build: it must not go on for ever.
 */
export async function canRestartHelp(): Promise<boolean> {
  try {
    formerBuild ??= sessionStorage.getItem(StorageKey) ?? '';
    if (formerBuild === build() || !(await fetch('/', { cache: 'no-store' })).ok) return false;
    sessionStorage.setItem(StorageKey, build());
    return true;
  } catch {
    return false;
  }
}

/** In any field, also of a screen that lies under others: a restart would lose it. */
export const hasTypedText = () =>
  [...document.querySelectorAll<HTMLInputElement>('textarea, input:not([type=checkbox])')].some(
    ({ value }) => value.trim() !== '',
  );

/** A page keeps its address, and shows the same again. */
export const hasRestarted = async () => false;
