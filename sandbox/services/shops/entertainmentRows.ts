import type { BrandRow } from './brandRow';

// biome-ignore format: a table reads best with one row a line
export const ENTERTAINMENT_ROWS: BrandRow[] = [
  ['dome', ['Dome', '穹頂影院', '穹顶影院', 'ドーム', '돔'], 'clapperboard', ['leisu'], ['SPr'], 'late'],
  ['little-runway', ['Little Runway Play Park', '小跑道遊樂場', '小跑道游乐场', 'リトルランウェイ', '리틀 런웨이 놀이터'], 'puzzle', ['child'], ['T1r', 'T2r'], 'early'],
  ['pixel-hangar', ['Pixel Hangar', '像素機庫', '像素机库', 'ピクセルハンガー', '픽셀 행어'], 'gamepad-2', ['leisu'], ['T2n'], 'late'],
  ['skyclay', ['Skyclay Studio', '天陶工作室', '天陶工作室', 'スカイクレイ工房', '스카이클레이 공방'], 'palette', ['workshop'], ['T1n'], 'day'],
];
