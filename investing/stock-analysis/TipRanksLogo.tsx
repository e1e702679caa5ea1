import { useAppTheme } from '@tolvar/common-kit';
import Svg, { Text } from 'react-native-svg';

type LogoProps = { testID?: string };

function Logo({ scale, testID }: LogoProps & { scale: number }) {
  const { textSecondary } = useAppTheme().colors;
  return (
    <Svg
      width={64 * scale}
      height={16 * scale}
      viewBox="0 0 64 16"
      aria-label="TipRanks"
      testID={testID}
    >
      <Text x={0} y={12.5} fontSize={13} fontWeight="bold" fill={textSecondary}>
        TipRanks
      </Text>
    </Svg>
  );
}

export const TipRanksLogoSmall = (props: LogoProps) => <Logo scale={1} {...props} />;
export const TipRanksLogoBig = (props: LogoProps) => <Logo scale={1.75} {...props} />;
