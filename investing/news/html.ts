/** Elements of an article that take the theme's colours and font, as CSS selector lists. */
export const htmlTextTags =
  'p, span, h1, h2, h3:not(.news-sub-header), h4, h5, h6, b, strong, i, em, u, s, small, mark, sub, sup, q, cite, blockquote, pre, code, address, abbr, time, del, ins, center, section, article, header, footer, figure, figcaption';
export const htmlListTags = 'ul, ol, li, dl, dt, dd';
export const htmlTableTags = 'table, caption, colgroup, thead, tbody, tfoot, tr, th, td';
export const htmlUnclosedTags = 'br, hr, img, col, wbr';
export const htmlLinkTags = 'a, area';
