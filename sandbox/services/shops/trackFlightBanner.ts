/*
 * Draws the flight tracking banner as an SVG, with a headline and a line below it in the requested
 * language.
 */
import type { LanguageCode } from '@tarvo/api/records';
import { inLanguage, type Translated } from '../../frame/languages';
import { drawSubject, svg } from '../../pictures/subject';

const HEADLINE: Translated = [
  'Track your flight',
  '追蹤你的航班',
  '追踪您的航班',
  'フライトを追跡',
  '항공편을 추적하세요',
];
const LINE: Translated = [
  'See what is near your gate',
  '發掘閘口附近的商店及食肆',
  '发现登机口附近的商店及餐厅',
  '搭乗口近くのお店をご案内',
  '탑승구 근처 매장을 알려 드려요',
];

/**
 * Later shapes cover earlier ones, so the plane must follow the circle. Both are centred on 556,
 * 136 and have to move together; the icon's 96 fits within the circle's width of 160.
 */
export const drawTrackFlightBanner = (lang: LanguageCode) =>
  svg(
    700,
    252,
    `<rect width="700" height="252" fill="#13579A"/>
    <path d="M0 252v-40q200-44 380-6t320-30v76z" fill="#0E2A5C"/>
    <circle cx="556" cy="136" r="80" fill="#FFC23C"/>
    ${drawSubject('plane-takeoff', { x: 556, y: 136, size: 96, ink: '#0E2A5C', weight: 1.8 })}
    <g font-family="Roboto, sans-serif" fill="#FFFFFF">
      <text x="36" y="106" font-size="42" font-weight="700">${inLanguage(HEADLINE, lang)}</text>
      <text x="36" y="152" font-size="28">${inLanguage(LINE, lang)}</text>
    </g>`,
  );
