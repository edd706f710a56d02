/*
 * Runs the game server end to end over real WebSockets on the loopback address. Each test opens a
 * World without a file and puts a GameServer on one shared http server, then plays browser pages
 * through Client, which decodes what arrives into `heard`. `next` takes answers out of that list
 * by message id, so a test reads them in sequence even when other messages come between.
 */
import { createServer } from "node:http";
import type { AddressInfo } from "node:net";
import { afterEach, beforeEach, describe, expect, it, vi } from "vitest";
import { WebSocket } from "ws";
import { authenticate, authenticated, createRole, kick, roleCreated } from "../../src/modules/login/messages";
import { type Body, decodeMessage, encodeMessage, type Message } from "../../src/net/codec";
import { GameServer } from "./GameServer";
import { World } from "./World";

/** A busy machine may take its time. */
const soon = <T>(check: () => T): Promise<T> => vi.waitFor(check, 20_000);

const http = createServer();
let game: GameServer;

class Client {
  readonly heard: Message[] = [];
  private readonly socket: WebSocket;

  constructor(origin?: string, host?: string) {
    const { port } = http.address() as AddressInfo;
    this.socket = new WebSocket(`ws://127.0.0.1:${port}`, { origin, headers: host ? { host } : {} });
    this.socket.on("message", (data: Buffer) => this.heard.push(decodeMessage(data)));
    // A refused handshake raises `error`, and an emitter without a listener for it would throw and
    // fail the run.
    this.socket.on("error", () => {});
  }

  get isOpen(): boolean {
    return this.socket.readyState === WebSocket.OPEN;
  }

  get isClosed(): boolean {
    return this.socket.readyState === WebSocket.CLOSED;
  }

  /**
   * `ws` throws on a send while it still connects, so a client that is to speak has to await this
   * first.
   */
  async open(): Promise<this> {
    await soon(() => expect(this.isOpen).toBe(true));
    return this;
  }

  stopReading(): void {
    this.socket.pause();
  }

  send(id: number, body: Body): void {
    this.socket.send(encodeMessage(id, body));
  }

  sendBytes(...bytes: number[]): void {
    this.socket.send(Uint8Array.from(bytes));
  }

  logIn(account: string, server = 3, resumes = false): void {
    this.send(authenticate, [account, 1, server, "", "", 0, null, [], resumes]);
  }

  /**
   * Takes the oldest unread message of this id and leaves the others. The failing `expect` makes
   * `soon` look again, and the splice comes after it, so a retry loses nothing.
   */
  async next(id: number): Promise<Body> {
    return soon(() => {
      const at = this.heard.findIndex((message) => message.id === id);
      expect(at).toBeGreaterThanOrEqual(0);
      return this.heard.splice(at, 1)[0]?.body ?? null;
    });
  }

  end(): void {
    this.socket.terminate();
  }
}

beforeEach(async () => {
  // With a new store the ids begin at 100_000_001 again, which the first login test counts on.
  World.open(null);
  game = new GameServer(http);
  await new Promise<void>((ready) => http.listen(0, "127.0.0.1", ready));
});

afterEach(async () => {
  game.close();
  // Each GameServer adds its own listener to the shared http server; an old one left here would
  // take up the next test's sockets as well.
  http.removeAllListeners("upgrade");
  const closed = new Promise((done) => http.close(done));
  // Whoever came too late for the game server would wait for an answer.
  http.closeAllConnections();
  await closed;
});

const withRole = async (account: string, name: string): Promise<Client> => {
  const client = await new Client().open();
  client.logIn(account);
  expect(await client.next(authenticated)).toEqual([11001]);
  client.send(createRole, [name, 2]);
  expect((await client.next(roleCreated))?.[0]).toBe(0);
  return client;
};

