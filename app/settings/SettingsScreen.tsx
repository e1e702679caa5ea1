import { type RouteProp, useNavigation, useRoute } from '@react-navigation/native';
import { Box, useSafeBoxInsets } from '@tolvar/common-kit';
import { useTheme } from '@tolvar/common-kit/shell-context';
import { translate } from '@tolvar/common-kit/translation';
import { AppBar, Icon, Tabs, Typography } from '@tolvar/design-system';
import { type ComponentType, useState } from 'react';
import { ApplicationState } from '../model/applicationState';
import { getModuleRoute } from '../model/routes';
import { withProviders } from '../navigation/withProviders';
import { isSwitchedOn } from '../registries/filters';
import { RoutesManager } from '../registries/routesManager';
import { useRemoteConfig } from '../remote-config/useRemoteConfig';
import { useStaggeredRolloutFeature } from '../services/useStaggeredRolloutFeature';
import { GeneralTabContent } from './GeneralTabContent';

const baseId = 'engine-settings-screen';
const TITLE = 'Settings';

type SettingsTab = {
  /** The first tab belongs to no line of business. */
  appModule?: string;
  title: string;
  Content: ComponentType;
};

function useSettingsTabs() {
  const { getValue } = useRemoteConfig();
  const features = useStaggeredRolloutFeature();
  const [tabs] = useState<SettingsTab[]>(() => [
    { title: 'GENERAL', Content: GeneralTabContent },
    ...RoutesManager.getSettings()
      .filter(({ configs }) => isSwitchedOn(configs, getValue, features))
      .map(({ appModule, configs }) => ({
        appModule,
        title: translate(configs.tabLabelTranslationKey, { ns: appModule }).toUpperCase(),
        Content: withProviders(appModule, configs.tabContent),
      })),
  ]);
  return tabs;
}

function idsOf({ appModule = 'general' }: SettingsTab) {
  const id = `${baseId}-settings-tab-${appModule}`;
  return { touchable: id, label: `${id}-label`, indicator: `${id}-indicator` };
}

type Params = { EngineSettings: { screen?: string } | undefined };

/** The app's own settings, and a tab for those of each line of business. */
export function SettingsScreen() {
  const { goBack } = useNavigation();
  const { background } = useTheme().colors;
  const { top } = useSafeBoxInsets();
  const { params } = useRoute<RouteProp<Params>>();
  const tabs = useSettingsTabs();
  const asked = tabs.findIndex(
    ({ appModule }) => appModule && getModuleRoute('settingsTab', appModule) === params?.screen,
  );
  const onItemPress = (index: number) => {
    const appModule = tabs[index]?.appModule;
    if (appModule) ApplicationState.setActivedLOB(appModule);
    else ApplicationState.setDefaultLOB();
  };
  return (
    <Box flex={1} bg={background} pt={top}>
      <AppBar
        title={
          <Typography variant="Cta1" role="heading">
            {TITLE}
          </Typography>
        }
        LeadingIconComponent={
          <Icon
            name="chevronLeft"
            onPress={() => goBack()}
            testID={`${baseId}-header-back-button`}
          />
        }
      />
      <Tabs
        items={tabs.map((tab) => ({ title: tab.title, testingIDs: idsOf(tab) }))}
        initialSelectedIndex={Math.max(0, asked)}
        onItemPress={onItemPress}
        renderTabContent={(index) => {
          const Content = tabs[index]?.Content;
          return Content && <Content />;
        }}
      />
    </Box>
  );
}
