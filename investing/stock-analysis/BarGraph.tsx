import { Box, space, TypographyBox, useAppTheme } from '@tolvar/common-kit';
import { useId } from 'react';
import Svg, { Defs, LinearGradient, Path, Rect, Stop } from 'react-native-svg';

const BAR_GRAPH_ID = {
  POINTER: 'tip-ranks-bar-graph-pointer',
  POINTER_TEXT: 'tip-ranks-bar-graph-pointer-text',
  SECTION: 'tip-ranks-bar-graph-bar',
} as const;

/** One section for each score from 1 to 10: its left and its right colour. */
const barGraphColours = [
  ['#D43F55', '#DD564A'],
  ['#DE5749', '#E86F3E'],
  ['#E8703E', '#F08A31'],
  ['#F08B30', '#F6A821'],
  ['#F6A920', '#FCC611'],
  ['#FBC712', '#DED04D'],
  ['#DDD04F', '#C0D98B'],
  ['#BFD98C', '#9AD39C'],
  ['#99D39B', '#69B76C'],
  ['#68B66B', '#389B3C'],
] as const;

const horizontalGradient = { x1: '0', y1: '0', x2: '1', y2: '0' } as const;
const barGraphSectionsNumber = barGraphColours.length;

const barHeight = 12;
const pointer = { width: 24, height: 28 };
const pointerShape = 'M12 28 7.5 22.5A11.5 11.5 0 1 1 16.5 22.5Z';

/** Where a score from 1 to 10 lies between bad and good. */
export function BarGraph({ score }: { score?: number | null }) {
  const id = useId();
  const { grey } = useAppTheme().colors;
  const gapAfter = (index: number) => (index < barGraphSectionsNumber - 1 ? space[2] : 0);
  return (
    <Box>
      <Box flexDirection="row" mb={4} style={{ minHeight: pointer.height }}>
        {barGraphColours.map(([left], index) => (
          <Box
            key={left}
            flex={1}
            mr={gapAfter(index)}
            alignItems="center"
            testID={BAR_GRAPH_ID.POINTER}
          >
            {index + 1 === score && (
              <Box style={pointer} alignItems="center">
                <Svg {...pointer} style={{ position: 'absolute' }}>
                  <Path d={pointerShape} fill={grey.lvl7} />
                </Svg>
                <TypographyBox
                  variant="BodyS"
                  color={grey.lvl1}
                  style={{ fontSize: 12, lineHeight: 24 }}
                  testID={BAR_GRAPH_ID.POINTER_TEXT}
                >
                  {index + 1}
                </TypographyBox>
              </Box>
            )}
          </Box>
        ))}
      </Box>
      <Box flexDirection="row">
        {barGraphColours.map(([left, right], index) => {
          const gradient = `${id}-${index}`;
          const isFirst = index === 0;
          const isLast = index === barGraphSectionsNumber - 1;
          return (
            <Box
              key={left}
              flex={1}
              mr={gapAfter(index)}
              style={{
                height: barHeight,
                overflow: 'hidden',
                borderTopLeftRadius: isFirst ? 6 : 0,
                borderBottomLeftRadius: isFirst ? 6 : 0,
                borderTopRightRadius: isLast ? 6 : 0,
                borderBottomRightRadius: isLast ? 6 : 0,
              }}
              testID={`${BAR_GRAPH_ID.SECTION}-${index}`}
            >
              <Svg width="100%" height={barHeight}>
                <Defs>
                  <LinearGradient id={gradient} {...horizontalGradient}>
                    <Stop offset="0" stopColor={left} />
                    <Stop offset="1" stopColor={right} />
                  </LinearGradient>
                </Defs>
                <Rect width="100%" height="100%" fill={`url(#${gradient})`} />
              </Svg>
            </Box>
          );
        })}
      </Box>
    </Box>
  );
}
