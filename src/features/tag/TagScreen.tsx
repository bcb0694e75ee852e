/*
 * Loads a tag and its count, then shows the header over the tabs, or a short text if there is no
 * such tag. The fetch handler fills `tag` and `count` and passes the tag on to the bell and the
 * tag store. The request, the header and the tabs share one `subject`, so they agree on the tag
 * and the sport.
 */
import { observable, observableRef } from 'mobx';
import { observer } from 'mobx-react';
import { StyleSheet } from 'react-native';
import { Api } from '@/api/Api';
import { RequestError } from '@/api/RequestError';
import type { TagRecord } from '@/api/records/stats';
import { FetchEnabled, type FetchHandlers } from '@/core/screens/FetchEnabled';
import { ScreenComponent } from '@/core/screens/ScreenComponent';
import { HomeStore } from '@/core/stores/HomeStore';
import { TagStore } from '@/models/sports/TagStore';
import type { ScreenProps } from '@/navigation/ScreenProps';
import { FollowBell } from '@/shared/entities/FollowBell';
import { Loaded } from '@/ui/feedback/Loaded';
import { TabScreenWrapper } from '@/ui/tabs/TabScreenWrapper';
import { KivoText } from '@/ui/text/KivoText';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { TagScreenHeader } from './TagScreenHeader';
import { TagTabs } from './TagTabs';

/** That there is no such tag is an answer; any other failure is worth another try. */
function nullIfMissing(error: unknown) {
  // Null ends up as "Tag not found"; rethrowing keeps other failures from being shown as that.
  if (error instanceof RequestError && error.statusCode === 404) return null;
  throw error;
}

/** One tag of one sport, over whatever carries it. */
@FetchEnabled
@observer
export class TagScreen extends ScreenComponent<ScreenProps<'Tag'>> {
  @observableRef private accessor tag: TagRecord | null = null;
  @observable private accessor count: number | undefined;
  private readonly bell = new FollowBell();
  /**
   * Fixed when the screen is created: without a sport in the route it keeps the one `HomeStore`
   * had then, even if that changes later.
   */
  private readonly subject = {
    tagId: this.props.route.params.tagId,
    sport: this.props.route.params.sport ?? HomeStore.Sport,
  };

  Fetch = { Default: () => Api.Tag.GetDisplayInfo(this.subject).catch(nullIfMissing) };

  HandleFetch: FetchHandlers<TagScreen> = {
    Default: (answer) => {
      // A null answer clears both fields. The bell is told of the null too, while the store only
      // gets a real tag.
      this.tag = answer?.tag ?? null;
      this.count = answer?.count;
      this.bell.Take(this.tag);
      if (this.tag) TagStore.AddTag(this.tag);
    },
  };

  override render() {
    // Read here and not in the callback, so that this observer tracks them whenever `Loaded` runs
    // it.
    const { tag, count, bell, subject } = this;
    return (
      <Loaded load={this.Load()}>
        {() =>
          tag ? (
            <TabScreenWrapper tabsComponent={TagTabs} tag={tag} {...subject}>
              <TagScreenHeader tag={tag} count={count} bell={bell} {...subject} />
            </TabScreenWrapper>
          ) : (
            <KivoText color="secondary" style={styles.missing}>
              Tag not found
            </KivoText>
          )
        }
      </Loaded>
    );
  }
}

const styles = StyleSheet.create({ missing: { padding: StyleConstants.ScreenPadding } });
