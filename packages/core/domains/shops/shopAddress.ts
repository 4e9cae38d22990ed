/*
 * Writes a shop's address with its terminal and, on a second line, its area, in the current
 * language.
 */
import { TERMIANL_KEYS_MAPPER } from '../../language/terminalKeys';
import { type Translate, useSprintfTranslation } from '../../language/useSprintfTranslation';

/** Empty for an unknown code. */
export function terminalName(t: Translate, terminal = '') {
  const key = TERMIANL_KEYS_MAPPER[terminal];
  return key ? t(key) : '';
}

export function useFormatShopAddress() {
  const { t } = useSprintfTranslation();

  return (address: string, terminal: string, isRestricted = false) => {
    const area = t(
      isRestricted ? 'shop_and_dine_details_restricted' : 'shop_and_dine_details_non_restricted',
    );
    // With a terminal the area is named in both cases; without one, only a restricted area is
    // mentioned.
    if (terminal) return `${address}, ${terminalName(t, terminal)} \n${area}`;
    return isRestricted ? `${address}\n${area}` : address;
  };
}
