/*
 * Lays out a page shared by single markets and futures groups, and ties together refreshing,
 * sharing and the user's positions. The caller loads the card's record and renders the card; the
 * page gives it the screenshot state and a callback to run after an order. The kind of subject is
 * told by whether it has a `marketId`, and that choice decides both how it is shared and which
 * entity share requests are matched with.
 */
import { observer } from 'mobx-react';
import { type ReactNode, useReducer, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import type { RuleSection } from '@/api/records/predictions';
import { ActivityEntities } from '@/constants/SharedConstants';
import type { LoadState } from '@/core/screens/LoadState';
import { MarketRulesSection } from '@/features/markets/MarketRulesSection';
import { type PositionSubject, UserPositionSection } from '@/features/markets/positions/UserPositionSection';
import { CapturedView } from '@/shared/sharing/CapturedView';
import { ScreenshotBranding } from '@/shared/sharing/ScreenshotBranding';
import { useScreenshotTaker } from '@/shared/sharing/ScreenshotTaker';
import { ShareRequestListener } from '@/shared/sharing/ShareRequestListener';
import { ShareService } from '@/shared/sharing/ShareService';
import { Loaded } from '@/ui/feedback/Loaded';
import { ScreenScrollView } from '@/ui/lists/ScreenScrollView';
import { StyleConstants } from '@/ui/theme/StyleConstants';

interface MarketPageProps {
  subject: PositionSubject;
  /** Of the card's record. */
  load: LoadState;
  ruleSections?: readonly RuleSection[];
  /**
   * Has to reload only the card's record, since the page reloads the positions itself.
   */
  onRefresh: () => unknown;
  /**
   * The card must call `onOrder` once an order is done, or the positions below it stay as they
   * were.
   */
  renderCard: (page: { isScreenshotting: boolean; onOrder: () => void }) => ReactNode;
}

/** The page of a market or of a group of futures: its card, its rules, and what the user holds in it. */
export const MarketPage = observer(function MarketPage(props: MarketPageProps) {
  const { subject, load, ruleSections, onRefresh, renderCard } = props;
  const taker = useScreenshotTaker();
  // Null until the record has loaded and the section is mounted, so a refresh before then reaches
  // only the caller.
  const positions = useRef<UserPositionSection>(null);
  // The number serves as the section's key. After an order it goes from 1 to 2, so React drops the
  // old section and mounts a new one that starts from scratch.
  const [positionNonce, onOrder] = useReducer((nonce: number) => nonce + 1, 1);
  const { isScreenshotting } = taker;

  const refresh = () => {
    onRefresh();
    positions.current?.Reload();
  };

  const share = async () => {
    // The picture must be finished before the share starts, because its info is passed along with
    // the subject.
    const screenshotInfo = await taker.Take();
    if ('marketId' in subject) ShareService.SharePredictionMarket({ ...subject, screenshotInfo });
    else ShareService.SharePredictionFutures({ futuresId: subject.futuresGroupId, screenshotInfo });
  };

  // The same test as in `share`, so the listener and the share itself speak of the same subject.
  const entity =
    'marketId' in subject
      ? { entityType: ActivityEntities.PredictionMarket, entityId: subject.marketId }
      : { entityType: ActivityEntities.PredictionFutures, entityId: subject.futuresGroupId };

  // The listener stands outside the loaded content, so it is mounted from the start and is given
  // the load state. The branding is inside the captured view and is rendered only while a
  // screenshot is being taken.
  return (
    <ScreenScrollView onRefresh={refresh} contentContainerStyle={styles.page}>
      <Loaded load={load}>
        {() => (
          <>
            <CapturedView taker={taker}>
              {renderCard({ isScreenshotting, onOrder })}
              {isScreenshotting && <ScreenshotBranding style={styles.branding} />}
            </CapturedView>
            {/* Only hidden, or every share would load the positions again. */}
            <View style={isScreenshotting && styles.hidden}>
              <MarketRulesSection variant="detail" sections={ruleSections} />
              <UserPositionSection key={positionNonce} ref={positions} {...subject} />
            </View>
          </>
        )}
      </Loaded>
      <ShareRequestListener {...entity} load={load} onShare={share} />
    </ScreenScrollView>
  );
});

const styles = StyleSheet.create({
  page: { paddingBottom: 48 },
  branding: { alignSelf: 'flex-end', ...StyleConstants.ItemPadding },
  hidden: { display: 'none' },
});
