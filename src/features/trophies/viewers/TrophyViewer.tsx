import { observer } from 'mobx-react';
import { type ReactNode, useContext, useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Id } from '@/api/records/common';
import type { UserRecord } from '@/api/records/users';
import type { SportTypes } from '@/constants/SharedConstants';
import { SportTypeDisplay } from '@/constants/sports/SportDisplay';
import { AuthStore } from '@/core/accounts/AuthStore';
import { StringTools } from '@/core/tools/StringTools';
import { ScrollView } from '@/platform/scrolling/ScrollView';
import { PrimaryButton } from '@/ui/buttons/PrimaryButton';
import { Settling } from '@/ui/feedback/Settling';
import { SportSwitcher } from '@/ui/inputs/SportSwitcher';
import type { ModalProps } from '@/ui/modals/ModalProps';
import { TextButtonBar } from '@/ui/modals/TextButtonBar';
import { KivoText } from '@/ui/text/KivoText';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { ThemeContext } from '@/ui/theme/ThemeContext';
import type { TopTen } from './TopTen';
import { TopTenEditor } from './TopTenEditor';

export interface TrophyModalProps extends ModalProps {
  userId: Id;
  user: UserRecord;
  /** They are the signed-in user's own. */
  isConfigurable?: boolean;
}

/** The owner's record may be renewed while the viewer is open, as after the one before it has closed. */
export const latestUser = ({ user, isConfigurable }: TrophyModalProps) =>
  isConfigurable && AuthStore.Info?.id === user.id ? AuthStore.Info : user;

interface TrophyViewerProps<Trophy> extends TrophyModalProps {
  /** Missing until it is known. */
  count: number | null;
  topTen: TopTen<Trophy>;
  /** The top ten while it is not being edited. */
  row: ReactNode;
  sport: SportTypes | null;
  onSportChange: (sport: SportTypes | null) => void;
  /** All the trophies of the sport. */
  children: ReactNode;
}

/** The sheet of one kind of trophy: a member's top ten, which its owner can change, over all the others. */
export const TrophyViewer = observer(function TrophyViewer<Trophy>(props: TrophyViewerProps<Trophy>) {
  const { user, isConfigurable, count, topTen, sport } = props;
  const { isEditing } = topTen;
  const { itemBackground } = useContext(ThemeContext);
  useEffect(() => () => void topTen.Close(), [topTen]);

  const noun = StringTools.Pluralize({ count: count ?? 0, label: 'trophy', pluralLabel: 'trophies' });
  const sportLabel = sport ? (SportTypeDisplay[sport]?.label ?? sport) : 'All';
  return (
    <View style={[styles.fill, itemBackground]}>
      <TextButtonBar
        header={count === null ? 'Trophies' : `${count} ${noun}`}
        headerDetail={user.userName + StyleConstants.BulletSpaced + sportLabel}
        onConfirm={props.onClose}
      />
      <View style={styles.fill}>
        <ScrollView
          testID="top-ten"
          alwaysBounceVertical={false}
          style={styles.upper}
          contentContainerStyle={[styles.topTen, !isEditing && styles.apart]}
        >
          {isEditing ? <TopTenEditor topTen={topTen} /> : props.row}
          {isConfigurable && (
            <PrimaryButton
              inverted
              text={isEditing ? 'Save Top 10' : 'Edit Top 10'}
              onPress={isEditing ? topTen.Save : topTen.Edit}
              style={styles.padded}
            />
          )}
          {isEditing && (
            <KivoText type="heading4" color="secondary" centered numberOfLines={3} style={styles.padded}>
              Press on a trophy below to add to Top 10
            </KivoText>
          )}
        </ScrollView>
        <SportSwitcher includeAll selectedSport={sport} onChange={props.onSportChange} />
        <View style={styles.all}>{props.children}</View>
        <Settling after={isEditing || topTen.Trophies.length > 0} />
      </View>
    </View>
  );
});

const styles = StyleSheet.create({
  fill: { flex: 1 },
  // In a low window it gives way to the list, and scrolls.
  upper: { flexGrow: 0 },
  all: { flex: 1, minHeight: 200 },
  topTen: { gap: 8, paddingBottom: 8 },
  apart: { paddingTop: 12 },
  padded: { paddingHorizontal: StyleConstants.ScreenPadding },
});
