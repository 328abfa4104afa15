import { useQuery } from '@tanstack/react-query';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ParentZoneTriggers } from '#/core/enums';
import { useTranslation } from '#/core/language/i18n';
import { ModalService } from '#/core/modals/ModalService';
import { useAppSelector } from '#/core/store/appStore';
import { threadProgressQuery } from '#/core/training/loadCourseProgress';
import { SIDE_COURSES } from '#/core/training/trainingPath';
import { TEXT } from '#/shared/colors';
import { moderateScale, SPACING } from '#/shared/scaling';
import { Text } from '#/shared/Text';
import { textObject } from '#/shared/typography';
import { Waiting } from '#/shared/Waiting';
import { TabHead, TabPage } from '../TabPage';
import { useReportPage } from '../useReportPage';
import { CertificateRow } from './CertificateRow';
import {
  AGE_FILTERS,
  getFilterOfAge,
  getSections,
  logicCertificatesQuery,
  sideCertificatesQuery,
} from './certificates';

/**
 * Keeps the age at a heading's end on one line, by spaces that don't break and a mark that forbids a break after the
 * dash.
 */
const keepAge = (heading: string) =>
  heading.replace(/(?<=[.,] )[^.,]+$/, age => age.replaceAll(' ', '\u00a0').replaceAll('–', '–\u2060'));

/** The certificates that the child has earned, and how far it is with the others. */
export function CertificatesScreen() {
  const { t } = useTranslation();
  const tl = useAppSelector(state => state.course.tl);
  const [filter, setFilter] = useState(() => getFilterOfAge(tl));
  const logic = useQuery(logicCertificatesQuery);
  const side = useQuery(sideCertificatesQuery);
  const progress = useQuery(threadProgressQuery(SIDE_COURSES));
  const queries = [logic, side, progress];
  const isLoaded = logic.data && side.data && progress.data;
  useReportPage(ParentZoneTriggers.CERTIFICATES, ParentZoneTriggers.TAB);

  return (
    <TabPage
      head={
        <TabHead
          title={t('personal:certificates.CertificateScreen.title')}
          subtitle={t('personal:certificates.CertificateScreen.subtitle')}
          choice={t(`personal:certificates.CertificateScreen.${filter.id}`)}
          onChoose={() =>
            ModalService.tryToActivateModal('AgeFilterVerticalModal', {
              activeFilter: filter.id,
              setFilter: id => setFilter(AGE_FILTERS.find(age => age.id === id) ?? filter),
            })
          }
        />
      }
    >
      {isLoaded ? (
        getSections(
          { logic: logic.data, side: side.data, progressOfThreads: progress.data.progressOfThreads },
          filter,
        ).map(({ heading, entries }) => (
          <View key={heading}>
            <Text role="heading" style={styles.heading}>
              {keepAge(t(`personal:certificates.CertificateScreen.${heading}`))}
            </Text>
            {entries.map(entry => (
              <CertificateRow key={entry.certificate.id} entry={entry} />
            ))}
          </View>
        ))
      ) : (
        <Waiting
          hasFailed={queries.some(({ isError }) => isError)}
          onRetry={() => {
            for (const { data, refetch } of queries) if (!data) refetch();
          }}
        />
      )}
    </TabPage>
  );
}

const styles = StyleSheet.create({
  heading: { ...textObject('bold', 'regular', 'text'), marginBottom: moderateScale(SPACING.tiny), color: TEXT },
});
