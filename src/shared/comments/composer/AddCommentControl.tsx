/*
 * Puts together the comment composer: the typing count, the reply and edit banners, the group
 * strip with the emoji control, and the text field. A CommentDraft holds the text and does the
 * sending; it asks for its target through a function over the observed props, so text already
 * begun follows a change of group. The field hands itself over through a callback, and its focus
 * decides which controls are drawn. A host drives the rest through methods such as onReplyTo and
 * onEdit, which change the draft first and then move the focus into the field.
 */
import { action, actionBound, computed, observable, observableRef, reaction, when } from 'mobx';
import { Observer, observer } from 'mobx-react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { Id } from '@/api/records/common';
import { AppConfig } from '@/core/AppConfig';
import { ObservedComponent } from '@/core/screens/ObservedComponent';
import { HapticFeedbackTools } from '@/core/tools/HapticFeedbackTools';
import type { CommentModel } from '@/models/fans/CommentModel';
import { readFirst } from '@/platform/input/readingOrder';
import { keepsFocus } from '@/platform/input/textFields';
import { CommentEmojiControl } from '@/shared/emojis/CommentEmojiControl';
import type { ChosenEmoji } from '@/shared/emojis/EmojiSelectorButton';
import { AnimationTools } from '@/ui/AnimationTools';
import { KeyboardSpacer } from '@/ui/inputs/KeyboardSpacer';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { ThemeStore } from '@/ui/theme/ThemeStore';
import { CommentActionIndicator } from './CommentActionIndicator';
import { CommentDraft, type DraftTarget } from './CommentDraft';
import { CommentGroupSelector, type CommentGroupSelectorProps } from './CommentGroupSelector';
import { CommentInput } from './CommentInput';
import type { ContentInput } from './ContentInput';
import { type TypingCount, TypingCounts } from './TypingCounts';
import { TypingIndicator } from './TypingIndicator';

interface AddCommentControlProps
  extends DraftTarget,
    Pick<CommentGroupSelectorProps, 'groupUnseenInfo' | 'ephemeralKeys'> {
  /** Without it the group cannot be changed here. */
  onGroupChange?: (groupId: Id) => void;
  /**
   * Asks for focus once, on mounting; a later change of this prop has no effect.
   */
  autoFocus?: boolean;
  /**
   * Read on mounting only, to start the replay of typing counts.
   */
  isReplay?: boolean;
  onCloseWhenEmpty?: () => void;
  style?: StyleProp<ViewStyle>;
}

/** The composer under comments. Its host tells it through a reference what to answer or edit, and who is typing. */
@observer
export class AddCommentControl extends ObservedComponent<AddCommentControlProps> {
  /**
   * Replaced as a whole when the group changes while the field is empty, hence observed by
   * reference: the render then follows the new draft.
   */
  @observableRef private accessor draft = new CommentDraft(() => this.observedProps).resume();
  private readonly typingCounts = new TypingCounts();
  /**
   * Null until the field has mounted. It has to be observable, since focus() waits for it and
   * isFocused is derived from it.
   */
  @observableRef private accessor input: ContentInput | null = null;
  /** The strip was opened from the chip, before any writing. */
  @observable private accessor showGroupSelector = false;
  /** The strip was unfolded while writing. */
  @observable private accessor groupsManuallyOpened = false;
  /**
   * Set at the first focus and not reset, so that on the web the controls stay after the field
   * loses focus.
   */
  @observable private accessor hasBeenFocused = false;
  private stopFollowingFocus?: () => void;

  @computed get isFocused() {
    return this.input?.isFocused ?? false;
  }

  @computed get inlineInfo() {
    return this.input?.inlineInfo ?? null;
  }

  /**
   * Whether the writing controls are due. On native they come and go with the focus; on the web
   * one focus is enough to keep them.
   */
  @computed private get isActive() {
    return this.isFocused || (AppConfig.IsWeb && this.hasBeenFocused);
  }

  /**
   * In a thread the choice is withheld even if the host passes onGroupChange, because replies go
   * to the parent's group.
   */
  private get offersGroups() {
    return Boolean(this.observedProps.onGroupChange && !this.observedProps.commentId);
  }

