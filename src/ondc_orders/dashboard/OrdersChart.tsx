import { useState } from 'react';
import { Platform } from 'react-native';

import type { ONDCDashboardSummary } from '@/model/records/ondcOrders';
import { SvgMarkup } from '@/platform/drawing/SvgMarkup';
import { windowSize } from '@/platform/window/window';
import { formatDate } from '@/services/dates';
import { Utils } from '@/services/utils';
import { Colors, Fonts } from '@/ui/assets';
import { WView } from '@/ui/widgets';

type Days = NonNullable<ONDCDashboardSummary['orderDataByDay']>;

const WEEK = 7;
const SECTIONS = 4;

const HEIGHT = Utils.scaleSizeNew(200);
/** What lies beside the chart in the window, until the chart has been measured. */
const EDGES = Utils.scaleSizeNew(50);
/** Beside the axis, for the values. */
const MARGIN = Utils.scaleSizeNew(30);
/** Above the axis, so that the highest value isn't cut, and under it, for the dates. */
const TOP = 10;
const BOTTOM = 24;
const BAR_HEIGHT = HEIGHT - TOP - BOTTOM;

const isIOS = Platform.OS === 'ios';

function usualBars(days: number) {
  if (days > WEEK) return isIOS ? { width: 12, gap: 7 } : { width: 13, gap: 8 };
  const width = isIOS ? 20 : 22;
  return { width, gap: days === WEEK ? width : 32 };
}

/** The more days, the less room each has. On a narrow phone they share what there is. */
function barsOf(days: number, axisWidth: number) {
  const { width, gap } = usualBars(days);
  const scale = Math.min(1, axisWidth / (days * (width + gap)));
  return { width: width * scale, gap: gap * scale };
}

export const dayLabel = (date: string, days: number) =>
  formatDate(date, days < WEEK ? 'DD MMM' : 'DD');

const text = (x: number, y: number, anchor: 'middle' | 'end', content: string | number) =>
  `<text x="${x}" y="${y}" text-anchor="${anchor}" font-size="11" font-family="${Fonts.Regular}" fill="${Colors.gray}">${content}</text>`;

function rulesMarkup(step: number, axisWidth: number) {
  return Array.from({ length: SECTIONS + 1 }, (_, section) => {
    const y = TOP + BAR_HEIGHT - (BAR_HEIGHT * section) / SECTIONS;
    const value = text(MARGIN - 6, y + 4, 'end', step * section);
    const color = section ? Colors.light_color : Colors.gray;
    return `${value}<path d="M${MARGIN} ${y}h${axisWidth}" stroke="${color}"/>`;
  }).join('');
}

function barsMarkup(days: Days, highest: number, axisWidth: number) {
  const { width, gap } = barsOf(days.length, axisWidth);
  return days
    .map(({ date, count = 0 }, index) => {
      const x = MARGIN + gap / 2 + index * (width + gap);
      const height = (BAR_HEIGHT * Number(count)) / highest;
      const y = TOP + BAR_HEIGHT - height;
      const bar = `<path d="M${x} ${y}h${width}v${height}h-${width}z" fill="${Colors.primary}"/>`;
      return bar + text(x + width / 2, HEIGHT - 6, 'middle', dayLabel(date, days.length));
    })
    .join('');
}

/** The number of orders of each day. */
export function OrdersChart({ days = [] }: { days?: Days }) {
  const step = Math.max(1, Math.ceil(Math.max(...days.map(({ count = 0 }) => count)) / SECTIONS));
  const [width, setWidth] = useState(() => windowSize().width - EDGES);
  const axisWidth = width - MARGIN;
  const numbers = days.map(({ date, count = 0 }) => `${formatDate(date, 'DD MMM')}: ${count}`);
  return (
    <WView
      // Below another page it has no width.
      onLayout={({ nativeEvent: { layout } }) => layout.width && setWidth(layout.width)}
      accessibilityRole="image"
      accessibilityLabel={`Orders per day. ${numbers.join(', ') || 'None'}`}
    >
      <SvgMarkup
        markup={rulesMarkup(step, axisWidth) + barsMarkup(days, step * SECTIONS, axisWidth)}
        viewBox={`0 0 ${width} ${HEIGHT}`}
        width={width}
        height={HEIGHT}
      />
    </WView>
  );
}
