export const seekingAlpha = {
  disclaimer: {
    title: 'About this content',
    text: 'The content of this window comes from Seeking Alpha. Brimvel takes no responsibility for it and gives no advice through it.\n\nThis research was not prepared under Canadian disclosure requirements.',
    poweredBy: 'Powered by Seeking Alpha',
  },
  symbol: 'Symbol',
  title: 'Bulls & bears',
  comments: 'comments',
  comment: 'comment',
  bullSay: 'Bulls say',
  bearSay: 'Bears say',
  error: 'We couldn’t load what bulls and bears say.',
  errorBull: 'Nothing from the bulls right now.',
  errorBear: 'Nothing from the bears right now.',
  summary: {
    dateTime: '{{dateTime}} ET | Seeking Alpha',
    bullsSay: 'Bulls say',
    bearsSay: 'Bears say',
    summary: 'Summary',
    more: 'More',
    readFullAnalysis: 'Read the full analysis',
  },
};
