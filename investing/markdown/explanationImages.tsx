import { createIllustration } from '@tolvar/common-kit/illustrations';
import type { ReactNode } from 'react';
import { Circle, Path, Rect } from 'react-native-svg';

type Inks = Parameters<Parameters<typeof createIllustration>[1]>[0];

export const EXPLANATION_SIZE = { width: 280, height: 132 } as const;

const TOPS = [14, 52, 90];

/** A card of the app with three rows, each drawn on its own line. */
const list = (drawRow: (inks: Inks, top: number) => ReactNode) =>
  createIllustration([EXPLANATION_SIZE.width, EXPLANATION_SIZE.height], (inks) => (
    <>
      <Rect
        x={2}
        y={2}
        width={276}
        height={128}
        rx={12}
        fill={inks.paper}
        stroke={inks.faint}
        strokeWidth={2}
      />
      {TOPS.map((top) => drawRow(inks, top))}
    </>
  ));

const line = (from: number, to: number, y: number) => `M${from} ${y}H${to}`;

const holdings = list((inks, top) => (
  <Path
    key={top}
    d={`${line(20, 96, top + 14)}${line(206, 256, top + 14)}`}
    stroke={inks.line}
    strokeWidth={6}
  />
));

const news = list((inks, top) => [
  <Path key={top} d={line(20, 190, top + 8)} stroke={inks.line} strokeWidth={6} />,
  <Path key={`${top}-more`} d={line(20, 130, top + 22)} stroke={inks.faint} strokeWidth={5} />,
  <Rect key={`${top}-photo`} x={222} y={top} width={36} height={28} rx={4} fill={inks.soft} />,
]);

const openOrders = list((inks, top) => [
  <Rect key={`${top}-side`} x={20} y={top + 2} width={34} height={24} rx={6} fill={inks.accent} />,
  <Path key={top} d={line(68, 140, top + 8)} stroke={inks.line} strokeWidth={6} />,
  <Path key={`${top}-price`} d={line(68, 118, top + 22)} stroke={inks.faint} strokeWidth={5} />,
  <Path key={`${top}-state`} d={line(200, 256, top + 14)} stroke={inks.soft} strokeWidth={14} />,
]);

const positions = list((inks, top) => [
  <Circle key={`${top}-logo`} cx={34} cy={top + 14} r={12} fill={inks.soft} />,
  <Path key={top} d={line(58, 116, top + 14)} stroke={inks.line} strokeWidth={6} />,
  <Path key={`${top}-value`} d={line(200, 256, top + 8)} stroke={inks.line} strokeWidth={6} />,
  <Path key={`${top}-gain`} d={line(218, 256, top + 22)} stroke={inks.accent} strokeWidth={5} />,
]);

const symbolPrice = list((inks, top) =>
  top === TOPS[0]
    ? [
        <Path key={top} d={line(20, 90, top + 10)} stroke={inks.line} strokeWidth={8} />,
        <Path key="change" d={line(200, 256, top + 10)} stroke={inks.accent} strokeWidth={8} />,
        <Path
          key="chart"
          d="M20 108l40-22 36 10 44-32 40 14 36-24 40 8"
          stroke={inks.accent}
          strokeWidth={4}
        />,
      ]
    : [],
);

const drawings = { accountHoldings: holdings, news, openOrders, positions, symbolPrice };

export type ExplanationImage = keyof typeof drawings;

const pick = (theme: 'light' | 'dark') => ({
  accountHoldings: drawings.accountHoldings[theme],
  news: drawings.news[theme],
  openOrders: drawings.openOrders[theme],
  positions: drawings.positions[theme],
  symbolPrice: drawings.symbolPrice[theme],
});

export const explanationImages = pick('light');
export const explanationImagesDark = pick('dark');
