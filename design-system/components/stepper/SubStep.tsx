import { View } from 'react-native';
import { Typography } from '../../text/Typography';
import { useFernlightProvider } from '../../theme/FernlightContext';
import { TouchArea } from '../touch-area/TouchArea';
import { getSpacings } from './lineHeights';
import type { SubStepRecord } from './types';

type SubStepProps = { subStep: SubStepRecord; index: number; isLast: boolean; testID?: string };

export function SubStep({ subStep, index, isLast, testID }: SubStepProps) {
  const { theme, testingMapper = (id: string) => ({ testID: id }) } = useFernlightProvider();
  const { fdsColors, sizes, surface } = theme;
  const room = getSpacings(theme);
  const color = subStep.state === 'upcoming' ? fdsColors.body400 : fdsColors.primary400;
  const isActive = subStep.state === 'active';
  const nameOf = (part: string) =>
    testID ? testingMapper(`${testID}-option-${index}-${part}`, index) : {};

  return (
    <View>
      <View
        style={{
          position: 'absolute',
          left: 11,
          top: index === 0 ? -12 : -16,
          width: sizes.quark,
          height: sizes.m,
          backgroundColor: color,
        }}
      />
      <TouchArea {...nameOf('sub-step-touchable-container')} onPress={subStep.onPress}>
        <View
          style={{
            flexDirection: 'row',
            alignItems: 'center',
            height: room.subStepHeight,
            marginTop: index === 0 ? room.topMargin : 0,
            marginBottom: isLast ? 0 : room.marginBetweenSubSteps,
          }}
        >
          <View
            style={{
              width: sizes.s,
              height: sizes.m,
              alignItems: 'center',
              justifyContent: 'center',
            }}
          >
            <View
              style={{
                width: sizes.micro,
                height: sizes.micro,
                borderRadius: surface.borderRadius.xl,
                backgroundColor: color,
              }}
            />
          </View>
          <View style={{ flex: 1, marginLeft: sizes.micro, paddingHorizontal: sizes.micro }}>
            <Typography
              variant={isActive ? 'Cta2' : 'BodyS'}
              numberOfLines={1}
              style={{ color: isActive ? fdsColors.primary500 : fdsColors.body700 }}
              {...nameOf('sub-step-title')}
            >
              {subStep.title}
            </Typography>
          </View>
        </View>
      </TouchArea>
    </View>
  );
}
