/*
 * Loads the referral dashboard and renders it in two sections, the programme with its shareable
 * code and the list of people referred. One request fills one observable field, and both sections
 * read their part of it. Each section falls back to an empty object, so a part absent from the
 * answer leaves gaps and doesn't throw.
 */
import { observableRef } from 'mobx';
import { observer } from 'mobx-react';
import { StyleSheet, View } from 'react-native';
import { Api } from '@/api/Api';
import type { ReferralDashboard } from '@/api/records/users';
import { FetchEnabled, type FetchHandlers } from '@/core/screens/FetchEnabled';
import { ScreenComponent } from '@/core/screens/ScreenComponent';
import { ProductStore } from '@/core/stores/ProductStore';
import { ExternalShareButtons } from '@/shared/sharing/ExternalShareButtons';
import { LabelBadge } from '@/ui/badges/LabelBadge';
import { ProgressBar } from '@/ui/charts/ProgressBar';
import { Loaded } from '@/ui/feedback/Loaded';
import { ScreenScrollView } from '@/ui/lists/ScreenScrollView';
import { KivoText } from '@/ui/text/KivoText';
import { KivoTextHeader } from '@/ui/text/KivoTextHeader';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { ThemeStore } from '@/ui/theme/ThemeStore';
import { UserReferralDashboardItem } from './UserReferralDashboardItem';

/** The user's code for inviting friends, and who has joined with it. Nearly all its words are the server's. */
@FetchEnabled
@observer
export class ReferralsScreen extends ScreenComponent {
  /**
   * Null until the first answer is handled. It is observed by reference and must be replaced as a
   * whole for the screen to redraw.
   */
  @observableRef accessor info: ReferralDashboard | null = null;

  Fetch = { Default: () => Api.User.GetReferralDashboard() };

  /**
   * The answer wraps the dashboard in an info property, which is unpacked here. The store is told
   * after the data has been kept, so opening the screen is not enough: an answer has to have been
   * handled.
   */
  HandleFetch: FetchHandlers<ReferralsScreen> = {
    Default: ({ info }) => {
      this.info = info;
      ProductStore.SetHasReferralsUpsold();
    },
  };

  /**
   * Each field is optional. Texts from the two lists double as React keys, so a text should not
   * occur twice within its list. A missing completed count draws the bar from 0, while the total
   * is passed on as it is.
   */
  private renderProgramme() {
    const { descriptions, code, infoToShare, details, remainingDisplay, available, completed } =
      this.info?.detailInfo ?? {};
    // The prepared text is preferred and the bare code is the fallback, also when the text is
    // empty. With neither there is nothing to send, and the share buttons are left out.
    const message = infoToShare || code;
    return (
      <View style={styles.programme}>
        <KivoTextHeader style={styles.instructions}>Instructions</KivoTextHeader>
        {descriptions?.map((text) => (
          <KivoText key={text} type="heading4" numberOfLines={null}>
            {text}
          </KivoText>
        ))}
        <View style={styles.code}>
          <LabelBadge text="CODE" color="onPrimary" background={ThemeStore.Backgrounds.Primary} />
          <KivoText type="heading2" bold>
            {code}
          </KivoText>
        </View>
        {message ? <ExternalShareButtons message={message} copySuccessMessage="Code copied" /> : null}
        {details?.map((text) => (
          <KivoText key={text} type="timestamp" color="secondary" numberOfLines={null}>
            {text}
          </KivoText>
        ))}
        <View style={styles.progress}>
          <KivoText bold>{remainingDisplay}</KivoText>
          <ProgressBar fillValue={completed ?? 0} total={available} />
        </View>
      </View>
    );
  }

  /**
   * A missing list and an empty one are treated alike: both show the empty text under the heading.
   * Rows are keyed by the referred user's id, which has to be unique in the list.
   */
  private renderReferrals() {
    const { description, emptyText, referrals } = this.info?.referralInfo ?? {};
    return (
      <View style={styles.referrals}>
        <View style={styles.heading}>
          <KivoTextHeader>Your referrals</KivoTextHeader>
          <KivoText type="label" color="secondary" numberOfLines={null}>
            {description}
          </KivoText>
        </View>
        {!referrals?.length && (
          <KivoText numberOfLines={null} style={styles.empty}>
            {emptyText}
          </KivoText>
        )}
        {referrals?.map((referral) => (
          <UserReferralDashboardItem key={referral.referredUserId} referral={referral} />
        ))}
      </View>
    );
  }

  /**
   * The sections are built in a callback given to the loading wrapper, while the scroll view
   * stands outside it and is there from the start.
   */
  override render() {
    return (
      <ScreenScrollView contentContainerStyle={styles.page}>
        <Loaded load={this.Load()}>
          {() => (
            <>
              {this.renderProgramme()}
              {this.renderReferrals()}
            </>
          )}
        </Loaded>
      </ScreenScrollView>
    );
  }
}

/**
 * The page may grow to the height of the viewport, which gives the loading state the full screen
 * to sit in. The negative margin draws the instructions heading closer to the text below it than
 * the gap of 12 would.
 */
const styles = StyleSheet.create({
  page: { flexGrow: 1, padding: StyleConstants.ScreenPadding, paddingBottom: 48 },
  programme: { gap: 12 },
  instructions: { marginBottom: -4 },
  code: { alignItems: 'flex-start', gap: 2, marginVertical: 4 },
  progress: { gap: 6 },
  referrals: { marginTop: 28, gap: 8 },
  heading: { gap: 3 },
  empty: { marginTop: 8 },
});
