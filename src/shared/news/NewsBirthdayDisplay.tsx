/*
 * Fills NewsLayout with a birthday wish made from the age, and passes the layout the id of a box
 * score to go with it.
 */
import { observer } from 'mobx-react';
import { StyleSheet, View } from 'react-native';
import { UsefulEmojis } from '@/constants/Emojis';
import { StringTools } from '@/core/tools/StringTools';
import { KivoImage } from '@/ui/images/KivoImage';
import { KivoText } from '@/ui/text/KivoText';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import type { NewsDisplayProps } from './NewsDisplayProps';
import { NewsLayout } from './NewsLayout';

export const NewsBirthdayDisplay = observer(function NewsBirthdayDisplay(
  props: NewsDisplayProps<'Birthday'>,
) {
  // Content can be missing, and then the layout gets neither wish nor id. An age of 22 reads
  // "Happy 22nd Birthday".
  const { content } = props.news;
  return (
    <NewsLayout {...props} playerBoxScoreId={content?.playerBoxScoreId}>
      {content && (
        <View style={styles.wishes}>
          <KivoText>{`Happy ${StringTools.GetNumberWithOrdinal(content.age)} Birthday`}</KivoText>
          <KivoImage emojiId={UsefulEmojis.PartyFace} size={20} />
        </View>
      )}
    </NewsLayout>
  );
});

const styles = StyleSheet.create({ wishes: { ...StyleConstants.Row, gap: 6 } });
