/*
 * Lets the parent add the widget or decline it. Three paths lead on: the 'create' event, the
 * answer of `pinWidget` and the link. They can overlap, so all of them end in `moveOn`, which
 * calls `next` once.
 */
import { useEffect, useEffectEvent, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { Analytics } from '#/core/analytics/Analytics';
import { useTranslation } from '#/core/language/i18n';
import { onWidgetEvent, pinWidget } from '#/platform/widget';
import { moderateScale, SPACING } from '#/shared/scaling';
import { ZImage } from '#/shared/ZImage';
import { WidgetService } from '#/shell/WidgetService';
import { ContinueButton } from '../ContinueButton';
import { TextLink } from '../TextLink';
import { reportPageShown } from '../usePageAnalytics';
import { PageText } from './PageText';
import type { StepProps } from './stepMachine';

/** Offers the home-screen widget. The widget's event may come before or after the answer of `pinWidget`. */
export function Widget({ next }: StepProps) {
  const { t } = useTranslation();
  // A ref changes at once, so a second call sees it even before the next render, where state would
  // still hold the old value.
  const hasMovedOn = useRef(false);

  const moveOn = () => {
    if (hasMovedOn.current) return;
    hasMovedOn.current = true;
    next();
  };

  // The flag is set before moving on. If `pinWidget` answers afterwards, `add` finds it set, skips
  // the request report and calls `moveOn`, which then does nothing.
  const handleEvent = useEffectEvent((event: string) => {
    if (event !== 'create') return;
    Analytics.reportEvent('widget_installed');
    WidgetService.isWidgetInstalled = true;
    moveOn();
  });
  // The function that `onWidgetEvent` returns serves as the effect's cleanup, so listening ends
  // with this page.
  useEffect(() => onWidgetEvent(event => handleEvent(event)), []);

  const add = async () => {
    try {
      const { message } = await pinWidget('Zendry');
      // If the flag isn't set yet, the request is reported whatever the message. With 'success'
      // the page waits; with another message it moves on without a widget.
      if (!WidgetService.isWidgetInstalled) {
        reportPageShown('widget_request', 156);
        // The system is still asking the parent. The next step follows with the widget's event.
        if (message === 'success') return;
      }
      moveOn();
    } catch {
      // The parent can still skip the offer.
    }
  };

  return (
    <>
      <View style={styles.offer}>
        <PageText title={t('start:Ob3Steps.Widget.title')} />
        <ZImage source={require('../images/widget@opt.png')} style={styles.picture} />
      </View>
      <View style={styles.answers}>
        <ContinueButton text={t('start:Ob3Steps.Widget.add')} onPress={add} />
        <TextLink text={t('start:Ob3Steps.Notifications.notNow')} onPress={moveOn} />
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  offer: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  picture: { width: moderateScale(240), height: moderateScale(240) },
  answers: { gap: moderateScale(SPACING.regular) },
});
