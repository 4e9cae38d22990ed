import type { ButtonName } from '@tarvo/core/analytics/buttons/buttonTable';
import { Typography, type TypographyProps } from '../atoms/Typography';
import { TrackedUrlLink } from './TrackedUrlLink';

/** An address ends before closing punctuation, and before Chinese or Japanese text that follows without a blank. */
const WEB_ADDRESS = /(https?:\/\/[\w\-.~:/?#@!$&*+,;=%]*[\w/=#-])/;

interface LinkedTextProps extends Omit<TypographyProps, 'children'> {
  text: string;
  trackEventName: ButtonName;
}

/** A text whose web addresses are links. */
export function LinkedText({ text, trackEventName, variant = 'small3', ...props }: LinkedTextProps) {
  return (
    <Typography variant={variant} {...props}>
      {text
        .split(WEB_ADDRESS)
        .map((piece, position) =>
          position % 2 === 1 ? (
            <TrackedUrlLink key={position} url={piece} trackEventName={trackEventName} />
          ) : (
            piece
          ),
        )}
    </Typography>
  );
}
