import { actionBound, computed, computedStruct, observable } from 'mobx';
import { observer } from 'mobx-react';
import { createRef } from 'react';
import { Platform, type TextInputSelectionChangeEvent } from 'react-native';
import type { Emoji } from '@/constants/Emojis';
import { InlineTriggers } from '@/constants/SharedConstants';
import { AppConfig } from '@/core/AppConfig';
import { PlatformInfo } from '@/core/PlatformInfo';
import { ObservedComponent } from '@/core/screens/ObservedComponent';
import { KivoInput, type KivoInputProps } from '@/ui/inputs/KivoInput';
import { getActiveInfo, getInlineInfo, insertSuggestion, type TextSuggestion } from './inlineText';

type Passed =
  | 'onChangeText'
  | 'placeholder'
  | 'isDisabled'
  | 'autoFocus'
  | 'keyboardType'
  | 'returnKeyType'
  | 'textAlignVertical'
  | 'disableAutoCorrect'
  | 'onKeyPress'
  | 'style'
  | 'inputStyle'
  | 'children';

export interface ContentInputProps extends Pick<KivoInputProps, Passed> {
  value: string;
}

/** A phone's keyboard may still correct the word that a suggestion has just replaced. */
const AutoCorrectMs = 50;

/** The field for comments, messages and captions. It follows the caret, and writes mentions and emojis there. */
@observer
export class ContentInput extends ObservedComponent<ContentInputProps> {
  @observable accessor isFocused = false;
  @observable private accessor caret = this.props.value.length;
  @observable private accessor fieldNonce = 1;
  private readonly field = createRef<KivoInput>();
  /** The last change that came from here; with a caret if the field has yet to be told of it. */
  private written: { text: string; caret?: number } | null = null;
  private rewriteTimer: ReturnType<typeof setTimeout> | undefined;

  @computed private get activeInfo() {
    return getActiveInfo(this.observedProps.value, this.caret);
  }

  @computedStruct get inlineInfo() {
    return getInlineInfo(this.activeInfo?.word);
  }

  override componentDidUpdate(previous: ContentInputProps) {
    const { value } = this.props;
    if (value === previous.value) return;
    // A text that the owner put in is continued at its end.
    const caret = value === this.written?.text ? this.written.caret : value.length;
    this.written = null;
    if (caret !== undefined) this.placeCaret(caret);
  }

  override componentWillUnmount() {
    clearTimeout(this.rewriteTimer);
  }

  focus() {
    this.field.current?.focus();
  }

  /** Replaces the word before the caret. */
  chooseSuggestion(addition: string) {
    if (!this.activeInfo || this.props.isDisabled) return;
    const { word, index } = this.activeInfo;
    const change = insertSuggestion({ text: this.props.value, index, addition, prev: word.length });
    this.write(change);
    clearTimeout(this.rewriteTimer);
    this.rewriteTimer = setTimeout(() => {
      // In a browser a second write could only undo what was typed since.
      if (Platform.OS !== 'web') this.write(change);
      this.focus();
    }, AutoCorrectMs);
  }

  addEmoji({ name }: Pick<Emoji, 'name'>) {
    const addition = `${InlineTriggers.Emoji}${name}`;
    this.write(insertSuggestion({ text: this.props.value, index: this.caret, addition }));
  }

  addTextSuggestion(suggestion: TextSuggestion) {
    return insertSuggestion(suggestion).text;
  }

  /** A fresh field takes the place of this one, without its caret, its focus and its history. */
  @actionBound nonce() {
    clearTimeout(this.rewriteTimer);
    this.fieldNonce += 1;
    this.caret = 0;
    this.isFocused = false;
  }

  private write(change: { text: string; caret: number }) {
    if (this.props.isDisabled) return;
    if (change.text === this.props.value) this.placeCaret(change.caret);
    else this.written = change;
    this.props.onChangeText(change.text);
  }

  @actionBound private placeCaret(caret: number) {
    this.caret = caret;
    this.field.current?.placeCaret(caret);
  }

  private handleChangeText = (text: string) => {
    this.written = { text };
    this.props.onChangeText(text);
  };

  @actionBound private handleSelectionChange({ nativeEvent }: TextInputSelectionChangeEvent) {
    this.caret = nativeEvent.selection.start;
  }

  @actionBound private handleFocus() {
    this.isFocused = true;
  }

  @actionBound private handleBlur() {
    this.isFocused = false;
  }

  override render() {
    const { keyboardType = PlatformInfo.IsIOS ? 'twitter' : 'default', onKeyPress, ...passed } = this.props;
    return (
      <KivoInput
        key={this.fieldNonce}
        {...passed}
        ref={this.field}
        multiline
        keyboardType={keyboardType}
        clearButtonMode="never"
        textContentType="none"
        autoComplete="off"
        importantForAutofill="no"
        onKeyPress={AppConfig.IsWeb ? onKeyPress : undefined}
        onChangeText={this.handleChangeText}
        onSelectionChange={this.handleSelectionChange}
        onFocus={this.handleFocus}
        onBlur={this.handleBlur}
      />
    );
  }
}
