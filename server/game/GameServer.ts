import type { IncomingMessage, Server } from "node:http";
import { WebSocketServer } from "ws";
import { decodeMessage } from "../../src/net/codec";
import { isWellFormed } from "../../src/net/message";
import { clock } from "./clock";
import { dispatch } from "./requests";
import { Session } from "./Session";
import { World } from "./World";
import "./features";

const SILENT_MS = 180_000;
const LARGEST_MESSAGE = 64 * 1024;

/** The game server: a WebSocket on the port of the web server, for pages of its own origin only. */
export class GameServer {
  readonly sessions = new Set<Session>();
  private readonly sockets = new WebSocketServer({ noServer: true, maxPayload: LARGEST_MESSAGE });
  private readonly watch = setInterval(() => this.dropSilent(), 30_000).unref();

  constructor(http: Server) {
    http.on("upgrade", (request, socket, head) => {
      if (isForDevelopment(request)) return;
      if (!isOwnOrigin(request)) {
        socket.end("HTTP/1.1 403 Forbidden\r\n\r\n");
        return;
      }
      this.sockets.handleUpgrade(request, socket, head, (opened) => {
        const session = new Session(opened, request.headers["user-agent"]);
        this.sessions.add(session);
        opened.binaryType = "nodebuffer";
        opened.on("message", (data: Buffer) => this.receive(session, data));
        opened.on("error", (error) => console.warn("connection:", error.message));
        opened.on("close", () => this.closed(session));
      });
    });
  }

  close(): void {
    clearInterval(this.watch);
    for (const session of this.sessions) session.drop();
    this.sockets.close();
    World.instance.store.save();
  }

  /** A message that is broken, unknown or hostile is dropped; the server and the other players go on. */
  private receive(session: Session, data: Buffer): void {
    session.lastHeard = clock.now();
    try {
      const { id, body } = decodeMessage(data);
      if (!isWellFormed(id, body)) console.warn("request of a wrong form dropped:", id);
      else if (!dispatch(session, id, body)) console.warn("nobody answers request", id);
      else World.instance.store.changed();
    } catch (error) {
      console.error("request:", error);
    }
  }

  private closed(session: Session): void {
    this.sessions.delete(session);
    const player = session.player;
    if (player?.session !== session) return;
    player.session = null;
    player.offlineSince = clock.now();
  }

  private dropSilent(): void {
    for (const session of this.sessions) if (clock.now() - session.lastHeard > SILENT_MS) session.drop();
  }
}

/**
 * Browsers name the page that opens a socket; tools name none. Any name can be made to point to this machine, so that its
 * own names are the only ones that count.
 */
function isOwnOrigin({ headers: { origin, host = "" } }: IncomingMessage): boolean {
  const isLocal = /^(localhost|127\.0\.0\.1|\[::1\])(:\d+)?$/.test(host);
  return isLocal && (!origin || origin === `http://${host}`);
}

/** `npm run dev` tells the page of changed files through a socket on the same port. */
function isForDevelopment({ headers }: IncomingMessage): boolean {
  return headers["sec-websocket-protocol"]?.startsWith("vite-") ?? false;
}
