/** A message from the list, or the server's own record of one. */
interface LoggedMessage {
  id: string | number;
  type?: string;
  title: string;
}

/** The analytics of a tap that concerns one message. */
export const tapOnMessage = ({ id, type, title }: LoggedMessage) =>
  ({ eventType: 'tap', eventParams: { id: String(id), type, title } }) as const;
