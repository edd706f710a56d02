/*
 * Scrolls a background by moving two pages down each frame and putting one that has sunk by more
 * than its height back above the other. setup() requests the pages, and each joins the scene only
 * when its picture has arrived and its height is known. Until the first arrives, update() does
 * nothing.
 */
import { Image3D } from "../../base/materials/Image3D";
import { SceneNode } from "../../engine/scene/SceneNode";

const PAGES = 2;

/** A page of a background that loads its picture itself. */
export class MapLoopRes extends Image3D {
  callBack: ((page: MapLoopRes) => void) | null = null;
  callBackOwner: object | null = null;

  constructor() {
    super();
    this.callBackHandler = () => this.callBack?.call(this.callBackOwner, this);
  }

  /** Counts upwards. */
  override get posY(): number {
    return -this.y;
  }

  override set posY(value: number) {
    this.y = -value;
  }
}

/** A background that scrolls down without an end: two pages take turns. */
export class MapLoop extends SceneNode {
  /** Pixels a frame. */
  speed = 5;
  requested: readonly MapLoopRes[] = [];
  private readonly pages: MapLoopRes[] = [];
  private pageHeight = 0;

  setup(loopResPath: string): void {
    this.clearLoopItems();
    this.requested = Array.from({ length: PAGES }, () => {
      const page = new MapLoopRes();
      page.callBack = this.arrived;
      page.callBackOwner = this;
      page.imgUrl = loopResPath;
      return page;
    });
  }

  update(): void {
    if (this.pageHeight === 0) return;
    for (const [i, page] of this.pages.entries()) {
      // For the first page at(-1) is the last one, which hasn't moved yet in this frame; that is
      // why speed is taken off below. With pages at -110 and -10, height 100 and speed 30, the
      // first goes to 60 and the second to -40.
      const before = this.pages.at(i - 1) ?? page;
      if (page.posY < -this.pageHeight) page.posY = before.posY + this.pageHeight - this.speed;
      else page.posY -= this.speed;
    }
  }

  clear(): void {
    this.clearLoopItems();
    this.destroy();
  }

  clearLoopItems(): void {
    // Goes through requested and not pages, so that pages still waiting for their picture are
    // destroyed too.
    for (const page of this.requested) page.destroy();
    this.requested = [];
    this.pages.length = 0;
    this.pageHeight = 0;
  }

  private arrived(page: MapLoopRes): void {
    // A page that reports again must not be placed and added twice.
    if (this.pages.includes(page)) return;
    this.pageHeight = page.height;
    const half = page.height >> 1;
    page.posY = this.pages.length === 0 ? -half : half;
    this.pages.push(page);
    this.addChild(page);
  }
}
