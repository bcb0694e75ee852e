/*
 * Edits the name and players of a squad in local state and sends them on confirm. With a squadId
 * the squad is fetched first and fills the form, and saving updates it; without one the form
 * starts empty and saving creates. Saving and deleting both run through one guard, whose busy flag
 * also drives the buttons. The modal reports its result through onConfirm, with the squad or with
 * a deleted flag, once the server has answered.
 */
import { uniqBy } from 'es-toolkit';
import { actionBound, observable, observableRef, runInAction } from 'mobx';
import { observer } from 'mobx-react';
import { StyleSheet, View } from 'react-native';
import { Api } from '@/api/Api';
import type { Id } from '@/api/records/common';
import type { PlayerRecord, SquadRecord } from '@/api/records/stats';
import type { SportTypes } from '@/constants/SharedConstants';
import { FetchEnabled, type FetchHandlers } from '@/core/screens/FetchEnabled';
import { oneAtATime } from '@/core/screens/oneAtATime';
import { ScreenComponent } from '@/core/screens/ScreenComponent';
import { send } from '@/core/screens/send';
import { ToastStore } from '@/core/stores/ToastStore';
import { WindowStore } from '@/core/stores/WindowStore';
import { visibleText } from '@/core/tools/visibleText';
import { ModalStore } from '@/navigation/modals/ModalStore';
import { PrimaryButton } from '@/ui/buttons/PrimaryButton';
import { TextButton } from '@/ui/buttons/TextButton';
import { Loaded } from '@/ui/feedback/Loaded';
import { KivoInput } from '@/ui/inputs/KivoInput';
import { ScreenScrollView } from '@/ui/lists/ScreenScrollView';
import type { ModalProps } from '@/ui/modals/ModalProps';
import { TextButtonBar } from '@/ui/modals/TextButtonBar';
import { KivoText } from '@/ui/text/KivoText';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { SquadPlayers } from './SquadPlayers';

interface SquadManageModalProps extends ModalProps<{ squad?: SquadRecord; isDeleted?: boolean }> {
  sport: SportTypes;
  /** Without it a squad is created. */
  squadId?: Id;
}

/** Creates a squad; or renames one, changes its players and deletes it. */
@FetchEnabled
@observer
export class SquadManageModal extends ScreenComponent<SquadManageModalProps> {
  @observable private accessor name = '';
  @observableRef private accessor players: readonly PlayerRecord[] = [];
  /**
   * Starts as the sport of the props and gives way to that of the fetched squad, so that the
   * player search fits the squad being edited.
   */
  private sport = this.props.sport;

  Fetch = {
    Default: async () => {
      const { squadId } = this.props;
      // Creating has nothing to fetch; the null makes the handler below leave the empty form as it
      // is.
      return squadId ? Api.Player.GetSquadById({ squadId }) : null;
    },
  };

  HandleFetch: FetchHandlers<SquadManageModal> = {
    Default: (answer) => {
      if (!answer) return;
      this.name = answer.squad.name;
      this.players = answer.squad.players;
      this.sport = answer.squad.sport;
    },
  };

  @actionBound private rename(name: string) {
    this.name = name;
  }

  @actionBound private removePlayer(player: PlayerRecord) {
    // Compares by reference, so the caller must pass the very object from this list, as the tiles
    // do. A new array is assigned because the field tracks just its reference.
    this.players = this.players.filter((each) => each !== player);
  }

  /**
   * Players are added to the local list and reach the server when the form is saved. A search that
   * returns no players changes nothing.
   */
  private readonly addPlayers = async () => {
    const { sport } = this;
    const { players } = await ModalStore.Modals.PlayerSearch({
      sport,
      includeNoOneOption: false,
      isMultiSelect: true,
    });
    if (!players) return;
    // The code after an await is no longer part of an action, so the change is wrapped in one of
    // its own.
    runInAction(() => {
      // Players already in the squad come first and win over duplicates: 1 and 2 joined with 2 and
      // 3 give 1, 2, 3, with the old object for 2. Ids are compared as text, so 7 and "7" count as
      // the same player.
      this.players = uniqBy([...this.players, ...players.map((player) => ({ ...player, sport }))], ({ id }) =>
        String(id),
      );
    });
  };

  /** Saving and deleting exclude each other. */
  private readonly change = oneAtATime((work: () => Promise<void>) => work());

  private readonly save = async () => {
    const { squadId, sport, onConfirm } = this.props;
    // Name and full list of ids are sent on each save, so an update carries the players that stay
    // as well as the new ones.
    const fields = { name: this.name, playerIds: this.players.map(({ id }) => id) };
    const answer = await send(
      squadId ? Api.Player.UpdateSquad({ squadId, ...fields }) : Api.Player.CreateSquad({ sport, ...fields }),
    );
    // Without an answer the modal stays open with its fields as they were, and neither the toast
    // nor onConfirm follows.
    if (!answer) return;
    ToastStore.Success({ message: squadId ? 'Squad updated' : 'Squad created' });
    onConfirm({ squad: answer.squad });
  };

  /**
   * Called through the guard, so the wait for the confirmation counts as busy too, and a save
   * can't start behind it.
   */
  private async delete(squadId: Id) {
    const { confirmed } = await ModalStore.Modals.Confirmation({
      header: 'Delete squad',
      text: 'Are you *for sure* that you want to delete this squad?',
    });
    // The request is made after the confirmation because of the order of the conditions; onConfirm
    // follows if sending gives a truthy answer.
    if (confirmed && (await send(Api.Player.DeleteSquad({ squadId }))))
      this.props.onConfirm({ isDeleted: true });
  }

  /**
   * The id is a parameter so that the delete handler has one known to be present. Without it, the
   * name field takes the focus and the delete button is left out.
   */
  private renderForm(squadId?: Id) {
    return (
      <ScreenScrollView contentContainerStyle={WindowStore.BottomInsetPadding}>
        <View style={styles.block}>
          <KivoText bold>Name</KivoText>
          <KivoInput
            value={this.name}
            onChangeText={this.rename}
            placeholder="Fantasy"
            aria-label="Name"
            autoFocus={!squadId}
            disableAutoCorrect
            clearButtonMode="never"
          />
        </View>
        <SquadPlayers players={this.players} onRemove={this.removePlayer} />
        <View style={[styles.block, styles.buttons]}>
          <PrimaryButton text="Add players" onPress={() => void this.addPlayers()} />
          {squadId ? (
            <TextButton
              text="Delete squad"
              color="red"
              isDisabled={this.change.IsBusy}
              onPress={() => void this.change(() => this.delete(squadId))}
            />
          ) : null}
        </View>
      </ScreenScrollView>
    );
  }

  override render() {
    const { squadId, onCancel } = this.props;
    return (
      <>
        <TextButtonBar
          header={squadId ? 'Manage squad' : 'Create squad'}
          confirmText={squadId ? 'Update' : 'Create'}
          isDisabled={!visibleText(this.name) || this.players.length === 0}
          isLoading={this.change.IsBusy}
          onCancel={onCancel}
          onConfirm={() => this.change(this.save)}
        />
        {squadId ? <Loaded load={this.Load()}>{() => this.renderForm(squadId)}</Loaded> : this.renderForm()}
      </>
    );
  }
}

const styles = StyleSheet.create({
  block: { padding: StyleConstants.ScreenPadding, gap: 8 },
  buttons: { alignItems: 'center', gap: 16 },
});
