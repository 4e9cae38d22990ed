import { ANSWERS } from '@tarvo/api/generated/shapes.gen';
import { mendAs } from '@tarvo/api/mend';
import type { AxiosResponse } from 'axios';
import { logUserAction } from '../logging/crashLog';

const ROUTES = Object.entries(ANSWERS).map(([route, shape]) => ({
  route,
  shape,
  pattern: new RegExp(`^${route.replace(/\{\w+\}/g, '[^/?]+')}(\\?|$)`),
}));

/** Closes off what a success may lack, before any reader or store sees it. An unusable payload counts as none. */
export function mendAnswer({ config: { method = '' }, data: body }: AxiosResponse, path: string) {
  const request = `${method.toUpperCase()} ${path}`;
  const answer = ROUTES.find(({ pattern }) => pattern.test(request));
  if (!answer || body.data === undefined) return;

  const missing = new Set<string>();
  if (!mendAs(answer.shape)(body.data, (field) => missing.add(field))) delete body.data;
  for (const field of missing) logUserAction(`${answer.route}: left out what has no ${field}`);
}
