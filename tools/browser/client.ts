import { mkdtempSync, rmSync } from "node:fs";
import { tmpdir } from "node:os";
import { dirname, join } from "node:path";
import { type Browser, chromium, type Page, type ViewportSize } from "playwright-core";
import { build } from "vite";
import scenes from "../../content/rows/scenes";
import { opening } from "../../server/features/player";
import { type Running, startServer } from "../../server/start";
import type { GameHandle } from "../../src/boot/handle";
import type { Traffic } from "../../src/net/Channel";
import { loadRows } from "../tables/build";
import { findChromium } from "./chromium";
import { drawSeldom, startDrawing } from "./drawing";
import { GameClock } from "./GameClock";
import { SharedTime } from "./SharedTime";
import { PATIENCE, within } from "./until";

export const FLAGS = [
  "--use-angle=swiftshader",
  "--enable-unsafe-swiftshader",
  "--ignore-gpu-blocklist",
  "--disable-background-networking",
  "--disable-component-update",
  "--disable-sync",
  "--autoplay-policy=no-user-gesture-required",
];

/** Checks begin where the story ends. */
export const NO_STORY = 99;
const ACCOUNT_KEY = "zvaccount";
const PICTURE_MS = 30_000;
/** Often enough for who takes pictures. */
const PICTURE_EVERY_MS = 250;
const LARGE: ViewportSize = { width: 720, height: 1280 };
const NPCS = scenes.scene.find(({ id }) => id === 1001)?.npcs?.length ?? 0;
const FIRST_PLAYER = 1e8;
/** Without a GPU drawing takes longer than the game: for checks that look at no pictures. Nothing is drawn here. */
export const SMALL: ViewportSize = { width: 180, height: 320 };

/** A plain page has no host that wants to know how far the launch is, and in hurried time a role may well stand still. */
const EXPECTED = /^(the SDK is not ready|stop master idle)/;

/** A page with the running game in it. */
export class Client {
  /** What the page has written to its console as errors. */
  readonly errors: string[] = [];
  readonly clock: GameClock;

  constructor(
    readonly page: Page,
    readonly address: string,
  ) {
    this.clock = new GameClock(page);
    page.on("pageerror", (error) => this.errors.push(`${error.stack ?? error.message}`));
    page.on("console", (message) => {
      if (message.type() === "error" && !EXPECTED.test(message.text()))
        this.errors.push(`${message.text()} ${message.location().url}`);
    });
  }

  async open(path = ""): Promise<void> {
    await within(`the page ${path}`, this.page.goto(this.address + path));
  }

  /** Asks the game's own handle. */
  texts(): Promise<readonly string[]> {
    return this.page.evaluate(() => (globalThis as unknown as { game?: GameHandle }).game?.texts() ?? []);
  }

  /** Waits until a text shows that holds these words. */
  async seeText(words: string): Promise<void> {
    const shown = (wanted: string): boolean =>
      (globalThis as unknown as { game?: GameHandle }).game?.texts?.().some((text) => text.includes(wanted)) ?? false;
    await within(`"${words}"`, this.page.waitForFunction(shown, words, { polling: 100 })).catch(async (cause) => {
      const texts = await within("the texts on the screen", this.texts());
      throw new Error(`"${words}" never showed; the screen says: ${texts.join(" | ")}`, { cause });
    });
  }

  /** Taps the middle of a view's field, named "Class.field", as soon as it shows. */
  tap(name: string): Promise<void> {
    return this.tapMiddle("rect", name);
  }

  /** Taps the topmost text that says exactly this. */
  tapText(words: string): Promise<void> {
    return this.tapMiddle("textRect", words);
  }

  /** Panels slide in: whoever taps waits until they stand still. */
  private async tapMiddle(find: "rect" | "textRect", what: string): Promise<void> {
    const standing = this.page.waitForFunction(
      ([how, wanted]) => {
        const page = globalThis as unknown as { game?: GameHandle; lastRect?: string };
        const rect = page.game?.[how](wanted);
        const place = JSON.stringify([wanted, rect]);
        const stands = place === page.lastRect;
        page.lastRect = place;
        return stands && rect;
      },
      [find, what] as const,
      { polling: 100 },
    );
    const rect = await (await within(`${what} to tap`, standing)).jsonValue();
    if (!rect) throw new Error(`${what} does not show`);
    await within(`the tap on ${what}`, this.page.mouse.click(rect.x + rect.width / 2, rect.y + rect.height / 2));
  }

  /** The same browser's next tab, with the game in it. */
  async secondTab(): Promise<Client> {
    const client = new Client(await this.page.context().newPage(), this.address);
    await client.open();
    return client;
  }

  /** From the login screen into the game, on the recommended server. New players see the notices and agree first. */
  async enterGame(isNew = true): Promise<void> {
    if (isNew) {
      await this.tap("DetailUI.closeAnnouncementBtn");
      await this.tap("LoginUI.seleIcon");
    }
    await this.tap("LoginUI.loginBtn");
    await within("the game itself", this.page.waitForSelector("html[data-in-game]", { state: "attached" }));
  }

  /** Types an account over the one that is offered. */
  async typeAccount(name: string): Promise<void> {
    await this.tap("LoginUI.accountInput");
    await this.page.keyboard.press("Control+A");
    await this.page.keyboard.press("Backspace");
    await this.page.keyboard.type(name);
  }

