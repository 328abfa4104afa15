/*
 * Serves two questions about the device with one component: the texts, answers, picture and event
 * name come from a DeviceQuestion, and the two exported steps differ just in which one they pass.
 * A tap reports the answer under that question's event and calls `next` without answers.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Analytics } from '#/core/analytics/Analytics';
import { useTranslation } from '#/core/language/i18n';
import { shuffle } from '#/core/utilities/shuffle';
import type { AnySource } from '#/shared/getSource';
import { moderateScale, SPACING } from '#/shared/scaling';
import type { TextKey } from '#/translations/Translations';
import { PeekingCub } from '../PeekingCub';
import { OptionSmall } from './OptionSmall';
import { PageText } from './PageText';
import type { StepProps } from './stepMachine';

interface DeviceQuestion {
  /**
   * Name of the analytics event that a tap on an answer sends.
   */
  event: string;
  title: TextKey;
  subtitle: TextKey;
  /**
   * `analyticsValue` is also the React key, so it must be unique within a question and differ from
   * 'not_answer', which the skip row uses.
   */
  answers: { text: TextKey; analyticsValue: string }[];
  /**
   * Kept apart from `answers` so that it isn't shuffled with them.
   */
  skip: TextKey;
  cub: AnySource;
}

const WHOSE_DEVICE: DeviceQuestion = {
  event: 'onb_whose_device_selected',
  title: 'start:Ob3Steps.WhoseDevice.title',
  subtitle: 'start:Ob3Steps.WhoseDevice.subtitle',
  answers: [
    { text: 'start:Ob3Steps.WhoseDevice.answer1', analyticsValue: 'adult' },
    { text: 'start:Ob3Steps.WhoseDevice.answer2', analyticsValue: 'child' },
    { text: 'start:Ob3Steps.WhoseDevice.answer3', analyticsValue: 'together' },
  ],
  skip: 'start:Ob3Steps.WhoseDevice.skip',
  cub: require('../images/cub-thinks@opt.png'),
};

const USE_DEVICE: DeviceQuestion = {
  event: 'onb_use_device_selected',
  title: 'start:Ob3Steps.UseDevice.title',
  subtitle: 'start:Ob3Steps.UseDevice.subtitle',
  answers: [
    { text: 'start:Ob3Steps.UseDevice.answer1', analyticsValue: 'this' },
    { text: 'start:Ob3Steps.UseDevice.answer2', analyticsValue: 'other' },
    { text: 'start:Ob3Steps.UseDevice.answer3', analyticsValue: 'several' },
  ],
  skip: 'start:Ob3Steps.UseDevice.skip',
  cub: require('../images/cub-looks-up@opt.png'),
};

/**
 * The wrappers bind a question, since a step's component is given StepProps and no question. They
 * pass on `next` alone; the settings aren't used.
 */
export const WhoseDeviceStep = ({ next }: StepProps) => <DeviceStep next={next} question={WHOSE_DEVICE} />;
export const UseDeviceStep = ({ next }: StepProps) => <DeviceStep next={next} question={USE_DEVICE} />;

function DeviceStep({ next, question }: Pick<StepProps, 'next'> & { question: DeviceQuestion }) {
  const { t } = useTranslation();
  // The initialiser runs once per mounting, so the rows don't change places under the finger when
  // the page renders again. Coming back after the page was unmounted shuffles anew. The skip row
  // is added after shuffling and stays last: three answers make four rows.
  const [answers] = useState(() => [
    ...shuffle(question.answers),
    { text: question.skip, analyticsValue: 'not_answer' },
  ]);

  return (
    <>
      <PageText title={t(question.title)} subtitle={t(question.subtitle)} />
      <View style={styles.answers}>
        {answers.map(({ text, analyticsValue }) => (
          <OptionSmall
            key={analyticsValue}
            text={t(text)}
            textAlign="center"
            onPress={() => {
              Analytics.reportEvent(question.event, { answer: analyticsValue });
              next();
            }}
          />
        ))}
      </View>
      <PeekingCub image={question.cub} />
    </>
  );
}

/**
 * Spaces the rows; the picture below them is laid out by PeekingCub itself.
 */
const styles = StyleSheet.create({ answers: { gap: moderateScale(SPACING.small) } });
