import type { WebSocket } from "ws";
import { type Body, encodeMessage } from "../../src/net/codec";
import type { MessageId } from "../../src/net/message";
import { clock } from "./clock";
import type { Player } from "./Player";

/** So much waits only for a client that has stopped reading. */
const MOST_UNREAD = 4 * 1024 * 1024;

/** One connection of a client. */
export class Session {
  player: Player | null = null;
  /** The account that has proved itself, before and after it has a role. */
  account: { readonly name: string; readonly serverId: number } | null = null;
  /** The client has been told where it is. */
  isInScene = false;
  lastHeard = clock.now();

  constructor(
    private readonly socket: WebSocket,
    /** What the client says that it runs in. */
    readonly userAgent = "",
  ) {}

  send<T extends Body>(id: MessageId<T>, body: T): void {
    if (this.socket.readyState !== this.socket.OPEN) return;
    if (this.socket.bufferedAmount > MOST_UNREAD) {
      console.warn("a client that doesn't read was dropped");
      this.drop();
    } else this.socket.send(encodeMessage(id, body));
  }

  close(): void {
    this.socket.close();
  }

  /** Ends the connection without a good-bye, as a broken line does. */
  drop(): void {
    this.socket.terminate();
  }
}
