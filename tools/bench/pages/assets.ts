/*
 * Runs three measurements in a page, one after another, and returns a line for each: decoding a
 * large PNG beside the browser, working off a queue of 200 small ones on this thread, and loading
 * and releasing textures to see what stays in the pools. The pictures are drawn here and the
 * pool's load requests are answered from memory, so no network time gets in. Decoder and resource
 * pool are driven by calling their `update` by hand.
 */
import { AssetPoolBase } from "../../../src/base/assets/AssetPoolBase";
import { HandlePool } from "../../../src/base/assets/HandlePool";
import { ResourcePool } from "../../../src/base/assets/ResourcePool";
import { TexturePool } from "../../../src/base/assets/TexturePool";
import { CommandHandlers } from "../../../src/base/background/CommandHandlers";
import {
  BY_KIND,
  type Command,
  DecodeCommand,
  DecodeCompleteCommand,
  LoadCommand,
  LoadCompleteCommand,
} from "../../../src/base/background/commands";
import { FrontDecoder } from "../../../src/base/background/FrontDecoder";
import { Stage } from "../../../src/engine/stage/Stage";
import { timer } from "../../../src/engine/time/Timer";
import { FileDecodeSystem } from "../../../src/routine/FileDecodeSystem";

async function picture(size: number): Promise<ArrayBuffer> {
  const canvas = new OffscreenCanvas(size, size);
  const pen = canvas.getContext("2d");
  if (!pen) throw new Error("no canvas");
  for (let i = 0; i < 400; i++) {
    pen.fillStyle = `hsla(${i * 37}, 60%, 50%, 0.7)`;
    pen.beginPath();
    // Place and radius follow `size`, so small pictures show the same kind of scene. Seven radians
    // are more than a full turn.
    pen.arc((i * 97) % size, (i * 53) % size, size / 12, 0, 7);
    pen.fill();
  }
  return (await canvas.convertToBlob({ type: "image/png" })).arrayBuffer();
}

async function median(run: () => unknown, times = 9): Promise<number> {
  const all: number[] = [];
  for (let i = 0; i < times; i++) {
    const start = performance.now();
    await run();
    all.push(performance.now() - start);
  }
  return all.sort((a, b) => a - b)[times >> 1] ?? 0;
}

/** The same way to raw pixels through the browser. */
async function byBrowser(png: ArrayBuffer): Promise<ImageData | undefined> {
  const bitmap = await createImageBitmap(new Blob([png]));
  // `willReadFrequently` asks for a canvas in main memory, so that reading the pixels back needn't
  // wait for a GPU.
  const pen = new OffscreenCanvas(bitmap.width, bitmap.height).getContext("2d", { willReadFrequently: true });
  pen?.drawImage(bitmap, 0, 0);
  return pen?.getImageData(0, 0, bitmap.width, bitmap.height);
}

/** Two hundred pictures at once, unpacked on the main thread as on hosts without workers. */
async function longestFrames(png: ArrayBuffer): Promise<string> {
  const actor = new CommandHandlers();
  const decoder = new FrontDecoder(actor);
  let done = 0;
  // The loop below ends on this count alone, so all 200 commands have to be reported complete.
  actor.addCommandHandler(DecodeCompleteCommand, () => done++);
  for (let i = 0; i < 200; i++) decoder.addDecode(new DecodeCommand(`${i}.png`, BY_KIND, [png]));
  await new Promise((over) => setTimeout(over, 200));
  const frames: number[] = [];
  while (done < 200) {
    const start = performance.now();
    decoder.update();
    frames.push(performance.now() - start);
    // Gives the event loop a turn, in which asynchronous work can finish before the next update.
    await new Promise((over) => setTimeout(over, 0));
  }
  frames.sort((a, b) => a - b);
  // One is taken off the length so that a share of 1 hits the last entry: of 41 frames, 0.5 takes
  // index 20, 0.9 index 36 and 1 index 40.
  const at = (share: number): string => `${frames[Math.floor((frames.length - 1) * share)]?.toFixed(1)} ms`;
  return `200 pictures on the main thread: ${frames.length} frames of ${at(0.5)}, 90 % below ${at(0.9)}, the longest ${at(1)}`;
}

/** Loads and lets go a hundred times; the pools must hold as much as before. */
async function leaks(png: ArrayBuffer): Promise<string> {
  const raw = FileDecodeSystem.decodeImage(png) ?? new ArrayBuffer(0);
  class Files extends CommandHandlers {
    sendCommand(command: Command): void {
      // Answers within the same call, with pixels that are already decoded. The copy keeps the
      // loads apart: whatever one of them does to its buffer, `raw` is still whole for the next.
      if (command instanceof LoadCommand) this.executeCommand(new LoadCompleteCommand(command.url, 200, raw.slice(0)));
    }
  }
  const resources = ResourcePool.instance;
  resources.init(new Files());
  // Handles may exist before the first load, so only the difference to this count is reported;
  // textures are counted outright.
  const before = HandlePool.instance.count;
  for (let i = 0; i < 100; i++) {
    await new Promise<void>((ready) => {
      TexturePool.instance.load(`${i}.png`, () => ready());
      for (let frame = 0; frame < 3; frame++) resources.update();
    });
    TexturePool.instance.recoverQueue.gc(true);
    resources.gc(true);
  }
  AssetPoolBase.onUpdate();
  const left = TexturePool.instance.getAllURLDic().size;
  return `100 loads and releases: ${HandlePool.instance.count - before} handles and ${left} textures left`;
}

export default async function assets(): Promise<string[]> {
  await Stage.instance.start(document.querySelector("#stage") as HTMLCanvasElement);
  timer.clearOwner(assets);
  const png = await picture(1024);
  const own = await median(() => FileDecodeSystem.decodeImage(png));
  const browser = await median(() => byBrowser(png));
  return [
    `a PNG of 1024 × 1024 to raw pixels: ${own.toFixed(1)} ms, the browser ${browser.toFixed(1)} ms`,
    await longestFrames(await picture(128)),
    await leaks(await picture(64)),
  ];
}
