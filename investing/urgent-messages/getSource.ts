import type { AppTheme } from '@tolvar/common-kit';

type Parts = { title?: string; body?: string; colors: AppTheme['colors'] };

/** The page around a message, whose text is made by the firm. */
export const getSource = ({ title = '', body = '', colors }: Parts) => `<!DOCTYPE html>
<html>
  <head>
    <meta name="viewport" content="width=device-width, initial-scale=1.0">
    <style>
      body {
        font-family: sans-serif;
        font-size: 15px;
        font-weight: 300;
        line-height: 22px;
        overflow-wrap: break-word;
        margin: 0;
        padding: 0 24px;
        background: ${colors.grey.lvl1};
        border-color: ${colors.grey.lvl1};
        color: ${colors.text};
      }
      a {
        color: ${colors.link};
      }
      .header {
        font-family: serif;
        font-size: 22px;
        font-weight: 400;
        line-height: 30px;
        margin-bottom: 16px;
      }
    </style>
  </head>
  <body>
    <h1 class="header">${title}</h1>
    <p>${body}</p>
  </body>
</html>`;
