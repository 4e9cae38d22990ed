/** A message from the list, or the server's own record of one. */
interface LoggedMessage {
  id: string | number;
  type?: string;
  title: string;
}

/** The analytics parameters of a tap that concerns one message. */
export const messageParams = ({ id, type, title }: LoggedMessage) => ({ id: String(id), type, title });
