/*
 * Shows team, player and user images and plain pictures, first with full data and then with pieces
 * taken away. The samples sit inside one EntityContext that supplies passMap to whatever reads it
 * below. Missing data is made by spreading a sample record and overriding fields, which leaves the
 * shared records untouched for other pages.
 */
import { StyleSheet, View } from 'react-native';
import { Sample, Samples, Section } from '@/gallery/Sample';
import { emojiId, passMap, player, team, user } from '@/gallery/sampleData';
import { EntityContext } from '@/ui/EntityContext';
import { KivoImage } from '@/ui/images/KivoImage';
import { PlayerImage } from '@/ui/images/PlayerImage';
import { TeamImage } from '@/ui/images/TeamImage';
import { UserAvatar } from '@/ui/images/UserAvatar';

/**
 * Small, medium and large, used wherever a sample shows a row; the single images pick their own
 * size.
 */
const sizes = [20, 36, 72];

/**
 * The cases go down step by step: a picture, then no picture, then for teams and players no colour
 * either, and for players and users nobody at all. A team loses its colour through
 * primaryColorKivo, a player through backgroundColor. The second selected user is given by name
 * alone, without a user record. In the last section the two banners differ just in resizeMode, and
 * the one labelled "contain" leaves it out, so it shows KivoImage's default.
 */
export function ImageSamples() {
  return (
    <EntityContext value={{ passMap }}>
      <Samples>
        <Section title="Teams">
          <Sample label="logo">
            <View style={styles.row}>
              {sizes.map((size) => (
                <TeamImage key={size} team={team} size={size} />
              ))}
            </View>
          </Sample>
          <Sample label="no logo">
            <View style={styles.row}>
              {sizes.map((size) => (
                <TeamImage key={size} team={{ ...team, avatar: null }} size={size} />
              ))}
            </View>
          </Sample>
          <Sample label="nor colour">
            <TeamImage team={{ ...team, avatar: null, primaryColorKivo: undefined }} size={36} />
          </Sample>
          <Sample label="own picture">
            <TeamImage team={{ ...team, id: 202 }} size={72} />
          </Sample>
        </Section>
        <Section title="Players">
          <Sample label="headshot">
            <View style={styles.row}>
              {sizes.map((size) => (
                <PlayerImage key={size} player={player} size={size} />
              ))}
            </View>
          </Sample>
          <Sample label="no headshot">
            <View style={styles.row}>
              {sizes.map((size) => (
                <PlayerImage key={size} player={{ ...player, avatar: null }} size={size} />
              ))}
            </View>
          </Sample>
          <Sample label="nor colour">
            <PlayerImage player={{ ...player, avatar: null, backgroundColor: null }} size={36} />
          </Sample>
          <Sample label="abbreviation">
            <PlayerImage player={{ ...player, avatar: null }} abbreviation="D/ST" size={36} />
          </Sample>
          <Sample label="nobody">
            <PlayerImage size={36} />
          </Sample>
        </Section>
        <Section title="Users">
          <Sample label="avatar">
            <View style={styles.row}>
              {sizes.map((size) => (
                <UserAvatar key={size} user={user} size={size} />
              ))}
            </View>
          </Sample>
          <Sample label="no avatar">
            <View style={styles.row}>
              {sizes.map((size) => (
                <UserAvatar key={size} user={{ ...user, avatarKey: null }} size={size} />
              ))}
            </View>
          </Sample>
          <Sample label="selected">
            <View style={styles.row}>
              <UserAvatar user={user} size={36} isSelected />
              <UserAvatar userName="mara" size={36} isSelected />
            </View>
          </Sample>
          <Sample label="nobody">
            <UserAvatar size={36} />
          </Sample>
        </Section>
        <Section title="Pictures">
          <Sample label="emoji">
            <KivoImage emojiId={emojiId} size={48} />
          </Sample>
          <Sample label="cover">
            <KivoImage source={banner} width={180} height={48} borderRadius={8} resizeMode="cover" />
          </Sample>
          <Sample label="contain">
            <KivoImage source={banner} width={180} height={48} borderRadius={8} />
          </Sample>
          <Sample label="no path">
            <KivoImage source={null} size={48} />
          </Sample>
        </Section>
      </Samples>
    </EntityContext>
  );
}

/**
 * Declared below the component that uses it, which is fine because it is read on render, once the
 * module has loaded. Both banner samples share it so that the two ways of fitting can be compared
 * on the same picture.
 */
const banner = 'assets/userbanners/default/Medium/harbour.webp';

/**
 * Centring lines up images of 20, 36 and 72 along their middles instead of their top edges.
 */
const styles = StyleSheet.create({ row: { flexDirection: 'row', alignItems: 'center', gap: 10 } });