describe("a login", () => {
  it("makes a role once and finds it again", async () => {
    const client = await withRole("a", "云中拾玉");
    const other = await new Client().open();
    other.logIn("a");
    const [code, actorId, base] = (await other.next(authenticated)) ?? [];
    expect([code, actorId, (base as readonly unknown[])[0]]).toEqual([0, 100_000_001, "云中拾玉"]);
    expect(await client.next(kick)).toEqual([9]);
    await soon(() => expect(client.isOpen).toBe(false));
  });

  it.each([
    ["taken", "云中拾玉", 11002],
    ["too long", "云中拾玉云中拾", 11004],
    ["of forbidden characters", "云 中", 15],
  ])("refuses a name that is %s", async (_, name, code) => {
    await withRole("a", "云中拾玉");
    const client = await new Client().open();
    client.logIn("b");
    await client.next(authenticated);
    client.send(createRole, [name, 1]);
    expect(await client.next(roleCreated)).toEqual([code]);
  });

  it("leads both pages of a new player to the same role", async () => {
    const [first, second] = [await new Client().open(), await new Client().open()];
    for (const page of [first, second]) {
      page.logIn("a");
      await page.next(authenticated);
    }
    first.send(createRole, ["云中拾玉", 2]);
    const created = await first.next(roleCreated);
    // Both pages logged in before a role existed. This one asks for another name, yet has to get
    // the first two fields of the first answer.
    second.send(createRole, ["霁月", 1]);
    expect((await second.next(roleCreated))?.slice(0, 2)).toEqual(created?.slice(0, 2));
    expect(await first.next(kick)).toEqual([9]);
  });

  it("turns clients away from servers that are closed, and resumes only what was there", async () => {
    const client = await new Client().open();
    client.logIn("a", 4);
    expect(await client.next(authenticated)).toEqual([32]);
    await soon(() => expect(client.isOpen).toBe(false));

    (await withRole("a", "云中拾玉")).end();
    // The server has to notice the lost line first, or the login would meet a session that still
    // lives.
    await soon(() => expect(World.instance.online).toHaveLength(0));
    const back = await new Client().open();
    back.logIn("a", 3, true);
    expect((await back.next(authenticated))?.[0]).toBe(0);
  });
});

it("lives on after broken and hostile messages", async () => {
  const log = [vi.spyOn(console, "error"), vi.spyOn(console, "warn")].map((spy) => spy.mockImplementation(() => {}));
  const client = await withRole("a", "云中拾玉");
  client.sendBytes(1, 2);
  client.sendBytes(0, 0, 16, 0, 0xc1);
  client.send(authenticate, ["a"]);
  client.send(createRole, [{ evil: true } as never, 1]);
  client.send(999, null);
  // Messages of one socket arrive in order, so this answer shows that the connection outlived all
  // that was sent before it.
  client.logIn("a");
  expect((await client.next(authenticated))?.[0]).toBe(0);
  client.logIn("b");
  expect(await client.next(authenticated)).toEqual([11008]);
  // The second origin is the literal text `null`. The third client's origin matches its host
  // header, so only the check for local hosts turns it away.
  const foreign = ["http://evil.example", "null"].map((origin) => new Client(origin));
  // Its name points to this machine.
  foreign.push(new Client("http://evil.example", "evil.example"));
  await soon(() => expect(foreign.map(({ isClosed }) => isClosed)).toEqual([true, true, true]));
  for (const spy of log) spy.mockRestore();
});

it("drops a client that asks and never reads", async () => {
  const log = vi.spyOn(console, "warn").mockReturnValue();
  const client = await withRole("a", "云中拾玉");
  client.stopReading();
  const player = World.instance.online[0];
  // One text is 300,000 bytes in UTF-8, so 14 unread ones would pass the 4 MiB that Session
  // allows; 100 rounds leave room for what the system's own buffers take.
  for (let i = 0; i < 100 && player?.session; i++) {
    player.send(kick, ["长".repeat(100_000)] as never);
    // Gives the `close` event its turn: `drop` alone leaves `player.session` set until the server
    // has handled it.
    await new Promise(setImmediate);
  }
  expect(player?.session).toBeNull();
  log.mockRestore();
});
