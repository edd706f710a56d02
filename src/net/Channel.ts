import { GlobalData } from "../base/GlobalData";
import type { Listener } from "../engine/events/EventDispatcher";
import { TraceUtils } from "../utils/TraceUtils";
import { type Body, decodeMessage, encodeBody, ID_BYTES } from "./codec";
import type { MessageId } from "./message";
import { NetBytesPools } from "./NetBytesPools";

interface Subscription {
  readonly caller: object;
  readonly method: Listener;
}

/** Who is told of the connection's life: the connection launcher. */
export interface ChannelOwner {
  onChannelOpen(attemptId: number): void;
  onChannelClose(event: CloseEvent | null, attemptId: number): void;
  onChannelError(event: Event, attemptId: number): void;
}

type Arrival =
  | { readonly kind: "open" }
  | { readonly kind: "message"; readonly data: ArrayBuffer }
  | { readonly kind: "close"; readonly event: CloseEvent; readonly wasOpen: boolean };

export interface Traffic {
  readonly way: "in" | "out";
  readonly id: number;
  readonly body: Body;
}

const LOGIN_GATE = 1;
const LOGIN_REPLIES = [16777216, 16777218];

/** The one connection to the game server. */
export class Channel {
  private static _instance: Channel | null = null;

  static get instance(): Channel {
    Channel._instance ??= new Channel();
    return Channel._instance;
  }

  isConnect = false;
  owner: ChannelOwner | null = null;
  /** Sees every message; for the console and for checks. */
  watch: ((traffic: Traffic) => void) | null = null;
  private socket: WebSocket | null = null;
  private attempt = 0;
  /** What the socket brought, in its order: a push and the close behind it often arrive together. */
  private arrivals: Arrival[] = [];
  private readonly subscriptions = new Map<number, Subscription[]>();
  private loggedIn = false;
  /** Requests of the set-up that wait for the login; null while nothing is set up. */
  private setUpRequests: { id: number; body: Body }[] = [];
  private settingUp = false;

  /**
   * Calls the handler with the body of every message of that id. The same method of the same caller, or of a newer
   * instance of its class, takes the old one's place.
   */
  subscribe<T extends Body>(id: MessageId<T>, caller: object, handler: (body: T) => void): this {
    const list = this.subscriptions.get(id) ?? [];
    const added: Subscription = { caller, method: handler };
    const same = list.findIndex((old) => old.method === handler && old.caller.constructor === caller.constructor);
    if (same >= 0) list[same] = added;
    else list.push(added);
    this.subscriptions.set(id, list);
    return this;
  }

  /** Nobody of this login hears what the next one brings. */
  forgetSubscriptions(): void {
    this.subscriptions.clear();
  }

  /** Sends a request. Before the login only the login gate is spoken to. */
  publish<T extends Body>(id: MessageId<T>, ...content: T extends null ? [] : [body: T]): void {
    const body = (content as readonly Body[])[0] ?? null;
    if (id >> 20 !== LOGIN_GATE && !this.loggedIn) {
      if (this.settingUp) this.setUpRequests.push({ id, body });
      else TraceUtils.log("not logged in, request dropped:", id);
      return;
    }
    this.send(id, body);
  }

  /** Another number for every connection. */
  get connection(): number {
    return this.attempt;
  }

  /** Keeps the requests that are made meanwhile; they go out as soon as the login has succeeded. */
  whileSettingUp(run: () => void): void {
    this.setUpRequests = [];
    this.settingUp = true;
    try {
      run();
    } finally {
      this.settingUp = false;
    }
  }

  /** Opens a new connection; an earlier one ends silently. Answers the number of the attempt. */
  open(url: string): number {
    this.dropSocket();
    const id = ++this.attempt;
    const socket = new WebSocket(url);
    let wasOpen = false;
    socket.binaryType = "arraybuffer";
    socket.onopen = () => {
      wasOpen = true;
      this.arrivals.push({ kind: "open" });
    };
    socket.onmessage = (event: MessageEvent<ArrayBuffer>) => this.arrivals.push({ kind: "message", data: event.data });
    // A failed attempt also raises "error"; its close follows in every case and is reported once.
    socket.onclose = (event) => this.arrivals.push({ kind: "close", event, wasOpen });
    this.socket = socket;
    return id;
  }

  /** Ends the connection; what it has brought and nobody has heard yet is dropped. */
  close(): void {
    this.arrivals = this.arrivals.filter(({ kind }) => kind !== "message");
    this.socket?.close();
  }

  setConnect(): void {
    this.isConnect = true;
  }

  setClose(): void {
    this.isConnect = false;
    this.loggedIn = false;
  }

  /** Hands on what has arrived since the last frame. */
  update(): void {
    const attempt = this.attempt;
    while (this.arrivals.length > 0 && attempt === this.attempt) {
      const arrival = this.arrivals.shift();
      if (!arrival) return;
      try {
        this.handle(arrival);
      } catch (error) {
        GlobalData.recordError("Channel", error);
      }
    }
  }

  private handle(arrival: Arrival): void {
    if (arrival.kind === "open") {
      this.owner?.onChannelOpen(this.attempt);
    } else if (arrival.kind === "message") {
      this.receive(arrival.data);
    } else {
      this.socket = null;
      if (arrival.wasOpen) this.owner?.onChannelClose(arrival.event, this.attempt);
      else this.owner?.onChannelError(arrival.event, this.attempt);
    }
  }

  private receive(data: ArrayBuffer): void {
    const { id, body } = decodeMessage(data);
    this.watch?.({ way: "in", id, body });
    if (LOGIN_REPLIES.includes(id) && body?.[0] === 0) {
      this.loggedIn = true;
      for (const request of this.setUpRequests.splice(0)) this.send(request.id, request.body);
    }
    const subscriptions = this.subscriptions.get(id);
    if (!subscriptions) TraceUtils.log("nobody takes message", id);
    for (const { caller, method } of [...(subscriptions ?? [])]) {
      try {
        (method as (this: object, body: Body) => unknown).call(caller, body);
      } catch (error) {
        GlobalData.recordError(`message ${id}`, error);
      }
    }
  }

  private send(id: number, body: Body): void {
    if (this.socket?.readyState !== WebSocket.OPEN) {
      TraceUtils.log("no connection, request dropped:", id);
      return;
    }
    const content = encodeBody(body);
    const buffer = NetBytesPools.getNetBytesByLength(ID_BYTES + content.length);
    buffer.dataView.setUint32(0, id, true);
    buffer.setBytes(content, ID_BYTES);
    this.socket.send(buffer.getNeedBytes());
    NetBytesPools.recycleNetBytes(buffer);
    this.watch?.({ way: "out", id, body });
  }

  private dropSocket(): void {
    const socket = this.socket;
    this.arrivals = [];
    if (!socket) return;
    socket.onopen = socket.onmessage = socket.onclose = null;
    socket.close();
    this.socket = null;
  }
}