  /** The messages that the game has sent or heard since `forget`, all or those of one id. */
  messages(id = 0): Promise<readonly Traffic[]> {
    return this.page.evaluate(
      (wanted) =>
        (globalThis as unknown as { game: GameHandle }).game.messages.filter(
          (message) => wanted === 0 || message.id === wanted,
        ),
      id,
    );
  }

  async forget(): Promise<void> {
    await this.page.evaluate(() => {
      ((globalThis as unknown as { game: GameHandle }).game.messages as Traffic[]).length = 0;
    });
  }

  /** Waits until a message of that id has been sent or heard. */
  async meet(id: number): Promise<void> {
    const met = (wanted: number): boolean =>
      (globalThis as unknown as { game: GameHandle }).game.messages.some((message) => message.id === wanted);
    await within(`message ${id}`, this.page.waitForFunction(met, id, { polling: "raf" }));
  }

  /** Waits until all NPCs of the field stand there, each once. */
  async seeField(): Promise<void> {
    const isWhole = ([count, firstPlayer]: readonly [number, number]): boolean => {
      const roles = (globalThis as unknown as { game: GameHandle }).game.scene?.().roles ?? [];
      return roles.filter((id) => id < firstPlayer).length === count;
    };
    const whole = this.page.waitForFunction(isWhole, [NPCS, FIRST_PLAYER] as const, { polling: "raf" });
    await within("everybody on the field", whole).catch(async () => {
      const scene = await this.page.evaluate(() => (globalThis as unknown as { game: GameHandle }).game.scene?.());
      throw new Error(`not ${NPCS} NPCs stand there, but ${scene?.roles}`);
    });
  }

  openWindow(id: number, param: unknown = null): Promise<void> {
    return this.page.evaluate(
      ([windowId, value]) => (globalThis as unknown as { game: GameHandle }).game.open(windowId as number, value),
      [id, param],
    );
  }

  closeWindow(id: number): Promise<void> {
    return this.page.evaluate((windowId) => (globalThis as unknown as { game: GameHandle }).game.close?.(windowId), id);
  }

  async picture(file: string): Promise<void> {
    await this.page.screenshot({ path: file });
  }
}

/** A server and a browser of one's own, for a run of checks. */
export class Bench {
  /** Before the first scene opens: scenes keep to the clock that they began with. */
  readonly time = new SharedTime();
  private players = 0;

  private constructor(
    private running: Running,
    private readonly browser: Browser,
    private readonly saved: string,
  ) {}

  /** Builds the client first, unless that has been done. */
  static async open(isBuilt = false): Promise<Bench> {
    opening.kind = NO_STORY;
    // What comes up by itself would lie over what is looked at, and keep the taps.
    for (const { activity_all = [], great_tombraide = [] } of await loadRows()) {
      for (const activity of activity_all) Object.assign(activity, { reminds: 0 });
      for (const issue of great_tombraide) Object.assign(issue, { comes: 0 });
    }
    if (!isBuilt) await build({ logLevel: "error" });
    const saved = join(mkdtempSync(join(tmpdir(), "players-")), "players.json");
    const server = await startServer({ port: 0, players: saved });
    const browser = await chromium.launch({ executablePath: findChromium(), args: FLAGS });
    return new Bench(server, browser, saved);
  }

  /** Ends the server; its address stays. */
  stopServer(): Promise<void> {
    return this.running.close();
  }

  async startServer(): Promise<void> {
    this.running = await startServer({ port: Number(new URL(this.running.address).port), players: this.saved });
  }

  /** A player's browser, with nothing remembered but the account that the game offers him. Without a name he is new. */
  async client(
    viewport: ViewportSize = LARGE,
    account = `player${++this.players}`,
    drawsEvery = viewport === SMALL ? Number.POSITIVE_INFINITY : PICTURE_EVERY_MS,
  ): Promise<Client> {
    const { address } = this.running;
    const localStorage = [{ name: ACCOUNT_KEY, value: account }];
    const context = await this.browser.newContext({
      viewport,
      timezoneId: "Asia/Shanghai",
      locale: "zh-CN",
      storageState: { cookies: [], origins: [{ origin: new URL(address).origin, localStorage }] },
    });
    context.setDefaultTimeout(PATIENCE);
    await GameClock.install(context);
    await drawSeldom(context, drawsEvery);
    // Functions that are sent into the page call this helper of the compiler.
    await context.addInitScript("globalThis.__name = (named) => named");
    return new Client(await context.newPage(), address);
  }

  /** Takes a picture of every page that is open. Answers the files. */
  async pictures(name: string): Promise<string[]> {
    const pages = this.browser.contexts().flatMap((context) => context.pages());
    const taken = pages.map(async (page, i) => {
      await startDrawing(page);
      const path = `${name}-${i + 1}.png`;
      await page.screenshot({ path, timeout: PICTURE_MS });
      return path;
    });
    const files = await Promise.allSettled(taken);
    return files.map((file) => (file.status === "fulfilled" ? file.value : `no picture: ${file.reason}`));
  }

  async close(): Promise<void> {
    await this.browser.close();
    await this.running.close();
    rmSync(dirname(this.saved), { recursive: true });
  }
}
