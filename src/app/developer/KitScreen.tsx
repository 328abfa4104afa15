import { type ReactNode, useState } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { ZBasicButtonSizes, ZBasicButtonTypes } from '#/core/enums';
import { ModalService } from '#/core/modals/ModalService';
import type { ModalName } from '#/core/modals/modals';
import { NavigationService } from '#/core/navigation/NavigationService';
import { lockOrientation } from '#/platform/orientation';
import { BasicButton } from '#/shared/BasicButton';
import { BottomSheet } from '#/shared/BottomSheet';
import { CloseIcon } from '#/shared/CloseIcon';
import { CloseIconWithoutCircle } from '#/shared/CloseIconWithoutCircle';
import { ConfettiOverlay } from '#/shared/ConfettiOverlay';
import { DEEP_GREEN, GREEN, PALE_EDGE, TEXT } from '#/shared/colors';
import { FramedModal } from '#/shared/FramedModal';
import { HtmlView } from '#/shared/HtmlView';
import { useSafeArea } from '#/shared/hooks/useSafeArea';
import { useToggleTooltip } from '#/shared/hooks/useToggleTooltip';
import { ModalOverlay } from '#/shared/ModalOverlay';
import { OptionWithCheckbox } from '#/shared/OptionWithCheckbox';
import { OptionWithIcon } from '#/shared/OptionWithIcon';
import { RegionService } from '#/shared/RegionService';
import { SoundService } from '#/shared/SoundService';
import { moderateScale, SPACING } from '#/shared/scaling';
import { Text } from '#/shared/Text';
import { TextField } from '#/shared/TextField';
import { type FontSize, type FontWeight, textObject } from '#/shared/typography';
import { ZBasicButton } from '#/shared/ZBasicButton';
import { ZBasicInputField } from '#/shared/ZBasicInputField';
import { ZBasicTabs } from '#/shared/ZBasicTabs';
import { KIND_STYLES, ZButton } from '#/shared/ZButton';
import { ZImage } from '#/shared/ZImage';
import { ZSwitcher } from '#/shared/ZSwitcher';
import { type TooltipDirection, ZTooltip } from '#/shared/ZTooltip';

const KINDS = Object.keys(KIND_STYLES) as (keyof typeof KIND_STYLES)[];
const FACES = [
  { buttonColor: '#FFE566', borderColor: '#CCB029', color: TEXT },
  { buttonColor: GREEN, borderColor: DEEP_GREEN, color: '#fff' },
  { buttonColor: '#8E6DF2', borderColor: '#7E5CE5', color: '#fff' },
  { buttonColor: '#FFFFFF', borderColor: '#D8DFF0', color: TEXT },
];
const TABS = ['Day', 'Week', 'Month'].map((name, id) => ({ id, name: () => name }));
const TOOLTIPS: TooltipDirection[] = ['top-left', 'top-right', 'bottom-left', 'bottom-right', 'right-center'];
const WEIGHTS: FontWeight[] = ['regular', 'bold', 'black'];
const TEXT_SIZES: FontSize[] = ['xtiny', 'tiny', 'small', 'regular', 'medium', 'big', 'large', 'huge'];
const FLAGS = ['us', 'de', 'ru', 'ua', 'pl', 'cn', 'mx', 'br', 'fr', 'it', 'tr', 'cz', 'cr'];
const HTML = '<p>Find the <b>red</b> apple.</p><ul><li>Look</li><li>Touch it</li></ul><script>alert(1)</script>';

/** Modals that the app itself opens rarely or never. They can be seen here. */
const MODALS: readonly ModalName[] = [
  'EditUserModal',
  'GradeSettingsModal',
  'ChangePasswordModal',
  'DeleteAccount',
  'SaveProgressModal',
  'TransferAccessModal',
  'LocaleResetProgressModal',
  'SideProblemBlockModal',
  'RatingGoalModal',
  'NewLeagueModal',
  'ChangeTLModal',
];

type Layer = 'framed' | 'overlay' | 'sheet' | 'loadingSheet' | 'confetti' | 'round' | 'plain';

