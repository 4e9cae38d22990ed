/*
 * Answers the two page operations by composing topics on request, either all of them or one by id.
 */
import { ApiFailure } from '../../frame/envelope';
import { defineService } from '../../frame/service';
import { composePage } from './compose';
import { PAGE_TOPICS } from './topics';

export default defineService({
  operations: {
    contentfulControllerFindAllPages: ({ query: { lang } }) => ({
      pages: Object.entries(PAGE_TOPICS).map(([id, topic]) => composePage(id, topic, lang)),
    }),
    contentfulControllerFindPageById({ query: { id, lang } }) {
      // `Object.hasOwn` keeps inherited names such as "constructor" from passing as pages; they
      // get the 404 too.
      const topic = Object.hasOwn(PAGE_TOPICS, id) && PAGE_TOPICS[id];
      if (!topic) throw new ApiFailure(404, 'There is no page with this id');
      return composePage(id, topic, lang);
    },
  },
});
