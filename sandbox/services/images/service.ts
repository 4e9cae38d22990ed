import { Hono } from 'hono';
import { defineService } from '../../frame/service';
import { drawAirlineLogo, drawBrandLogo, drawIcon } from '../../pictures/logos';
import { isInk } from '../../pictures/palette';
import { drawScene, isShape } from '../../pictures/scene';
import { sendDrawing } from '../../pictures/sendDrawing';
import { isSubject } from '../../pictures/subject';

const nameOf = (file: string) => file.replace(/\.svg$/, '');

const site = new Hono()
  .get('/scene/:shape/:subject/:file', ({ req }) => {
    const { shape, subject, file } = req.param();
    return sendDrawing(isShape(shape) && isSubject(subject) && drawScene(subject, nameOf(file), shape));
  })
  .get('/brand/:subject/:file', ({ req }) => {
    const { subject, file } = req.param();
    return sendDrawing(isSubject(subject) && drawBrandLogo(subject, nameOf(file)));
  })
  .get('/airline/:file', ({ req }) => sendDrawing(drawAirlineLogo(nameOf(req.param('file')))))
  .get('/icon/:ink/:file', ({ req }) => {
    const { ink, file } = req.param();
    const subject = nameOf(file);
    return sendDrawing(isInk(ink) && isSubject(subject) && drawIcon(subject, ink));
  });

/** The picture host. Its drawings scale freely, so it ignores the size that the app asks for. */
export default defineService({ sites: { images: site, www: new Hono().route('/pictures', site) } });
