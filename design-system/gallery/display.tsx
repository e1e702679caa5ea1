import { useState } from 'react';
import { View } from 'react-native';
import { Accordion, NestedAccordion } from '../components/accordion/Accordion';
import { AppBar } from '../components/app-bar/AppBar';
import { Avatar } from '../components/avatar/Avatar';
import { Badge } from '../components/badge/Badge';
import { Banner } from '../components/banner/Banner';
import { Button } from '../components/button/Button';
import { InteractiveIcon } from '../components/interactive-icon/InteractiveIcon';
import { ProgressBar } from '../components/progress-bar/ProgressBar';
import { ProgressCircle } from '../components/progress-circle/ProgressCircle';
import { SkeletonGroup } from '../components/skeleton/SkeletonGroup';
import { SkeletonShapes } from '../components/skeleton/SkeletonShapes';
import { Slider } from '../components/slider/Slider';
import { Typography } from '../text/Typography';
import { Sample } from './Sample';

const none = () => undefined;
const VARIANTS = ['informative', 'auxiliary', 'highlight', 'success', 'danger', 'warning'] as const;

export function DisplayPage() {
  const [progress, setProgress] = useState(40);
  const [level, setLevel] = useState(3);
  const [range, setRange] = useState<[number, number]>([1, 4]);

  return (
    <>
      <Sample label="App bar">
        <View style={{ marginHorizontal: -24 }}>
          <AppBar
            title="Settings"
            subtitle="Investing"
            LeadingIconComponent={<InteractiveIcon iconName="arrowBack" onPress={none} />}
            withDivider
          />
        </View>
      </Sample>
      <Sample label="Accordions">
        <Accordion title="What is a TFSA?" subTitle="Two answers" isInitiallyOpen fullWidthDivider>
          <NestedAccordion title="Limits" isInitiallyOpen>
            <Typography>You can add a certain amount each year.</Typography>
          </NestedAccordion>
          <NestedAccordion title="Taxes" isLastNestedAccordion>
            <Typography>None.</Typography>
          </NestedAccordion>
        </Accordion>
        <Accordion
          title="Closed"
          BadgeComponent={<Badge type="Positive" variant="PrimaryMedium" text="New" />}
        />
      </Sample>
      <Sample label="Banners">
        <View style={{ gap: 8 }}>
          {VARIANTS.map((variant) => (
            <Banner
              key={variant}
              variant={variant}
              iconName="errorOutline"
              title={variant}
              message="Your order was rejected."
              onTopRightIconPress={none}
              cornerStyle="rounded"
            />
          ))}
        </View>
      </Sample>
      <Sample label="Progress">
        <View style={{ gap: 12 }}>
          <ProgressBar progress={progress} />
          <ProgressBar
            progress={[100, progress, 0]}
            size="thin"
            completedStepsIndexes={[0]}
            testID="steps"
          />
          <View style={{ flexDirection: 'row', alignItems: 'center', gap: 16 }}>
            <ProgressCircle progress={progress} size="large" />
            <ProgressCircle progress={progress} />
            <ProgressCircle progress={100} size="large" />
          </View>
          <Button
            testID="more"
            title="Go on"
            size="small"
            onPress={() => setProgress((progress + 30) % 130)}
          />
        </View>
      </Sample>
      <Sample label="Sliders">
        <Slider min={1} max={5} value={level} onChange={setLevel} />
        <Slider
          testID="range"
          isRange
          min={0}
          max={5}
          value={range}
          minDistance={1}
          onChange={setRange}
          size="medium"
        />
      </Sample>
      <Sample label="Avatars">
        <View style={{ flexDirection: 'row', alignItems: 'center', gap: 16 }}>
          <Avatar size="s" />
          <Avatar size="l" showBadge onEditPress={none} />
          <Avatar onEditPress={none} />
        </View>
      </Sample>
      <Sample label="Skeletons">
        <SkeletonGroup>
          <View style={{ gap: 12 }}>
            <SkeletonShapes shape="Typography" variant="DisplayM" width="60%" />
            <SkeletonShapes shape="Typography" variant="BodyM" />
            <SkeletonShapes shape="Checkbox" width="40%" />
            <SkeletonShapes shape="Button" />
          </View>
        </SkeletonGroup>
      </Sample>
    </>
  );
}
