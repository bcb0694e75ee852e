/*
 * Draws a drawer with a team's logo, name, conference, division and further details, followed by
 * the menu for its additional info. It is a plain function of the team record, with no state or
 * requests of its own.
 */
import { View } from 'react-native';
import type { TeamRecord } from '@/api/records/stats';
import { AdditionalInfoMenu } from '@/shared/entities/AdditionalInfoMenu';
import { TeamImage } from '@/ui/images/TeamImage';
import { DrawerScrollView } from '@/ui/modals/DrawerScrollView';
import type { ModalProps } from '@/ui/modals/ModalProps';
import { KivoText } from '@/ui/text/KivoText';
import { infoStyles } from './infoStyles';

interface TeamInfoModalProps extends ModalProps {
  team: TeamRecord;
}

/**
 * Conference and division share one sentence, so the line needs both; with just one of them it is
 * left out. Missing details draw nothing. Each detail is its own React key, so two equal texts in
 * one team would clash.
 */
export function TeamInfoModal({ team }: TeamInfoModalProps) {
  const { name, conference, division, additionalInfo } = team;
  return (
    <DrawerScrollView>
      <View style={infoStyles.facts}>
        <View style={infoStyles.header}>
          <TeamImage team={team} size={48} />
          <KivoText type="heading4" bold role="heading" style={infoStyles.name}>
            {name}
          </KivoText>
        </View>
        {conference && division ? (
          <KivoText
            type="bigBody"
            numberOfLines={2}
          >{`${conference} conference · ${division} division`}</KivoText>
        ) : null}
        {additionalInfo?.details?.map((detail) => (
          <KivoText key={detail} numberOfLines={null}>
            {detail}
          </KivoText>
        ))}
      </View>
      <AdditionalInfoMenu info={additionalInfo} />
    </DrawerScrollView>
  );
}
