import { recordError } from '@tolvar/platform/crash-reports';
import { crashlyticsReport } from './reports';

jest.mock('@tolvar/platform/crash-reports');

const parse = (text: string) => {
  try {
    return JSON.parse(text);
  } catch (error) {
    return error;
  }
};

test.each([
  ['what a parser quotes', parse('{"mfaCookies": secret}'), 'SyntaxError'],
  [
    'the query of an address',
    new Error("Could not open 'trelmo://authorization?code=secret': no app"),
    "Could not open 'trelmo://authorization': no app",
  ],
  [
    'request and reply',
    Object.assign(new Error('Request failed with status code 400'), {
      config: { data: 'password=secret' },
      response: { status: 400, data: 'secret' },
    }),
    'Request failed with status code 400',
  ],
])('a report leaves out %s', (_, error, message) => {
  crashlyticsReport(error, '[Tag]');
  const { response } = error as { response?: { status: number } };
  expect(recordError).toHaveBeenLastCalledWith({ tag: '[Tag]', message, status: response?.status });
});
