import { useAppTheme } from '@tolvar/common-kit';
import type { ReactNode } from 'react';
import Svg, { Circle, Path, Rect } from 'react-native-svg';

const LIGHT = { paper: '#FFFFFF', ground: '#EEF0F2', line: '#868E96', accent: '#2E9B4F' };
const DARK = { paper: '#17191B', ground: '#2A2D30', line: '#A5ABB1', accent: '#53B96F' };

type Colours = typeof LIGHT;

const createPicture = (draw: (colours: Colours) => ReactNode) =>
  function ErrorPicture() {
    const colours = useAppTheme().dark ? DARK : LIGHT;
    return (
      <Svg width={206} height={130} viewBox="0 0 206 130" fill="none">
        <Path d="M12 112c20-22 160-22 182 0z" fill={colours.ground} />
        {draw(colours)}
      </Svg>
    );
  };

/** A cloud that nothing reaches. */
export const NetworkErrorPicture = createPicture(({ paper, line, accent }) => (
  <>
    <Path
      d="M70 92a22 22 0 0 1-2-44 34 34 0 0 1 65-6 25 25 0 0 1 5 50z"
      fill={paper}
      stroke={line}
      strokeWidth={3}
    />
    <Path
      d="M83 62a28 28 0 0 1 40 0M91 70a17 17 0 0 1 24 0"
      stroke={line}
      strokeWidth={3}
      strokeLinecap="round"
    />
    <Circle cx={103} cy={79} r={3} fill={line} />
    <Path d="M66 28l76 76" stroke={accent} strokeWidth={4} strokeLinecap="round" />
  </>
));

/** A window that has something to say. */
export const GenericErrorPicture = createPicture(({ paper, line, accent }) => (
  <>
    <Rect x={52} y={22} width={102} height={76} rx={6} fill={paper} stroke={line} strokeWidth={3} />
    <Path d="M52 38h102" stroke={line} strokeWidth={3} />
    <Circle cx={62} cy={30} r={2} fill={line} />
    <Circle cx={70} cy={30} r={2} fill={line} />
    <Path d="M103 50v22" stroke={accent} strokeWidth={5} strokeLinecap="round" />
    <Circle cx={103} cy={83} r={3} fill={accent} />
  </>
));
