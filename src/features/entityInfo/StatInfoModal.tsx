/*
 * Fetches the definitions of a sport's stats and matches them with the values that the caller
 * passes in. The decorated class loads through Fetch, stores the reply through HandleFetch, and
 * the change of the map redraws it. Rendering then joins values and definitions afresh, so no
 * joined list is kept that could grow stale. The pressed stat becomes a centred heading, and the
 * others become rows with their values.
 */
import { observableRef } from 'mobx';
import { observer } from 'mobx-react';
import { StyleSheet, View } from 'react-native';
import { Api } from '@/api/Api';
import type { Id } from '@/api/records/common';
import type { StatValueRecord } from '@/api/records/content';
import type { StatDefinition } from '@/api/records/stats';
import type { SportTypes } from '@/constants/SharedConstants';
import { FetchEnabled, type FetchHandlers } from '@/core/screens/FetchEnabled';
import { ScreenComponent } from '@/core/screens/ScreenComponent';
import { HomeStore } from '@/core/stores/HomeStore';
import { WindowStore } from '@/core/stores/WindowStore';
import { ChartStatValue } from '@/shared/stats/ChartStatValue';
import { Loaded } from '@/ui/feedback/Loaded';
import { ScreenScrollView } from '@/ui/lists/ScreenScrollView';
import type { ModalProps } from '@/ui/modals/ModalProps';
import { TextButtonBar } from '@/ui/modals/TextButtonBar';
import { KivoText } from '@/ui/text/KivoText';
import { StyleConstants } from '@/ui/theme/StyleConstants';

/**
 * The type is the key into the fetched map; the value comes from the caller and is not fetched.
 */
type Stat = Pick<StatValueRecord, 'type' | 'value'>;
type Explained = Stat & StatDefinition;

interface StatInfoModalProps extends ModalProps {
  sport?: SportTypes;
  /** The one that was pressed. */
  stat: Stat;
  /**
   * The pressed stat is not filtered out of this list, so if it is in here too, it shows both as
   * the heading and as a row. Types should not repeat, because they are the React keys of the
   * rows.
   */
  stats?: readonly Stat[];
  displayName?: string;
  position?: string | null;
  playerBoxScoreId?: Id;
  isTeam?: boolean;
}

/** Says what a pressed stat and those beside it mean. A stat that the server does not define is left out. */
@FetchEnabled
@observer
export class StatInfoModal extends ScreenComponent<StatInfoModalProps> {
  /**
   * Tracked by reference: replacing the map redraws the modal, while changing an entry inside it
   * would not.
   */
  @observableRef private accessor statInfoMap: Record<string, StatDefinition> = {};

  /**
   * The sport falls back to the one in HomeStore just when the prop is undefined, as a
   * destructuring default does. Position and isTeam go to the server as they came.
   */
  Fetch = {
    Default: () => {
      const { sport = HomeStore.Sport, position, isTeam } = this.props;
      return Api.Player.GetStatInfo({ sport, position, isTeam });
    },
  };

  /**
   * The name Default ties this handler to the request above and to the loading flag in render. A
   * reply without a map becomes an empty object, so the lookups in explain cannot fail on null.
   */
  HandleFetch: FetchHandlers<StatInfoModal> = {
    Default: ({ statInfoMap }) => {
      this.statInfoMap = statInfoMap ?? {};
    },
  };

  /**
   * Joins each stat with its definition and keeps the order. Returning an empty array inside
   * flatMap drops an entry: with a definition for "a" alone, the stats "a" and "b" give one
   * result. A missing type is dropped the same way. The definition is spread last, so its fields
   * win if names clash.
   */
  private explain(stats: readonly Stat[]): Explained[] {
    return stats.flatMap(({ type, value }) => {
      const definition = type && this.statInfoMap[type];
      return definition ? { type, value, ...definition } : [];
    });
  }

  override render() {
    const { displayName, onCancel } = this.props;
    // The pressed stat goes through the same join as a list of one. Without a definition the list
    // is empty, pressed is undefined and the heading is left out, while the rows can still show.
    const [pressed] = this.explain([this.props.stat]);
    const stats = this.explain(this.props.stats ?? []);
    // There is nothing to save here, so the confirm button of the bar calls onCancel. The bar
    // stands outside Loaded and is therefore there during the request as well.
    return (
      <>
        <TextButtonBar
          header="Stats"
          headerDetail={displayName}
          onConfirm={onCancel}
          isLoading={this.Fetching.Default}
        />
        <Loaded load={this.Load()}>
          {() => (
            <ScreenScrollView contentContainerStyle={WindowStore.BottomInsetPadding}>
              {pressed && (
                <View style={styles.pressed}>
                  <KivoText type="header" bold centered numberOfLines={null}>
                    {pressed.label}
                  </KivoText>
                  <KivoText type="comment" color="secondary" centered numberOfLines={null}>
                    {pressed.description || pressed.displayLabel}
                  </KivoText>
                </View>
              )}
              {stats.map((stat) => (
                <StatRow key={stat.type} stat={stat} />
              ))}
            </ScreenScrollView>
          )}
        </Loaded>
      </>
    );
  }
}

/**
 * An empty description falls back to displayLabel just as a missing one does, because the choice
 * is made with || and not with ??.
 */
function StatRow({ stat }: { stat: Explained }) {
  return (
    <View style={styles.row}>
      <View style={styles.texts}>
        <KivoText type="comment" bold numberOfLines={null}>
          {stat.label}
        </KivoText>
        <KivoText color="secondary" numberOfLines={null}>
          {stat.description || stat.displayLabel}
        </KivoText>
      </View>
      <ChartStatValue
        type="header"
        stat={stat}
        value={stat.value}
        size={stat.size}
        isDynamic
        style={styles.value}
      />
    </View>
  );
}

const { ScreenPadding } = StyleConstants;

/**
 * The texts take the width that the value leaves over, so long descriptions wrap beside it. Row is
 * spread first so that the settings after it win.
 */
const styles = StyleSheet.create({
  pressed: { padding: ScreenPadding, paddingVertical: 24, gap: 6 },
  row: { ...StyleConstants.Row, gap: ScreenPadding, paddingHorizontal: ScreenPadding, paddingVertical: 8 },
  texts: { flex: 1 },
  value: { alignItems: 'flex-end', paddingRight: 0 },
});
