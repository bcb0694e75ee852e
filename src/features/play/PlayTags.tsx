/*
 * Lists a play's tags and lets the crowd add to them or vote them down. Adding runs through login,
 * the search modal and the request, and then asks the parent to load the play again; a downvote
 * ends with a toast.
 */
import { observer } from 'mobx-react';
import { StyleSheet, View } from 'react-native';
import { Api } from '@/api/Api';
import type { TagRecord } from '@/api/records/stats';
import { AuthStore } from '@/core/accounts/AuthStore';
import { send } from '@/core/screens/send';
import { ToastStore } from '@/core/stores/ToastStore';
import type { PlayModel } from '@/models/sports/PlayModel';
import { ModalStore } from '@/navigation/modals/ModalStore';
import { TagList } from '@/shared/tags/TagList';
import { KivoTextHeader } from '@/ui/text/KivoTextHeader';
import { StyleConstants } from '@/ui/theme/StyleConstants';

interface PlayTagsProps {
  play: PlayModel;
  canAddTags: boolean;
  /** The new tags come with the play: it has to be loaded again. */
  onAdded: () => unknown;
}

/** The play's tags, led by the run or drive that it belongs to. */
export const PlayTags = observer(function PlayTags({ play, canAddTags, onAdded }: PlayTagsProps) {
  const { id: playId, sport, gameId, playGroupId, playGroupDetail } = play;

  const addTags = async () => {
    // The login check comes before the modal, so nobody picks tags that could not be sent.
    if (!(await AuthStore.VerifyLoggedIn())) return;
    const { tagIds } = await ModalStore.Modals.TagSearch({ sport, playId });
    // Closing the modal without a choice ends here, with no request.
    if (!tagIds?.length) return;
    // The reload depends on the request having succeeded.
    if (await send(Api.Play.AddCrowdTags({ playId, tagIds }))) onAdded();
  };

  const downvote = async ({ id: tagId }: TagRecord) => {
    if (await send(Api.Play.DownvoteCrowdTag({ playId, tagId })))
      ToastStore.Success({ message: 'Tag downvoted' });
  };

  // Opening the group takes its id and the game's, and the label takes the detail, so all three
  // must be there. The prefix keeps the id apart from ordinary tags: group 12 becomes
  // `play_group12`.
  const extraTagInfo =
    playGroupId && gameId && playGroupDetail
      ? [
          {
            id: `play_group${playGroupId}`,
            label: playGroupDetail,
            onPress: () => ModalStore.Modals.PlayGroup({ playGroupId, gameId, sport }),
          },
        ]
      : [];

  // With adding allowed, the section stays even when empty, to offer the button. During a
  // screenshot PlayScreen passes false, so an empty section drops out of the picture.
  if (!canAddTags && !play.tagInfo?.length && extraTagInfo.length === 0) return null;
  return (
    <View style={styles.section}>
      <KivoTextHeader style={styles.header}>Tags</KivoTextHeader>
      <TagList
        tags={play.tagInfo}
        extraTagInfo={extraTagInfo}
        onAdd={canAddTags ? addTags : undefined}
        onDownvote={canAddTags ? downvote : undefined}
      />
    </View>
  );
});

const styles = StyleSheet.create({
  section: { paddingVertical: 8, gap: 2 },
  header: { marginHorizontal: StyleConstants.ScreenPadding },
});
