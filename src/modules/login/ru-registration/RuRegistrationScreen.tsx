/*
 * Leads through three stages: an e-mail address, a password for it, and a closing page. The screen
 * holds the stage and the accepted address; the stage components hold their own fields and report
 * back through callbacks. Beside the form stands a panel with a picture, and over it a button that
 * goes back or closes. Another sign-in, chosen in the first stage, leaves this flow without
 * passing the later ones.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { FadeIn, FadeOut } from 'react-native-reanimated';
import { Analytics } from '#/core/analytics/Analytics';
import { TRIGGER_FOR_LOGINS } from '#/core/enums';
import { useTranslation } from '#/core/language/i18n';
import { NavigationService } from '#/core/navigation/NavigationService';
import { useAppSelector } from '#/core/store/appStore';
import { useExperiment } from '#/core/store/selectors';
import { useSafeArea } from '#/shared/hooks/useSafeArea';
import { SoundTouchable } from '#/shared/SoundTouchable';
import { moderateScale, SPACING } from '#/shared/scaling';
import { ZImage } from '#/shared/ZImage';
import { Complete } from './Complete';
import { SaveEmail } from './SaveEmail';
import { SavePassword } from './SavePassword';

/**
 * An object and a type of the same name, in place of an enum: the object gives the values at run
 * time, the type narrows the state to 0, 1 or 2.
 */
const RuRegistrationStage = { EMAIL: 0, PASSWORD: 1, COMPLETE: 2 } as const;
type RuRegistrationStage = (typeof RuRegistrationStage)[keyof typeof RuRegistrationStage];

/** Apple hides e-mail addresses behind ones of this domain: nobody could sign in with them elsewhere. */
const HIDDEN_ADDRESS = /@privaterelay\.appleid\.com$/i;
/**
 * Shared by the stage and the picture, so that both fade at the same pace when the last stage
 * begins.
 */
const CROSS_FADE_MS = 200;

/** Asks a family for an e-mail address and a password, or another sign-in, if theirs may stop working in Russia. */
export function RuRegistrationScreen() {
  const insets = useSafeArea();
  const knownEmail = useAppSelector(state => state.auth.user?.email ?? '');
  const [stage, setStage] = useState<RuRegistrationStage>(RuRegistrationStage.EMAIL);
  // Read just once, as the initial state: a later change of the user in the store doesn't
  // overwrite the field. A hidden Apple address gives an empty field instead of one to confirm.
  const [email, setEmail] = useState(HIDDEN_ADDRESS.test(knownEmail) ? '' : knownEmail);
  // Hides the whole button, so in this experiment there is neither a close nor a way from the
  // password back to the address.
  const isWithoutWayOut = useExperiment('forceRegisterRuAudienceWithoutCloseButton');

  useEffect(() => {
    Analytics.reportEvent('authorization_showed', { auth_type: 'screen', trigger: TRIGGER_FOR_LOGINS.RU_REGISTER });
  }, []);

  // Keeps the address before the stage changes. `SavePassword` needs it for saving, and
  // `SaveEmail` starts with it again if the parent goes back, because its own form state is lost
  // when it unmounts.
  const toPassword = (acceptedEmail: string) => {
    setEmail(acceptedEmail);
    setStage(RuRegistrationStage.PASSWORD);
  };
  // The left inset is padded here, while `Panel` takes care of the right one. The `key` on the
  // animated view remounts it for each stage, which is what makes `entering` and `exiting` play;
  // without it the content would swap with no fade.
  return (
    <View style={[styles.screen, { paddingLeft: insets.left }]}>
      <Animated.View
        key={stage}
        entering={FadeIn.duration(CROSS_FADE_MS)}
        exiting={FadeOut.duration(CROSS_FADE_MS)}
        style={styles.stage}
      >
        {stage === RuRegistrationStage.EMAIL && <SaveEmail email={email} onAccepted={toPassword} />}
        {stage === RuRegistrationStage.PASSWORD && (
          <SavePassword email={email} onSaved={() => setStage(RuRegistrationStage.COMPLETE)} />
        )}
        {stage === RuRegistrationStage.COMPLETE && <Complete />}
      </Animated.View>
      <Panel isDone={stage === RuRegistrationStage.COMPLETE} />
      {!isWithoutWayOut && (
        <WayOut
          isBack={stage === RuRegistrationStage.PASSWORD}
          onPress={() =>
            stage === RuRegistrationStage.PASSWORD ? setStage(RuRegistrationStage.EMAIL) : NavigationService.goBack()
          }
        />
      )}
    </View>
  );
}

/**
 * Keyed by `isDone` and not by the stage, so the picture stays still between the address and the
 * password and fades just at the end.
 */
function Panel({ isDone }: { isDone: boolean }) {
  const { right } = useSafeArea();
  const picture = isDone
    ? require('../images/registration-done@opt.png')
    : require('../images/registration-asking@opt.png');
  // The inset is added to the width and taken again as padding, which keeps the picture centred in
  // the visible part. With an inset of 40 the panel is `PANEL_WIDTH` + 40 wide, and the picture
  // still centres within `PANEL_WIDTH`.
  return (
    <View style={[styles.panel, { width: PANEL_WIDTH + right, paddingRight: right }]}>
      <Animated.View
        key={String(isDone)}
        entering={FadeIn.duration(CROSS_FADE_MS)}
        exiting={FadeOut.duration(CROSS_FADE_MS)}
      >
        <ZImage source={picture} style={styles.picture} />
      </Animated.View>
    </View>
  );
}

/**
 * Positioned absolutely, so the screen's left padding doesn't move it and it adds the insets
 * itself. `isBack` picks the label, picture and size; what a press does is decided by the screen,
 * from the same stage.
 */
function WayOut({ isBack, onPress }: { isBack: boolean; onPress: () => void }) {
  const { t } = useTranslation();
  const { left, top } = useSafeArea();
  return (
    <SoundTouchable
      accessibilityLabel={t(isBack ? 'shared:back' : 'shared:close')}
      style={[styles.wayOut, { left: left + GAP, top: top + GAP }]}
      onPress={onPress}
    >
      <ZImage
        source={isBack ? require('../images/back-30@opt.png') : require('../images/close-24@opt.png')}
        style={isBack ? styles.arrow : styles.cross}
      />
    </SoundTouchable>
  );
}

const GAP = moderateScale(SPACING.tiny);
const PANEL_WIDTH = moderateScale(224);

const styles = StyleSheet.create({
  screen: { flex: 1, flexDirection: 'row', backgroundColor: '#FFF' },
  stage: { flex: 1 },
  panel: { alignItems: 'center', justifyContent: 'center', backgroundColor: '#F4F1FE' },
  picture: { width: moderateScale(186), height: moderateScale(264) },
  wayOut: {
    position: 'absolute',
    alignItems: 'center',
    justifyContent: 'center',
    width: moderateScale(48),
    height: moderateScale(48),
  },
  arrow: { width: moderateScale(30), height: moderateScale(30) },
  cross: { width: moderateScale(24), height: moderateScale(24) },
});
