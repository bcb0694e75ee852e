/*
 * Fetches the user's passes for one sport, day and cohort and shows them in a row, or a button to
 * get a player if the answer asks for that. The answer lands in info, from which render picks one
 * of three results: nothing, the invitation or the row. A change in the number of the user's
 * passes, or the resale of a card in the row, requests the data again. The handlers lead on to the
 * player search, a player's pass page and the full collection.
 */
import { observableRef, reaction } from 'mobx';
import { observer } from 'mobx-react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Api } from '@/api/Api';
import type { Day } from '@/api/records/common';
import type { BoostControlInfo } from '@/api/records/passes';
import { ActivityEntities, type SportTypes } from '@/constants/SharedConstants';
import { AuthStore } from '@/core/accounts/AuthStore';
import { ContentRegistrationEnabled } from '@/core/screens/ContentRegistrationEnabled';
import { FetchEnabled, type FetchHandlers } from '@/core/screens/FetchEnabled';
import { ScreenComponent } from '@/core/screens/ScreenComponent';
import { UserPassStore } from '@/models/cards/UserPassStore';
import { ModalStore } from '@/navigation/modals/ModalStore';
import { Navigation } from '@/navigation/Navigation';
import { CompactEntityCardDisplay } from '@/shared/cards/CompactEntityCardDisplay';
import { sectionStyles } from '@/shared/contentDisplay/sectionStyles';
import { IconTextButton } from '@/ui/buttons/IconTextButton';
import { PrimaryButton } from '@/ui/buttons/PrimaryButton';
import { HorizontalScrollView } from '@/ui/lists/HorizontalScrollView';
import { ContentDisplayHeader } from '@/ui/text/ContentDisplayHeader';
import { StyleConstants } from '@/ui/theme/StyleConstants';

interface HomeBoostControlProps {
  sport: SportTypes;
  day: Day;
  cohort: number;
  style?: StyleProp<ViewStyle>;
}

/** The user's passes that count on the day, or an invitation to get one. Home does without it if it fails. */
@ContentRegistrationEnabled
@FetchEnabled
@observer
export class HomeBoostControl extends ScreenComponent<HomeBoostControlProps> {
  /**
   * Starts with an empty list, so userPasses can be read before any answer has come.
   */
  @observableRef private accessor info: BoostControlInfo = { userPasses: [] };
  private stopFollowing?: () => void;

  readonly Fetch = { Default: () => Api.Home.GetBoostControlInfo(this.props) };

  readonly HandleFetch: FetchHandlers<HomeBoostControl> = {
    Default: (info) => {
      const registrationId = this.ContentRegistrationId;
      // The passes go through UserPassStore under this component's registration id, and what it
      // returns replaces the raw list; the other fields are kept as they came.
      this.info = { ...info, userPasses: UserPassStore.Process({ items: info.userPasses, registrationId }) };
    },
  };

  override componentDidMount() {
    // A pass may also come or go on another screen.
    this.stopFollowing = reaction(
      () => AuthStore.Passes.length,
      () => this.Request(),
    );
  }

  override componentWillUnmount() {
    // Without this the reaction would outlive the component and go on sending requests for it.
    this.stopFollowing?.();
  }

  private readonly handleGetPlayer = async () => {
    const { sport } = this.props;
    const { playerId } = await ModalStore.Modals.PlayerSearch({ sport, includeNoOneOption: false });
    // A search that is closed without a choice leads nowhere.
    if (!playerId) return;
    Navigation.UserPassEntity.Push({ entityType: ActivityEntities.Player, entityId: playerId, sport });
  };

  private readonly openCollection = () => {
    // The first pass supplies the sport, season and entity type for the collection. The list must
    // not be empty here; the row that offers this handler is drawn only when it has passes.
    const [{ sport, season, entityType, seasonDisplay }] = this.info.userPasses;
    const cohort = String(this.props.cohort);
    Navigation.PassCollectionCards.Push({ sport, season, cohort, entityType, seasonDisplay });
  };

  override render() {
    const { userPasses, shouldUpsell, numMore, header } = this.info;
    // Before the first answer nothing is drawn, so that the initial empty info is not taken for a
    // result.
    if (!this.HasFetched.Default) return null;
    if (shouldUpsell) {
      return (
        <View style={[styles.section, this.props.style]}>
          <ContentDisplayHeader header="Today's players" style={sectionStyles.header} />
          <PrimaryButton
            text="Get player"
            isTertiary
            onPress={() => void this.handleGetPlayer()}
            style={styles.upsell}
          />
        </View>
      );
    }
    // A failed request hides the row even if info still holds the passes of an earlier answer.
    if (userPasses.length === 0 || this.FetchFailed.Default) return null;
    // The header link and the button at the end of the row both need a numMore above 0; with 3 the
    // button reads "3 more". The button uses a ternary because a plain && would hand the number 0
    // to the view as a child.
    return (
      <View style={[styles.section, this.props.style]}>
        <ContentDisplayHeader
          header={header}
          onViewMore={numMore ? this.openCollection : undefined}
          style={sectionStyles.header}
        />
        <HorizontalScrollView contentContainerStyle={styles.row}>
          {userPasses.map((pass) => (
            <CompactEntityCardDisplay
              key={pass.id}
              card={pass}
              isUltraCompact
              isUserPass
              onResold={() => this.Request()}
            />
          ))}
          {numMore ? <IconTextButton text={`${numMore} more`} onPress={this.openCollection} /> : null}
        </HorizontalScrollView>
      </View>
    );
  }
}

const { ScreenPadding } = StyleConstants;

const styles = StyleSheet.create({
  section: { marginTop: 32 },
  upsell: { marginHorizontal: ScreenPadding },
  row: { alignItems: 'center', paddingHorizontal: ScreenPadding, gap: 8 },
});
