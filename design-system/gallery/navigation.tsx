import { useState } from 'react';
import { View } from 'react-native';
import { Stepper } from '../components/stepper/Stepper';
import { Tabs } from '../components/tabs/Tabs';
import { WizardHeaderStepper } from '../components/wizard/WizardHeaderStepper';
import { Typography } from '../text/Typography';
import { Sample } from './Sample';

const SUBSTEPS = [
  { title: 'Address', state: 'completed' },
  { title: 'Employment', state: 'active' },
  { title: 'Tax residency', state: 'upcoming' },
] as const;

const Steps = () => (
  <Stepper
    steps={[
      { sectionTitle: 'Account', state: 'completed', subSteps: [] },
      {
        sectionTitle: 'Personal details',
        state: 'inProgress',
        subSteps: [...SUBSTEPS],
        isOpen: true,
      },
      { sectionTitle: 'Review', state: 'upcoming', subSteps: [] },
    ]}
  />
);

export function NavigationPage() {
  const [selected, setSelected] = useState(1);
  return (
    <>
      <Sample label="Wizard header">
        <View style={{ marginHorizontal: -24, zIndex: 1 }}>
          <WizardHeaderStepper testID="wizard" progress={[100, 50, 0]} Stepper={Steps} />
        </View>
      </Sample>
      <Sample label="Steps">
        <Steps />
      </Sample>
      <Sample label="Steps to read">
        <Stepper
          variant="static"
          steps={[
            {
              sectionTitle: 'Send',
              state: 'completed',
              subContent: () => <Typography>Done</Typography>,
            },
            { sectionTitle: 'Review', state: 'inProgress' },
            { sectionTitle: 'Open', state: 'upcoming' },
          ]}
        />
      </Sample>
      <Sample label={`Tab ${selected}`}>
        <View style={{ height: 160, marginHorizontal: -24 }}>
          <Tabs
            testID="profile"
            initialSelectedIndex={1}
            items={['Personal', 'Employment', 'Financial', 'Tax residency'].map((title) => ({
              title,
            }))}
            onItemPress={setSelected}
            renderTabContent={(index) => (
              <Typography style={{ padding: 24 }}>{`Page ${index}`}</Typography>
            )}
          />
        </View>
      </Sample>
    </>
  );
}
