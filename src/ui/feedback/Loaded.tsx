import { observer } from 'mobx-react';
import type { ReactNode } from 'react';
import type { LoadState } from '@/core/screens/LoadState';
import { LoadFailed, type LoadFailedProps } from './LoadFailed';
import { Spinner } from './Spinner';

interface LoadedProps extends LoadFailedProps {
  load: LoadState;
  /** In place of the spinner. */
  placeholder?: ReactNode;
  /** The content or its empty state: drawn only after an answer. */
  children: () => ReactNode;
}

/** A spinner, then the content or the failed view. Content that is there stays when a later request fails. */
export const Loaded = observer(function Loaded({ load, placeholder, children, ...failed }: LoadedProps) {
  if (load.HasLoaded) return children();
  if (load.HasFailed) return <LoadFailed load={load} {...failed} />;
  return placeholder === undefined ? <Spinner useDefaultSpacing /> : placeholder;
});
