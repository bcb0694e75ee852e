/*
 * Shows the ways to share: a play that captures its own picture, links and texts, and the branding
 * marks. `SharedPlay` fetches a play, wraps it in a captured view and offers it to both the
 * interaction row and a share listener. One `ScreenshotTaker` connects the view, the row and the
 * listener's callback. The remaining examples are independent buttons and marks that need no
 * fetch.
 */
import { observableRef } from 'mobx';
import { observer } from 'mobx-react';
import { StyleSheet, View } from 'react-native';
import { Api } from '@/api/Api';
import { ActivityEntities } from '@/constants/SharedConstants';
import { AppConfig } from '@/core/AppConfig';
import { ContentRegistrationEnabled } from '@/core/screens/ContentRegistrationEnabled';
import { FetchEnabled, type FetchHandlers } from '@/core/screens/FetchEnabled';
import { ScreenComponent } from '@/core/screens/ScreenComponent';
import { Sample, Samples, Section } from '@/gallery/Sample';
import type { PlayModel } from '@/models/sports/PlayModel';
import { PlayStore } from '@/models/sports/PlayStore';
import { PlayAvatar } from '@/shared/plays/PlayAvatar';
import { PlayContextDisplay } from '@/shared/plays/PlayContextDisplay';
import { PlayInteractionRow } from '@/shared/plays/PlayInteractionRow';
import { CapturedView } from '@/shared/sharing/CapturedView';
import { ClientContentService } from '@/shared/sharing/ClientContentService';
import { ExternalShareButtons } from '@/shared/sharing/ExternalShareButtons';
import { HiddenScreenshotBranding } from '@/shared/sharing/HiddenScreenshotBranding';
import { ScreenshotBranding } from '@/shared/sharing/ScreenshotBranding';
import { ScreenshotTaker } from '@/shared/sharing/ScreenshotTaker';
import { ShareRequestListener } from '@/shared/sharing/ShareRequestListener';
import { ShareService } from '@/shared/sharing/ShareService';
import { TextButton } from '@/ui/buttons/TextButton';
import { Loaded } from '@/ui/feedback/Loaded';
import { KivoText } from '@/ui/text/KivoText';
import { StyleConstants } from '@/ui/theme/StyleConstants';

/** One of the local backend's. */
const playId = 5001_0005;

/**
 * `SharedPlay` is a class declared further down and so can't be used before its declaration has
 * run. That works here because this body runs at render, after the module has loaded. The menu
 * button and the fetch use the same `playId`, so both concern one play.
 */
export function SharingSamples() {
  return (
    <Samples>
      <Section title="A page that shares itself">
        <Sample label="by its row, or by its menu (with more in it for admin)" isWide>
          <SharedPlay />
          <TextButton text="Open the menu" onPress={() => ClientContentService.OpenPlayMenu({ playId })} />
        </Sample>
      </Section>
      <Section title="Links and texts">
        <Sample label="a link alone">
          <TextButton text="Share an album" onPress={() => ShareService.ShareAlbum({ albumId: 1 })} />
        </Sample>
        <Sample label="an invitation" isWide>
          <ExternalShareButtons url={`${AppConfig.Url}/u/mara`} />
        </Sample>
        <Sample label="a text" isWide>
          <ExternalShareButtons
            message="MARA2025"
            copyButtonText="Copy code"
            copySuccessMessage="Code copied"
          />
        </Sample>
      </Section>
      <Section title="Branding">
        <Sample label="usual">
          <ScreenshotBranding />
        </Sample>
        <Sample label="small">
          <ScreenshotBranding type="label" color="secondary" />
        </Sample>
        <Sample label="under its cover">
          <View style={styles.cover}>
            <HiddenScreenshotBranding />
          </View>
        </Sample>
      </Section>
    </Samples>
  );
}

/**
 * Loads the play, then draws it as a view that can be pictured and shared. Its taker lives as long
 * as the instance, so a re-render keeps the one the view was given.
 */
@ContentRegistrationEnabled
@FetchEnabled
@observer
class SharedPlay extends ScreenComponent {
  /**
   * Null until the response is handled, which the render method has to allow for.
   */
  @observableRef accessor play: PlayModel | null = null;

  /**
   * The captured view and the code that asks for a picture must share this instance, since a
   * second taker would know nothing of the view.
   */
  private readonly taker = new ScreenshotTaker();

  Fetch = { Default: () => Api.Play.GetPlay({ playId }) };

  HandleFetch: FetchHandlers<SharedPlay> = {
    // The store works on lists, so the single play goes in as a list of one and the first result
    // is taken out. The emoji usages of the same response are handed over in that call.
    Default: ({ play, emojiUsages }) => {
      const registrationId = this.ContentRegistrationId;
      [this.play] = PlayStore.Process({ registrationId, items: [play], emojiUsages });
    },
  };

  /**
   * Takes the play as an argument, so the code here needs no null checks. The row receives
   * `taker.Take` as a bare function, so `Take` must work without being called on its object.
   * Branding is switched on through `isScreenshotting`, for the time a picture is being taken.
   */
  private renderPlay(play: PlayModel) {
    const { taker } = this;
    // The picture is awaited first because the share call needs its result. If taking it fails,
    // the promise rejects and `SharePlay` is not called.
    const share = async () => ShareService.SharePlay({ play, screenshotInfo: await taker.Take() });
    return (
      <CapturedView taker={taker} style={styles.play} testID="sharedPlay">
        <ShareRequestListener entityType={ActivityEntities.Play} entityId={play.id} onShare={share} />
        <View style={[StyleConstants.Row, styles.line]}>
          <PlayAvatar player={play.primaryPlayer} team={play.team} sport={play.sport} canNavigate />
          <View style={styles.texts}>
            <PlayContextDisplay play={play} canNavigate />
            <KivoText type="heading4" bold numberOfLines={2}>
              {play.label}
            </KivoText>
          </View>
        </View>
        <PlayInteractionRow
          play={play}
          showVault
          showComments={false}
          showBranding={taker.isScreenshotting}
          onRetrieveScreenshot={taker.Take}
        />
      </CapturedView>
    );
  }

  override render() {
    // The check on `play` covers a call made before the handler has stored anything; nothing is
    // drawn then.
    return <Loaded load={this.Load()}>{() => this.play && this.renderPlay(this.play)}</Loaded>;
  }
}

/**
 * The negative margin cancels a screen padding of the same size, so the play spans the full width,
 * and the item padding then insets its content.
 */
const styles = StyleSheet.create({
  play: { ...StyleConstants.ItemPadding, marginHorizontal: -StyleConstants.ScreenPadding, gap: 8 },
  line: { gap: 12 },
  texts: { flex: 1, gap: 4 },
  cover: { width: 120, height: 22 },
});
