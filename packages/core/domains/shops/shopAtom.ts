/*
 * Holds the shops and dining response separately for each language, mended as
 * 'ShopAndDineResponse'.
 */
import { mendAs } from '@tarvo/api/mend';
import type { ShopAndDineResponse } from '@tarvo/api/records';
import { perLanguageAtom } from '../content/perLanguageAtom';

export const shopAtom = perLanguageAtom<ShopAndDineResponse>('shops', mendAs('ShopAndDineResponse'));
