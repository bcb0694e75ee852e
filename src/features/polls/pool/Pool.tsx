/*
 * Loads a pool with its polls, shows them for answering and enters the user once each poll has a
 * pick. `loadPool` swaps in fresher records for polls changed on this device, and `PollStore`
 * turns the records into models. Picks travel through `PollRequests`, poll by poll, so `enter`
 * first waits for them to settle, then checks, confirms and submits the entry.
 */
import { observableRef, runInAction } from 'mobx';
import { observer } from 'mobx-react';
import { StyleSheet, View } from 'react-native';
import { Api } from '@/api/Api';
import type { Id } from '@/api/records/common';
import type { PoolEntry, PoolRecord } from '@/api/records/contests';
import { AuthStore } from '@/core/accounts/AuthStore';
import { ContentRegistrationEnabled } from '@/core/screens/ContentRegistrationEnabled';
import { FetchEnabled, type FetchHandlers } from '@/core/screens/FetchEnabled';
import { ScreenComponent } from '@/core/screens/ScreenComponent';
import { send } from '@/core/screens/send';
import { ToastStore } from '@/core/stores/ToastStore';
import { PollDisplay } from '@/features/polls/poll/PollDisplay';
import { PollRequests } from '@/features/polls/poll/PollRequests';
import type { PollModel } from '@/models/fans/PollModel';
import { PollStore } from '@/models/fans/PollStore';
import { ModalStore } from '@/navigation/modals/ModalStore';
import type { NodeProps } from '@/shared/richText/richContentSlots';
import { Loaded } from '@/ui/feedback/Loaded';
import { PoolButtons } from './PoolButtons';

/**
 * The polls are refreshed side by side. If one of these loads fails, `Promise.all` rejects and the
 * whole pool load fails with it.
 */
async function loadPool(poolId: Id) {
  const { pool, entry } = await Api.Pool.GetPool({ poolId });
  const polls = pool.polls.map(async ({ poll, response }) => {
    // A pick may have been under way when the pool was asked for.
    const requests = PollRequests.Of(poll.id);
    // `PollRequests` does not set `HasChanges` back, so a poll once changed by this account is
    // loaded separately from then on. Without changes this is false, and with no such poll on the
    // server null; both fall back to the pool's own record.
    const newer = requests.HasChanges && (await requests.Load());
    return newer || { ...poll, response };
  });
  return { pool, entry, items: await Promise.all(polls) };
}

/** A karma pool in a document: polls that are answered together, and then entered as one. */
@FetchEnabled
@ContentRegistrationEnabled
@observer
export class Pool extends ScreenComponent<NodeProps<'Pool'>> {
  @observableRef private accessor pool: PoolRecord | null = null;
  @observableRef private accessor entry: PoolEntry | null = null;
  /**
   * Models rather than plain records, so that a pick or its rollback is seen by `enter` without
   * loading the pool again.
   */
  @observableRef private accessor polls: readonly PollModel[] = [];

  Fetch = { Default: () => loadPool(this.props.node.poolId) };

  HandleFetch: FetchHandlers<Pool> = {
    Default: ({ pool, entry, items }) => {
      this.pool = pool;
      this.entry = entry;
      this.polls = PollStore.Process({ registrationId: this.ContentRegistrationId, items });
    },
  };

  private async enter({ id: poolId, confirmationMessage: text }: PoolRecord) {
    // Kept because the waits below leave time to switch accounts.
    const userId = AuthStore.UserId;
    // A pick shows before the server has it, and may yet be taken back.
    await Promise.all(this.polls.map(({ id }) => PollRequests.Of(id).Settled()));
    // Checked after the wait, so a pick that the server refused and that was taken back counts as
    // unfilled.
    if (!this.polls.every(({ response }) => response)) {
      ToastStore.Info({ message: 'Fill all polls to enter the pool' });
      return;
    }
    // A pool without a confirmation text is entered without a question.
    if (text && !(await ModalStore.Modals.Confirmation({ header: 'Enter pool', text })).confirmed) return;
    // The entry would otherwise be made for an account that did not ask for it.
    if (userId !== AuthStore.UserId) return;
    const answer = await send(Api.Pool.UpdatePoolEntry({ poolId }));
    // It may be only the answer that was lost.
    if (!answer) return this.Request();
    // After an `await` the code no longer runs inside a MobX action, so the change needs one of
    // its own.
    runInAction(() => {
      this.entry = answer.entry;
    });
  }

  override render() {
    const { pool, entry, polls } = this;
    return (
      <View style={styles.pool}>
        <Loaded load={this.Load()} placeholder={<PollDisplay poll={null} />} isInline>
          {() =>
            pool && (
              <>
                <View style={styles.polls}>
                  {polls.map((poll) => (
                    <PollDisplay key={`pool-poll-${poll.id}`} poll={poll} isCondensed />
                  ))}
                </View>
                <PoolButtons pool={pool} entry={entry} onEnter={() => this.enter(pool)} />
              </>
            )
          }
        </Loaded>
      </View>
    );
  }
}

const styles = StyleSheet.create({ pool: { marginTop: 8 }, polls: { gap: 12 } });
