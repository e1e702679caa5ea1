import { BottomTabsFactory } from './BottomTabsFactory';

const tab = { component: () => null, labelTranslationKey: '', iconName: '', initialRoute: 'Home' };
const filters = {
  featureToggle: 'MORTGAGE_ENABLED',
  enableVerifyEnterpriseAccount: true,
  featureRolloutFlag: 'mortgage',
};

test.each([
  // what a client has: toggle, account, rollout; tabs
  [true, true, true, ['investing', 'mortgage']],
  ['', true, true, ['investing']],
  [1, false, true, ['investing']],
  [1, true, false, ['investing']],
])(
  'toggle %j, account %j and rollout %j give the tabs %j',
  (toggle, account, rollout, expected) => {
    const factory = new BottomTabsFactory(
      [
        { appModule: 'investing', configs: tab },
        { appModule: 'mortgage', configs: { ...tab, ...filters } },
      ],
      { hasFeatureAvailable: (flag) => flag === 'mortgage' && rollout },
      { hasAccount: (appModule) => appModule === 'mortgage' && account },
      (key) => key === 'MORTGAGE_ENABLED' && toggle,
    );
    expect(factory.create().map(({ appModule }) => appModule)).toEqual(expected);
  },
);
