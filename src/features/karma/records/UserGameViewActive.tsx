/*
 * Fetches what the server says about a person's game watching in one sport and lays it out in
 * blocks: the total, the streaks and any further sections. The answer is stored in info, and the
 * render passes it to renderInfo once it is there. Block and Figure are the shared pieces, so that
 * streaks and sections look alike.
 */
import { observableRef } from 'mobx';
import { observer } from 'mobx-react';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Api } from '@/api/Api';
import type { GameViewsActiveInfo } from '@/api/records/achievements';
import { FetchEnabled, type FetchHandlers } from '@/core/screens/FetchEnabled';
import { ScreenComponent } from '@/core/screens/ScreenComponent';
import { WindowStore } from '@/core/stores/WindowStore';
import { ScrollView } from '@/platform/scrolling/ScrollView';
import { Loaded } from '@/ui/feedback/Loaded';
import { KivoImage } from '@/ui/images/KivoImage';
import { TeamImage } from '@/ui/images/TeamImage';
import { KivoText } from '@/ui/text/KivoText';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import type { UserSportProps } from './UserSportProps';

const { ScreenPadding } = StyleConstants;
/**
 * Used both in the entry style and in the width sum of renderInfo; the two have to agree, or lines
 * would wrap too early.
 */
const EntryMargin = 10;

/**
 * Without children, or with an empty array, the empty text takes the place of the entries.
 */
function Block({ header, empty, children }: { header: string; empty?: string; children?: ReactNode[] }) {
  return (
    <View style={styles.block}>
      <KivoText type="heading5" color="secondary" bold>
        {header}
      </KivoText>
      {children?.length ? (
        <View style={styles.entries}>{children}</View>
      ) : (
        <KivoText type="flair" color="secondary">
          {empty}
        </KivoText>
      )}
    </View>
  );
}

function Figure({ value, label }: { value: string; label?: string }) {
  return (
    <>
      <KivoText type="heading3" bold>
        {value}
      </KivoText>
      {label ? (
        <KivoText type="label" color="secondary">
          {label}
        </KivoText>
      ) : null}
    </>
  );
}

function renderInfo(info: GameViewsActiveInfo) {
  const { Width } = WindowStore;
  // Shares the width inside the padding among the items and takes off each one's two margins. If
  // Width were 390 and ScreenPadding 16, three items would get 358 / 3 - 20, rounded down to 99;
  // with margins they take 357 of the 358, so the line holds.
  const itemWidth = (itemsInRow: number) =>
    Math.floor((Width - 2 * ScreenPadding) / itemsInRow - 2 * EntryMargin);
  // A streak's picture is sized from a fifth of the window: a width of 390 gives 78 - 28 = 50.
  // Section items are keyed by label, or by position when they have none, so labels within a
  // section should differ.
  return (
    <ScrollView contentContainerStyle={styles.content}>
      <View style={styles.block}>
        <KivoText type="heading5" color="secondary" bold>
          {info.viewsHeader}
        </KivoText>
        <View style={styles.total}>
          <KivoText type="heading2" bold>
            {info.viewsDisplay}
          </KivoText>
          {info.nextMilestoneDisplay ? (
            <KivoText type="label" color="secondary">
              {info.nextMilestoneDisplay}
            </KivoText>
          ) : null}
        </View>
      </View>
      <Block header={info.streakHeader} empty={info.emptyStreakDisplay}>
        {info.streakInfoDisplays?.map(({ team, display }) => (
          <View key={team.id} style={styles.entry}>
            <TeamImage team={team} size={Math.floor(Width / 5) - 28} style={styles.picture} />
            <Figure value={display} />
          </View>
        ))}
      </Block>
      {info.additionalSections?.map(({ header, items, itemsInRow, emptyDisplay }) => (
        <Block key={header} header={header} empty={emptyDisplay}>
          {items?.map(({ avatar, value, label }, index) => (
            <View key={label || index} style={[styles.entry, { width: itemWidth(itemsInRow) }]}>
              {avatar ? <KivoImage source={avatar} size={40} style={styles.picture} /> : null}
              <Figure value={value} label={label} />
            </View>
          ))}
        </Block>
      ))}
    </ScrollView>
  );
}

/** A person's streaks and milestones of watching, in the server's words. */
@FetchEnabled
@observer
export class UserGameViewActive extends ScreenComponent<UserSportProps> {
  /**
   * Null until the first answer has been handled.
   */
  @observableRef private accessor info: GameViewsActiveInfo | null = null;

  Fetch = {
    Default: () => Api.User.GetGameViewsActiveInfo({ userId: this.props.user.id, sport: this.props.sport }),
  };

  /**
   * The key Default matches the one in Fetch, pairing the request with the handler of its answer.
   */
  HandleFetch: FetchHandlers<UserGameViewActive> = {
    Default: ({ viewsActiveInfo }) => {
      this.info = viewsActiveInfo;
    },
  };

  override render() {
    // The check on info keeps renderInfo from being called with null.
    return <Loaded load={this.Load()}>{() => this.info && renderInfo(this.info)}</Loaded>;
  }
}

/**
 * Entries stretch over the block's full width, so they can wrap into centred lines although the
 * block centres its other children.
 */
const styles = StyleSheet.create({
  content: { padding: ScreenPadding, paddingBottom: 48, gap: 20 },
  block: { alignItems: 'center', gap: 10 },
  total: { alignItems: 'center' },
  entries: { alignSelf: 'stretch', flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center' },
  entry: { alignItems: 'center', marginBottom: 12, marginHorizontal: EntryMargin },
  picture: { marginBottom: 4 },
});
