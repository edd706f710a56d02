import { PictureView } from "../display/PictureView";
import type { Texture } from "../resource/Texture";
import { SceneNode } from "./SceneNode";

/** A picture in the world. Its place is the picture's middle unless the anchors say otherwise. */
export class SceneQuad extends SceneNode {
  private shown: Texture | null = null;
  private middleX = 0.5;
  private middleY = 0.5;

  get texture(): Texture | null {
    return this.shown;
  }

  /** Takes the picture's size unless a size is given. */
  setTexture(texture: Texture | null, width = texture?.sourceWidth ?? 0, height = texture?.sourceHeight ?? 0): void {
    this.shown = texture;
    this.size(width, height);
    this.show();
  }

  /** The share of the picture that lies left of and above the place: (0.5, 1) stands on its feet. */
  setAnchor(x: number, y: number): void {
    this.middleX = x;
    this.middleY = y;
    this.show();
  }

  protected override _createView(): PictureView {
    return new PictureView();
  }

  private show(): void {
    const { width, height } = this;
    const view = this._view as PictureView;
    view.show(this.shown, -width * this.middleX, -height * this.middleY, width, height);
  }
}
