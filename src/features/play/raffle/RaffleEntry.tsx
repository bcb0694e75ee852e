/*
 * Shows the figures of a running raffle and lets the user buy entries. Pressing the button opens a
 * range picker, sends the chosen number and stores the count that comes back. That count replaces
 * the button with the user's own entries. The total comes from the parent and decides whether
 * there are places left.
 */
import { observer } from 'mobx-react';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Api } from '@/api/Api';
import type { CardRaffle } from '@/api/records/cards';
import type { Id } from '@/api/records/common';
import { serverIcon } from '@/constants/IconName';
import { send } from '@/core/screens/send';
import { TimeStore } from '@/core/stores/TimeStore';
import { ToastStore } from '@/core/stores/ToastStore';
import { ModalStore } from '@/navigation/modals/ModalStore';
import { PrimaryButton } from '@/ui/buttons/PrimaryButton';
import { RaffleInfoItem } from './RaffleInfoItem';

/**
 * The total is passed apart from the raffle because the parent has merged it with pushed values.
 * The one in the record may be behind.
 */
interface RaffleEntryProps {
  cardRaffle: CardRaffle;
  playId: Id;
  totalEntryCount: number;
  /** The user may be in all the same, if it was only the answer that was lost. */
  onNotEntered: () => unknown;
}

/** The figures of a running raffle, and the way in. Everybody enters once. */
export const RaffleEntry = observer(function RaffleEntry({
  cardRaffle,
  playId,
  totalEntryCount,
  onNotEntered,
}: RaffleEntryProps) {
  const { infoItems, entryCap, userEntryCap, endsAt, entryActionInfo, formModal } = cardRaffle;
  // Undefined until an entry succeeds in this component. From then on it stands before the count
  // in the record, which does not learn of the entry here.
  const [boughtCount, setBoughtCount] = useState<number>();
  const userEntryCount = boughtCount ?? cardRaffle.userEntryCount;
  // At 0 or below the button disappears, so the picker is not opened with an empty range.
  const placesLeft = entryCap - totalEntryCount;

  // The limit is the smaller of the user's cap and the places left: with a cap of 10 and 3 places
  // it is 3, and a default of 5 is lowered to 3 too.
  const enter = async () => {
    const rangeMax = Math.min(userEntryCap, placesLeft);
    const { rangeValue } = await ModalStore.Modals.SingleRange({
      ...formModal,
      rangeMax,
      defaultValue: formModal.defaultValue && Math.min(formModal.defaultValue, rangeMax),
    });
    // Closing the picker without a number, or choosing 0, sends nothing.
    if (!rangeValue) return;
    const numEntries = Math.min(rangeValue, rangeMax);
    const answer = await send(Api.Collecting.EnterRaffle({ playId, numEntries }));
    // Without an answer the local count stays unset, so the button remains and the parent is told.
    if (!answer) return void onNotEntered();
    // If the answer gives no count, the number just sent stands in for it.
    setBoughtCount(answer.userEntryCount ?? numEntries);
    if (answer.message) ToastStore.Success({ message: answer.message });
  };

  // The button locks as the end is reached: for an end at 12:00:10 it still works at 12:00:09 and
  // is disabled at 12:00:10.
  return (
    <View style={styles.column}>
      {infoItems.map((item) => (
        <RaffleInfoItem
          key={`${item.type}-${item.label}`}
          {...item}
          value={item.type === 'entries' ? totalEntryCount : item.value}
        />
      ))}
      {userEntryCount > 0 ? (
        <RaffleInfoItem
          type="own"
          icon={serverIcon(entryActionInfo.valueIcon)}
          value={userEntryCount}
          label={entryActionInfo.userEntriesLabel}
        />
      ) : (
        placesLeft > 0 && (
          <PrimaryButton
            text={entryActionInfo.buttonLabel}
            isDisabled={TimeStore.NowSeconds.add(1, 'second').isAfter(endsAt)}
            onPress={enter}
          />
        )
      )}
    </View>
  );
});

const styles = StyleSheet.create({
  column: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 12 },
});
