import type { TransportDetailCardProps } from './cardProps';
import { FullTicket } from './FullTicket';
import { MiniTicket } from './MiniTicket';
import { PlainPanel } from './PlainPanel';

/** The card on which one journey is drawn. It lays out what it is given and reads no record itself. */
export function TransportDetailCard({ isMini, isFlightTicket = true, ...props }: TransportDetailCardProps) {
  if (isMini) return <MiniTicket {...props} />;
  return isFlightTicket ? <FullTicket {...props} /> : <PlainPanel {...props} />;
}
