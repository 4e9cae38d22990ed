/*
 * Handles the life of a tag from registration through renaming and loss to removal. The operations
 * look a tag up in the catalogue and change that object in place; the owner field decides whether
 * it counts as registered. Full records leave through recordOf, which brings a link change up to
 * date before it copies the fields.
 */
import type { LuggoTag } from '@tarvo/api/records';
import { now } from '../../frame/clock';
import { ApiFailure } from '../../frame/envelope';
import type { OperationHandlers } from '../../frame/service';
import { callerOf } from '../identity/caller';
import { deviceNameOf, ownOrFreeTag, ownTag, type Tag, tags, tagsOf } from './catalogue';
import { settleLink } from './links';

const MAX_NAME_LENGTH = 25;

function recordOf(tag: Tag): LuggoTag {
  // settleLink returns the tag it was given after updating it, so the link read here is current. A
  // batteryLevel of 0 is still reported, as only undefined turns the battery into null.
  const { id, name = '', style, color, lost = false, batteryLevel, seenAt, link } = settleLink(tag);
  const reported = { lastUpdatedTimestamp: tag.reportedAt };
  return {
    id,
    name,
    style,
    color,
    lost,
    addedTimestamp: tag.addedAt,
    deviceName: deviceNameOf(tag),
    battery: batteryLevel === undefined ? null : { level: batteryLevel, ...reported },
    location: seenAt ? { ...seenAt, ...reported } : null,
    linkedFlight: link ?? null,
  };
}

/**
 * The length includes outer spaces, which are also kept in the stored name: 25 characters pass and
 * 26 are refused, while a name of spaces alone counts as empty.
 */
function checkedName(name: string) {
  if (!name.trim() || name.length > MAX_NAME_LENGTH)
    throw new ApiFailure(400, 'The name is empty or too long');
  return name;
}

export const registrationOperations: OperationHandlers = {
  luggoControllerGetAllTagsByUserId: ({ headers }) => ({ tags: tagsOf(callerOf(headers).id).map(recordOf) }),
  luggoControllerGetTagByUserIdAndTagId: ({ path, headers }) => ({
    tag: recordOf(ownOrFreeTag(path.tagId, headers)),
  }),
  luggoControllerGetAllTagsByDeviceName: ({ query }) => ({
    tags: query.deviceNames.flatMap((deviceName) =>
      tags()
        .filter((tag) => deviceNameOf(tag) === deviceName)
        .map(({ id }) => ({ id, deviceName })),
    ),
  }),
  luggoControllerRegisterTag({ body, headers }) {
    const tag = ownOrFreeTag(body.id, headers);
    if (tag.owner) throw new ApiFailure(409, 'The tag is already registered');
    // checkedName runs before anything is assigned, so a refused name leaves the tag unregistered.
    Object.assign(tag, { name: checkedName(body.name), owner: callerOf(headers).id, addedAt: now() });
  },
  luggoControllerPatchTagByUserIdAndTagId({ path, body, headers }) {
    const tag = ownTag(path.tagId, headers);
    // A refused name throws before lost is touched, so the patch is applied whole or not at all.
    // Fields that are left out keep their values, and an explicit false for lost is stored.
    if (body.name !== undefined) tag.name = checkedName(body.name);
    tag.lost = body.lost ?? tag.lost;
  },
  luggoControllerDeleteTagByUserIdAndTagId({ path, headers }) {
    const tag = ownTag(path.tagId, headers);
    // The id, style, colour and battery level stay, so the tag can be registered again. A leftover
    // linkChangedAt would make idleTag refuse a new link once the tag had one.
    for (const field of ['owner', 'name', 'lost', 'addedAt', 'link', 'linkChangedAt'] as const)
      tag[field] = undefined;
    tag.history = [];
  },
  luggoControllerRefreshDeviceInfo({ path, headers }) {
    ownTag(path.tagId, headers).reportedAt = now();
  },
};
