/*
 * Loads the summary of a bracket by the id in its document node and draws a button and a context
 * line from it. Fetch declares the request, HandleFetch stores its answer, and Load in render
 * gives Loaded the state to wait on. A press opens the selector modal, and a confirmed result is
 * merged into the stored summary, so a new champion shows without another request.
 */
import { observableRef, runInAction } from 'mobx';
import { observer } from 'mobx-react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Api } from '@/api/Api';
import { FetchEnabled, type FetchHandlers } from '@/core/screens/FetchEnabled';
import { ScreenComponent } from '@/core/screens/ScreenComponent';
import { ModalStore } from '@/navigation/modals/ModalStore';
import type { NodeProps } from '@/shared/richText/richContentSlots';
import { KivoTouchable } from '@/ui/buttons/KivoTouchable';
import { Loaded } from '@/ui/feedback/Loaded';
import { KivoText } from '@/ui/text/KivoText';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { ThemeStore } from '@/ui/theme/ThemeStore';
import { BracketContext } from './BracketContext';
import { BracketEntityName } from './BracketEntityName';

interface BracketProps extends NodeProps<'Bracket'> {
  style?: StyleProp<ViewStyle>;
}

/**
 * Derived from the request itself, so it follows any change to the answer's type.
 */
type Summary = Awaited<ReturnType<typeof Api.Bracket.GetBracketById>>;

/** A bracket in a document: a button with the user's champion, which opens the whole of it. */
@FetchEnabled
@observer
export class Bracket extends ScreenComponent<BracketProps> {
  /**
   * Only replacing the whole summary is observed, not a change inside it. That is why open builds
   * a new object instead of assigning to a field.
   */
  @observableRef private accessor summary: Summary | null = null;

  Fetch = { Default: () => Api.Bracket.GetBracketById({ id: this.props.node.bracketId }) };

  /**
   * Paired with Fetch by key: the answer to Default there arrives in Default here.
   */
  HandleFetch: FetchHandlers<Bracket> = {
    Default: (summary) => {
      this.summary = summary;
    },
  };

  private async open(summary: Summary) {
    const { bracket, bracketEntryInfo } = summary;
    const { confirmed, winnerEntity } = await ModalStore.Modals.BracketSelector({
      bracket,
      bracketEntryInfo,
    });
    // Leaving the modal without confirming keeps the former champion.
    if (!confirmed) return;
    // Code after an await no longer runs inside an action, so the change needs one of its own.
    runInAction(() => {
      // Both levels are copied and only winnerEntity is replaced, so the scores stay. Spreading a
      // missing entry info adds nothing, which leaves an entry with just the winner.
      this.summary = { ...summary, bracketEntryInfo: { ...bracketEntryInfo, winnerEntity } };
    });
  }

  /**
   * An arrow function in a field keeps its this when handed to Loaded as a child.
   */
  private readonly renderSummary = () => {
    const { summary } = this;
    if (!summary) return null;
    const { bracket, incompleteButtonText, buttonSubtext } = summary;
    // Without an entry both names are undefined, so the button falls back to the text for an
    // incomplete bracket and loses its filled background.
    const { winnerEntity, scoreInfos } = summary.bracketEntryInfo ?? {};
    return (
      <>
        <KivoTouchable
          onPress={() => this.open(summary)}
          style={[
            styles.button,
            ThemeStore.Borders.Primary,
            winnerEntity && ThemeStore.Backgrounds.Primary99,
          ]}
        >
          {winnerEntity ? (
            <BracketEntityName bracket={bracket} entity={winnerEntity} color="onPrimary99" />
          ) : (
            <KivoText bold color="primary">
              {incompleteButtonText}
            </KivoText>
          )}
          {buttonSubtext ? (
            <KivoText type="label" color={winnerEntity ? 'onPrimary99' : 'secondary'}>
              {buttonSubtext}
            </KivoText>
          ) : null}
        </KivoTouchable>
        <BracketContext bracket={bracket} scoreInfos={scoreInfos} />
      </>
    );
  };

  /**
   * The minimum height equals the button's 48 points, so that space is already taken while the
   * placeholder is empty.
   */
  override render() {
    return (
      <View style={[styles.node, this.props.style]}>
        <Loaded load={this.Load()} placeholder={null} isInline>
          {this.renderSummary}
        </Loaded>
      </View>
    );
  }
}

const styles = StyleSheet.create({
  node: { minHeight: 48, marginTop: StyleConstants.VerticalItemPadding },
  button: {
    height: 48,
    justifyContent: 'center',
    alignItems: 'flex-start',
    paddingHorizontal: 12,
    borderWidth: 1,
    borderRadius: 8,
  },
});
