import { type StyleProp, View, type ViewStyle } from 'react-native';
import { useTestingIDs } from '../../test-ids/testingIds';
import { Typography } from '../../text/Typography';
import { useFernlightProvider } from '../../theme/FernlightContext';
import { StepCircle } from './StepCircle';
import type { StaticStepRecord } from './types';

type StaticStepperProps = { steps: StaticStepRecord[]; style?: StyleProp<ViewStyle> };

export const StaticStepper = ({ steps, style }: StaticStepperProps) => (
  <View style={style}>
    {steps.map((step, index) => (
      <StaticStep key={index} {...step} isLastStep={index === steps.length - 1} />
    ))}
  </View>
);

function StaticStep({
  sectionTitle,
  state,
  subContent,
  isLastStep,
  testID,
  testingIDs,
}: StaticStepRecord & { isLastStep: boolean }) {
  const { fdsColors, sizes } = useFernlightProvider().theme;
  const isCompleted = state === 'completed';
  const ids = useTestingIDs(testID, testingIDs, {
    title: '{testID}-title',
    line: '{testID}-line',
    subContent: '{testID}-sub-content',
  });
  return (
    <View>
      {!isLastStep && (
        <View
          {...ids?.line}
          style={{
            position: 'absolute',
            zIndex: -1,
            height: '100%',
            left: isCompleted ? 15 : 15.5,
            width: isCompleted ? sizes.quark : 1,
            backgroundColor: isCompleted ? fdsColors.primary400 : fdsColors.body400,
          }}
        />
      )}
      <View style={{ flexDirection: 'row', alignItems: 'center', marginBottom: sizes.xxxs }}>
        <StepCircle state={state} isStatic />
        <Typography
          variant="DisplayXS"
          style={{ marginLeft: sizes.s, color: fdsColors.body700 }}
          {...ids?.title}
        >
          {sectionTitle}
        </Typography>
      </View>
      {subContent && (
        <View {...ids?.subContent} style={{ marginLeft: sizes.xxxl }}>
          {subContent()}
        </View>
      )}
      <View style={{ height: sizes.s }} />
    </View>
  );
}
