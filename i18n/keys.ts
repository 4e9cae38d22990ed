export type { TranslationKey } from './generated/keys';
