import { mkdirSync } from "node:fs";
import type { Page, Request } from "playwright-core";
import { beginOnDay } from "../server/servers";
import { Bench, type Client } from "./browser/client";

// npm run look -- [--new] [--day 31] (gallery/text | <window id> [parameter as JSON] | world)...
// A veteran shows the windows, a new player with --new; the server is on its fourth day, or on that of --day.
// A number as a parameter is written 5.0.
const NEW_LOOK = 252;
const QUIET_MS = 1500;
const LONGEST_MS = 240_000;

interface Wish {
  readonly name: string;
  param: string;
}

const words = process.argv.slice(2);
const dayAt = words.indexOf("--day");
if (dayAt >= 0) {
  const [, day] = words.splice(dayAt, 2);
  if (!(Number(day) > 0)) throw new Error("--day wants the day of the server, as --day 31");
  beginOnDay(Number(day));
}
const isNew = words.includes("--new");
const wishes: Wish[] = [];
for (const word of words) {
  const last = wishes.at(-1);
  if (/^(\d+|world|gallery\/.+)$/.test(word)) wishes.push({ name: word, param: "" });
  else if (last && word !== "--new") last.param = word;
}
if (wishes.length === 0) wishes.push({ name: "world", param: "" });

const bench = await Bench.open();
mkdirSync(".cache/look", { recursive: true });
let game: Client | null = null;
for (const wish of wishes) {
  const client = wish.name.startsWith("gallery/") ? await bench.client() : (game ??= await enter());
  // One that can't be shown doesn't keep the others from it; its picture says what came instead.
  await show(client, wish).catch((error) => {
    process.exitCode = 1;
    console.error(`${wish.name}:`, error);
  });
  const file = `.cache/look/${`${wish.name} ${wish.param}`.trim().replace(/\W+/g, "-").slice(0, 60)}.png`;
  await client.picture(file);
  for (const error of client.errors.splice(0)) console.error(error);
  console.log(file);
  if (Number(wish.name) > 0) await client.closeWindow(Number(wish.name));
}
await bench.close();
process.exit();

async function enter(): Promise<Client> {
  const client = await bench.client(undefined, isNew ? undefined : "veteran");
  await client.open();
  await client.enterGame();
  // What the veteran could put on would lie over everything else.
  await settle(client.page);
  await client.closeWindow(NEW_LOOK);
  return client;
}

async function show(client: Client, { name, param }: Wish): Promise<void> {
  if (name.startsWith("gallery/")) {
    const page = name.slice("gallery/".length);
    await client.open(`gallery.html?page=${page}`);
    await client.page.waitForSelector(`html[data-shown="${page}"]`, { state: "attached" });
  } else if (name !== "world") await client.openWindow(Number(name), JSON.parse(param || "null"));
  await settle(client.page);
}

/** Waits until nothing has been on its way for a moment: pictures that nobody has seen yet are only drawn now. */
async function settle(page: Page): Promise<void> {
  const open = new Set<Request>();
  const start = Date.now();
  let last = start;
  const changed = (request: Request, isOpen: boolean): void => {
    last = Date.now();
    if (isOpen) open.add(request);
    else open.delete(request);
  };
  page.on("request", (request) => changed(request, true));
  page.on("requestfinished", (request) => changed(request, false));
  page.on("requestfailed", (request) => changed(request, false));
  while ((open.size > 0 || Date.now() - last < QUIET_MS) && Date.now() - start < LONGEST_MS) {
    await page.waitForTimeout(200);
  }
  page.removeAllListeners("request").removeAllListeners("requestfinished").removeAllListeners("requestfailed");
}
