/*
 * Loads the thing a link points at and shows it as a card, with a placeholder of the same frame
 * while it loads. The type picks one entry of `EmbedKinds`, and its steps run in turn: `Fetch`
 * asks for the reply, `HandleFetch` keeps what `take` finds in it, and `render` hands that to
 * `draw`. A request refused with a 4xx status becomes an empty reply, so it ends in the "not
 * found" frame and not as a failed load.
 */
import { observable, observableRef } from 'mobx';
import { observer } from 'mobx-react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { RequestError } from '@/api/RequestError';
import type { Id } from '@/api/records/common';
import { SportTypes } from '@/constants/SharedConstants';
import { ContentRegistrationEnabled } from '@/core/screens/ContentRegistrationEnabled';
import { FetchEnabled, type FetchHandlers } from '@/core/screens/FetchEnabled';
import { ScreenComponent } from '@/core/screens/ScreenComponent';
import { WindowStore } from '@/core/stores/WindowStore';
import { invariant } from '@/core/tools/invariant';
import { Loaded } from '@/ui/feedback/Loaded';
import { KivoText } from '@/ui/text/KivoText';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { ThemeStore } from '@/ui/theme/ThemeStore';
import type { EmbeddableType, EmbedParams } from './ClientContentTools';
import { EmbedKinds } from './embedKinds';
import { centredCard, LoadingCard } from './LoadingCard';

interface RichContentEmbedProps {
  params?: EmbedParams;
  // Each of these replaces the field of `params`.
  type?: EmbeddableType;
  id?: Id;
  sport?: SportTypes;
  isInMessage?: boolean;
  isCompact?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** Tells the cards that also stand in feeds and on pages that they are embedded. */
const AsEmbed = {
  detail: 'day',
  canNavigate: true,
  navigateViewOnly: true,
  isGameCompact: true,
  hideAvatar: true,
  hideTimestamp: true,
  hideDetailInfo: true,
  isEmbed: true,
} as const;

/** What is gone or private is an answer. Any other failure says nothing about it, and is worth another try. */
function nothingIfRefused(error: unknown) {
  // An error that is not a `RequestError` has no status here, so it falls through to the throw.
  const status = error instanceof RequestError ? error.statusCode : undefined;
  // A 404 gives an empty reply, in which `take` finds nothing; a 500 is thrown on.
  if (status && status >= 400 && status < 500) return {};
  throw error;
}

/** The card of what a link points at. It loads once: key it by what it shows. */
@FetchEnabled
@ContentRegistrationEnabled
@observer
export class RichContentEmbed extends ScreenComponent<RichContentEmbedProps> {
  @observableRef accessor content: unknown = null;
  /** Only a newer app can show it. */
  @observable accessor updatedRequired = false;

  /**
   * Picked once, when the component is built. A later change of type in the props would not change
   * it, which is one reason for the key.
   */
  private readonly kind = kindOf(this.props);

  Fetch = {
    Default: async () => {
      // A prop wins over the field of `params`, but only undefined falls back: a null is kept as
      // it is.
      const { params, id = params?.id, sport = params?.sport ?? SportTypes.General } = this.props;
      invariant(id, 'An embed needs an id');
      // `id` and `sport` come after the spread so that the resolved values replace those of
      // `params`. `nestedId` and `contestType` pass through it untouched.
      return this.kind.fetch({ ...params, id, sport }).catch(nothingIfRefused);
    },
  };

  HandleFetch: FetchHandlers<RichContentEmbed> = {
    Default: (reply) => {
      // May be null or undefined, which `render` shows as a message.
      this.content = this.kind.take(reply, this.ContentRegistrationId);
      this.updatedRequired = 'updatedRequired' in reply && Boolean(reply.updatedRequired);
    },
  };

  override render() {
    const { isInMessage, isCompact, style } = this.props;
    const { content, updatedRequired, kind } = this;
    const width = isInMessage && WindowStore.WidthMessageStyle;
    const border = [styles.border, isInMessage ? ThemeStore.Borders.Gray1 : ThemeStore.Borders.Gray0];
    // The caller's style stands last, so it overrides the frame.
    const emptyFrame = [centredCard, border, width, style];
    // A frameless kind leaves out the message width, which would here override the width in its
    // own size. In the drawn card the width stands before the size, so there the size wins anyway.
    const loading = <LoadingCard style={[border, kind.size, !kind.isFrameless && width, style]} />;

    return (
      <Loaded load={this.Load()} placeholder={loading} style={[emptyFrame, styles.failed]}>
        {() =>
          content ? (
            kind.draw(content, {
              ...AsEmbed,
              isCompact,
              style: [width, kind.size, !kind.isFrameless && border, style],
            })
          ) : (
            <View style={emptyFrame}>
              <KivoText color="secondary">
                {updatedRequired ? 'Update app to view content' : 'Content not found'}
              </KivoText>
            </View>
          )
        }
      </Loaded>
    );
  }
}

/**
 * `nestedType` wins even over a `type` given as a prop: a type of `Game` with a nested type of
 * `momentum` gives the momentum card.
 */
function kindOf({ params, type = params?.type }: RichContentEmbedProps) {
  const name = params?.nestedType ?? type;
  invariant(name, 'An embed needs a type');
  return EmbedKinds[name];
}

const styles = StyleSheet.create({
  border: { borderWidth: 1, borderRadius: StyleConstants.BorderRadius },
  failed: { flexGrow: 0, padding: 12, gap: 8 },
});
