import { isImageKey } from '@tarvo/ui/assets/images';
import { Picture } from '@tarvo/ui/atoms/Picture';

/** Nothing for a type letter that has no picture. */
export function SocketPicture({ type, size }: { type: string; size: number }) {
  const name = `icSocketType${type}/icSocketType${type}`;
  return isImageKey(name) && <Picture name={name} size={size} />;
}
