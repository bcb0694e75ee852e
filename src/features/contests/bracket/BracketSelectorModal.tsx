/*
 * Loads a user's bracket, holds the picks while they are edited, and submits them. The fetch fills
 * `picks`, `BracketTabs` shows them and hands each choice back to `pick`, and `pickWinner` answers
 * with the object that replaces them. `save` sends the selections and gives the resulting winner
 * to `onConfirm`. Closing by the bar calls `onClose` and sends nothing.
 */
import { actionBound, observableRef } from 'mobx';
import { observer } from 'mobx-react';
import { StyleSheet } from 'react-native';
import { Api } from '@/api/Api';
import type { BracketEntryInfo, BracketMatchupRecord, BracketRecord } from '@/api/records/contests';
import { FetchEnabled, type FetchHandlers } from '@/core/screens/FetchEnabled';
import { oneAtATime } from '@/core/screens/oneAtATime';
import { ScreenComponent } from '@/core/screens/ScreenComponent';
import { send } from '@/core/screens/send';
import { ToastStore } from '@/core/stores/ToastStore';
import { ModalStore } from '@/navigation/modals/ModalStore';
import { Loaded } from '@/ui/feedback/Loaded';
import type { ModalProps } from '@/ui/modals/ModalProps';
import { TextButtonBar } from '@/ui/modals/TextButtonBar';
import { BracketScoreInfo } from './BracketScoreInfo';
import { BracketTabs } from './BracketTabs';
import { type Picks, pickWinner, type Side } from './picks';

interface BracketSelectorModalProps extends ModalProps<Pick<BracketEntryInfo, 'winnerEntity'>> {
  bracket: BracketRecord;
  bracketEntryInfo?: BracketEntryInfo | null;
}

const overwriteQuestion = {
  header: 'Submit bracket',
  text: 'Are you sure you want to submit your selections? This will overwrite any previous selections.',
};

/** Fills a bracket round by round. A locked one shows how the picks came out. */
@FetchEnabled
@observer
export class BracketSelectorModal extends ScreenComponent<BracketSelectorModalProps> {
  /**
   * Only the reference is observed. A change inside the object would redraw nothing, so a new one
   * has to be assigned.
   */
  @observableRef private accessor picks: Picks = { rounds: [], selections: {} };
  /**
   * Whether `save` must ask before it overwrites. It is read only at that moment and not while
   * drawing, so it need not be observable.
   */
  private asksFirst = false;

  Fetch = { Default: () => Api.Bracket.GetUserBracketInfo({ id: this.props.bracket.id }) };

  HandleFetch: FetchHandlers<BracketSelectorModal> = {
    Default: ({ structuredBracket, userSelectionsMap, confirmationText }) => {
      // Set before the early return below, so it follows the latest answer even when the local
      // picks are kept.
      this.asksFirst = Boolean(confirmationText);
      const selections = userSelectionsMap ?? {};
      // What a guest has picked stays for the account that he signs in to, unless that has picks of its own.
      if (this.picks.rounds.length > 0 && Object.keys(selections).length === 0) return;
      // On the first answer there are no rounds yet, so the structure is taken even if the user
      // has picked nothing.
      this.picks = { rounds: structuredBracket ?? [], selections };
    },
  };

  @actionBound private pick(matchup: BracketMatchupRecord, side: Side) {
    // While a save runs, its question included, picks stand still, so what is on screen is what
    // gets sent. A repeated pick returns the same object and changes nothing.
    if (!this.save.IsBusy) this.picks = pickWinner(this.picks, matchup, side);
  }

  private readonly save = oneAtATime(async () => {
    // Declining ends the save here, with the picks untouched.
    if (this.asksFirst && !(await ModalStore.Modals.Confirmation(overwriteQuestion)).confirmed) return;
    const { bracket, onConfirm } = this.props;
    const selectionsMap = this.picks.selections;
    const answer = await send(Api.Bracket.SubmitUserBracketSelections({ id: bracket.id, selectionsMap }));
    // Without an answer the modal stays open and the picks are kept for another try.
    if (!answer) return;
    ToastStore.Success({ message: answer.message });
    onConfirm({ winnerEntity: answer.winnerEntity });
  });

  override render() {
    const { bracket, bracketEntryInfo, onClose } = this.props;
    return (
      <>
        <TextButtonBar header={bracket.name} confirmText="Close" onConfirm={onClose} />
        <BracketScoreInfo
          scoreInfos={bracketEntryInfo?.scoreInfos}
          valueType="comment"
          style={styles.scores}
        />
        <Loaded load={this.Load()}>
          {() => (
            <BracketTabs
              bracket={bracket}
              picks={this.picks}
              onSelectionChange={this.pick}
              onSave={this.save}
            />
          )}
        </Loaded>
      </>
    );
  }
}

const styles = StyleSheet.create({ scores: { justifyContent: 'center', paddingVertical: 8 } });
