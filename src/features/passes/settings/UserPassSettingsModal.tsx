/*
 * Loads a pass by its id and wraps the answer in an editor, which the setting rows, the resell
 * block and the boosting part all work on. The sheet closes in three ways: confirmed with the
 * editor's pass, confirmed as resold, or closed without an answer. While the editor is busy "Done"
 * is disabled, and while a resale runs the back button does nothing.
 */
import { observableRef } from 'mobx';
import { observer } from 'mobx-react';
import { StyleSheet, View } from 'react-native';
import { Api } from '@/api/Api';
import type { Id } from '@/api/records/common';
import type { UserPassRecord } from '@/api/records/passes';
import { VirtualCurrencyLabel } from '@/constants/EntityDisplay';
import { FetchEnabled, type FetchHandlers } from '@/core/screens/FetchEnabled';
import { ScreenComponent } from '@/core/screens/ScreenComponent';
import { MomentTools } from '@/core/tools/MomentTools';
import { Loaded } from '@/ui/feedback/Loaded';
import { ScreenScrollView } from '@/ui/lists/ScreenScrollView';
import type { ModalProps } from '@/ui/modals/ModalProps';
import { TextButtonBar } from '@/ui/modals/TextButtonBar';
import { takeBackButton } from '@/ui/modals/takeBackButton';
import { KivoText } from '@/ui/text/KivoText';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { PassBoosting } from './PassBoosting';
import { PassEditor } from './PassEditor';
import { PassSettingRows } from './PassSettingRows';
import { UserPassResell } from './UserPassResell';

interface UserPassSettingsModalProps extends ModalProps<{ pass?: UserPassRecord; isResold?: boolean }> {
  userPassId: Id;
}

/** All that its owner can do with a pass. "Done" answers with the pass as it is by then. */
@FetchEnabled
@observer
export class UserPassSettingsModal extends ScreenComponent<UserPassSettingsModalProps> {
  /**
   * Made anew by each load that succeeds, so edits held in an earlier editor do not carry over.
   * Null before the first answer.
   */
  @observableRef private accessor editor: PassEditor | null = null;
  /**
   * Set on mounting and called on unmounting, so the back button is held just as long as the sheet
   * is there.
   */
  private releaseBackButton?: () => void;

  readonly Fetch = { Default: () => Api.UserPass.GetUserPassById(this.props) };

  readonly HandleFetch: FetchHandlers<UserPassSettingsModal> = {
    Default: (answer) => {
      this.editor = new PassEditor(answer);
    },
  };

  override componentDidMount() {
    // Once the sheet has gone, nobody would learn that the pass is sold.
    this.releaseBackButton = takeBackButton(this.props.navigation, () => {
      // Before the load has answered there is no editor, the test comes out as not busy, and back
      // closes the sheet. Other work of the editor does not block this way out; a resale alone
      // does.
      if (!this.editor?.resell.IsBusy) this.props.onClose();
    });
  }

  override componentWillUnmount() {
    this.releaseBackButton?.();
  }

  /** It is the only way out of a sheet that can't be swiped, so it works without a pass too. */
  private readonly handleConfirm = () =>
    this.editor ? this.props.onConfirm({ pass: this.editor.pass }) : this.props.onClose();

  /**
   * Carries no pass, so the opener has to look at `isResold` to tell this answer from that of
   * "Done".
   */
  private readonly handleResold = () => this.props.onConfirm({ isResold: true });

  /**
   * The editor comes as an argument, already known to be there, so nothing in here needs a null
   * check for it.
   */
  private renderSettings(editor: PassEditor) {
    // Read from the editor's pass rather than from the loaded answer, so the figures follow the
    // pass that "Done" will return. A missing cost reads as 0, and without `createdAt` the whole
    // line is left out, cost included.
    const { createdAt, cost, boostInfo } = editor.pass;
    const { resellInfo } = editor.info;
    return (
      <ScreenScrollView>
        <View style={styles.settings}>
          <PassSettingRows editor={editor} />
          {resellInfo && (
            <UserPassResell resellInfo={resellInfo} onResell={() => editor.resell(this.handleResold)} />
          )}
          {createdAt ? (
            <KivoText type="timestamp" color="secondary" centered>
              {`Created ${MomentTools.GetReadableTimestamp(createdAt)} for ${cost ?? 0} ${VirtualCurrencyLabel}`}
            </KivoText>
          ) : null}
          {boostInfo && <PassBoosting editor={editor} />}
        </View>
      </ScreenScrollView>
    );
  }

  override render() {
    // With no editor `isDisabled` is undefined, which keeps "Done" usable while loading and after
    // a failed load.
    const { editor } = this;
    return (
      <View style={styles.sheet}>
        <TextButtonBar header="Manage card" isDisabled={editor?.isBusy} onConfirm={this.handleConfirm} />
        <Loaded load={this.Load()}>{() => editor && this.renderSettings(editor)}</Loaded>
      </View>
    );
  }
}

const styles = StyleSheet.create({
  sheet: { flex: 1 },
  settings: { paddingTop: StyleConstants.ScreenPadding, paddingBottom: 48, gap: 20 },
});
