import { gzipSync } from "node:zlib";
import type { Page } from "playwright-core";
import { visitOf } from "../../server/features/scene";
import { World } from "../../server/game/World";
import type { GameHandle, PageRect } from "../../src/boot/handle";
import { enterScene } from "../../src/game/scene/messages";
import { authenticated, roleCreated } from "../../src/modules/login/messages";
import { Bench, type Client } from "../browser/client";
import { keepTo } from "../browser/measure";

// From opening the address to a role that walks, with the built client, and how much code that takes.

const TARGETS = { login: 400, world: 900 };
/** The player has agreed before and knows the news, so that only the machine is measured. */
const KNOWN = { zv_agreeCheck: "1", version: "online1.0.0" };

type Parts = readonly (readonly [part: string, at: number])[];

/** Opens the page, goes in as soon as that is possible, and sends the role a few steps away. */
async function start(page: Page, address: string): Promise<Parts> {
  const from = performance.now();
  const parts: [string, number][] = [];
  const note = (part: string): void => void parts.push([part, performance.now() - from]);
  page.once("websocket", (socket) => {
    note("connected");
    socket.on("framereceived", ({ payload }) => {
      const id = typeof payload === "string" ? 0 : payload.readUInt32LE(0);
      if (id === authenticated || id === roleCreated) note(id === authenticated ? "login answered" : "role made");
      if (id === enterScene) note("map named");
    });
  });
  await page.goto(address);
  const button = (): PageRect | null | undefined =>
    (globalThis as unknown as { game?: GameHandle }).game?.rect("LoginUI.loginBtn");
  await page.waitForFunction(button, null, { polling: "raf" });
  note("login screen");
  // The button does nothing before a server is known, and goes once it has been taken.
  for (let rect = await page.evaluate(button); rect; rect = await page.evaluate(button)) {
    await page.mouse.click(rect.x + rect.width / 2, rect.y + rect.height / 2);
  }
  note("pressed");
  await page.waitForSelector("html[data-in-game]", { state: "attached", timeout: 120_000 });
  note("in the world");
  await walk(page);
  note("walks");
  return parts;
}

async function walk(page: Page): Promise<void> {
  const player = World.instance.online.at(-1);
  const fighter = player && visitOf(player)?.fighter;
  if (!fighter) throw new Error("nobody is in the world");
  const { x, y } = fighter.cell;
  for (const end = performance.now() + 30_000; performance.now() < end; ) {
    const ground = await page.evaluate(
      ([column = 0, row = 0]) => (globalThis as unknown as { game: GameHandle }).game.cellOnPage?.(column, row),
      [x + 3, y + 3],
    );
    if (ground) await page.mouse.click(ground.x, ground.y);
    for (let i = 0; i < 50; i++) {
      if (fighter.cell.x !== x || fighter.cell.y !== y) return;
      await new Promise((later) => setTimeout(later, 10));
    }
  }
  throw new Error("the role never walked");
}

/** Kilobytes of code as they travel: what the page names itself, and all that came. */
function countCode(page: Page, address: string): () => Promise<{ readonly login: number; readonly world: number }> {
  const sizes = new Map<string, Promise<number>>();
  page.on("response", (response) => {
    const { pathname } = new URL(response.url());
    if (!pathname.endsWith(".js")) return;
    const size = response.body().then((body) => gzipSync(body).length / 1024);
    // What is still on its way at the end is no longer counted.
    size.catch(() => {});
    sizes.set(pathname, size);
  });
  return async () => {
    const html = await (await fetch(address)).text();
    let [login, world] = [0, 0];
    for (const [path, size] of sizes) {
      if (html.includes(path)) login += await size;
      world += await size;
    }
    return { login, world };
  };
}

async function visitor(bench: Bench, account: string): Promise<Client> {
  const client = await bench.client(undefined, account, 0);
  await client.page.addInitScript((known) => {
    for (const [key, value] of Object.entries(known)) localStorage.setItem(key, value);
  }, KNOWN);
  return client;
}

function report(name: string, parts: Parts): void {
  console.log(`${name}: ${parts.map(([part, at]) => `${part} ${(at / 1000).toFixed(2)} s`).join(", ")}`);
}

export default async function startup(): Promise<void> {
  const bench = await Bench.open();
  try {
    // The first visitor waits for pictures that the server has yet to draw.
    const first = await visitor(bench, "first");
    await start(first.page, first.address);
    await first.page.close();

    const { page, address } = await visitor(bench, "second");
    const code = countCode(page, address);
    report("cold", await start(page, address));
    const sizes = await code();
    report("warm", await start(page, address));
    for (const key of ["login", "world"] as const)
      keepTo(TARGETS[key], "KB", `gzipped code until the ${key}`, sizes[key]);
  } finally {
    await bench.close();
  }
}
