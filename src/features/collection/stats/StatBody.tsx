/*
 * Draws the body of a statistics block, chosen by its type: a list of entities, a row of metrics,
 * a chart, comparison bars or a booster control. Except for the boosters, the content comes from
 * info, whose fields may be absent, so the branches allow for gaps. Remark also serves as the
 * plain subheader of a block.
 */
import { useContext } from 'react';
import { StyleSheet, View } from 'react-native';
import type { CollectionComparison, CollectionMetric, CollectionStatCategory } from '@/api/records/cards';
import { serverIcon } from '@/constants/IconName';
import { ActivityEntities } from '@/constants/SharedConstants';
import type { CollectionKey } from '@/features/collection/CollectionKey';
import { UserPassBoosterCardControl } from '@/shared/cards/boosters/UserPassBoosterCardControl';
import { BarChart } from '@/ui/charts/BarChart';
import { LineBar } from '@/ui/charts/LineBar';
import { Icon } from '@/ui/icons/Icon';
import { KivoText } from '@/ui/text/KivoText';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { ThemeContext } from '@/ui/theme/ThemeContext';
import { EntityPassListItem } from './EntityPassListItem';

type StatBodyProps = Pick<CollectionStatCategory, 'type' | 'info'> & Omit<CollectionKey, 'entityType'>;

/**
 * Draws nothing for missing or empty text, so callers can pass an optional label unchecked.
 */
export function Remark({ text }: { text?: string }) {
  if (!text) return null;
  return (
    <KivoText type="label" color="secondary" numberOfLines={null} style={styles.inset}>
      {text}
    </KivoText>
  );
}

/**
 * With flex 1 the metrics share the row evenly, so three of them take a third each. The label and
 * its icon can each be left out.
 */
function Metric({ displayValue, label, labelIcon }: CollectionMetric) {
  const { secondaryTextColor } = useContext(ThemeContext);
  return (
    <View style={styles.metric}>
      <KivoText type="heading2" bold>
        {displayValue}
      </KivoText>
      <View style={styles.metricLabel}>
        {labelIcon ? <Icon name={serverIcon(labelIcon)} size={12} fill={secondaryTextColor} /> : null}
        {label ? (
          <KivoText type="label" color="secondary" bold>
            {label}
          </KivoText>
        ) : null}
      </View>
    </View>
  );
}

/** What a block of the statistics shows under its header. A kind that this version does not know shows nothing. */
export function StatBody({ type, info, userId, sport, season }: StatBodyProps) {
  switch (type) {
    case 'entityList':
      // A list without items shows its emptyLabel, or nothing if there is no label either.
      if (!info?.items?.length) return <Remark text={info?.emptyLabel} />;
      return (
        <View>
          {info.items.map((item) => (
            <EntityPassListItem key={item.id} item={item} sport={sport} season={season} />
          ))}
        </View>
      );
    case 'metricsRow':
      // The values field serves two kinds of block, metrics here and comparisons under
      // compareBars, so the cast rests on the type of the block.
      return (
        <View style={[styles.inset, styles.metrics]}>
          {(info?.values as CollectionMetric[] | undefined)?.map((metric) => (
            <Metric key={metric.label || metric.labelIcon} {...metric} />
          ))}
        </View>
      );
    case 'barChart': {
      const pages = (info?.chart ?? []).map((page) => ({ ...page, data: page.data ?? [] }));
      // The first page alone decides. If it has no data and the second page has one bar, the
      // length is 0 and the first page's emptyLabel is shown. With no pages at all there is no
      // label either, so nothing is drawn.
      if (!pages[0]?.data.length) return <Remark text={pages[0]?.emptyLabel} />;
      // The chart keeps the values that it was made with, and a refresh may bring others.
      return <BarChart key={JSON.stringify(pages)} data={pages} style={[styles.inset, styles.chart]} />;
    }
    case 'compareBars':
      return (info?.values as CollectionComparison[] | undefined)?.map((bar) => (
        <LineBar key={`${bar.leftLabel}_${bar.rightLabel}`} {...bar} style={styles.inset} />
      ));
    case 'boosters':
      // This control gets the user and the sport, with the entity type fixed to players; info and
      // season play no part.
      return (
        <UserPassBoosterCardControl
          userId={userId}
          pass={{ entityType: ActivityEntities.Player, sport }}
          displayType="collectionstats"
        />
      );
    default:
      return null;
  }
}

const styles = StyleSheet.create({
  inset: { paddingHorizontal: StyleConstants.ScreenPadding },
  metrics: { flexDirection: 'row' },
  metric: { flex: 1, alignItems: 'center' },
  metricLabel: { ...StyleConstants.Row, gap: 4 },
  chart: { height: 120 },
});
