/*
 * Draws a prepared page from top to bottom: the games with their header and data note, then the
 * priority sections, the caller's children and the remaining sections. The rows come ready in
 * `item`, so nothing is loaded here, and the one piece of state is a flag that lets a capped page
 * grow after its first frame. Both groups of sections go through the same render function, which
 * also decides on the gap above each.
 */
import { partition } from 'es-toolkit';
import { type ReactNode, startTransition, useContext, useEffect, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { SportTypes } from '@/constants/SharedConstants';
import { AppConfig } from '@/core/AppConfig';
import { Navigation } from '@/navigation/Navigation';
import { GamesItem } from '@/shared/games/grid/GamesItem';
import { LabelBadge } from '@/ui/badges/LabelBadge';
import { ContentDisplayHeader, type HeaderPrefixProps } from '@/ui/text/ContentDisplayHeader';
import { ThemeContext } from '@/ui/theme/ThemeContext';
import { ContentDisplayItem } from './ContentDisplayItem';
import type { PreparedContent, PreparedSection } from './ContentDisplayTools';
import { OfficialDataDisplay } from './OfficialDataDisplay';
import { sectionStyles } from './sectionStyles';

interface ContentDisplayProps extends HeaderPrefixProps {
  item: PreparedContent;
  sport?: SportTypes | null;
  /** Only the first sections are drawn: see `ContentCap`. */
  isCapped?: boolean;
  gamesChunkSize?: number;
  showDayOnGames?: boolean;
  /**
   * Gives the games header its link to the standings. A page without games has no such header, so
   * the flag then changes nothing.
   */
  showStandings?: boolean;
  style?: StyleProp<ViewStyle>;
  /** The owner's own blocks, which stand between the priority sections and the others. */
  children?: ReactNode;
}

/** A page of games, with sections of plays, performances and news below them. */
export function ContentDisplay(props: ContentDisplayProps) {
  // What is left in `prefix` is spread before the header's own props, so a prop set there wins
  // over one of the same name.
  const { item, sport, isCapped, gamesChunkSize, showDayOnGames, showStandings, style, children, ...prefix } =
    props;
  const { games = [], config, day } = item;
  const { primaryBackground } = useContext(ThemeContext);

  // The first frame has the games and one section only, so that it comes soon. The others let a tap go first.
  const [renderMore, setRenderMore] = useState(false);
  // Runs once for each mount, so a new `item` does not shrink the page back to one section. The
  // cleanup drops a frame that is still pending when the page goes away.
  useEffect(() => {
    const frame = requestAnimationFrame(() => startTransition(() => setRenderMore(true)));
    return () => cancelAnimationFrame(frame);
  }, []);
  const cap = AppConfig.IsWeb ? 5 : 3;
  // The cut comes before the split: with seven sections on a phone, a capped page draws one and
  // then three, and a priority section at index 4 is left out. Uncapped, all seven are there from
  // the first render.
  const shown = isCapped ? item.items.slice(0, renderMore ? cap : 1) : item.items;
  // Each group keeps the order that the sections had in the page.
  const [priorities, others] = partition(shown, (section) => Boolean(section.isPriority));

  // The topmost section gets no gap when no games stand above it. It is found by identity, as the
  // first priority section or else the first of the others. The key needs sections of one kind to
  // differ in their headers.
  const renderSection = (section: PreparedSection) => (
    <ContentDisplayItem
      key={`${section.entityType}_${section.header}`}
      item={section}
      day={day}
      isSpaced={games.length > 0 || section !== (priorities[0] ?? others[0])}
    />
  );
  const openStandings = () =>
    Navigation.Standings.Push({ sport: sport ?? undefined, conference: config?.standingsConference });

  return (
    <View style={style}>
      {games.length > 0 && (
        <>
          <ContentDisplayHeader
            {...prefix}
            header={item.gamesHeader || 'Games'}
            headerSource={item.headerSource}
            viewMoreText="Standings"
            onViewMore={showStandings ? openStandings : undefined}
            style={sectionStyles.header}
          >
            {config?.label ? (
              <LabelBadge
                text={config.label}
                type="timestamp"
                color="onPrimary"
                background={primaryBackground}
                style={styles.label}
              />
            ) : null}
          </ContentDisplayHeader>
          <GamesItem
            games={games}
            showDayOnGames={showDayOnGames}
            isCapped={isCapped}
            config={config}
            chunkSize={gamesChunkSize}
          />
          <OfficialDataDisplay sport={sport} dataLabel={config?.officialDataLabel} />
        </>
      )}
      {priorities.map(renderSection)}
      {children}
      {others.map(renderSection)}
    </View>
  );
}

const styles = StyleSheet.create({ label: { marginLeft: 8 } });
