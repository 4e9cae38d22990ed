/*
 * Turns what a user types into queued bot messages. `respond` settles the language first, then
 * answers a greeting, then lets the live-chat stages claim the text, and passes what is left to
 * `answerTo`. Language and stage are kept on the conversation that the caller hands in, so one
 * text changes how the next is read. Sending is left to the timers of `sayInTurn`.
 */
import type { LanguageCode } from '@tarvo/api/records';
import { settings } from '@tarvo/settings';
import { inLanguage, type Translated } from '../../frame/languages';
import { websiteUrl } from '../website/topics';
import { answerTo } from './answers';
import { type Conversation, chat, sayInTurn } from './conversations';
import { LIVE_CHAT, TEXTS } from './texts';

const ENTER = 'Enter live chat';
const ACCEPT = 'livechat:accept';
const DECLINE = 'livechat:decline';
const END = { action: 'livechat:end' };

const GREETINGS = new Map<string, LanguageCode>([
  ['set_lang_english', 'en'],
  ['set_lang_cn_chinese', 'zh-Hans'],
  ['set_lang_vl_chinese', 'zh-Hant'],
]);

/** There is no greeting for Japanese or Korean, so the bot follows the script that the user writes in. */
function languageOf(text: string, current: LanguageCode): LanguageCode {
  if (/\p{Script=Hangul}/u.test(text)) return 'ko';
  // Kana is tested before Han, because Japanese mixes the two: 次の便 contains の and gives 'ja', not
  // Chinese.
  if (/[\p{Script=Hiragana}\p{Script=Katakana}]/u.test(text)) return 'ja';
  // Han characters alone could be Japanese or either Chinese, so a conversation already in one of
  // those keeps its language.
  if (/\p{Script=Han}/u.test(text)) return current === 'en' || current === 'ko' ? 'zh-Hant' : current;
  // Two Latin words in a row are needed, so "ZQ012" changes nothing. ENTER would match too, and is
  // left out so that it keeps the current language.
  return /[a-z]+ [a-z]+/i.test(text) && text !== ENTER ? 'en' : current;
}

function termsMessage(lang: LanguageCode) {
  const reply = (title: Translated, payload: string) => ({
    content_type: 'text',
    title: inLanguage(title, lang),
    payload,
  });
  return {
    text: inLanguage(LIVE_CHAT.terms, lang).replace('%s', websiteUrl('privacy', lang)),
    quick_replies: [reply(LIVE_CHAT.decline, DECLINE), reply(LIVE_CHAT.accept, ACCEPT)],
  };
}

/** The next stage and its messages, when the text belongs to the hand-over or to the agent. */
function liveChatStep(
  { stage, language }: Conversation,
  text: string,
): [Conversation['stage'], unknown[]] | undefined {
  const saying = (words: Translated) => ({ text: inLanguage(words, language) });
  // Tested before the stage, so entering and leaving work from any stage.
  if (text === ENTER) return ['terms', [{ action: 'livechat:tnc' }, termsMessage(language)]];
  if (text === settings.chatbot.exitLiveChatPayload)
    return ['bot', [END, { survey: inLanguage(LIVE_CHAT.survey, language) }]];
  if (stage === 'agent') return ['agent', [saying(LIVE_CHAT.reply)]];
  if (stage === 'bot') return undefined;
  // Only the 'terms' stage gets this far, and there any text but ACCEPT counts as declining.
  if (text !== ACCEPT) return ['bot', [END, saying(LIVE_CHAT.declined)]];
  if (!chat().switches.isAgentFree) return ['bot', [END, saying(LIVE_CHAT.nobodyFree)]];
  return ['agent', [{ action: 'livechat:start:noor' }, saying(LIVE_CHAT.hello)]];
}

/** The second chunk goes first, as can happen on the real platform. */
function inChunks(parts: unknown[]) {
  const [first, second, ...rest] = parts.map((part, index) => ({
    text: { response: [part].flat(), chunk_index: index + 1, chunk_total: parts.length },
  }));
  // Three parts go out as 2, 1, 3, while `chunk_index` still gives their true order.
  return [second, first, ...rest];
}

export function respond(conversation: Conversation, requestId: string, text: string) {
  const { chunkMs } = chat().switches;
  const reply = (messages: unknown[], pauseMs = chunkMs / 3) =>
    sayInTurn(conversation, requestId, messages, pauseMs);
  conversation.language = GREETINGS.get(text) ?? languageOf(text, conversation.language);
  if (GREETINGS.has(text)) return reply([{ text: inLanguage(TEXTS.greeting, conversation.language) }]);

  const step = liveChatStep(conversation, text);
  if (step) {
    // The stage changes at once, before the delayed messages go out, so a quick second text
    // already meets the new stage.
    conversation.stage = step[0];
    return reply(step[1]);
  }

  const answer = answerTo(text, conversation.language);
  if ('message' in answer) return reply([answer.message]);
  // With `chunkMs` at 1500, a slow answer pauses 1500 ms before each chunk, other chunks 300 ms,
  // and a plain reply 500 ms.
  reply(inChunks(answer.chunks), answer.isSlow ? chunkMs : chunkMs / 5);
}
