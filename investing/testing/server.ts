import { apiClient } from '@tolvar/app';

type Answer = object | ((body: unknown) => unknown);

/** Answers by "METHOD /path"; what the table lacks fails. Gives the list of all that is asked. */
export function answerWith(answers: Record<string, Answer>) {
  const asked: { call: string; body?: Record<string, unknown> }[] = [];
  apiClient.defaults.adapter = async (config) => {
    const call = `${config.method?.toUpperCase()} ${config.url}`;
    const body = config.data && JSON.parse(config.data);
    asked.push({ call, body });
    const answer = answers[call];
    const data = await (typeof answer === 'function' ? answer(body) : answer);
    if (data === undefined) {
      throw Object.assign(new Error('The service is not well.'), { response: { status: 500 } });
    }
    return { data, status: 200, statusText: 'OK', headers: {}, config };
  };
  return asked;
}
