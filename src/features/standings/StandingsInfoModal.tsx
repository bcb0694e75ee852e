/*
 * Fetches a title and sections for one sport and conference and lays them out in a scrolling
 * drawer. Fetch.Default sends the request and HandleFetch.Default puts the answer into info, which
 * is observed, so the render that reads it runs again.
 */
import { observableRef } from 'mobx';
import { observer } from 'mobx-react';
import { StyleSheet, View } from 'react-native';
import { Api } from '@/api/Api';
import type { Id } from '@/api/records/common';
import type { StandingsDetailInfo } from '@/api/records/standings';
import type { SportTypes } from '@/constants/SharedConstants';
import { FetchEnabled, type FetchHandlers } from '@/core/screens/FetchEnabled';
import { ScreenComponent } from '@/core/screens/ScreenComponent';
import { HomeStore } from '@/core/stores/HomeStore';
import { Loaded } from '@/ui/feedback/Loaded';
import { DrawerScrollView } from '@/ui/modals/DrawerScrollView';
import type { ModalProps } from '@/ui/modals/ModalProps';
import { KivoText } from '@/ui/text/KivoText';
import { StyleConstants } from '@/ui/theme/StyleConstants';

interface StandingsInfoModalProps extends ModalProps {
  sport?: SportTypes;
  conference?: Id | null;
}

/**
 * Shared by section bodies, item numbers and item texts, which may run over any number of lines.
 */
const prose = { type: 'bigBody', color: 'secondary', numberOfLines: null } as const;

/** How the standings or rankings of a sport are decided, in the server's words. */
@FetchEnabled
@observer
export class StandingsInfoModal extends ScreenComponent<StandingsInfoModalProps> {
  /**
   * Replaced whole by each answer, so it is enough to observe the reference.
   */
  @observableRef private accessor info: StandingsDetailInfo | null = null;

  Fetch = {
    Default: () => {
      // The defaults stand in for undefined alone: a conference given as null stays null, and one
      // left out becomes null as well.
      const { sport = HomeStore.Sport, conference = null } = this.props;
      return Api.Team.GetStandingsDetailInfo({ sport, conference });
    },
  };

  HandleFetch: FetchHandlers<StandingsInfoModal> = {
    Default: (info) => {
      this.info = info;
    },
  };

  override render() {
    // Read here and not in the function below, which Loaded calls outside this render, so that
    // this observer notices the change. While info is null both names are undefined.
    const { title, sections } = this.info ?? {};
    // Section titles and item texts serve as React keys, so titles must differ from one another,
    // and so must the items of one section. The item at index 0 is numbered 1.
    return (
      <Loaded load={this.Load()}>
        {() => (
          <DrawerScrollView contentContainerStyle={styles.content} showsVerticalScrollIndicator={false}>
            {title ? (
              <KivoText type="heading4" bold numberOfLines={2} role="heading">
                {title}
              </KivoText>
            ) : null}
            {sections?.map((section) => (
              <View key={section.title} style={styles.section}>
                <KivoText type="label" bold>
                  {section.title}
                </KivoText>
                {section.body ? <KivoText {...prose}>{section.body}</KivoText> : null}
                {section.items?.map((item, index) => (
                  <View key={item} style={styles.rule}>
                    <KivoText {...prose}>{`${index + 1}.`}</KivoText>
                    <KivoText {...prose} style={styles.ruleText}>
                      {item}
                    </KivoText>
                  </View>
                ))}
              </View>
            ))}
          </DrawerScrollView>
        )}
      </Loaded>
    );
  }
}

/**
 * ruleText takes the width left beside the number, so a long item wraps in its own column.
 */
const styles = StyleSheet.create({
  content: { padding: StyleConstants.ScreenPadding, gap: StyleConstants.ScreenPadding },
  section: { gap: 6 },
  rule: { flexDirection: 'row', gap: 8 },
  ruleText: { flex: 1 },
});
