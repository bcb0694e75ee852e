import type { ReactElement } from 'react';

export interface WebPageProps {
  /** An http or https address. */
  url: string;
  backgroundColor: string;
  /** Lets the page take payments. */
  enableApplePay?: boolean;
  /** Lies over the page until it has loaded. */
  loadingView: ReactElement;
  /** Lies over a page that cannot be loaded. A browser has its own in the page's place. */
  renderFailure(retry: () => void): ReactElement;
}
