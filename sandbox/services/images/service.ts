/*
 * Serves SVG pictures that are drawn on request. Each route takes its subject, shape or colour
 * from the path and passes a drawing to `sendDrawing`, or `false` if a checked part is unknown.
 * The same routes answer on the `images` site and under `/pictures` on `www`.
 */
import { Hono } from 'hono';
import { inLanguage, isLanguage } from '../../frame/languages';
import { defineService } from '../../frame/service';
import { drawAirlineLogo, drawBrandLogo, drawIcon } from '../../pictures/logos';
import { isInk } from '../../pictures/palette';
import { drawPoster } from '../../pictures/poster';
import { drawScene, isShape } from '../../pictures/scene';
import { sendDrawing } from '../../pictures/sendDrawing';
import { isSubject } from '../../pictures/subject';
import { TOPICS } from '../website/topics';

const nameOf = (file: string) => file.replace(/\.svg$/, '');

const site = new Hono()
  .get('/scene/:shape/:subject/:file', ({ req }) => {
    const { shape, subject, file } = req.param();
    // The guards run before `drawScene` and also narrow the path strings to the types it takes.
    return sendDrawing(isShape(shape) && isSubject(subject) && drawScene(subject, nameOf(file), shape));
  })
  .get('/poster/:shape/:lang/:file', ({ req }) => {
    const { shape, lang, file } = req.param();
    // A map of the object's own entries finds nothing for inherited names such as "constructor",
    // which plain indexing would return.
    const topic = new Map(Object.entries(TOPICS)).get(nameOf(file));
    if (!topic || !isShape(shape) || !isLanguage(lang)) return sendDrawing(false);
    return sendDrawing(drawPoster(topic.subject, inLanguage(topic.title, lang), shape));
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
