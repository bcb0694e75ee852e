/*
 * Draws one block of collection statistics: a header row, a subheader, a body and a legend. The
 * block component decides which parts appear, leaves the body to StatBody by handing on its props,
 * and reports a press of the header button to its parent together with the header text. Parts are
 * dropped one by one when their data is missing. The count, badge and button live inside the
 * header row, so without a header they vanish too.
 */
import { observer } from 'mobx-react';
import { useContext } from 'react';
import { StyleSheet, View } from 'react-native';
import type { CollectionStatAction, CollectionStatCategory } from '@/api/records/cards';
import { serverIcon } from '@/constants/IconName';
import { StringTools } from '@/core/tools/StringTools';
import type { CollectionKey } from '@/features/collection/CollectionKey';
import { LabelBadge } from '@/ui/badges/LabelBadge';
import { IconTextButton } from '@/ui/buttons/IconTextButton';
import { Legend } from '@/ui/charts/Legend';
import { ProgressBar } from '@/ui/charts/ProgressBar';
import { KivoText, type KivoTextProps } from '@/ui/text/KivoText';
import { KivoTextHeader } from '@/ui/text/KivoTextHeader';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { ThemeContext } from '@/ui/theme/ThemeContext';
import { ThemeStore } from '@/ui/theme/ThemeStore';
import { Remark, StatBody } from './StatBody';

interface EntityCollectionStatCategoryProps
  extends CollectionStatCategory,
    Omit<CollectionKey, 'entityType'> {
  onHeaderActionPress: (headerAction: CollectionStatAction, header: string) => void;
}

/**
 * The shape of an optional field once it is known to be there. The block checks for the field
 * before it draws the part that takes this type.
 */
type Field<Name extends keyof CollectionStatCategory> = NonNullable<CollectionStatCategory[Name]>;

/**
 * Any type but labelBadge falls back to plain bold text. A badge without a background takes the
 * theme's primary one, and a missing color becomes onPrimary.
 */
function HeaderRight({ type, label, background, color }: Field<'headerRight'>) {
  const { primaryBackground } = useContext(ThemeContext);
  if (type !== 'labelBadge') return <KivoText bold>{label}</KivoText>;
  return (
    <LabelBadge
      text={label}
      background={background ? { backgroundColor: background } : primaryBackground}
      color={(color as KivoTextProps['color']) || 'onPrimary'}
    />
  );
}

function SubHeader({
  type,
  fillPercentage,
  fraction,
  fractionLabel,
  subtext,
  label,
}: Field<'subHeaderInfo'>) {
  // Without a progress bar only the label is drawn, and Remark draws nothing if that is missing as
  // well.
  if (type !== 'progressBar') return <Remark text={label} />;
  return (
    <View style={[styles.inset, styles.progress]}>
      <ProgressBar fillValue={fillPercentage ?? 0} />
      {fraction ? (
        <View style={styles.fraction}>
          <KivoText type="flair" bold>
            {fraction}
          </KivoText>
          <KivoText type="label">{fractionLabel}</KivoText>
        </View>
      ) : null}
      {subtext ? (
        <KivoText type="label" color="secondary" centered numberOfLines={null}>
          {subtext}
        </KivoText>
      ) : null}
    </View>
  );
}

/** One block of the statistics. Any of its parts may be missing. */
export const EntityCollectionStatCategory = observer(function EntityCollectionStatCategory(
  props: EntityCollectionStatCategoryProps,
) {
  const { header, headerRight, headerAction, subHeaderInfo, info, onHeaderActionPress } = props;
  const hasItems = Boolean(info?.items?.length);
  // The legend needs listed items: with an empty items array hasItems is false and the result is
  // an empty array, whatever the disclaimer holds.
  const legend = (hasItems && info?.disclaimer?.legend) || [];
  // A total of 1200 follows the header as (1,200), while a total of 0 is left out. A viewMore
  // button needs at least one item in the block, but a button of another type stays even when
  // there are none.
  return (
    <View style={[styles.category, ThemeStore.LightBottomBorderStyle]}>
      {header ? (
        <View style={[styles.inset, styles.header]}>
          <KivoTextHeader style={styles.title}>
            {header}
            {info?.totalCount ? (
              <KivoText
                color="secondary"
                normal
              >{` (${StringTools.AddCommaToInteger(info.totalCount)})`}</KivoText>
            ) : null}
          </KivoTextHeader>
          {headerRight ? <HeaderRight {...headerRight} /> : null}
          {headerAction && (hasItems || headerAction.type !== 'viewMore') ? (
            <IconTextButton
              text={headerAction.label}
              onPress={() => onHeaderActionPress(headerAction, header)}
            />
          ) : null}
        </View>
      ) : null}
      {subHeaderInfo ? <SubHeader {...subHeaderInfo} /> : null}
      <StatBody {...props} />
      {legend.length > 0 && (
        <Legend
          legend={legend.map(({ icon, text }) => ({ icon: serverIcon(icon), text }))}
          style={styles.inset}
        />
      )}
    </View>
  );
});

const { Row, ScreenPadding } = StyleConstants;

const styles = StyleSheet.create({
  category: { gap: 12, paddingVertical: ScreenPadding },
  inset: { paddingHorizontal: ScreenPadding },
  header: { ...Row, gap: 8 },
  title: { flex: 1 },
  progress: { gap: 6 },
  fraction: { ...Row, justifyContent: 'center', gap: 4, marginTop: 2 },
});
