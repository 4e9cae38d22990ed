/*
 * Serves two feedback configurations that differ only in their identifier, with texts in the
 * language of the query. Submitted feedback goes into shared state, and the control route lists it
 * in order of arrival.
 */
import type { FeedbackConfigItem, LanguageCode } from '@tarvo/api/records';
import { Hono } from 'hono';
import { inLanguage, type Translated } from '../../frame/languages';
import { defineService, type OperationRequest } from '../../frame/service';
import { siteOrigin } from '../../frame/sites';
import { defineState } from '../../frame/state';

/**
 * Each list keeps the order English, traditional Chinese, simplified Chinese, Japanese, Korean.
 * `satisfies` checks the lists yet keeps the exact keys.
 */
const TEXTS = {
  pleased: [
    'Thank you! Would you tell other travellers what you like about Tarvo?',
    '多謝你的好評！願意向其他旅客推薦 Tarvo 嗎？',
    '感谢您的好评！愿意向其他旅客推荐 Tarvo 吗？',
    'ありがとうございます。Tarvo のご感想をほかの旅行者にも伝えてみませんか？',
    '감사합니다! Tarvo의 좋은 점을 다른 여행객에게도 알려 주시겠어요?',
  ],
  rate: ['Rate Tarvo', '為 Tarvo 評分', '为 Tarvo 评分', 'Tarvo を評価する', 'Tarvo 평가하기'],
  displeased: [
    'Thank you for telling us. We will work to do better.',
    '多謝你的意見，我們會努力改善。',
    '感谢您的反馈，我们会努力改进。',
    'ご意見ありがとうございます。今後の改善に役立ててまいります。',
    '소중한 의견 감사합니다. 더 나은 서비스를 위해 노력하겠습니다.',
  ],
  done: ['Done', '完成', '完成', '完了', '완료'],
} satisfies Record<string, Translated>;

function configItem(identifier: string, lang?: LanguageCode): FeedbackConfigItem {
  const title = inLanguage(TEXTS.rate, lang);
  // The link has the same title as the button above it, and `reviewLink('ios')` leads to
  // `/review/ios` on the `www` site. Without `as const` the content type would widen to `string`
  // here, outside the reach of the return type.
  const reviewLink = (os: string) => ({
    contentType: 'external-link' as const,
    title,
    url: `${siteOrigin('www')}/review/${os}`,
    openUsingInAppBrowser: false,
  });
  return {
    identifier,
    splitFeedbackRating: 4,
    aboveRequiredStarMessage: inLanguage(TEXTS.pleased, lang),
    aboveRequiredStarButtonTitle: title,
    belowRequiredStarMessage: inLanguage(TEXTS.displeased, lang),
    belowRequiredStarButtonTitle: inLanguage(TEXTS.done, lang),
    iOSLink: reviewLink('ios'),
    androidLink: reviewLink('android'),
  };
}

const submissions = defineState((): OperationRequest<'feedbackControllerSubmitFeedback'>['body'][] => []);

export default defineService({
  operations: {
    contentfulControllerFindAllFeedbackConfig: ({ query }) => ({
      feedbackList: ['generalFeedbackConfig', 'specialFeedbackConfig'].map((id) =>
        configItem(id, query.lang),
      ),
    }),
    feedbackControllerSubmitFeedback({ body }) {
      // This changes the stored array in place, so `submissions()` must hand back the same array
      // on each call.
      submissions().push(body);
    },
  },
  controls: new Hono().get('/submissions', (context) => context.json(submissions())),
});
