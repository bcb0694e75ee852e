/*
 * Loads a battle royale's entry information, draws its options and takes the user through an
 * entry: reload if needed, ask, send, reload. `info` is what the user sees and decides by, and
 * `isStale` tells whether it may still be trusted for another payment. The display gets `enter` as
 * its press handler.
 */
import { observableRef } from 'mobx';
import { observer } from 'mobx-react';
import type { StyleProp, ViewStyle } from 'react-native';
import { Api } from '@/api/Api';
import type { Id } from '@/api/records/common';
import type { BattleRoyaleEntryInfo } from '@/api/records/contests';
import { BattleRoyaleUserEntryTypes } from '@/constants/SharedConstants';
import { FetchEnabled, type FetchHandlers } from '@/core/screens/FetchEnabled';
import { oneAtATime } from '@/core/screens/oneAtATime';
import { ScreenComponent } from '@/core/screens/ScreenComponent';
import { send } from '@/core/screens/send';
import { ToastStore } from '@/core/stores/ToastStore';
import { ModalStore } from '@/navigation/modals/ModalStore';
import type { NodeProps } from '@/shared/richText/richContentSlots';
import { Loaded } from '@/ui/feedback/Loaded';
import { BattleRoyaleEntryDisplay } from './BattleRoyaleEntryDisplay';

type BattleRoyaleEntryProps = (NodeProps<'BattleRoyaleEntry'> | { battleRoyaleId: Id }) & {
  style?: StyleProp<ViewStyle>;
};

const { Default, Custom } = BattleRoyaleUserEntryTypes;

/** Asks in the modal that the server describes. Null if the user thinks better of it. */
async function askHow(
  { entryTypeInfoMap: modals }: BattleRoyaleEntryInfo,
  entryType: BattleRoyaleUserEntryTypes,
) {
  // Custom without a described modal falls through to the next check and ends as null, so nothing
  // is sent.
  if (entryType === Custom && modals.Custom) {
    const { confirmed, action, code } = await ModalStore.Modals.BattleRoyaleQuadEntry(
      modals.Custom.modalProps,
    );
    return confirmed ? ({ type: action === 'createQuad' ? 'create' : 'join', code } as const) : null;
  }
  if (entryType !== Default) return null;
  // Default asks even when the server describes no modal; the confirmation then gets empty props.
  const { confirmed } = await ModalStore.Modals.Confirmation(modals.Default?.modalProps ?? {});
  return confirmed ? ({ type: 'join' } as const) : null;
}

/** A battle royale in a document, while it takes entries. */
@FetchEnabled
@observer
export class BattleRoyaleEntry extends ScreenComponent<BattleRoyaleEntryProps> {
  @observableRef private accessor info: BattleRoyaleEntryInfo | null = null;
  /** An entry was sent since `info` came. Going by that, the user could pay twice. */
  private isStale = false;

  Fetch = {
    Default: () => {
      // The id comes directly as a prop, or from the document's node.
      const { battleRoyaleId } = 'battleRoyaleId' in this.props ? this.props : this.props.node;
      return Api.BattleRoyale.GetEntryInfo({ battleRoyaleId });
    },
  };

  HandleFetch: FetchHandlers<BattleRoyaleEntry> = {
    Default: ({ info }) => {
      this.info = info;
      // Cleared here and nowhere else, so a failed load leaves the mark standing.
      this.isStale = false;
    },
  };

  private async reload() {
    await this.Request();
    // Looks at the flag that the request just made has left behind, so the order of the two lines
    // matters.
    if (this.FetchFailed.Default) ToastStore.Error({});
  }

  private readonly enter = oneAtATime(async (userEntryType: BattleRoyaleUserEntryTypes) => {
    // Must come before `info` is read below, or the checks would run on the old one.
    if (this.isStale) await this.reload();
    const { info } = this;
    // Still stale means that the reload failed. Stopping here keeps a second payment from going
    // out.
    if (this.isStale || !info?.active) return;
    // An existing Default entry blocks every option, not just its own, and the disclaimer says
    // why.
    if (info.options?.some(({ type, isEntered }) => type === Default && isEntered)) {
      ToastStore.Error({ message: info.disclaimer });
      return;
    }
    const how = await askHow(info, userEntryType);
    // Nothing has been sent yet, so `info` stays valid and the next press can ask again directly.
    if (!how) return;
    // Also after a failure: it may be only the answer that was lost.
    this.isStale = true;
    const { battleRoyaleId } = info;
    const answer = await send(Api.BattleRoyale.JoinBattleRoyale({ battleRoyaleId, userEntryType, ...how }));
    // Both ways load again, since the entry may have gone through either way. `reload` adds a
    // toast if loading fails; after a failed send that toast is left out.
    await (answer ? this.reload() : this.Request());
  });

  override render() {
    const { info } = this;
    const { style } = this.props;
    return (
      <Loaded load={this.Load()} isInline>
        {() =>
          info?.active && <BattleRoyaleEntryDisplay info={info} onOptionPress={this.enter} style={style} />
        }
      </Loaded>
    );
  }
}