  override componentDidMount() {
    this.draft.open();
    // A reaction does not run for the initial value, so mounting alone starts no animation and
    // changes no state.
    this.stopFollowingFocus = reaction(() => this.isFocused, this.handleFocusChange);
    if (this.props.autoFocus) void this.focus();
    if (this.props.isReplay) this.typingCounts.startReplay();
  }

  override componentWillUnmount() {
    this.stopFollowingFocus?.();
    this.typingCounts.stop();
    // Closing also takes the edit mark off a comment row that is still being edited.
    this.draft.close();
  }

  /** What has been begun goes along to another group; else what was left for that one is there. */
  @action override componentDidUpdate({ groupId }: AddCommentControlProps) {
    // Text already written, an edit's included, keeps the present draft, which will read the new
    // groupId when it sends. Only an empty draft is exchanged for what was left in the new group.
    if (groupId === this.props.groupId || this.draft.text) return;
    this.draft = this.draft.resume();
    this.draft.open();
  }

  /**
   * May be called before the field exists: the promise then stays pending until the field has
   * mounted. A given text replaces what is in the draft, and as it goes through setText rather
   * than type, it is not reported as typing.
   */
  async focus(text = '') {
    await when(() => this.input !== null);
    this.input?.focus();
    if (text) this.draft.setText(text);
  }

  onReplyTo(comment: CommentModel) {
    HapticFeedbackTools.LightImpact();
    this.draft.replyTo(comment);
    // The reply target is set at once, the focus asked for a frame later.
    requestAnimationFrame(() => this.focus());
  }

  async onEdit(comment: CommentModel) {
    // startEdit answers false if the text could not be loaded, was empty, or another edit was
    // asked for meanwhile; the focus then stays where it is.
    if (await this.draft.startEdit(comment)) await this.focus();
  }

  typing(count: TypingCount) {
    this.typingCounts.report(count);
  }

  /** Without a group, the counts of all. */
  onClearTyping(groupId?: Id | null) {
    this.typingCounts.clear(groupId);
  }

  chooseSuggestion(addition: string) {
    this.input?.chooseSuggestion(addition);
  }

  /**
   * An arrow field keeps its identity between renders, and the action wrapper lets the field's
   * callback change observable state.
   */
  private setInput = action((input: ContentInput | null) => {
    this.input = input;
  });

  @actionBound private handleFocusChange(isFocused: boolean) {
    AnimationTools.LayoutDefault();
    if (isFocused) this.hasBeenFocused = true;
    else this.showGroupSelector = false;
  }

  @actionBound private handleToggleGroup() {
    HapticFeedbackTools.LightImpact();
    AnimationTools.LayoutDefault();
    this.showGroupSelector = !this.showGroupSelector;
  }

  /**
   * While writing, each tap on a group flips the strip. Folded, it shows the selected group alone,
   * so the first tap unfolds it and reports the id it already had; the second picks a group and
   * folds it again. Before any writing the flag is left alone and the tap just chooses.
   */
  @actionBound private handleGroupChange(groupId: Id) {
    if (this.isActive) {
      AnimationTools.LayoutDefault();
      this.groupsManuallyOpened = !this.groupsManuallyOpened;
    }
    this.props.onGroupChange?.(groupId);
  }

  private handleAddEmoji = ({ emoji }: ChosenEmoji) => {
    // Without an emoji nothing is inserted, but the field still gets the focus back.
    if (emoji) this.input?.addEmoji(emoji);
    this.input?.focus();
  };

  private handleSubmit = () => {
    // The field is notified only after a send that went through; after a refusal or failure it is
    // left as it is.
    void this.draft.submit().then((isSent) => isSent && this.input?.nonce());
  };

  /**
   * Runs inside its own Observer, so a changed count redraws the indicator and not the composer.
   */
  private renderTyping = () => {
    const count = this.typingCounts.numUsersTyping;
    return count > 0 ? <TypingIndicator count={count} style={styles.typing} /> : null;
  };

