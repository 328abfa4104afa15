import { useContext, useEffect, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { UserService } from '#/core/account/UserService';
import { Analytics } from '#/core/analytics/Analytics';
import { AppConfigService } from '#/core/config/AppConfigService';
import { ZBasicButtonSizes, ZBasicButtonTypes } from '#/core/enums';
import { API_MODE, ApiService } from '#/core/http/ApiService';
import { NavigationService } from '#/core/navigation/NavigationService';
import { appStore } from '#/core/store/appStore';
import { useSafeArea } from '#/shared/hooks/useSafeArea';
import { SoundTouchable } from '#/shared/SoundTouchable';
import { moderateScale, SPACING } from '#/shared/scaling';
import { Text } from '#/shared/Text';
import { TextField } from '#/shared/TextField';
import { textObject } from '#/shared/typography';
import { ZBasicButton } from '#/shared/ZBasicButton';
import { ZImage } from '#/shared/ZImage';
import { ZSwitcher } from '#/shared/ZSwitcher';
import { loadToday } from '#/shell/loadToday';
import { OneSignal } from '#/shell/OneSignal';
import { RootContext } from '#/shell/RootContext';
import type { ExperimentRecord } from '#contract/appConfig';
import {
  areAllPreparedOn,
  type Experiments,
  findNames,
  isOn,
  readTyped,
  setValue,
  switchPrepared,
} from './experiments';

/** Overrides experiments on this device. Every button that saves starts the app again under the new settings. */
export function ExperimentsSettingsScreen() {
  const { reset } = useContext(RootContext);
  const { top, bottom } = useSafeArea();
  const [experiments, setExperiments] = useState<Experiments>(
    () => appStore.getState().global.appConfig?.experiments ?? {},
  );
  const [filter, setFilter] = useState('');
  const [isStaging, setIsStaging] = useState(() => !ApiService.isProduction());

  const save = async () => {
    if (appStore.getState().global.appConfig) await AppConfigService.updateLocalConfigWithNewExperiments(experiments);
  };
  const saveAndRefresh = async () => {
    await save();
    reset();
  };
  const saveWithLogout = async () => {
    await save();
    await UserService.logout();
    reset();
  };
  const resetToDefault = async () => {
    await AppConfigService.resetLocalAppConfig();
    reset();
  };
  const changeStagingMode = async () => {
    await ApiService.changeApiMode(isStaging ? API_MODE.PRODUCTION : API_MODE.STAGING);
    setIsStaging(!isStaging);
    await saveAndRefresh();
  };
  const changeAppConfig = (name: string, value: ExperimentRecord['value']) => {
    if (name === 'developerMode') Analytics.reportEvent('user_development_mode');
    setExperiments(setValue(experiments, name, value));
  };

  return (
    <ScrollView
      style={styles.screen}
      contentContainerStyle={[
        styles.content,
        { paddingTop: top + moderateScale(SPACING.small), paddingBottom: bottom },
      ]}
      keyboardShouldPersistTaps="handled"
    >
      <View style={styles.row}>
        <Text style={textObject('bold', 'medium', 'header')}>Experiments Settings</Text>
        <SoundTouchable onPress={() => NavigationService.goBack()} accessibilityLabel="Close">
          <ZImage source={require('#/shared/images/close-30@opt.png')} style={styles.close} />
        </SoundTouchable>
      </View>
      <PushId />
      <DurationStats />
      <Button text="Reset to default" onPress={resetToDefault} />
      <View style={styles.row}>
        <Button text="Save with logout" isHalf onPress={saveWithLogout} />
        <Button text="Save and refresh" isHalf onPress={saveAndRefresh} />
      </View>
      <SwitchRow name="Staging" isActive={isStaging} onChange={changeStagingMode} />
      <SwitchRow
        name="Prepared Tests"
        isActive={areAllPreparedOn(experiments)}
        onChange={isActive => setExperiments(switchPrepared(experiments, isActive))}
      />
      <TextField value={filter} placeholder="Filter" onChange={setFilter} />
      {findNames(experiments, filter).map(name =>
        typeof experiments[name].value === 'boolean' ? (
          <SwitchRow
            key={name}
            name={name}
            isActive={isOn(experiments[name])}
            onChange={isActive => changeAppConfig(name, isActive)}
          />
        ) : (
          <View key={name} style={styles.row}>
            <Text style={styles.name}>{name}</Text>
            <TextField
              style={styles.value}
              value={String(experiments[name].value)}
              onChange={text => changeAppConfig(name, readTyped(text))}
            />
          </View>
        ),
      )}
    </ScrollView>
  );
}

function PushId() {
  const [id, setId] = useState('');
  useEffect(() => {
    OneSignal.getOneSignalId()
      .then(found => setId(found ?? ''))
      .catch(() => {
        // Stays empty.
      });
  }, []);
  return <Text selectable>oneSignalId : {id}</Text>;
}

function DurationStats() {
  const [isShown, setIsShown] = useState(true);
  const [stats, setStats] = useState<unknown>();
  useEffect(() => {
    loadToday()
      .then(setStats)
      .catch(() => {
        // Stays empty.
      });
  }, []);
  return (
    <>
      <Button text={`${isShown ? 'Hide' : 'Show'} duration stats`} onPress={() => setIsShown(!isShown)} />
      {isShown ? (
        <ScrollView style={styles.stats} nestedScrollEnabled>
          <Text>duration stats (sec) : {JSON.stringify(stats, null, 2)}</Text>
        </ScrollView>
      ) : null}
    </>
  );
}

function Button({ text, isHalf, onPress }: { text: string; isHalf?: boolean; onPress: () => void }) {
  return (
    <ZBasicButton
      type={ZBasicButtonTypes.PRIMARY}
      size={ZBasicButtonSizes.SMALL}
      text={text}
      buttonStyles={isHalf && styles.half}
      onButtonPress={onPress}
    />
  );
}

function SwitchRow(props: { name: string; isActive: boolean; onChange: (isActive: boolean) => void }) {
  const { name, isActive, onChange } = props;
  return (
    <View style={styles.row}>
      <Text style={styles.name}>{name}</Text>
      <ZSwitcher isActive={isActive} onChange={onChange} accessibilityLabel={name} />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: 'white' },
  content: { gap: moderateScale(SPACING.small), paddingHorizontal: moderateScale(SPACING.regular) },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  close: { width: moderateScale(30), height: moderateScale(30) },
  half: { width: '49%' },
  stats: { maxHeight: moderateScale(200) },
  name: { flexShrink: 1 },
  value: { width: '40%' },
});
