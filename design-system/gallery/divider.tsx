import { Divider } from '../components/divider/Divider';
import { Sample } from './Sample';

const VARIANTS = [
  'NormalLine',
  'NormalDash',
  'LightThick',
  'LightLine',
  'LightDash',
  'FadedThick',
  'FadedLine',
] as const;

export const DividerPage = () =>
  VARIANTS.map((variant) => (
    <Sample key={variant} label={variant}>
      <Divider variant={variant} />
    </Sample>
  ));
