import { compact, pick } from 'es-toolkit';
import { observableRef } from 'mobx';
import { observer } from 'mobx-react';
import { StyleSheet, View } from 'react-native';
import { Api } from '@/api/Api';
import type { PassShopSection } from '@/api/records/passes';
import { FetchEnabled, type FetchHandlers } from '@/core/screens/FetchEnabled';
import { ScreenComponent } from '@/core/screens/ScreenComponent';
import { ModalStore } from '@/navigation/modals/ModalStore';
import { Navigation } from '@/navigation/Navigation';
import { EmptyState } from '@/ui/feedback/EmptyState';
import { Loaded } from '@/ui/feedback/Loaded';
import { ContentDisplayHeader } from '@/ui/text/ContentDisplayHeader';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { PassCollectionShopEntity } from './PassCollectionShopEntity';
import type { PassKind } from './PassKind';

/** The players or teams worth a pass, and everybody's best passes, in the server's sections. */
@FetchEnabled
@observer
export class PassCollectionShop extends ScreenComponent<PassKind> {
  @observableRef private accessor sections: readonly PassShopSection[] = [];
  private readonly kind = pick(this.props, ['sport', 'season', 'entityType']);

  Fetch = { Default: () => Api.UserPass.GetPassShopInfo(this.kind) };

  HandleFetch: FetchHandlers<PassCollectionShop> = {
    Default: ({ info }) => {
      this.sections = info?.sections ?? [];
    },
  };

  onRefresh() {
    return this.Request('Default', { isRefresh: true });
  }

  private viewMore({ id, type, header, secondaryHeader }: PassShopSection) {
    if (type === 'userpasses') return void ModalStore.Modals.UserPassLeaderboard(this.kind);
    const label = compact([header, secondaryHeader]).join(' ');
    Navigation.PassCollectionShopSectionList.Push({ ...this.kind, sectionId: id, label });
  }

  private readonly renderSection = (section: PassShopSection) => (
    <View key={section.id} style={styles.section}>
      <ContentDisplayHeader
        header={section.header}
        secondaryHeader={section.secondaryHeader}
        onViewMore={() => this.viewMore(section)}
        style={styles.header}
      />
      {section.items?.map((item) => (
        <PassCollectionShopEntity key={item.id} item={item} season={this.kind.season} />
      ))}
    </View>
  );

  override render() {
    const { sections } = this;
    return (
      <Loaded load={this.Load()}>
        {() => (sections.length > 0 ? sections.map(this.renderSection) : <EmptyState style={styles.empty} />)}
      </Loaded>
    );
  }
}

const styles = StyleSheet.create({
  section: { paddingVertical: 8 },
  header: { height: 36, paddingHorizontal: StyleConstants.ScreenPadding },
  empty: { minHeight: 248 },
});
