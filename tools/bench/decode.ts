/*
 * Draws one test picture, encodes it as PNG and as JPEG, and times the way back to raw pixels
 * through FileDecodeSystem and through a native canvas. The PNG's pixels are also deflated again,
 * so that unpacking a zlib stream can be timed without the rest of the PNG work. The figures are
 * medians, taken one after another while the lines are put together.
 */
import { deflateSync, inflateSync } from "node:zlib";
import { createCanvas, loadImage } from "@napi-rs/canvas";
import { unzlibSync } from "fflate";
import { FileDecodeSystem } from "../../src/routine/FileDecodeSystem";

const SIDE = 1024;
const RUNS = 15;

/** Circles over each other: large plain areas, soft edges, half of it transparent, as in drawn pictures. */
function picture(type: "png" | "jpeg"): Buffer {
  const canvas = createCanvas(SIDE, SIDE);
  const pen = canvas.getContext("2d");
  for (let i = 0; i < 400; i++) {
    pen.fillStyle = `hsla(${i * 37}, 60%, 50%, 0.7)`;
    pen.beginPath();
    // Seven radians are more than a full turn of about 6.28, so the circle closes.
    pen.arc((i * 97) % SIDE, (i * 53) % SIDE, SIDE / 12, 0, 7);
    pen.fill();
  }
  return type === "png" ? canvas.toBuffer("image/png") : canvas.toBuffer("image/jpeg", 90);
}

async function median(run: () => unknown): Promise<string> {
  const all: number[] = [];
  for (let i = 0; i < RUNS; i++) {
    const start = performance.now();
    await run();
    all.push(performance.now() - start);
  }
  // Of 15 sorted times the one at index 7 is the middle, with seven on either side.
  return `${all.sort((a, b) => a - b)[RUNS >> 1]?.toFixed(1)} ms`;
}

/** The same way to raw pixels through a native library; half-transparent colours lose some of their bits there. */
async function byCanvas(file: Buffer): Promise<unknown> {
  const pen = createCanvas(SIDE, SIDE).getContext("2d");
  pen.drawImage(await loadImage(file), 0, 0);
  return pen.getImageData(0, 0, SIDE, SIDE).data;
}

const png = picture("png");
const jpeg = picture("jpeg");
const stream = deflateSync(new Uint8Array(FileDecodeSystem.decodeImage(png) ?? new ArrayBuffer(0)));

console.log(
  `a PNG of ${SIDE} × ${SIDE} to raw pixels: ${await median(() => FileDecodeSystem.decodeImage(png))}, a native canvas ${await median(() => byCanvas(png))}`,
);
console.log(
  `a JPEG of the same size: ${await median(() => FileDecodeSystem.decodeImage(jpeg))}, a native canvas ${await median(() => byCanvas(jpeg))}`,
);
console.log(
  `its pixels as a zlib stream: ${await median(() => unzlibSync(stream))}, native ${await median(() => inflateSync(stream))}`,
);
