import { createIllustration } from '@tolvar/common-kit/illustrations';
import { Path } from 'react-native-svg';

export const facePicture = createIllustration([52, 52], ({ line, accent }) => (
  <>
    <Path
      d="M3 15V8a5 5 0 0 1 5-5h7M37 3h7a5 5 0 0 1 5 5v7M49 37v7a5 5 0 0 1-5 5h-7M15 49H8a5 5 0 0 1-5-5v-7"
      stroke={accent}
      strokeWidth={3}
    />
    <Path d="M17 19v4M35 19v4M26 19v9h-3M17 33c5 5 13 5 18 0" stroke={line} strokeWidth={3} />
  </>
));

export const fingerprintPicture = createIllustration([52, 52], ({ line, accent }) => (
  <>
    <Path
      d="M12 8c9-6 19-6 28 0M6 21c9-15 31-15 40 0M9 38c1-3 1-6 1-9a16 16 0 0 1 32 0c0 4 0 7-1 10"
      stroke={accent}
      strokeWidth={3}
    />
    <Path
      d="M15 44c2-5 3-9 3-15a8 8 0 0 1 16 0c0 7-1 13-4 19M23 48c2-5 3-11 3-19"
      stroke={line}
      strokeWidth={3}
    />
  </>
));