  /**
   * During a send the clear handler is withheld, which removes the close button: the target of a
   * request under way cannot be dropped.
   */
  private renderBanner(type: 'reply' | 'edit', comment: CommentModel | null, onClear: () => void) {
    if (!comment) return null;
    const { content, user, replyNum } = comment;
    return (
      <CommentActionIndicator
        type={type}
        content={content}
        user={user}
        replyNum={replyNum}
        onClear={this.draft.isSendingComment ? undefined : onClear}
      />
    );
  }

  /**
   * Chooses between strip and emojis. With groups on offer, writing shows the selected group
   * beside the emojis; unfolding the strip gives it the whole row and hides them. In a thread
   * there is no strip, so the emojis show whenever the composer is active and not locked.
   */
  private renderControls() {
    const { groupId, groupUnseenInfo, ephemeralKeys } = this.props;
    const { isActive, offersGroups, draft } = this;
    const isCollapsed = isActive && !this.groupsManuallyOpened;
    const showsGroups = offersGroups && (isActive || this.showGroupSelector);
    const showsEmojis = isActive && (isCollapsed || !offersGroups) && !draft.isDisabled;
    // Without this the empty row would still take up its height of 40.
    if (!showsGroups && !showsEmojis) return null;
    return (
      // What is being sent stays as it is, and in its group.
      <View style={[styles.controls, draft.isSendingComment && styles.waiting]} {...keepsFocus}>
        {showsGroups && (
          <CommentGroupSelector
            groupId={groupId}
            groupUnseenInfo={groupUnseenInfo}
            ephemeralKeys={ephemeralKeys}
            isCollapsed={isCollapsed}
            style={isCollapsed && styles.collapsedGroups}
            onGroupChange={this.handleGroupChange}
          />
        )}
        {showsEmojis && (
          <CommentEmojiControl
            isSpacedLeft={!offersGroups}
            style={styles.emojis}
            onAddEmoji={this.handleAddEmoji}
          />
        )}
      </View>
    );
  }

  /**
   * A locked draft shows an empty field, so that the placeholder with the reason is visible, while
   * draft.text is kept. The group is passed to the field only while inactive; once active, the
   * strip shows it instead.
   */
  private renderInput = () => {
    const { groupId, groupUnseenInfo, onCloseWhenEmpty } = this.observedProps;
    const { draft } = this;
    return (
      <CommentInput
        value={draft.isDisabled ? '' : draft.text}
        placeholder={draft.placeholder}
        isDisabled={draft.isDisabled}
        isLoading={draft.isSendingComment}
        slowmodeSeconds={draft.slowmodeSeconds}
        selectedGroupId={this.offersGroups && !this.isActive ? groupId : null}
        areGroupsUnseen={Object.values(groupUnseenInfo ?? {}).some(Boolean)}
        onToggleGroup={this.handleToggleGroup}
        onGetInputRef={this.setInput}
        onChangeText={draft.type}
        onSubmit={this.handleSubmit}
        onCloseWhenEmpty={onCloseWhenEmpty}
      />
    );
  };

  // The field and the typing count are observed apart: a key press draws nothing but the input row.
  override render() {
    const { draft } = this;
    return (
      <View style={[styles.composer, this.props.style]}>
        <Observer>{this.renderTyping}</Observer>
        <View style={[styles.body, ThemeStore.Backgrounds.Background, ThemeStore.Borders.Gray0]}>
          {this.renderBanner('reply', draft.replyingToComment, draft.clearReply)}
          {this.renderBanner('edit', draft.editingComment, draft.clearEdit)}
          {this.renderControls()}
          <Observer>{this.renderInput}</Observer>
          <KeyboardSpacer useTextInputBuffer />
        </View>
      </View>
    );
  }
}

/**
 * The typing indicator is placed absolutely above the body, so its coming and going moves nothing
 * else.
 */
const styles = StyleSheet.create({
  // Above the suggestions.
  composer: { zIndex: 2, ...readFirst },
  body: { borderTopWidth: 1 },
  typing: { position: 'absolute', top: -32, alignSelf: 'center', borderRadius: 12 },
  controls: { ...StyleConstants.Row, height: 40, paddingTop: 4 },
  waiting: { pointerEvents: 'none' },
  collapsedGroups: { flexGrow: 0, flexShrink: 0 },
  emojis: { flex: 1, marginTop: 4 },
});
