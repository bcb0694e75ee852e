/*
 * Loads a pass with the backgrounds it may have, shows the pressed one on a preview card and saves
 * it when asked. The fetch fills the customization, a press sets the chosen background, and
 * rendering derives both the preview and the selection from these two. Nothing reaches the server
 * before "Update", whose success hands the new source to the opener. Closing by "Cancel" simply
 * drops the choice.
 */
import { actionBound, observableRef } from 'mobx';
import { observer } from 'mobx-react';
import { StyleSheet, View } from 'react-native';
import { Api } from '@/api/Api';
import type { Id, MediaSource } from '@/api/records/common';
import type { PassBackground, PassCustomization } from '@/api/records/passes';
import { FetchEnabled, type FetchHandlers } from '@/core/screens/FetchEnabled';
import { ScreenComponent } from '@/core/screens/ScreenComponent';
import { send } from '@/core/screens/send';
import { WindowStore } from '@/core/stores/WindowStore';
import { CompactEntityCardDisplay } from '@/shared/cards/CompactEntityCardDisplay';
import { KivoTouchable } from '@/ui/buttons/KivoTouchable';
import { PrimaryButton } from '@/ui/buttons/PrimaryButton';
import { Loaded } from '@/ui/feedback/Loaded';
import { SelectedIcon } from '@/ui/icons/SelectedIcon';
import { KivoImage } from '@/ui/images/KivoImage';
import { ScreenScrollView } from '@/ui/lists/ScreenScrollView';
import type { ModalProps } from '@/ui/modals/ModalProps';
import { TextButtonBar } from '@/ui/modals/TextButtonBar';
import { KivoText } from '@/ui/text/KivoText';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { ThemeStore } from '@/ui/theme/ThemeStore';

/**
 * The opener gets the picture's source, while the server is sent the background's key.
 */
interface UserPassCustomizationModalProps extends ModalProps<{ backgroundSource: MediaSource }> {
  userPassId: Id;
}

/** Lets the owner try backgrounds on a pass, and keep one. */
@FetchEnabled
@observer
export class UserPassCustomizationModal extends ScreenComponent<UserPassCustomizationModalProps> {
  /**
   * Null until the load has answered; the sheet then has no choices to render.
   */
  @observableRef private accessor customization: PassCustomization | null = null;
  /**
   * Null until an option is pressed. The loaded pass is never changed by a press, so it stays the
   * measure of whether there is anything to save.
   */
  @observableRef private accessor chosen: PassBackground | null = null;

  /**
   * The props are read when the load runs, not when this field is set.
   */
  readonly Fetch = { Default: () => Api.UserPass.GetUserPassCustomizationInfo(this.props) };

  readonly HandleFetch: FetchHandlers<UserPassCustomizationModal> = {
    Default: (customization) => {
      this.customization = customization;
    },
  };

  @actionBound private choose(background: PassBackground) {
    this.chosen = background;
  }

  /**
   * An arrow function in a field keeps `this` when the button is given the bare reference.
   */
  private readonly handleSubmit = async () => {
    const { userPassId, onConfirm } = this.props;
    // Narrows the type as well as guarding: without a choice there is no key to send.
    if (!this.chosen) return;
    // Another one may be pressed while this one is being saved.
    const { key: backgroundKey, source: backgroundSource } = this.chosen;
    // A falsy answer leaves the sheet open with the choice intact, so "Update" can be pressed
    // again. `onConfirm` must stay behind this check, or the opener would show a background that
    // was not saved.
    const answer = await send(Api.UserPass.UpdateUserPassCustomizationInfo({ userPassId, backgroundKey }));
    if (answer) onConfirm({ backgroundSource });
  };

  /**
   * The default list stands in for undefined alone; it gives a count of 0 and no pictures.
   */
  private renderChoice({ pass, backgroundInstructions, backgroundOptions = [] }: PassCustomization) {
    // The one value that preview, selection and button depend on. For a pass with source A,
    // pressing B previews and marks B and enables "Update"; pressing A again makes the sources
    // equal and disables it, although `chosen` is still set.
    const backgroundSource = this.chosen?.source ?? pass.backgroundSource;
    const size = { width: WindowStore.UltraCompactCardWidth, height: WindowStore.UltraCompactCardHeight };
    // In a low window the preview scrolls away with the options, leaving them room. Otherwise it
    // stands above the scroll view and remains in sight while backgrounds are tried.
    const { IsLow } = WindowStore;
    // The pass is copied with the source replaced, so the card shows the choice while the record
    // keeps its saved background.
    const preview = (
      <CompactEntityCardDisplay
        card={{ ...pass, backgroundSource }}
        isUserPass
        canNavigate={false}
        style={styles.preview}
      />
    );
    return (
      <>
        {!IsLow && preview}
        <ScreenScrollView>
          {IsLow && preview}
          <View style={styles.heading}>
            <KivoText bold color="secondary">
              Backgrounds
              <KivoText normal color="secondary">{` (${backgroundOptions.length})`}</KivoText>
            </KivoText>
            {backgroundInstructions ? (
              <KivoText type="label" color="secondary" numberOfLines={null}>
                {backgroundInstructions}
              </KivoText>
            ) : null}
          </View>
          <View style={styles.options}>
            {backgroundOptions.map((option, place) => (
              <KivoTouchable
                key={option.id}
                aria-label={`Background ${place + 1}`}
                aria-selected={option.source === backgroundSource}
                hitSlop={null}
                onPress={() => this.choose(option)}
              >
                <KivoImage source={option.source} {...size} style={styles.picture} />
                {option.source === backgroundSource && <SelectedIcon />}
              </KivoTouchable>
            ))}
          </View>
        </ScreenScrollView>
        <View style={[styles.bar, { borderColor: ThemeStore.Colors.Gray0 }]}>
          <PrimaryButton
            text="Update"
            isDisabled={backgroundSource === pass.backgroundSource}
            onPress={this.handleSubmit}
          />
        </View>
      </>
    );
  }

  override render() {
    // Held in a local so that the null check inside the callback narrows the value passed on.
    const { customization } = this;
    return (
      <View style={[styles.sheet, WindowStore.BottomInsetPaddingWithBuffer]}>
        <TextButtonBar header="Customize" confirmText="Cancel" onConfirm={this.props.onClose} />
        <Loaded load={this.Load()}>{() => customization && this.renderChoice(customization)}</Loaded>
      </View>
    );
  }
}

const { ScreenPadding, BorderRadius } = StyleConstants;

const styles = StyleSheet.create({
  sheet: { flex: 1 },
  preview: { alignSelf: 'center', marginVertical: ScreenPadding },
  heading: { paddingHorizontal: ScreenPadding, gap: 2 },
  options: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', paddingVertical: 12, gap: 4 },
  picture: { borderRadius: BorderRadius, overflow: 'hidden' },
  bar: { paddingHorizontal: ScreenPadding, paddingTop: 12, borderTopWidth: 1 },
});
