/*
 * Shows the frames of one atlas in a PictureView, with the timing inherited from AnimationBase.
 * loadAtlas asks AnimationLoader for the frame table and its page; then framesArrived takes a
 * handle on the page, applies the atlas's turn and interval, and plays or redraws. Until table and
 * page are both held, _displayToIndex draws nothing. clear gives the handle back and also runs on
 * destruction.
 */
import { PictureView } from "../../engine/display/PictureView";
import type { Bitmap } from "../../engine/resource/Bitmap";
import { HandlePool } from "../assets/HandlePool";
import { TexturePool } from "../assets/TexturePool";
import { AnimationBase } from "./AnimationBase";
import { type AnimationInfo, AnimationLoader } from "./AnimationLoader";

/** Plays the frames of an atlas. It holds their page while it shows them. */
export class Animation extends AnimationBase {
  /** Starts as soon as the frames are there. */
  autoPlay = false;
  /** Moves the picture beside its place, up and to the right. */
  offsetX = 0;
  offsetY = 0;
  private atlasUrl = "";
  protected info: AnimationInfo | null = null;
  private handle = 0;
  /** How far the present atlas turns its frames. */
  protected atlasTurn = 0;

  constructor() {
    super();
    this._setControlNode(this);
  }

  get count(): number {
    return this.info?.frames.length ?? 0;
  }

  loadAtlas(url: string, realTime = false): void {
    if (url === this.atlasUrl) return;
    this.atlasUrl = url;
    const arrived = (): void => {
      // The answer may come after another atlas was asked for or after destroy; such a late answer
      // is dropped.
      if (this.atlasUrl === url && !this.destroyed) this.framesArrived();
    };
    AnimationLoader.loadAtlas(url, arrived, realTime);
  }

  /** Forgets the frames and lets their page go. */
  override clear(): this {
    this.atlasUrl = "";
    this.info = null;
    HandlePool.instance.free(this.handle);
    this.handle = 0;
    (this._view as PictureView).show(null);
    return super.clear();
  }

  protected framesArrived(): void {
    const info = AnimationLoader.framesMap.get(this.atlasUrl);
    if (!info) return;
    // The new handle is taken before the old one is freed, so a page shared by both atlases does
    // not lose its last holder in between.
    const handle = TexturePool.instance.acquire(info.png);
    HandlePool.instance.free(this.handle);
    this.handle = handle;
    this.info = info;
    const { rotate = 0 } = info;
    // Adding just the difference keeps the owner's own rotation: 30 with an atlas of 15 gives 45,
    // and a following atlas of 0 brings back 30.
    this.rotation += rotate - this.atlasTurn;
    this.atlasTurn = rotate;
    if (info.interval) this.interval = info.interval;
    if (this.autoPlay) this.play(0, this.loop);
    else this._displayToIndex(this.index);
  }

  protected override _createView(): PictureView {
    return new PictureView();
  }

  protected override _displayToIndex(index: number): void {
    const { info } = this;
    const frame = info?.frames[index];
    const page = HandlePool.instance.getValue<Bitmap>(this.handle);
    if (!info || !frame || !page) return;
    const { width, height } = frame;
    const left = frame.offsetX + (info.offsetX ?? 0) + this.offsetX;
    const bottom = frame.offsetY + (info.offsetY ?? 0) + this.offsetY;
    const view = this._view as PictureView;
    // bottom counts upwards, y downwards: with offsetY -6, height 40 and no other offsets the top
    // edge lies at 6 - 40 = -34.
    view.show(AnimationLoader.getFrame(frame, page), left, -bottom - height, width, height);
  }

  protected override onDestroy(): void {
    this.clear();
  }
}
