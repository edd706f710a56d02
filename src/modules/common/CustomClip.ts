import type { Node } from "../../engine/display/Node";
import { Loader } from "../../engine/loader/Loader";
import { loader } from "../../engine/loader/LoaderManager";
import type { Texture } from "../../engine/resource/Texture";
import { FrameClip } from "../../engine/ui/FrameClip";

const FRAME_MS = 1000 / 60;

/** The numbers of the pictures that are shown. */
type Range = readonly [first: number, last: number];

const ALL: Range = [0, Number.POSITIVE_INFINITY];

/** A named effect: all pictures of "resources/ui_effect/<name>.atlas" in the order of their numbers. */
export class CustomClip extends FrameClip {
  /** Takes the clip off and ends it after its last picture. */
  autoRemove = false;
  private range: Range = ALL;
  private atlas: string | null = null;
  /** Its atlas can't be had, or has no such pictures. */
  private isMissing = false;

  /** Makes a clip by the name of its effect; it plays as soon as its pictures are there. */
  static createClip(name: string, parent: Node | null = null, auto = true, loop = true, range = ALL): CustomClip {
    const clip = new CustomClip();
    clip.range = range;
    clip.loop = loop;
    clip.durationFrame = 5;
    clip.setEffect(name);
    parent?.addChild(clip);
    if (auto) clip.play(0);
    clip.on("complete", clip, clip.finished);
    return clip;
  }

  /** Frames of the stage that each picture stands. */
  get durationFrame(): number {
    return Math.round(this.interval / FRAME_MS);
  }

  set durationFrame(frames: number) {
    this.interval = frames * FRAME_MS;
  }

  /** Shows another effect from now on. */
  setEffect(name: string): void {
    if (this.name === name && this.atlas) return;
    this.name = name;
    this.setAtlas(`resources/ui_effect/${name}.atlas`);
  }

  /** Shows the numbered pictures of any atlas. */
  setAtlas(atlas: string): void {
    this.release();
    this.atlas = atlas;
    Loader.keepCache(this, atlas);
    loader.load(atlas, () => {
      if (this.atlas !== atlas || this.destroyed) return;
      this.frames = picturesOf(atlas, this.range);
      this.isMissing = this.frames.length === 0;
      this.endIfMissing();
    });
  }

  override play(from?: number): void {
    super.play(from);
    this.endIfMissing();
  }

  protected override onDestroy(): void {
    this.release();
    super.onDestroy();
  }

  /** Who waits for the end of an effect must not wait for pictures that never come. */
  private endIfMissing(): void {
    if (this.isMissing && this.isPlaying && !this.loop) this.callLater(this.endUnseen);
  }

  private endUnseen(): void {
    this.stop();
    this.event("complete");
  }

  private finished(): void {
    if (this.autoRemove && !this.loop) this.destroy();
  }

  private release(): void {
    if (this.atlas) Loader.clearCache(this, this.atlas);
    this.atlas = null;
    this.isMissing = false;
    this.frames = [];
  }
}

/** The numbered pictures of an atlas, whatever folder their names have inside. */
function picturesOf(atlas: string, [first, last]: Range): Texture[] {
  const numbered = (Loader.getAtlas(atlas) ?? [])
    .map((url) => ({ url, number: Number(/(\d+)\.\w+$/.exec(url)?.[1] ?? Number.NaN) }))
    .filter(({ number }) => number >= first && number <= last)
    .sort((a, b) => a.number - b.number);
  return numbered.map(({ url }) => Loader.getRes(url)).filter((picture): picture is Texture => picture !== null);
}
