import { createIllustration } from '@tolvar/common-kit/illustrations';
import { Circle, Path, Rect } from 'react-native-svg';

export const { light: SvgDefaultPhotoId, dark: SvgDefaultPhotoIdDark } = createIllustration(
  [46, 36],
  (inks) => (
    <>
      <Rect
        x={1}
        y={1}
        width={44}
        height={34}
        rx={4}
        fill={inks.paper}
        stroke={inks.faint}
        strokeWidth={2}
      />
      <Path d="M2 9h42" stroke={inks.faint} strokeWidth={4} strokeLinecap="butt" />
      <Circle cx={14} cy={18} r={4} fill={inks.accent} />
      <Path d="M7 29a7 7 0 0 1 14 0z" fill={inks.accent} />
      <Path d="M27 17h12M27 22.500h12M27 28h7" stroke={inks.faint} strokeWidth={2} />
    </>
  ),
);

export const { light: SvgDefaultPassportId, dark: SvgDefaultPassportIdDark } = createIllustration(
  [36, 46],
  (inks) => (
    <>
      <Rect
        x={1}
        y={1}
        width={34}
        height={44}
        rx={4}
        fill={inks.paper}
        stroke={inks.faint}
        strokeWidth={2}
      />
      <Circle cx={18} cy={19} r={9} stroke={inks.accent} strokeWidth={2} />
      <Path
        d="M9 19h18M18 10c-5 5-5 13 0 18M18 10c5 5 5 13 0 18"
        stroke={inks.accent}
        strokeWidth={1.5}
      />
      <Path d="M11 36h14" stroke={inks.faint} strokeWidth={2.5} />
    </>
  ),
);
