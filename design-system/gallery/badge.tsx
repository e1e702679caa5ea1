import { View } from 'react-native';
import { Badge } from '../components/badge/Badge';
import { Sample } from './Sample';

const TYPES = [
  'Default',
  'Positive',
  'Pending',
  'Warning',
  'NeutralGrey',
  'NeutralBlue',
  'NeutralPurple',
] as const;

export const BadgePage = () =>
  TYPES.map((type) => (
    <Sample key={type} label={type}>
      <View style={{ flexDirection: 'row', alignItems: 'center', gap: 8 }}>
        <Badge type={type} variant="PrimaryMedium" text="Primary" iconName="check" />
        <Badge type={type} variant="SecondaryMedium" text="Secondary" iconName="check" />
        <Badge type={type} variant="Dot" />
      </View>
    </Sample>
  ));
