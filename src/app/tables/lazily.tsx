import { createElement, type ReactNode, useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import type { AnyComponent } from '@/navigation/AnyComponent';
import type { PropsOf } from '@/navigation/PropsOf';
import { canRestartHelp, hasTypedText, restartApp } from '@/platform/app/restart';
import { TextButton } from '@/ui/buttons/TextButton';
import { AppErrorButton } from '@/ui/feedback/AppErrorButton';
import { LoadFailed } from '@/ui/feedback/LoadFailed';
import { Spinner } from '@/ui/feedback/Spinner';
import type { ModalProps } from '@/ui/modals/ModalProps';
import { StyleConstants } from '@/ui/theme/StyleConstants';

/**
 * Its props are looked up only when they are asked for. Otherwise the table's type would need that of every modal,
 * and a modal that opens another would need the table's.
 */
type Lazy<Module, Name extends keyof Module> = (props: PropsOf<Module[Name]>) => ReactNode;

type Status = 'loading' | 'failed' | 'outdated' | 'loaded';

const OutdatedMessage = 'Kivo has been updated. A restart loses what you have typed.';

const Waiting = () => <Spinner useDefaultSpacing />;

/**
 * A component of a feature, which loads when the first of them is drawn. `load` imports the feature's `index.ts` and
 * no single file: with every such entry, the bundler splits what they share into more files.
 */
export function lazily<Module, Name extends keyof Module>(
  load: () => Promise<Module>,
  name: Name,
  Placeholder: AnyComponent = Waiting,
): Lazy<Module, Name> {
  // Not React's `lazy`, which keeps a failure for good.
  let feature: Module | undefined;
  let hasFailed = false;
  /** The one under way: the rows of a list fail together, which counts once. */
  let attempt: Promise<Status> | undefined;

  async function tryToLoad(): Promise<Status> {
    try {
      feature = await load();
      return 'loaded';
    } catch {
      const isOutdated = hasFailed && (await canRestartHelp());
      hasFailed = true;
      if (!isOutdated) return 'failed';
      if (hasTypedText()) return 'outdated';
      restartApp();
      return 'loading';
    } finally {
      attempt = undefined;
    }
  }

  return function Lazily(props) {
    const [status, setStatus] = useState<Status>(feature ? 'loaded' : 'loading');
    useEffect(() => {
      if (status !== 'loading') return;
      attempt ??= tryToLoad();
      attempt.then(setStatus);
    }, [status]);

    if (status === 'loading') return createElement(Placeholder, props as object);
    if (status === 'loaded') return createElement(feature?.[name] as AnyComponent, props as object);
    // Some modals cannot be swiped away, and their own way out has not arrived.
    const { onClose } = props as Partial<ModalProps>;
    return (
      <>
        {status === 'outdated' ? (
          <AppErrorButton message={OutdatedMessage} style={styles.outdated} />
        ) : (
          <LoadFailed load={{ Retry: () => setStatus('loading') }} />
        )}
        {onClose && (
          <TextButton text="Close" color="secondary" onPress={() => onClose()} style={styles.close} />
        )}
      </>
    );
  };
}

const styles = StyleSheet.create({
  outdated: { flexGrow: 1, padding: StyleConstants.ScreenPadding },
  close: { alignSelf: 'center', marginBottom: StyleConstants.ScreenPadding },
});
