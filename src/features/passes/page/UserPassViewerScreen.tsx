/*
 * Fetches the pass named by the route's params and feeds the answer to a PassPage, which the
 * content component draws. A reload goes through the same handler and refills that same page
 * object.
 */
import { observer } from 'mobx-react';
import { Api } from '@/api/Api';
import { FetchEnabled, type FetchHandlers } from '@/core/screens/FetchEnabled';
import { ScreenComponent } from '@/core/screens/ScreenComponent';
import type { ScreenProps } from '@/navigation/ScreenProps';
import { Loaded } from '@/ui/feedback/Loaded';
import { PassPage } from './PassPage';
import { UserPassScreenContent } from './UserPassScreenContent';

/** One pass, whoever holds it. */
@FetchEnabled
@observer
export class UserPassViewerScreen extends ScreenComponent<ScreenProps<'UserPassViewer'>> {
  /**
   * Has to stay above HandleFetch: fields are set in order, and that one reads page.show while the
   * screen is being constructed.
   */
  private readonly page = new PassPage();

  readonly Fetch = { Default: () => Api.UserPass.GetUserPassById(this.props.route.params) };

  readonly HandleFetch: FetchHandlers<UserPassViewerScreen> = { Default: this.page.show };

  /**
   * An arrow function, so it keeps its screen when the content calls it as a plain callback.
   */
  private readonly reload = () => this.Request('Default', { isReset: true });

  override render() {
    const { navigation } = this.props;
    return (
      <Loaded load={this.Load()}>
        {() => <UserPassScreenContent page={this.page} navigation={navigation} onReload={this.reload} />}
      </Loaded>
    );
  }
}