/** Every control of the kit in every state, to be looked at as a whole. */
export function KitScreen() {
  const { width, height } = useWindowDimensions();
  const { top } = useSafeArea();
  const [layer, setLayer] = useState<Layer>();
  const [isOn, setOn] = useState(true);
  const [tab, setTab] = useState(TABS[0]);
  const [typed, setTyped] = useState('');
  const close = () => setLayer(undefined);
  const isLandscape = width > height;

  const openGate = () =>
    ModalService.tryToActivateModal('ParentGateModal', {
      type: isLandscape ? 'horizontal' : 'vertical',
      onSuccess: () => setLayer('confetti'),
    });
  const actions: Record<string, () => void> = {
    Turn: () => lockOrientation(isLandscape ? 'portrait' : 'landscape'),
    Gate: openGate,
    Framed: () => setLayer('framed'),
    Overlay: () => setLayer('overlay'),
    Sheet: () => setLayer('sheet'),
    'Loading sheet': () => setLayer('loadingSheet'),
    Confetti: () => setLayer('confetti'),
    'Round close': () => setLayer('round'),
    'Plain close': () => setLayer('plain'),
    Compliment: () => SoundService.playCompliment(),
    'Twenty digits': () => {
      for (let count = 0; count < 20; count += 1) SoundService.playDigit(count % 11);
    },
    SaveAccountScreen: () => NavigationService.navigate('SaveAccountScreen'),
    ...Object.fromEntries(
      MODALS.map(name => [name, () => ModalService.tryToActivateModal(name, { onConfirm: () => setLayer('framed') })]),
    ),
  };

  return (
    <View style={styles.screen}>
      <ScrollView contentContainerStyle={[styles.content, { paddingTop: top + moderateScale(SPACING.small) }]}>
        <Section title="Actions">
          {Object.entries(actions).map(([name, action]) => (
            <ZButton key={name} kind="large" {...FACES[2]} onPress={action}>
              <Text style={[styles.label, { color: '#fff' }]}>{name}</Text>
            </ZButton>
          ))}
        </Section>

        <Section title="ZButton">
          {KINDS.map((kind, index) => {
            const { color, ...face } = FACES[index % FACES.length];
            return (
              <ZButton key={kind} kind={kind} {...face} withBlink={kind === 'course'}>
                <Text style={[kind === 'medium' ? styles.small : styles.label, { color }]}>{kind}</Text>
              </ZButton>
            );
          })}
          <ZButton {...FACES[1]} isLoading>
            <Text style={styles.label}>Loading</Text>
          </ZButton>
        </Section>

        <Section title="ZBasicButton">
          {Object.values(ZBasicButtonTypes).map(type => (
            <View key={type} style={styles.column}>
              <ZBasicButton type={type} size={ZBasicButtonSizes.REGULAR} text={type} />
              <ZBasicButton type={type} size={ZBasicButtonSizes.REGULAR} text="Disabled" disabled />
              <ZBasicButton type={type} size={ZBasicButtonSizes.REGULAR} accessibilityLabel="Loading" isLoading />
            </View>
          ))}
          {Object.values(ZBasicButtonSizes).map(size => (
            <View key={size} style={styles.column}>
              <ZBasicButton
                type={ZBasicButtonTypes.PRIMARY}
                size={size}
                text={size}
                iconsConfig={{ leftIcon: RegionService.getFlagByRegionCountryCode('de'), leftIconStyles: styles.flag }}
              />
            </View>
          ))}
        </Section>

        <Section title="BasicButton">
          {['filled', 'outlined'].map(type => (
            <View key={type} style={styles.column}>
              <BasicButton type={type} text={type} withAnimation={type === 'filled'} style={styles.basicButton} />
              <BasicButton type={type} text="Inactive" isActive={false} style={styles.basicButton} />
              <BasicButton type={type} text="Loading" isLoading style={styles.basicButton} />
            </View>
          ))}
        </Section>

        <Section title="Fields">
          <View style={styles.column}>
            <TextField placeholder="E-mail" type="email" value={typed} onChange={setTyped} />
            <TextField placeholder="Password" type="password" value="secret" error style={styles.next} />
          </View>
          <View style={styles.column}>
            <ZBasicInputField label="Name" placeholder="Your name" value={typed} onChangeText={setTyped} />
            <ZBasicInputField label="City" value="Minsk" errorMessage="No such city" />
          </View>
        </Section>

        <Section title="Options">
          <View style={styles.column}>
            <OptionWithCheckbox
              text="With a tick"
              image={RegionService.getFlagByRegionCountryCode('us')}
              isActive={isOn}
              onPress={() => setOn(!isOn)}
            />
            <OptionWithCheckbox text="Without" isActive={!isOn} onPress={() => setOn(!isOn)} />
          </View>
          <View style={styles.column}>
            <OptionWithIcon
              text={() => 'Sounds'}
              style={styles.option}
              icon={<ZSwitcher accessibilityLabel="Sounds" isActive={isOn} onChange={setOn} />}
            />
            <OptionWithIcon
              text={() => 'Music'}
              style={styles.option}
              icon={<ZSwitcher accessibilityLabel="Music" isActive={!isOn} onChange={value => setOn(!value)} />}
            />
            <ZBasicTabs
              tabs={TABS}
              activeTab={tab}
              setActiveTab={setTab}
              activeTabStyle={styles.activeTab}
              activeTextStyles={styles.activeTabLabel}
            />
          </View>
        </Section>

        <Section title="Tooltips">
          {TOOLTIPS.map(direction => (
            <TooltipSample key={direction} direction={direction} />
          ))}
        </Section>

        <Section title="Texts">
          <View>
            {TEXT_SIZES.map(size => (
              <Text key={size} style={textObject('bold', size, 'text')}>
                {size} Äö Жы
              </Text>
            ))}
          </View>
          <View>
            {WEIGHTS.map(weight => (
              <Text key={weight} style={textObject(weight, 'big', 'text')}>
                {weight}
              </Text>
            ))}
            <HtmlView html={HTML} />
          </View>
        </Section>

        <Section title="Flags">
          {FLAGS.map(code => (
            <ZImage key={code} source={RegionService.getFlagByRegionCountryCode(code)} style={styles.flag} />
          ))}
        </Section>
      </ScrollView>

      {layer === 'framed' && (
        <FramedModal onClose={close}>
          <Text style={styles.notice}>A framed notice</Text>
        </FramedModal>
      )}
      {layer === 'overlay' && (
        <ModalOverlay onClose={close}>
          <View style={styles.card}>
            <Text style={styles.label}>A card on the backdrop</Text>
          </View>
        </ModalOverlay>
      )}
      {(layer === 'sheet' || layer === 'loadingSheet') && <ModalOverlay withoutCloseIcon onClose={close} />}
      {(layer === 'sheet' || layer === 'loadingSheet') && (
        <BottomSheet isLoading={layer === 'loadingSheet'} style={styles.sheet}>
          <Text style={styles.label}>A sheet from below</Text>
        </BottomSheet>
      )}
      {layer === 'confetti' && <ConfettiOverlay style={StyleSheet.absoluteFill} />}
      {layer === 'round' && <CloseIcon onClose={close} />}
      {layer === 'plain' && <CloseIconWithoutCircle isRight onClose={close} />}
    </View>
  );
}

