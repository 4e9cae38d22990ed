import { Hono } from 'hono';
import { defineService } from '../../frame/service';

/** The outdoor map service, as far as its reachability goes. A dropping fault on "maps" cuts it off. */
export default defineService({ sites: { maps: new Hono().get('/', (context) => context.body(null, 204)) } });
