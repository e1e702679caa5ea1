import { useRef, useState } from 'react';
import { View } from 'react-native';
import { AdvancedDropDown } from '../components/advanced-drop-down/AdvancedDropDown';
import { Button } from '../components/button/Button';
import { Card } from '../components/card/Card';
import { Carousel, type CarouselHandle } from '../components/carousel/Carousel';
import { FlatListWithCustomScrollBar } from '../components/scroll-bar-list/FlatListWithCustomScrollBar';
import { Stepper } from '../components/stepper/Stepper';
import { Toast } from '../components/toast/Toast';
import { WizardHeader } from '../components/wizard/WizardHeader';
import { WizardPage } from '../components/wizard/WizardPage';
import { WizardProvider } from '../components/wizard/WizardProvider';
import { Typography } from '../text/Typography';
import { tokens } from '../theme/tokens';
import { Sample } from './Sample';

const none = () => undefined;
const ROWS = Array.from({ length: 30 }, (_, index) => `Row ${index + 1}`);
const Steps = () => (
  <Stepper steps={[{ sectionTitle: 'Account', state: 'inProgress', subSteps: [] }]} />
);

export function PagesPage() {
  const carousel = useRef<CarouselHandle>(null);
  const [hasToast, showToast] = useState(false);
  return (
    <>
      <Sample label="Carousel">
        <Carousel
          ref={carousel}
          items={ROWS.slice(0, 4)}
          sliderWidth={342}
          itemWidth={280}
          itemsSpacing={12}
          nonSelectedItemOpacity={0.5}
          nonSelectedItemScale={0.9}
          renderItem={(row) => (
            <Card variant="withBackground">
              <Typography>{row}</Typography>
            </Card>
          )}
        />
        <Button
          testID="next"
          title="Next"
          size="small"
          onPress={() => carousel.current?.snapToNextItem()}
        />
      </Sample>
      <Sample label="List with its own bar">
        <FlatListWithCustomScrollBar
          testID="rows"
          style={{ height: 120 }}
          data={ROWS}
          renderItem={({ item }) => <Typography>{item}</Typography>}
        />
      </Sample>
      <Sample label="Toast">
        <Button testID="toast" title="Show" size="small" onPress={() => showToast(true)} />
        <Toast
          isVisible={hasToast}
          onDismiss={() => showToast(false)}
          message="Your settings are saved."
          iconName="checkCircleOutline"
          backgroundColor={tokens.green10}
          hasDismissButton
        />
      </Sample>
      <Sample label="Page of choices">
        <View style={{ height: 260 }}>
          <AdvancedDropDown
            headerTitle="Accounts"
            rightButtonProps={{ title: 'Apply' }}
            leftButtonProps={{ title: 'Clear', variant: 'TextSecondary' }}
          >
            {ROWS.map((row) => (
              <Typography key={row}>{row}</Typography>
            ))}
          </AdvancedDropDown>
        </View>
      </Sample>
      <Sample label="Wizard">
        <View style={{ height: 500, marginHorizontal: -24 }}>
          <WizardProvider>
            <WizardHeader
              sectionTitle="Personal details"
              progress={40}
              onBackIconPress={none}
              testingIDs={{ menuIcon: 'wizard-menu' }}
            />
            <WizardPage
              sectionName="Personal details"
              wizardName="Open an account"
              Stepper={Steps}
              MenuButtons={() => <Button title="Finish later" variant="TextPrimary" />}
              FooterButtons={() => [<Button key="next" title="Continue" />]}
            >
              <Typography>{ROWS.join(', ')}</Typography>
            </WizardPage>
          </WizardProvider>
        </View>
      </Sample>
    </>
  );
}
