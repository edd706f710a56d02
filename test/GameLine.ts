import type { Player } from "../server/game/Player";
import { dispatch } from "../server/game/requests";
import type { Session } from "../server/game/Session";
import { authenticated, type BaseTuple } from "../src/modules/login/messages";
import { Channel } from "../src/net/Channel";
import { type Body, decodeMessage, encodeMessage, type Message } from "../src/net/codec";
import type { MessageId } from "../src/net/message";

const ROLE: BaseTuple = ["霁月", 2, 0, 0, 1, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0, "", 0, 0, 0];

/** The far end of the client's connection: says what a server says and keeps what the client asks. */
export class GameLine {
  readonly asked: Message[] = [];
  private readonly socket: FakeSocket;

  constructor() {
    globalThis.WebSocket = FakeSocket as unknown as typeof WebSocket;
    Channel.instance.open("");
    this.socket = FakeSocket.last;
    this.socket.send = (frame) => this.asked.push(decodeMessage(frame));
  }

  say<T extends Body>(id: MessageId<T>, body: T): void {
    this.socket.onmessage?.({ data: encodeMessage(id, body).buffer });
    Channel.instance.update();
  }

  /** Lets in a new player, where it matters to nobody who he is. */
  logIn(): void {
    this.say(authenticated, [0, 1, ROLE, null, 0, 0, 0]);
  }

  /**
   * The real server answers from now on, as it does this player: no reply has to be written by hand. The test imports
   * the features of `server/features` that it needs.
   */
  answerAs(player: Player): void {
    const session = { player, isInScene: false, send: this.say.bind(this) } as unknown as Session;
    player.session = session;
    this.socket.send = (frame) => {
      const message = decodeMessage(frame);
      this.asked.push(message);
      dispatch(session, message.id, message.body);
    };
  }

  /** The bodies of all requests of one kind. */
  askedFor<T extends Body>(id: MessageId<T>): T[] {
    return this.asked.filter((message) => message.id === id).map(({ body }) => body as T);
  }
}

class FakeSocket {
  static readonly OPEN = 1;
  static last: FakeSocket;
  readonly readyState = FakeSocket.OPEN;
  onmessage: ((event: { data: ArrayBuffer }) => void) | null = null;
  send: (frame: Uint8Array) => void = () => {};

  constructor() {
    FakeSocket.last = this;
  }

  close(): void {}
}
