/*
 * Posts a rating to the survey service and turns the answer into a result or an error. The
 * language picks the survey and its default question. A failed request and an answer without
 * success both end in fail, so a caller sees either a result or a rejection.
 */
import { settings } from '@tarvo/settings';
import axios, { type AxiosError } from 'axios';
import { REQUEST_TIMEOUT_MS } from '../../../http/openApiClient';
import { useWrite } from '../../../http/useWrite';
import { debugLogger } from '../../../logging/debugLogger';

const debug = debugLogger('tarvo:core:services:chatbotApiService');

const chatbotApiService = axios.create({
  baseURL: settings.chatbot.restOrigin,
  headers: { 'Content-Type': 'application/json' },
  timeout: REQUEST_TIMEOUT_MS,
});

const ENGLISH_SURVEY = {
  id: 'en_US',
  question:
    'I am the new airport Customer Service Assistant. Please rate my service to help me improve. Thank you!',
};

const CHINESE_SURVEYS = new Map([
  ['zh-Hans', { id: 'zh_CN', question: '我是实习中的机场客服助理，希望能通过您的评分持续改进，感谢！' }],
  [
    'zh-Hant',
    {
      id: settings.chatbot.traditionalChineseSurveyId,
      question: '我係實習緊嘅機場客服助理，希望可以透過你嘅評分繼續改善，多謝！',
    },
  ],
]);

interface SurveySubmission {
  rating: number;
  userId: string;
  language: string;
  requestId: string;
  surveyQuestion: string;
  conversationId: string;
  traceId: string;
  traceparent: string;
}

/**
 * Also describes the body of an error response, whose message is preferred over the one from
 * axios.
 */
interface SurveyAnswer {
  status?: string;
  result?: string;
  message?: string;
}

/**
 * The never return type lets a call stand where a value is expected, as in the catch below,
 * without widening the type of the answer.
 */
function fail(message?: string): never {
  debug('submitChatbotSurveyResult failed: %s', message);
  throw new Error(message);
}

export async function submitChatbotSurveyResult(submission: SurveySubmission) {
  const survey = CHINESE_SURVEYS.get(submission.language) ?? ENGLISH_SURVEY;
  // The rating travels as text under the wording of its question: a 4 for ' Good? ' is sent as {
  // 'Good?': '4' }. A question of blanks only is replaced by the default of the chosen survey.
  const { data: answer } = await chatbotApiService
    .post<SurveyAnswer | null>('/cms/survey/result', {
      projectId: settings.chatbot.pageId,
      surveyId: survey.id,
      userId: submission.userId,
      requestId: submission.requestId,
      conversation_id: submission.conversationId,
      trace_id: submission.traceId,
      traceparent: submission.traceparent,
      data: { [submission.surveyQuestion.trim() || survey.question]: String(submission.rating) },
    })
    .catch((error: AxiosError<SurveyAnswer | null>) => fail(error.response?.data?.message ?? error.message));

  // An empty body counts as a failure too, with no message. On success the result text is passed
  // on unchanged as createdAt.
  return answer?.status === 'success' ? { createdAt: answer.result } : fail(answer?.message);
}

export function useChatbotSurveySubmitMutation() {
  const mutation = useWrite({
    mutationKey: ['chatbotSurveyResult'],
    mutationFn: submitChatbotSurveyResult,
    // Waits for the line: the stars already show the rating, and it harms nobody by arriving late.
    networkMode: 'online',
  });
  // Gives the data first and then the whole mutation, so a caller can take either by position.
  return [mutation.data, mutation] as const;
}
