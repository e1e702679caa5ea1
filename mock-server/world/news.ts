const THREE_HOURS = 3 * 3_600_000;
const COUNT = 45;

/** Each topic has several headlines, so that a list of them reads like a week of news. */
const TOPICS = [
  {
    symbols: ['MPLR'],
    titles: [
      'Maplerow Rail adds night trains on its busiest line',
      'Maplerow Rail carries more grain than last year',
      'Maplerow Rail orders forty quieter engines',
      'Maplerow Rail reopens a bridge before the winter',
    ],
  },
  {
    symbols: ['ZQRA'],
    titles: [
      'Zaquora Software signs three cities for its planning tools',
      'Zaquora Software opens an office in Halifax',
      'Zaquora Software names a new head of research',
      'Zaquora Software lets schools use its maps for free',
    ],
  },
  {
    symbols: ['TRVA'],
    titles: [
      'Travarel Devices shows a lighter headset',
      'Travarel Devices moves a factory closer to home',
      'Travarel Devices repairs old models for free',
      'Travarel Devices ends sales of its first watch',
    ],
  },
  {
    symbols: ['KLVN', 'NRDW'],
    titles: [
      'Kelvane Energy and Nordwick Rail share a depot',
      'Kelvane Energy sells wind power to Nordwick Rail',
      'Kelvane Energy and Nordwick Rail plan a test line',
      'Kelvane Energy and Nordwick Rail train engineers together',
    ],
  },
];

type Article = {
  title: string;
  symbols: string[];
  authors?: { name: string }[];
  body: string;
};

const PICTURE = `data:image/svg+xml,${encodeURIComponent('<svg xmlns="http://www.w3.org/2000/svg" width="2000" height="600"><rect width="2000" height="600" fill="#88a"/></svg>')}`;

/** Articles that are harder to show than most, by their number. */
const SPECIAL: Record<number, Partial<Article>> = {
  2: { authors: undefined },
  3: { symbols: ['TRVA', 'ZQRA', 'SMTO', 'LKMR', 'DUST'] },
  5: {
    body: `<div style="background:#fff;color:#000"><p>The first train left at midnight.</p><img src="${PICTURE}" alt="A train"><p><a href="https://news.example/rail" style="color:blue">Read the timetable</a></p><script>document.body.textContent = 'A script ran.'</script></div>`,
  },
  6: { symbols: ['ZQRA', 'TRVA', 'KLVN', 'NRDW', 'SMTO', 'LKMR', 'CNIX'] },
  7: { title: 'Travarel Devices: battery weighs <100 grams' },
};

/** The newest first. */
export const newsUntil = (start: number) =>
  Array.from({ length: COUNT }, (_, index) => {
    const number = index + 1;
    const { symbols = [], titles = [] } = TOPICS[index % TOPICS.length] ?? {};
    const title = titles[Math.floor(index / TOPICS.length) % titles.length] ?? '';
    return {
      id: `news-${number}`,
      published: new Date(start - index * THREE_HOURS).toISOString(),
      authors: [{ name: 'Northern Wire' }],
      body: `<p>${title}. The company told its investors today.</p><p>More details follow with the next report.</p>`,
      symbols,
      title,
      ...SPECIAL[number],
    };
  });
