/*
 * Puts the client through faulty file delivery, then a second start from what the device has kept,
 * then the loss of its GPU context. Each entry of the trouble table installs its fault on a fresh
 * page before that page opens, and the player must still get into the game without a failed image.
 * One more client then counts what comes over the line on a first start and after a reload, and
 * the same page loses and regains its context, judged by how much of a screenshot is dark.
 */
import { createCanvas, loadImage } from "@napi-rs/canvas";
import type { Page, Route } from "playwright-core";
import { type Bench, type Client, SMALL } from "../client";
import { startDrawing } from "../drawing";
import { until } from "../until";

/** Lets the first requests of some files fail. */
async function failFirst(page: Page, pattern: string, times: number): Promise<void> {
  // One count serves all files that match the pattern: with 2, the first two requests are aborted,
  // whichever they are for, and later ones go through.
  let left = times;
  await page.route(pattern, (route: Route) => (left-- > 0 ? route.abort() : route.continue()));
}

/** Lets the first answer for each of some files end in the middle. */
async function cutOff(page: Page, pattern: string): Promise<void> {
  const cut = new Set<string>();
  await page.route(pattern, async (route: Route) => {
    const url = route.request().url();
    if (cut.has(url)) return route.continue();
    // Noted before the fetch is awaited, so that a second request for the same file, even one made
    // meanwhile, gets the whole of it.
    cut.add(url);
    const response = await route.fetch();
    const body = await response.body();
    // Status 200 makes the half look like a success, so that only the content tells of the damage.
    // The shift rounds down: of 1001 bytes, 500 arrive.
    await route.fulfill({ status: 200, body: body.subarray(0, body.length >> 1) });
  });
}

const troubles: readonly (readonly [name: string, prepare: (client: Client) => Promise<unknown>])[] = [
  ["a start-up file that fails twice", ({ page }) => failFirst(page, "**/datas/configBytesp.obj*", 2)],
  ["a version table that is missing at first", ({ page }) => failFirst(page, "**/version.bin*", 1)],
  [
    "a main host that is down for all files",
    ({ page }) => page.route("**/cdn/online/datas/*", (route) => route.abort()),
  ],
  ["files that are cut off", ({ page }) => cutOff(page, "**/cdn/online/res/atlas/**")],
  ["a background worker that can't start", ({ page }) => page.route("**/_webres/*", (route) => route.abort())],
  [
    "a disk that is full",
    ({ page }) =>
      page.addInitScript(() => {
        // An init script runs before the page's own scripts, so no write can slip through earlier.
        IDBObjectStore.prototype.put = () => {
          throw new DOMException("full", "QuotaExceededError");
        };
      }),
  ],
];

const START_FILES = 5;

/** How many start-up files have really come over the line since the page was opened. */
const fetched = (page: Page): Promise<number> =>
  page.evaluate(() => {
    const all = performance.getEntriesByType("resource") as PerformanceResourceTiming[];
    // A transfer size of 0 means that the browser answered from its own cache. The list of entries
    // begins anew with each document, so after a reload it counts the second start alone.
    return all.filter(({ name, transferSize }) => name.includes("/datas/") && transferSize > 0).length;
  });

/** How many start-up files the device keeps. */
const kept = (page: Page): Promise<number> =>
  page.evaluate(async () => {
    const keys: IDBValidKey[] = [];
    for (const { name = "" } of await indexedDB.databases()) {
      keys.push(
        ...(await new Promise<IDBValidKey[]>((ready) => {
          const opening = indexedDB.open(name);
          opening.onsuccess = () => {
            const db = opening.result;
            if (!db.objectStoreNames.contains("files")) ready([]);
            else {
              const asking = db.transaction("files").objectStore("files").getAllKeys();
              asking.onsuccess = () => ready(asking.result);
            }
            // Closing waits for transactions already begun, so the keys asked for above still
            // arrive.
            db.close();
          };
        })),
      );
    }
    return keys.filter((key) => `${key}`.startsWith("datas/")).length;
  });

/**
 * A pixel is dark if even its brightest channel stays below this: 23, 10, 0 is dark, 0, 0, 24 is
 * not.
 */
const DARK = 24;
/** So little of the screen is dark by itself. */
const WHOLE = 0.05;

/** The share of the screen on which nothing shows. */
async function darkness(page: Page): Promise<number> {
  const picture = await loadImage(await page.screenshot());
  const { width, height } = picture;
  const pen = createCanvas(width, height).getContext("2d");
  pen.drawImage(picture, 0, 0);
  const { data } = pen.getImageData(0, 0, width, height);
  let dark = 0;
  for (let i = 0; i < data.length; i += 4)
    if (Math.max(data[i] ?? 0, data[i + 1] ?? 0, data[i + 2] ?? 0) < DARK) dark++;
  return dark / (width * height);
}

/** Takes the GPU away; the answer gives it back, without its pictures. */
async function loseContext(page: Page): Promise<() => Promise<void>> {
  // A handle keeps the extension object in the page, because the context has to be restored
  // through the extension of the same context that lost it.
  const loss = await page.evaluateHandle(() => {
    const found = document.querySelector("canvas")?.getContext("webgl2")?.getExtension("WEBGL_lose_context");
    found?.loseContext();
    return found;
  });
  return () => loss.evaluate((found) => found?.restoreContext());
}

/** Whatever goes wrong with single files, the player gets in; and what was fetched once stays on the device. */
export default async function files(bench: Bench): Promise<void> {
  for (const [name, prepare] of troubles) {
    const client = await bench.client(SMALL);
    // Routes catch only requests made after they are set, so this has to come before opening.
    await prepare(client);
    await client.open();
    await client.enterGame().catch((cause) => {
      throw new Error(`${name}: ${client.errors.join("\n")}`, { cause });
    });
    const lost = client.errors.filter((error) => error.includes("Load image failed"));
    if (lost.length > 0) throw new Error(`${name}: ${lost.join("\n")}`);
    await client.page.close();
  }
  const client = await bench.client(SMALL);
  await client.open();
  await client.enterGame();
  const first = await fetched(client.page);
  // Files may still be on their way to the disk when the game is entered; a reload before that
  // would fetch them again.
  await until("all start-up files are kept", async () => (await kept(client.page)) === START_FILES);
  await client.page.reload();
  await client.enterGame(false);
  const again = await fetched(client.page);
  if (first !== START_FILES || again > 0) throw new Error(`${first} files at first, then again ${again}`);

  await startDrawing(client.page);
  await until("the world shows", async () => (await darkness(client.page)) < WHOLE);
  const giveBack = await loseContext(client.page);
  // Without this wait, the last check could pass on a picture from before the loss.
  await until("the picture goes", async () => (await darkness(client.page)) > WHOLE);
  await giveBack();
  await until("the whole picture is back", async () => (await darkness(client.page)) < WHOLE);
  if (client.errors.length > 0) throw new Error(client.errors.join("\n"));
}
