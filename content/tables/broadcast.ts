import { cell, ints, num, table, text } from "../table";

/** The words behind a broadcast, and what follows the "#" of its target: a kind of share, or nothing. */
type Link = readonly [label: string, actionId: number, shareKind?: number] | readonly [];

/** What is told to many at once; "#0#", "#1#" ... stand for the texts that come with it. */
const t = table(
  "broadcast",
  { key: ["broadcastId"] },
  {
    broadcastId: num(0),
    /** Runs over the top of the screen. */
    content: text(1),
    link: cell<Link>([])(2),
    /** Stands in the chat. */
    chat: text(3),
    channel: ints(4),
    /** The first day of a server on which it is told; 0 for all. */
    serverDay: num(5),
    /** 1: it shows in the middle of the screen and nowhere else. */
    specialBroadcast: num(6),
    /** 1: players' clients post it; all others come from the server alone. */
    byPlayers: num(),
  },
);
export default t;

declare module "../table" {
  interface Tables {
    broadcast: typeof t;
  }
}
