/*
 * Submits survey ratings to a sandbox chat service and checks what it logged or how the call
 * failed.
 */
import { chat } from '@tarvo/sandbox/services/chat/conversations';
import { sandbox } from '@tarvo/testing/sandbox';
import { submitChatbotSurveyResult } from './chatbotApiService';

const SURVEY = {
  rating: 4,
  userId: 'u',
  language: 'en',
  requestId: 'r',
  surveyQuestion: ' Good? ',
  conversationId: 'c',
  traceId: 't',
  traceparent: 'p',
};

// Japanese has no survey of its own and gets the English one, with the given question trimmed. A
// blank question gives way to the survey's own text.
test.each([
  ['ja', ' Good? ', 'en_US', 'Good?'],
  ['zh-Hans', ' ', 'zh_CN', '我是实习中的机场客服助理，希望能通过您的评分持续改进，感谢！'],
])('a rating in %s goes to its survey', async (language, surveyQuestion, surveyId, asked) => {
  await submitChatbotSurveyResult({ ...SURVEY, language, surveyQuestion });
  expect(chat().log.surveys).toMatchObject([{ surveyId, data: { [asked]: '4' } }]);
});

test('a refusal and a failed request both reject', async () => {
  // The submit function does not check the range, so the refusal of 9 comes from the service.
  await expect(submitChatbotSurveyResult({ ...SURVEY, rating: 9 })).rejects.toThrow('Invalid survey result');
  sandbox.fault({ operation: 'chat', status: 500 });
  await expect(submitChatbotSurveyResult(SURVEY)).rejects.toThrow('status code 500');
});
