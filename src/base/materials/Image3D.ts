import type { Bitmap } from "../../engine/resource/Bitmap";
import { Texture } from "../../engine/resource/Texture";
import { SceneQuad } from "../../engine/scene/SceneQuad";
import { HandlePool } from "../assets/HandlePool";
import { TexturePool } from "../assets/TexturePool";

/** Behind everything else that is asked for within the hour. */
const LAST = 3600;

/** A picture in the world by its URL. While the next one loads it keeps showing the last. */
export class Image3D extends SceneQuad {
  /** Fixed sizes; 0 takes those of the picture. */
  sWidth = 0;
  sHeight = 0;
  callBackHandler: (() => void) | null = null;
  private url = "";
  private file = "";
  private handle = 0;

  get imgUrl(): string {
    return this.url;
  }

  set imgUrl(value: string) {
    if (value === this.url) return;
    TexturePool.instance.cancel(this.file, this.arrived);
    this.url = value;
    this.file = TexturePool.instance.checkKtxUrl(value, false);
    TexturePool.instance.load(this.file, this.arrived, LAST);
  }

  /** Counts upwards, as heights in the world do. */
  set posY(value: number) {
    this.y = -value;
  }

  protected override onDestroy(): void {
    TexturePool.instance.cancel(this.file, this.arrived);
    HandlePool.instance.free(this.handle);
  }

  private readonly arrived = (_: string, handle: number, bitmap: Bitmap | null): void => {
    if (!bitmap) {
      console.error("Image3D load error  ", this.url);
      return;
    }
    HandlePool.instance.lock(handle);
    HandlePool.instance.free(this.handle);
    this.handle = handle;
    const texture = new Texture(bitmap);
    this.setTexture(texture, this.sWidth || texture.sourceWidth, this.sHeight || texture.sourceHeight);
    this.callBackHandler?.();
  };
}

/** The same, turned by an angle. */
export class Image3DAngle extends Image3D {
  /** In degrees. */
  setAngle(value: number): void {
    this.rotation = value;
  }
}