function Section({ title, children }: { title: string; children: ReactNode }) {
  return (
    <View style={styles.section}>
      <Text style={styles.title}>{title}</Text>
      <View style={styles.row}>{children}</View>
    </View>
  );
}

function TooltipSample({ direction }: { direction: TooltipDirection }) {
  const [visible, toggle] = useToggleTooltip(3000);
  return (
    <ZTooltip
      direction={direction}
      show={visible}
      width={moderateScale(150)}
      content={<Text style={styles.tooltip}>From level 6</Text>}
    >
      <ZButton kind="huge" {...FACES[0]} onPress={toggle}>
        <Text style={styles.label}>{direction}</Text>
      </ZButton>
    </ZTooltip>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: '#fff' },
  content: { padding: moderateScale(SPACING.small), gap: moderateScale(SPACING.medium) },
  section: { gap: moderateScale(SPACING.small) },
  title: { ...textObject('black', 'medium'), color: '#8E6DF2' },
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: moderateScale(SPACING.small) },
  column: { width: moderateScale(240), gap: moderateScale(SPACING.tiny) },
  label: { ...textObject('bold'), color: TEXT, textAlign: 'center' },
  small: { ...textObject('bold', 'tiny'), textAlign: 'center' },
  basicButton: { paddingHorizontal: moderateScale(SPACING.small) },
  next: { marginTop: moderateScale(SPACING.tiny) },
  option: { borderColor: PALE_EDGE },
  activeTab: { borderRadius: moderateScale(30), backgroundColor: '#fff' },
  activeTabLabel: { color: TEXT },
  tooltip: { ...textObject('bold', 'small'), color: '#fff', textAlign: 'center' },
  flag: { width: moderateScale(30), height: moderateScale(30) },
  notice: { ...textObject('bold', 'big'), margin: moderateScale(SPACING.big), color: '#fff', textAlign: 'center' },
  card: { padding: moderateScale(SPACING.huge), borderRadius: moderateScale(18), backgroundColor: '#fff' },
  sheet: {
    minHeight: moderateScale(160),
    paddingTop: moderateScale(SPACING.big),
    borderTopLeftRadius: 24,
    borderTopRightRadius: 24,
  },
});
