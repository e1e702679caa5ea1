export const seekingAlpha = {
  disclaimer: {
    title: 'Seeking Alpha',
    text: 'The content of the Seeking Alpha window is provided by Seeking Alpha, a third party. Brimvel takes no responsibility for its accuracy or timeliness and accepts no liability in connection with it. It is neither advice nor a recommendation by Brimvel, and does not express Brimvel’s view.\n\nThe window brings together information on potential investments from several sources, such as research analysts, online contributors and news sentiment. This research was not prepared under Canadian disclosure requirements. Contributors publish their own opinions and may have no formal qualifications. Do your own research and weigh many sources before you invest.',
    poweredBy: 'Powered by',
  },
  symbol: 'Symbol',
  title: 'Market insights',
  comments: 'Comments',
  comment: 'Comment',
  bullSay: 'Bulls say',
  bearSay: 'Bears say',
  error: 'Seeking Alpha insights unavailable for this symbol.',
  errorBull: 'Seeking Alpha authors aren’t currently bullish on this stock.',
  errorBear: 'Seeking Alpha authors aren’t currently bearish on this stock.',
  summary: {
    dateTime: '{{dateTime}} ET | Seeking Alpha',
    bullsSay: 'Bulls say',
    bearsSay: 'Bears say',
    summary: 'Summary',
    more: 'More from seeking alpha',
    readFullAnalysis: 'Read the full analysis on Seeking Alpha',
  },
};
