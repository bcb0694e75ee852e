/*
 * Loads one saved answer by the id in the route and shows it with reactions, an impression count,
 * its host and its comments. The reply is turned into a model by IntelliSearchStore, and later
 * socket messages update that same model. The answer view and the comments wrapper are reached
 * through refs, since sharing and focusing are things that they do themselves. The decorators
 * supply the loading, the socket and the registration id that the fields below rely on.
 */
import { action, observableRef } from 'mobx';
import { observer } from 'mobx-react';
import { createRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { Api } from '@/api/Api';
import type { SocketHandlers, SocketParams } from '@/api/sockets/SocketProtocol';
import { ActivityEntities, SocketTypes } from '@/constants/SharedConstants';
import { AppConfig } from '@/core/AppConfig';
import { ContentRegistrationEnabled } from '@/core/screens/ContentRegistrationEnabled';
import { IntelliSearchSocketManager } from '@/core/screens/ContentSocketManagers';
import { FetchEnabled, type FetchHandlers } from '@/core/screens/FetchEnabled';
import { ScreenComponent } from '@/core/screens/ScreenComponent';
import { SocketEnabled } from '@/core/screens/SocketEnabled';
import type { IntelliSearchModel } from '@/models/fans/IntelliSearchModel';
import { IntelliSearchStore } from '@/models/fans/IntelliSearchStore';
import type { ScreenProps } from '@/navigation/ScreenProps';
import { EntityCommentsWrapper } from '@/shared/comments/section/EntityCommentsWrapper';
import { InteractionRow } from '@/shared/emojis/InteractionRow';
import { UserNameAvatarDisplay } from '@/shared/people/UserNameAvatarDisplay';
import { Loaded } from '@/ui/feedback/Loaded';
import { ImpressionCount } from '@/ui/text/ImpressionCount';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { ThemeStore } from '@/ui/theme/ThemeStore';
import { IntelliSearchResults } from './IntelliSearchResults';
import { IntelliSearchService } from './IntelliSearchService';

/** A saved answer under its question, with what people have made of it. */
@SocketEnabled(SocketTypes.IntelliSearch, IntelliSearchSocketManager)
@FetchEnabled
@ContentRegistrationEnabled
@observer
export class IntelliSearchResultScreen extends ScreenComponent<ScreenProps<'IntelliSearch'>> {
  /**
   * Null until the first reply has been handled. Just the reference is tracked here, so updates
   * inside the model have to be observable in the model itself.
   */
  @observableRef private accessor search: IntelliSearchModel | null = null;
  /**
   * The emoji now flying over the answer, or null when none is.
   */
  @observableRef private accessor flashEmojiId: string | null = null;

  /**
   * Read once when the screen is created. The request, the comments and the emoji lookup all use
   * it, so they stay on the same answer.
   */
  private readonly searchId = this.props.route.params.searchId;
  private readonly display = createRef<IntelliSearchResults>();
  private readonly comments = createRef<EntityCommentsWrapper>();

  /**
   * An empty reply is turned into an error, so the load fails instead of succeeding with nothing
   * to show. The single answer is wrapped in a list because that is the shape Process gets below.
   */
  Fetch = {
    Default: async () => {
      const { search, emojiUsages } = await Api.Explore.GetIntelliSearch({ searchId: this.searchId });
      if (!search) throw new Error('The reply holds no answer');
      return { items: [search], emojiUsages };
    },
  };

  /**
   * Process gives back a list, of which the first entry is the model for the one answer sent in.
   * The registration id ties the content to this screen.
   */
  HandleFetch: FetchHandlers<IntelliSearchResultScreen> = {
    Default: (reply) => {
      [this.search] = IntelliSearchStore.Process({ ...reply, registrationId: this.ContentRegistrationId });
    },
  };

  get Params(): SocketParams<'IntelliSearch'> {
    return this.props.route.params;
  }

  /**
   * Changes the model in place instead of replacing it. A message that comes before the first
   * reply finds no model and is dropped.
   */
  SocketHandlers: SocketHandlers<'IntelliSearch'> = {
    IntelliSearchUpdated: ({ intelliSearch }) => this.search?.update(intelliSearch),
  };

  /**
   * Arrow functions in fields keep this and stay the same between renders, so they can be handed
   * down as props. A refresh repeats the Default request and goes through the same handler.
   */
  private readonly refresh = () => this.Request('Default', { isRefresh: true });
  private readonly focusComments = () => this.comments.current?.focus();
  /**
   * The answer view owns the screenshot taker, so the share button of the interaction row reaches
   * it through the ref.
   */
  private readonly share = () => this.display.current?.share();
  private readonly endFlash = () => this.flash(null);

  /**
   * Wrapped as an action because it also runs after an await, where a change would otherwise fall
   * outside any MobX action.
   */
  private readonly flash = action((emojiId: string | null) => {
    this.flashEmojiId = emojiId;
  });

  /**
   * The emoji flies just when the toggle resolves to something truthy, so the flash waits for the
   * service. Before the answer has loaded, a press does nothing.
   */
  private readonly toggleEmoji = async ({ emojiId }: { emojiId: string }) => {
    const { search: intelliSearch } = this;
    if (intelliSearch && (await IntelliSearchService.ToggleEmoji({ emojiId, intelliSearch })))
      this.flash(emojiId);
  };

  /**
   * The answer is drawn inside the comments wrapper, hence no scroll view of its own. Its share
   * button is hidden because the interaction row below offers one, except in the web app, where
   * onShare is undefined. The question is shown here, as the screen's content starts with it.
   */
  private renderAnswer(search: IntelliSearchModel) {
    return (
      <>
        <View style={[styles.answer, ThemeStore.ItemBorderedStyle]}>
          <IntelliSearchResults
            ref={this.display}
            query={search.query}
            contents={search.contents}
            searchId={this.searchId}
            flashEmojiId={this.flashEmojiId}
            onFlashEmojiComplete={this.endFlash}
            useScrollView={false}
            hideShareButton
            hideFeedback
            showQueryText
          />
        </View>
        <View style={styles.metadata}>
          <InteractionRow
            content={search}
            sport={search.sport}
            commentCount={search.commentCount}
            activeEmojiId={IntelliSearchStore.emojiUsages[this.searchId]}
            onAddComment={this.focusComments}
            onToggleEmoji={this.toggleEmoji}
            onShare={AppConfig.IsWeb ? undefined : this.share}
            isPadded
            style={styles.reactions}
          />
          <View style={styles.origin}>
            <ImpressionCount
              impressionCount={search.impressionCount}
              timestamp={search.createdAt}
              showImpressionCount
            />
            {search.host && <UserNameAvatarDisplay user={search.host} isClickable />}
          </View>
        </View>
      </>
    );
  }

  /**
   * Loaded calls the function for its content, so the answer is looked up at that moment. The
   * check for search also narrows its type, since the field can be null.
   */
  override render() {
    const { navigation, route } = this.props;
    return (
      <Loaded load={this.Load()}>
        {() =>
          this.search && (
            <EntityCommentsWrapper
              ref={this.comments}
              entityType={ActivityEntities.IntelliSearch}
              entityId={this.searchId}
              content={this.search}
              params={route.params}
              onRefresh={this.refresh}
              navigation={navigation}
            >
              {this.renderAnswer(this.search)}
            </EntityCommentsWrapper>
          )
        }
      </Loaded>
    );
  }
}

/**
 * The metadata lies above the answer, and within it the reactions lie above the origin line, so
 * anything that opens out of the reaction row is not covered by what follows it.
 */
const styles = StyleSheet.create({
  answer: { zIndex: 2 },
  metadata: { zIndex: 3 },
  reactions: { zIndex: 10 },
  origin: {
    ...StyleConstants.Row,
    justifyContent: 'space-between',
    gap: 12,
    paddingHorizontal: StyleConstants.ScreenPadding,
    paddingBottom: 8,
  },
});
