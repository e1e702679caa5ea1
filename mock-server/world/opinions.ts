const THREE_HOURS = 3 * 3_600_000;

type Opinion = {
  isBullish: boolean;
  reason: string;
  title: string;
  summary: string[];
  /** Some authors have no picture, and some articles no comments. */
  isBare?: boolean;
  commentCount?: number;
};

const OPINIONS: Record<string, Opinion[]> = {
  MPLR: [
    {
      isBullish: true,
      reason: 'Freight volumes grow faster than the track costs, and the dividend is well covered.',
      title: 'Maplerow Rail: room to run',
      summary: [
        'Grain and container traffic grew in each of the last four quarters.',
        'The new sidings are paid for, so more of the revenue is left over.',
      ],
      commentCount: 12,
    },
    {
      isBullish: true,
      reason: 'Night trains fill a line that used to stand still for six hours.',
      title: 'What Maplerow earns while others sleep',
      summary: ['The line is used around the clock without a single new locomotive.'],
      commentCount: 1,
    },
    {
      isBullish: false,
      reason: 'A single bridge carries a third of the revenue, and it is due for repair.',
      title: 'Maplerow Rail has a bridge to cross',
      summary: ['Repairs would send trains on a detour for a whole season.'],
      isBare: true,
    },
  ],
  ZQRA: [
    {
      isBullish: false,
      reason: 'Three large cities bring half of the sales, and two contracts end next year.',
      title: 'Zaquora Software leans on few clients',
      summary: [
        'Two of the three largest contracts are up for renewal.',
        'Cheaper planning tools have won the last two tenders.',
      ],
      commentCount: 34,
    },
    {
      isBullish: false,
      reason: 'At this price the growth of the next five years is paid for already.',
      title: 'Zaquora Software: good company, high price',
      summary: ['The shares cost thirty times what the company earns.'],
      commentCount: 8,
    },
  ],
};

const PICTURE = `data:image/svg+xml,${encodeURIComponent('<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 32 32"><rect width="32" height="32" fill="#cdd6e0"/><circle cx="16" cy="12" r="6" fill="#5b6b7c"/><path d="M4 32a12 12 0 0 1 24 0" fill="#5b6b7c"/></svg>')}`;

const toInsight = (symbol: string, opinion: Opinion, index: number, start: number) => {
  const { isBullish, reason, title, summary, isBare, commentCount } = opinion;
  const link = `https://opinions.example/${symbol.toLowerCase()}/${index + 1}`;
  return {
    id: `${symbol}-${index + 1}`,
    type: isBullish ? 'bullish' : 'bearish',
    reason,
    author: isBare ? {} : { image: { medium: PICTURE } },
    article: {
      title,
      link,
      publishDateTime: new Date(start - (index + 1) * THREE_HOURS).toISOString(),
      commentCount,
      summary,
      moreLinks: [{ link: `${link}/comments`, title: 'What readers say' }],
    },
  };
};

/** Why some authors would buy a security, and others wouldn't. */
export function opinionsOn(symbol: string, start: number) {
  const opinions = Object.hasOwn(OPINIONS, symbol) ? (OPINIONS[symbol] ?? []) : [];
  const insights = opinions.map((opinion, index) => toInsight(symbol, opinion, index, start));
  return {
    bullsSaySentiments: insights.filter(({ type }) => type === 'bullish'),
    bearsSaySentiments: insights.filter(({ type }) => type === 'bearish'),
  };
}
