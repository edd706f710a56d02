import { EventDispatcher } from "../../engine/events/EventDispatcher";
import type { Bitmap } from "../../engine/resource/Bitmap";
import { Texture } from "../../engine/resource/Texture";
import { HandlePool } from "./HandlePool";
import { TexturePool } from "./TexturePool";

/** A picture of the world by its URL: there at once, filled when it arrives. Raises "loaded" or "error" once. */
export class EngineTexture2D extends EventDispatcher {
  private handle = 0;
  private shown: Texture | null = null;
  private ended = false;

  private constructor(
    readonly url: string,
    private readonly file: string,
  ) {
    super();
  }

  static load(url: string, priority = 0, _unused: null = null, realTime = false): EngineTexture2D {
    const texture = new EngineTexture2D(url, TexturePool.instance.checkKtxUrl(url, false));
    TexturePool.instance.load(texture.file, texture.arrived, priority, realTime);
    return texture;
  }

  get loaded(): boolean {
    return this.shown !== null;
  }

  get texture(): Texture | null {
    return this.shown;
  }

  /** Nobody shows it any more. */
  destroy(): void {
    if (this.ended) return;
    this.ended = true;
    TexturePool.instance.cancel(this.file, this.arrived);
    HandlePool.instance.free(this.handle);
    this.handle = 0;
    this.shown = null;
    this.offAll();
  }

  private readonly arrived = (_: string, handle: number, bitmap: Bitmap | null): void => {
    if (this.ended) return;
    if (!bitmap) {
      this.event("error", this.url);
      return;
    }
    this.handle = handle;
    HandlePool.instance.lock(handle);
    this.shown = new Texture(bitmap);
    // The pool decides when the picture ends, not the textures over it.
    bitmap._referenceCount++;
    this.event("loaded");
  };
}
