/*
 * Lays out the body of a pass page: the header, then the card or the control for getting one, then
 * the upsell and the holders. The pass and its info live in the PassPage that the caller owns, and
 * only the id of a card still flipping is kept here. A mint stores that id and adds the pass to
 * the page, so the card takes the control's place. When its animation ends the settings open, and
 * their result either updates the page or is handled as a resale.
 */
import { observer } from 'mobx-react';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Id } from '@/api/records/common';
import type { UserPassRecord } from '@/api/records/passes';
import { AuthStore } from '@/core/accounts/AuthStore';
import { ModalStore } from '@/navigation/modals/ModalStore';
import { Navigation } from '@/navigation/Navigation';
import type { ScreenProps } from '@/navigation/ScreenProps';
import { UserPassCard } from '@/shared/cards/UserPassCard';
import { AnimationTools } from '@/ui/AnimationTools';
import { ScreenScrollView } from '@/ui/lists/ScreenScrollView';
import { KivoText } from '@/ui/text/KivoText';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { FeatureUpsell } from './FeatureUpsell';
import type { PassPage } from './PassPage';
import { UserPassCurrencyControl } from './UserPassCurrencyControl';
import { UserPassHeader, type UserPassHeaderProps } from './UserPassHeader';
import { UserPassMembers } from './UserPassMembers';

interface UserPassScreenContentProps extends Omit<UserPassHeaderProps, 'info'> {
  page: PassPage;
  navigation: ScreenProps<'UserPassEntity' | 'UserPassViewer'>['navigation'];
  /**
   * Called after a resale when the screen is not in focus and so cannot simply go back.
   */
  onReload: () => unknown;
  /** The user has got the pass, or resold it. */
  onTrade?: () => void;
  animateUpsell?: boolean;
}

/** The pass on view or the way to get one, what passes bring, and who holds one. */
export const UserPassScreenContent = observer(function UserPassScreenContent(
  props: UserPassScreenContentProps,
) {
  const { page, navigation, season, onSeasonChange, onReload, onTrade, animateUpsell } = props;
  const { pass, info } = page;
  // From its mint until its settings open.
  const [flippingId, setFlippingId] = useState<Id | null>(null);
  // The useState call has to stay above this return, since hooks must run in the same order on
  // each render.
  if (!info) return null;
  const { entityType, entityId, sport, count, upsellInfo } = info;
  // Without the first test, a missing pass and a missing user could compare as undefined with
  // undefined and count as own. The result also keys the holders list, so getting or losing an own
  // pass mounts that list anew, with its sort back at the start.
  const isOwn = Boolean(pass?.userId) && pass?.userId === AuthStore.UserId;
  const owner = isOwn ? null : pass?.user;
  // While no pass is on view this compares undefined with null, which is false, so nothing counts
  // as flipping.
  const isFlipping = pass?.id === flippingId;

  // The id is stored along with the new pass so that the card cannot navigate while it turns and
  // has its completion handler in place.
  function handleMint({ pass: minted }: { pass: UserPassRecord }) {
    AnimationTools.LayoutDefault();
    setFlippingId(minted.id);
    page.addMinted(minted);
    onTrade?.();
  }

  // In focus, the screen of the sold pass closes. Out of focus it stays in the stack and reloads,
  // so that the user does not come back to a pass that is gone. The caller hears of the trade
  // either way.
  function handleResold() {
    // Going back would close whatever the user has opened while waiting.
    if (navigation.isFocused()) navigation.goBack();
    else onReload();
    onTrade?.();
  }

  async function openSettings(userPassId: Id) {
    // Cleared before the focus check, so the card becomes navigable and drops its completion
    // handler even when the sheet stays shut.
    setFlippingId(null);
    // Whoever has gone elsewhere meanwhile finds them in the card's menu.
    if (!navigation.isFocused()) return;
    const settings = await ModalStore.Modals.UserPassSettings({ userPassId }, { isGestureDisabled: true });
    // A resale comes first, as there is then no pass left to update. A result with neither field
    // changes nothing.
    if (settings.isResold) handleResold();
    else if (settings.pass) page.update(settings.pass);
  }

  return (
    <ScreenScrollView>
      <View style={styles.page}>
        <UserPassHeader info={info} season={season} onSeasonChange={onSeasonChange} />
        {pass ? (
          <View key={pass.id} style={styles.pass}>
            {owner && (
              <KivoText bold color="secondary">
                <KivoText
                  bold
                  color="primary"
                  role="link"
                  onPress={() => Navigation.User.Push({ userName: owner.userName })}
                >{`@${owner.userName}`}</KivoText>
                {' card'}
              </KivoText>
            )}
            <UserPassCard
              pass={pass}
              canNavigate={!isFlipping}
              onCompleteAnimation={isFlipping ? () => openSettings(pass.id) : undefined}
              onPassUpdated={(change) => page.update(change.pass)}
              onPassResold={handleResold}
            />
          </View>
        ) : (
          <UserPassCurrencyControl
            info={info}
            alert={upsellInfo?.alert}
            animateUpsell={animateUpsell}
            onMint={handleMint}
          />
        )}
        {upsellInfo && <FeatureUpsell upsellInfo={upsellInfo} />}
        <UserPassMembers
          key={isOwn ? 'withpass' : 'default'}
          entityType={entityType}
          entityId={entityId}
          sport={sport}
          count={count}
          season={info.season}
          isClosed={Boolean(info.purchaseDisabledMessage)}
          viewingUserPassId={pass?.id ?? null}
        />
      </View>
    </ScreenScrollView>
  );
});

const styles = StyleSheet.create({
  page: { paddingTop: StyleConstants.ScreenPadding, paddingBottom: 48, gap: 24 },
  pass: { alignItems: 'center', gap: 12 },
});
