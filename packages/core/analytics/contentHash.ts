import { hashKey } from '@tanstack/react-query';

/** Equal for records of equal contents, whatever the order of their fields. */
export const contentHash = (record: object) => hashKey([record]);
