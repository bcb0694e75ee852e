import { notBuiltYet } from '@/core/standIns';
import { EmptyState } from '@/ui/feedback/EmptyState';
import type { TabPageProps } from './TabbedComponent';
import { TabScrollComponent } from './TabScrollComponent';

/** Takes the props of a tab's page that is still to be built, says so, and keeps the header in place as any page. */
export function standInTab<Props extends TabPageProps>(name: string) {
  // biome-ignore lint/correctness/noComponentHookFactories: made once, in the page's file.
  return function StandInTab(props: Props) {
    return (
      <TabScrollComponent {...props}>
        <EmptyState displayPhrase={notBuiltYet(name)} />
      </TabScrollComponent>
    );
  };
}
