import { Hono } from 'hono';
import { defineService } from '../../frame/service';
import { drawAirlineLogo, drawBrandLogo, drawIcon } from '../../pictures/logos';
import { isInk } from '../../pictures/palette';
import { drawScene, isShape } from '../../pictures/scene';
import { isSubject } from '../../pictures/subject';

const HEADERS = { 'Content-Type': 'image/svg+xml', 'Cache-Control': 'max-age=3600' };

const send = (drawing: string | false) =>
  drawing ? new Response(drawing, { headers: HEADERS }) : new Response('No such picture', { status: 404 });

const nameOf = (file: string) => file.replace(/\.svg$/, '');

const site = new Hono()
  .get('/scene/:shape/:subject/:file', ({ req }) => {
    const { shape, subject, file } = req.param();
    return send(isShape(shape) && isSubject(subject) && drawScene(subject, nameOf(file), shape));
  })
  .get('/brand/:subject/:file', ({ req }) => {
    const { subject, file } = req.param();
    return send(isSubject(subject) && drawBrandLogo(subject, nameOf(file)));
  })
  .get('/airline/:file', ({ req }) => send(drawAirlineLogo(nameOf(req.param('file')))))
  .get('/icon/:ink/:file', ({ req }) => {
    const { ink, file } = req.param();
    const subject = nameOf(file);
    return send(isInk(ink) && isSubject(subject) && drawIcon(subject, ink));
  });

/** The picture host. Its drawings scale freely, so it ignores the size that the app asks for. */
export default defineService({ sites: { images: site, www: new Hono().route('/pictures', site) } });
