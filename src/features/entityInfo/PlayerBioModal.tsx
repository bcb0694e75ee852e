/*
 * Draws a drawer of facts about one player: picture, name and linked member, then status, age,
 * birth, build, college, draft and teams. The data flows one way, from the player record through
 * the text helpers into small row components, and a part whose value is missing drops out by
 * itself. Presses on the member, on a draft with a team or on a past team lead to navigation. The
 * component keeps no state; being an observer, it redraws when observable values that it reads
 * change.
 */
import { observer } from 'mobx-react';
import { StyleSheet, View } from 'react-native';
import type { PlayerRecord } from '@/api/records/stats';
import type { UserRecord } from '@/api/records/users';
import { StatsStore } from '@/core/stores/StatsStore';
import { WindowStore } from '@/core/stores/WindowStore';
import { PlayerDisplayTools } from '@/core/tools/PlayerDisplayTools';
import { Navigation } from '@/navigation/Navigation';
import { AdditionalInfoMenu } from '@/shared/entities/AdditionalInfoMenu';
import { EmblemDisplay } from '@/shared/people/EmblemDisplay';
import { PlayerStatusDisplay } from '@/shared/people/PlayerStatusDisplay';
import { KivoTouchable } from '@/ui/buttons/KivoTouchable';
import { PlayerImage } from '@/ui/images/PlayerImage';
import { TeamImage } from '@/ui/images/TeamImage';
import { UserAvatar } from '@/ui/images/UserAvatar';
import { DrawerScrollView } from '@/ui/modals/DrawerScrollView';
import type { ModalProps } from '@/ui/modals/ModalProps';
import { KivoText } from '@/ui/text/KivoText';
import { KivoTextHeader } from '@/ui/text/KivoTextHeader';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { ageOf, birthOf } from './bioTexts';
import { infoStyles } from './infoStyles';
import { PlayerTeams } from './PlayerTeams';

interface PlayerBioModalProps extends ModalProps {
  player: PlayerRecord;
}

export const PlayerBioModal = observer(function PlayerBioModal({ player }: PlayerBioModalProps) {
  // Weight is the detail of the height line, so it shows only along with a height. The entries of
  // additionalInfo.details serve as their own React keys, so they must differ from one another.
  const { sport, user, height, weight, college, additionalInfo } = player;
  // An unknown birth date gives 0, which hides the whole line, birthplace included. The test is
  // for truth, so a plain 0 does not get printed.
  const age = ageOf(player);
  return (
    <DrawerScrollView contentContainerStyle={{ paddingBottom: WindowStore.insets.bottom || 16 }}>
      <View style={infoStyles.facts}>
        <View style={infoStyles.header}>
          <PlayerImage player={player} size={48} />
          <View style={infoStyles.name}>
            <KivoText type="heading4" bold role="heading">
              {PlayerDisplayTools.GetDisplayName(player)}
            </KivoText>
            {user && <Member user={user} />}
          </View>
        </View>
        {player.showStatus ? <PlayerStatusDisplay player={player} type="bigBody" showNotes /> : null}
        <KivoTextHeader style={infoStyles.heading}>Bio</KivoTextHeader>
        {age ? <Fact text={`${age} years old`} detail={birthOf(player)} /> : null}
        {height ? (
          <Fact
            text={StatsStore.GetHeightDisplay(sport, height)}
            detail={StatsStore.GetWeightDisplay(sport, weight)}
          />
        ) : null}
        {college ? <KivoText>{college}</KivoText> : null}
        <Draft player={player} />
        <PlayerTeams player={player} />
        {additionalInfo?.details?.map((detail) => (
          <KivoText key={detail}>{detail}</KivoText>
        ))}
      </View>
      <AdditionalInfoMenu info={additionalInfo} />
    </DrawerScrollView>
  );
});

/**
 * Links to the profile by user name and not by id. It is drawn just for a player record that
 * carries a user.
 */
function Member({ user }: { user: UserRecord }) {
  const { userName, emblemIds } = user;
  return (
    <KivoTouchable onPress={() => Navigation.User.Push({ userName })} style={styles.row}>
      <UserAvatar user={user} size={24} />
      <KivoText type="bigBody" style={styles.text}>
        {userName}
      </KivoText>
      <EmblemDisplay emblemIds={emblemIds} />
    </KivoTouchable>
  );
}

/**
 * Joins a main text and a paler detail with a dot, as in "25 years old · Mar 5, 1999". The dot is
 * fixed, so callers decide beforehand whether the line is worth showing.
 */
function Fact({ text, detail }: { text: string | null; detail: string }) {
  return (
    <KivoText numberOfLines={null}>
      {text} ·{' '}
      <KivoText color="secondary" numberOfLines={null}>
        {detail}
      </KivoText>
    </KivoText>
  );
}

/**
 * Three cases: no draft text draws nothing, a text without a team draws plain words, and a text
 * with a team draws a link. A text of "Round 1" and a team key of "POR" read "Round 1 by POR". The
 * sport goes along with the team id in the navigation.
 */
function Draft({ player: { draftDisplay, draftTeam, sport } }: { player: PlayerRecord }) {
  if (!draftDisplay) return null;
  if (!draftTeam) return <KivoText>{draftDisplay}</KivoText>;
  return (
    <KivoTouchable onPress={() => Navigation.Team.Push({ teamId: draftTeam.id, sport })} style={styles.row}>
      <KivoText style={styles.text}>{`${draftDisplay} by ${draftTeam.key}`}</KivoText>
      <TeamImage team={draftTeam} size={24} />
    </KivoTouchable>
  );
}

/**
 * React Native does not shrink children by default. With flexShrink a long name or draft text
 * gives way, so the image beside it keeps its place in the row.
 */
const styles = StyleSheet.create({
  row: { ...StyleConstants.Row, gap: 6 },
  text: { flexShrink: 1 },
});
