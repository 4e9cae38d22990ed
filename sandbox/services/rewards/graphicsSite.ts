/*
 * Draws the pictures that explain points and bonus rewards, as SVG put together for each request.
 * The figures in the texts come from the membership constants, so pictures and calculations can't
 * drift apart. Each picture exists in three languages, told apart by the end of its name.
 */
import { Hono } from 'hono';
import { BONUS, POINTS_PER_DOLLAR } from '../profile/membership';

const { spendingTarget, outcome, couponAmount } = BONUS;
/**
 * Written with separators, as 5,000 and 1,000, for use in the texts below.
 */
const [target, bonus] = [spendingTarget, outcome].map((amount) => amount.toLocaleString('en'));

/** A heading and three steps for each picture. */
const GRAPHICS: Record<string, string[]> = {
  points: [
    'Points are money',
    'Spend $1, earn 1 point',
    `${POINTS_PER_DOLLAR} points = 1 ZUMO Dollar`,
    'Pay with them at the till',
  ],
  points_tc: [
    '積分當錢使',
    '每消費 $1 賺 1 積分',
    `${POINTS_PER_DOLLAR} 積分 = 1 ZUMO 獎賞錢`,
    '結帳時直接扣減',
  ],
  points_sc: [
    '积分当钱花',
    '每消费 $1 赚 1 积分',
    `${POINTS_PER_DOLLAR} 积分 = 1 ZUMO 奖励金`,
    '结账时直接抵扣',
  ],
  bonus: [
    'Bonus Rewards',
    `Spend $${target} in all`,
    `Get ${bonus} bonus points`,
    `Enjoy $${couponAmount} off`,
  ],
  bonus_tc: ['額外獎賞', `累積消費 $${target}`, `獲得 ${bonus} 額外積分`, `可當 $${couponAmount} 使用`],
  bonus_sc: ['额外奖励', `累计消费 $${target}`, `获得 ${bonus} 额外积分`, `可抵 $${couponAmount} 使用`],
};

/**
 * Steps lie 80 apart, at 70, 150 and 230. The third ends at 230 + 66 = 296, inside the height of
 * 310, so a fourth would need a taller drawing. The text goes into the markup as it is, so an
 * ampersand or angle bracket must be written escaped in GRAPHICS.
 */
const step = (text: string, position: number) => `<g transform="translate(10 ${70 + position * 80})">
  <rect width="300" height="66" rx="12" fill="#F3F5F9"/><circle cx="34" cy="33" r="19" fill="#FFC23C"/>
  <text x="34" y="40" font-size="20" font-weight="700" text-anchor="middle">${position + 1}</text>
  <text x="66" y="39" font-size="16">${text}</text></g>`;

/** Drawings, although the addresses end in ".jpg": the content type decides. */
export const graphicsSite = new Hono().get('/graphics/:file', (context) => {
  // points_tc.jpg is looked up as points_tc, and the name without the ending works too. An unknown
  // name gives an empty list, so there is no heading and the answer is 404.
  const [heading, ...steps] = GRAPHICS[context.req.param('file').replace(/\.jpg$/, '')] ?? [];
  if (!heading) return context.notFound();
  const drawing = `<svg xmlns="http://www.w3.org/2000/svg" width="320" height="310" viewBox="0 0 320 310" font-family="Roboto, sans-serif" fill="#0E2A5C">
    <text x="160" y="40" font-size="24" font-weight="700" text-anchor="middle">${heading}</text>${steps.map(step).join('')}</svg>`;
  return context.body(drawing, 200, { 'Content-Type': 'image/svg+xml' });
});
