/*
 * Shows the rich text of a general report inside NewsLayout, in full on the item's page and cut to
 * one line in a row.
 */
import { observer } from 'mobx-react';
import { StyleSheet } from 'react-native';
import { Content } from '@/shared/richText/Content';
import type { NewsDisplayProps } from './NewsDisplayProps';
import { NewsLayout } from './NewsLayout';

export const NewsGeneralDisplay = observer(function NewsGeneralDisplay(props: NewsDisplayProps<'General'>) {
  // The empty object covers missing content: the layout then gets no emoji and no body.
  const { emojiId, content } = props.news.content ?? {};
  return (
    <NewsLayout {...props} emojiId={emojiId}>
      {content &&
        (props.interactive ? (
          <Content content={content} type="bigBody" style={styles.whole} />
        ) : (
          <Content content={content} numberOfLines={1} style={styles.line} />
        ))}
    </NewsLayout>
  );
});

const styles = StyleSheet.create({ whole: { marginTop: 8 }, line: { marginTop: 2 } });
