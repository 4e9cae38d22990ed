import { luggoControllerGetAllTagsByUserId } from '@tarvo/api/operations';

/** The user's tags as the backend has them now, past the cache. */
export const readOwnTags = async () => (await luggoControllerGetAllTagsByUserId()).data.data?.tags ?? [];

export const readOwnTag = async (tagId: string) => (await readOwnTags()).find(({ id }) => id === tagId);
