/*
 * Lets a user pick, create and manage squads of one sport, and shows the performances of the
 * picked one below. `SquadChoice` holds the list and the pick: default squads fill it first, the
 * fetched list replaces them, and the results of the manage modal edit it. A reaction reports the
 * list to the owner, and the content below gets only the selected id, the day and the nonce.
 */
import { observer } from 'mobx-react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Api } from '@/api/Api';
import type { Day, Id } from '@/api/records/common';
import type { SquadRecord } from '@/api/records/stats';
import type { SportTypes } from '@/constants/SharedConstants';
import { AuthStore } from '@/core/accounts/AuthStore';
import { FetchEnabled, type FetchHandlers } from '@/core/screens/FetchEnabled';
import { ReactionEnabled } from '@/core/screens/ReactionEnabled';
import { ScreenComponent } from '@/core/screens/ScreenComponent';
import { ModalStore } from '@/navigation/modals/ModalStore';
import { sectionStyles } from '@/shared/contentDisplay/sectionStyles';
import { Spinner } from '@/ui/feedback/Spinner';
import { Selector } from '@/ui/inputs/Selector';
import type { MenuOption } from '@/ui/menus/MenuOption';
import { ContentDisplayHeader } from '@/ui/text/ContentDisplayHeader';
import { HomeSquadsDisplayContent } from './HomeSquadsDisplayContent';
import { SquadChoice } from './SquadChoice';

export interface SquadsChange {
  sport: SportTypes;
  squads: readonly SquadRecord[];
}

interface HomeSquadsDisplayProps {
  sport: SportTypes;
  day: Day;
  /** Rises with each refresh. */
  nonce: number;
  /**
   * Fills the selector until the fetch has answered, so it need not wait behind a spinner.
   */
  defaultSquads?: readonly SquadRecord[];
  onSquadsChange: (change: SquadsChange) => void;
  style?: StyleProp<ViewStyle>;
}

/**
 * With two squads there are three entries, and with none just the one for creating. The control on
 * a squad's entry reports 'manage' beside that squad's id.
 */
const optionsOf = (squads: readonly SquadRecord[]): MenuOption<Id>[] => [
  ...squads.map(
    ({ id, name }): MenuOption<Id> => ({
      value: id,
      label: name,
      controlParams: { name: 'ellipsis', controlValue: 'manage', 'aria-label': `Manage ${name}` },
    }),
  ),
  { value: 'create', label: 'Create squad', labelColor: 'primary' },
];

/** The choice of a squad, over its performances of the day. It serves one account and one sport. */
@ReactionEnabled
@FetchEnabled
@observer
export class HomeSquadsDisplay extends ScreenComponent<HomeSquadsDisplayProps> {
  /**
   * Built once from the props of the first render. A later user, sport or default list does not
   * reach it, so another sport needs a new instance of this component.
   */
  private readonly choice = new SquadChoice(
    `${AuthStore.UserId}_${this.props.sport}`,
    this.props.defaultSquads,
  );

  Reactions = [
    {
      // `take`, `add`, `replace` and `remove` put a new array in place, while `select` leaves it
      // alone. A mere pick therefore does not change what is watched here.
      func: () => this.choice.squads,
      action: (squads: readonly SquadRecord[]) =>
        this.props.onSquadsChange({ sport: this.props.sport, squads }),
    },
  ];

  Fetch = { Default: () => Api.Player.GetSquads({ sport: this.props.sport }) };

  /**
   * A pick that is still in the list survives. With squad 3 selected and a list of 1 and 2, the
   * selection falls to 1.
   */
  HandleFetch: FetchHandlers<HomeSquadsDisplay> = { Default: ({ squads }) => this.choice.take(squads) };

  /**
   * A result without a squad changes nothing. A new squad goes to the front of the list and is
   * selected.
   */
  private readonly create = async () => {
    const { squad } = await ModalStore.Modals.SquadManage({ sport: this.props.sport });
    if (squad) this.choice.add(squad);
  };

  /**
   * Deletion is looked at first, so it wins if the result also carries a squad.
   */
  private async manage(squadId: Id) {
    const { squad, isDeleted } = await ModalStore.Modals.SquadManage({ squadId, sport: this.props.sport });
    if (isDeleted) this.choice.remove(squadId);
    else if (squad) this.choice.replace(squad);
  }

  /**
   * The control must be checked before the value: a press on it arrives with the squad's own id,
   * which would otherwise just select that squad.
   */
  private readonly handleChange = ({ value, controlValue }: { value: Id; controlValue?: unknown }) => {
    if (controlValue === 'manage') this.manage(value);
    else if (value === 'create') this.create();
    else this.choice.select(value);
  };

  override render() {
    const { day, nonce, style } = this.props;
    // `refreshNonce` is part of the content's key, so an edit mounts the content anew. The `nonce`
    // prop is not, and lets it fetch again in place.
    const { squads, selectedSquadId, refreshNonce } = this.choice;
    // A fetch that answered with no squads still brings the selector, where one can be added. If
    // the fetch failed and there are no squads, neither selector nor spinner is shown.
    const canChoose = Boolean(this.HasFetched.Default) || squads.length > 0;
    return (
      <View style={[sectionStyles.spaced, style]}>
        <ContentDisplayHeader header="Squads" style={sectionStyles.header}>
          <View style={styles.controls}>
            {canChoose ? (
              <Selector
                options={optionsOf(squads)}
                selectedValue={selectedSquadId}
                emptyText="Add"
                onEmptyPress={this.create}
                onChange={this.handleChange}
                style={styles.selector}
              />
            ) : (
              !this.FetchFailed.Default && <Spinner />
            )}
          </View>
        </ContentDisplayHeader>
        {selectedSquadId ? (
          <HomeSquadsDisplayContent
            key={`${selectedSquadId}_${refreshNonce}`}
            squadId={selectedSquadId}
            day={day}
            nonce={nonce}
          />
        ) : null}
      </View>
    );
  }
}

const styles = StyleSheet.create({
  controls: { flex: 1, flexDirection: 'row', justifyContent: 'flex-end' },
  selector: { height: 24, flexShrink: 1, paddingRight: 0, borderBottomWidth: 0 },
});
