/*
 * Keeps one shared picture for each URL, unpacked on the processor. `load` hands the object out at
 * once; when the bytes arrive, `fill` runs them through the single parser, wraps the pixels in a
 * bitmap and raises "loaded". Giving a picture up only sets a deadline, and a repeating sweep ends
 * it once that has passed, unless another `load` takes it back first.
 */
import { BufferImageSource } from "pixi.js";
import { EventDispatcher } from "../../engine/events/EventDispatcher";
import { Bitmap } from "../../engine/resource/Bitmap";
import { timer } from "../../engine/time/Timer";
import { DDSParser } from "./DDSParser";
import { ResourcePool } from "./ResourcePool";

/** Unpacks one picture at a time. */
const parser = new DDSParser();
const KEPT_MS = 3 * 60_000;
const SWEEP_MS = 10_000;

/** A block-compressed picture that is unpacked here. It stays for three minutes after it was given up. */
export class DDSTexture2D extends EventDispatcher {
  private static readonly known = new Map<string, DDSTexture2D>();

  private picture: Bitmap | null = null;
  /** When it may end; 0 while it is wanted. */
  private deadline = 0;

  private constructor(readonly url: string) {
    super();
  }

  static load(url: string): DDSTexture2D {
    const known = DDSTexture2D.known.get(url);
    if (known) {
      known.deadline = 0;
      return known;
    }
    const texture = new DDSTexture2D(url);
    // Entered before the bytes are asked for, so that requests in the meantime share this object
    // and a failing `fill` finds an entry to remove.
    DDSTexture2D.known.set(url, texture);
    ResourcePool.instance.load(url, (_, __, data) => texture.fill(data));
    return texture;
  }

  get loaded(): boolean {
    return this.picture !== null;
  }

  get bitmap(): Bitmap | null {
    return this.picture;
  }

  /** The first call only starts the time. */
  destroy(): void {
    // Calls before the deadline change nothing; the sweep comes back through here until the time
    // is up.
    if (this.deadline === 0) {
      this.deadline = Date.now() + KEPT_MS;
      timer.every(SWEEP_MS, DDSTexture2D, DDSTexture2D.sweep);
    } else if (Date.now() >= this.deadline) {
      DDSTexture2D.known.delete(this.url);
      this.picture?.dispose();
      this.picture = null;
    }
  }

  private static sweep(): void {
    const given = [...DDSTexture2D.known.values()].filter(({ deadline }) => deadline > 0);
    for (const texture of given) texture.destroy();
    // The list was made before the pictures ended, so the timer stops one sweep after the last of
    // them.
    if (given.length === 0) timer.clear(DDSTexture2D, DDSTexture2D.sweep);
  }

  private fill(data: ArrayBuffer | null): void {
    try {
      if (!data) throw new Error("it can't be had");
      // Both steps run without a pause, so pictures that arrive together can't mix in the shared
      // parser.
      parser.reset(data);
      parser.proceedParsing();
    } catch (error) {
      console.error("the picture", this.url, error);
      // Who asks next time tries again.
      DDSTexture2D.known.delete(this.url);
      return;
    }
    const { width = 0, height = 0 } = parser.hander ?? {};
    this.picture = new Bitmap(
      new BufferImageSource({
        resource: parser.result,
        width,
        height,
        format: "rgba8unorm",
        alphaMode: "premultiply-alpha-on-upload",
      }),
    );
    this.event("loaded");
  }
}
