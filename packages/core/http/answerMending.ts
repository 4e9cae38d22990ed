import { ANSWERS } from '@tarvo/api/generated/shapes.gen';
import { mendAs } from '@tarvo/api/mend';
import { AxiosError, type AxiosResponse } from 'axios';
import { logUserAction } from '../logging/crashLog';

const ROUTES = Object.entries(ANSWERS).map(([route, shape]) => ({
  route,
  shape,
  pattern: new RegExp(`^${route.replace(/\{\w+\}/g, '[^/?]+')}(\\?|$)`),
}));

/**
 * Closes off what a success may lack, before any reader or store sees it. One without the payload that was promised, or
 * with an unusable one, is no answer.
 */
export function mendAnswer(response: AxiosResponse, path: string) {
  const {
    config: { method = '' },
    data: body,
  } = response;
  const request = `${method.toUpperCase()} ${path}`;
  const answer = ROUTES.find(({ pattern }) => pattern.test(request));
  if (!answer) return;

  const missing = new Set<string>();
  if (!mendAs(answer.shape)(body.data, (field) => missing.add(field))) delete body.data;
  for (const field of missing) logUserAction(`${answer.route}: left out what has no ${field}`);
  if (body.data === undefined && !answer.shape.endsWith('?'))
    throw new AxiosError(
      'The answer lacks its data',
      AxiosError.ERR_BAD_RESPONSE,
      response.config,
      response.request,
      response,
    );
}
