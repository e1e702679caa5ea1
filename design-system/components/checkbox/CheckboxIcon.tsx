import Svg, { Path, type SvgProps } from 'react-native-svg';
import { useFernlightProvider } from '../../theme/FernlightContext';

const CHECK = 'M5 10.61L0.86 6.47L2.75 4.59L5 6.85L11.59 0.25L13.47 2.14L5 10.61Z';
const DASH = 'M0.33 0.33H13.67V3.67H0.33V0.33Z';

export function CheckboxIcon({
  isIndeterminate,
  ...props
}: SvgProps & { isIndeterminate?: boolean }) {
  const { primaryContrast400 } = useFernlightProvider().theme.fdsColors;
  const [path, viewBox, width, height] = isIndeterminate
    ? ([DASH, '0 0 14 4', 13, 4] as const)
    : ([CHECK, '0 0 14 11', 14, 14] as const);
  return (
    <Svg {...props} width={width} height={height} viewBox={viewBox} fill="none">
      <Path d={path} fill={primaryContrast400} />
    </Svg>
  );
}
