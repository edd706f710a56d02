/*
 * Opens each file of two source folders as a gallery page, one after another in the same client,
 * and stops at the first that doesn't report itself shown, draws no frames or logs an error. The
 * page names are the file names without their ending, so a new file in these folders is visited
 * without being listed here. Pages with spots must also show light in those areas of a screenshot.
 */
import { readdirSync } from "node:fs";
import { fileURLToPath } from "node:url";
import { createCanvas, loadImage } from "@napi-rs/canvas";
import type { Page } from "playwright-core";
import type { Bench } from "../client";
import { until, within } from "../until";

const folders = ["engine/gallery", "boot/pages"].map((path) =>
  fileURLToPath(new URL(`../../../src/${path}`, import.meta.url)),
);

type Spot = readonly [what: string, x: number, y: number, width: number, height: number];

/** What no window of the game shows: without an error it could still stay dark. */
const spots: Readonly<Record<string, readonly Spot[]>> = {
  particles: [
    ["flat particles", 160, 340, 80, 80],
    ["particles with a shape", 300, 640, 140, 180],
  ],
  effects: [
    ["a run of effects", 560, 60, 160, 200],
    ["a picture of the world", 120, 450, 120, 100],
    ["an unpacked picture", 460, 420, 160, 160],
    ["a mesh", 100, 640, 160, 160],
    ["a skinned mesh", 460, 640, 160, 160],
  ],
};
/** The ground stays far below. */
const LIT = 100;

function seeLight(page: Page, [what, x, y, width, height]: Spot): Promise<void> {
  const pen = createCanvas(width, height).getContext("2d");
  return until(what, async () => {
    pen.drawImage(await loadImage(await page.screenshot({ clip: { x, y, width, height } })), 0, 0);
    // Every fourth value is alpha, which is 255 in an opaque screenshot and would pass even on
    // black. One colour channel above the limit is enough.
    return pen.getImageData(0, 0, width, height).data.some((value, i) => i % 4 < 3 && value > LIT);
  });
}

const FRAMES = 5;

/** Runs in the page. */
async function letDraw(frames: number): Promise<void> {
  // The function is sent to the page as text and can't reach this module's constants, so the
  // number of frames comes as an argument.
  for (let i = 0; i < frames; i++) await new Promise(requestAnimationFrame);
}

/** Every gallery page shows without an error. */
export default async function gallery(bench: Bench): Promise<void> {
  const client = await bench.client();
  for (const file of folders.flatMap((folder) => readdirSync(folder))) {
    const name = file.replace(/\.ts$/, "");
    await client.open(`gallery.html?page=${name}`);
    const shown = client.page.waitForSelector(`html[data-shown="${name}"]`, { state: "attached" });
    await within(`the page ${name}`, shown);
    await within(`${FRAMES} frames of ${name}`, client.page.evaluate(letDraw, FRAMES));
    for (const spot of spots[name] ?? []) await seeLight(client.page, spot);
    if (client.errors.length > 0) throw new Error(`${name}: ${client.errors.join("\n")}`);
  }
}
