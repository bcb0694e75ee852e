import { observableRef } from 'mobx';
import { observer } from 'mobx-react';
import { StyleSheet, View } from 'react-native';
import { ContentRegistrationEnabled } from '@/core/screens/ContentRegistrationEnabled';
import { FetchEnabled, type FetchHandlers } from '@/core/screens/FetchEnabled';
import { ScreenComponent } from '@/core/screens/ScreenComponent';
import type { PollModel } from '@/models/fans/PollModel';
import { PollStore } from '@/models/fans/PollStore';
import type { NodeProps } from '@/shared/richText/richContentSlots';
import { Loaded } from '@/ui/feedback/Loaded';
import { PollDisplay } from './PollDisplay';
import { PollRequests } from './PollRequests';

/** A poll in a document. */
@FetchEnabled
@ContentRegistrationEnabled
@observer
export class Poll extends ScreenComponent<NodeProps<'Poll'>> {
  @observableRef private accessor poll: PollModel | null = null;

  Fetch = { Default: () => PollRequests.Of(this.props.node.pollId).Load() };

  HandleFetch: FetchHandlers<Poll> = {
    Default: (poll) => {
      const registrationId = this.ContentRegistrationId;
      this.poll = poll && PollStore.Process({ registrationId, items: [poll] })[0];
    },
  };

  override render() {
    const { index, numberOfNodes } = this.props;
    return (
      <View style={[index > 0 && styles.above, index < numberOfNodes - 1 && styles.below]}>
        <Loaded load={this.Load()} placeholder={<PollDisplay poll={null} />} isInline>
          {() => this.poll && <PollDisplay poll={this.poll} showDailyStreak />}
        </Loaded>
      </View>
    );
  }
}

const styles = StyleSheet.create({ above: { marginTop: 8 }, below: { marginBottom: 8 } });
